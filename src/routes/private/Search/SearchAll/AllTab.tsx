/*
 * Shows a search's results of several types on one page, with a short section for each type. The
 * overall status and count of the store choose between a reload view, an empty view and the
 * sections. Each section then reads its own status, so one type can fail while the others show
 * results. Taps on results go back to the store, and "see more" goes to the parent.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {Colors} from '@/constants/Colors';
import type {SearchStore} from '@/controllers/Search/SearchStore';
import type {SearchRow} from '@/controllers/Search/searchRows';
import {dismissKeyboard, KEYBOARD_ON_DRAG} from '@/platform/keyboard';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {ReloadView} from '@/src/app/Components/lists/ReloadView';
import {EmptySearchResults} from '@/src/app/Components/lists/search/EmptySearchResults';
import {SearchItem} from '@/src/app/Components/lists/search/SearchItem';
import {SearchItemsPlaceholder} from '@/src/app/Components/lists/search/SearchItemsPlaceholder';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const {CATEGORIES, TYPES, RESULTS_PER_SECTION} = SEARCH.SEARCH_RESULTS;

/**
 * Indexed by the entries of `store.types`. A type without a title here would show "undefined" in
 * its heading, and `toLowerCase` would throw when its "see more" button is drawn.
 */
const TITLES: Record<string, string> = {
  [CATEGORIES.PROJECTS]: 'Projects',
  [CATEGORIES.CONTACTS]: 'Contacts',
  [TYPES.FILE]: 'Files',
  [TYPES.FLOW]: 'Smart files',
};

interface AllTabProps {
  store: SearchStore;
  onSeeMorePress(type: string): void;
}

/**
 * As an observer, it renders again when observable store values read during its render change.
 */
export const AllTab = observer(function AllTab({store, onSeeMorePress}: AllTabProps) {
  const {searchTerm, types} = store;
  // Called without a type, `statusOf` and `countOf` serve the page as a whole. `store.of(type)`
  // serves a single section.
  const status = store.statusOf();
  const isLoading = status === 'loading';
  const count = store.countOf();

  // Reached only with nothing to show and no search running. A failure offers a new search;
  // otherwise the term had no results. If some results exist despite a failure, the page goes on
  // to the sections, where the failed type gets its own retry.
  if (!isLoading && !count) {
    return status === 'failed' ? (
      <ReloadView onReloadPress={() => store.newSearch()} />
    ) : (
      <EmptySearchResults term={searchTerm} />
    );
  }
  const onPress = (result: SearchRow) => {
    dismissKeyboard();
    store.searchResultSelected(result, CATEGORIES.ALL);
  };

  // With "handled", a tap on a row works while the keyboard is open. By default the first tap
  // would only close the keyboard. An empty term drops the `for "..."` part of the count line.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={KEYBOARD_ON_DRAG}
      contentContainerStyle={styles.content}
    >
      <PaperText accessibilityLiveRegion="polite" style={[Typography.emphasis16, styles.count]}>
        {isLoading ? 'Searching...' : `${count} results ${searchTerm && `for "${searchTerm}"`}`}
      </PaperText>
      {types.map(type => {
        // `isLoading` concerns the whole search and `ofType` this section alone, so a section can
        // be retried while the others stay as they are.
        const {status: ofType, totalResults, results} = store.of(type);
        // The number stands in the heading only when the section is ready. The button compares the
        // loaded `results` with the limit, not `totalResults`: with a limit of 3, four loaded
        // results show it and three don't.
        return (
          <View key={type}>
            <PaperText accessibilityRole="header" aria-level={2} style={[Typography.title18, styles.title]}>
              {ofType === 'ready' ? `${totalResults} ${TITLES[type]}` : TITLES[type]}
            </PaperText>
            {isLoading ? (
              <SearchItemsPlaceholder count={RESULTS_PER_SECTION} />
            ) : (
              store
                .trimmedResults(type)
                .map(result => <SearchItem key={result.display.id} result={result} onPress={onPress} />)
            )}
            {ofType === 'failed' ? (
              <LoadFailure text={`${TITLES[type]} could not be loaded`} onRetry={() => store.searchAgain(type)} />
            ) : null}
            {!isLoading && results.length > RESULTS_PER_SECTION ? (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`See more ${TITLES[type].toLowerCase()}`}
                onPress={() => onSeeMorePress(type)}
                style={({pressed}) => [styles.more, pressed && styles.pressed]}
              >
                <PaperText style={[Typography.title14, styles.moreText]}>{'SEE MORE >'}</PaperText>
              </Pressable>
            ) : null}
          </View>
        );
      })}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: {paddingBottom: 20},
  count: {paddingTop: 20, paddingHorizontal: 14},
  title: {paddingTop: 24, paddingBottom: 5, paddingHorizontal: 14},
  more: {alignSelf: 'flex-start', height: 44, justifyContent: 'center', paddingHorizontal: 14},
  pressed: {opacity: 0.6},
  moreText: {letterSpacing: 0.3, color: Colors.BLUE._THREE},
});
