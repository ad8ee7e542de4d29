/*
 * Shows what a search store has found for the given types, as one list in which the types are
 * mixed. While the store is loading, a placeholder takes the place of the list; if there are no
 * rows, a reload button or a message does. Scrolling to the end asks the store for more results of
 * each type, and the footer shows whether these are loading or have failed. The components are
 * observers, so they render again when the store values they have read change.
 */
import {observer} from 'mobx-react-lite';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {SearchStore} from '@/controllers/Search/SearchStore';
import type {SearchRow} from '@/controllers/Search/searchRows';
import {dismissKeyboard} from '@/platform/keyboard';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {ReloadView} from '@/src/app/Components/lists/ReloadView';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {EmptySearchResults} from './EmptySearchResults';
import {resultRows} from './resultRows';
import {SearchItem} from './SearchItem';
import {SearchItemsPlaceholder} from './SearchItemsPlaceholder';

interface SearchResultsListProps {
  store: SearchStore;
  /** The store may have more types. */
  types: readonly string[];
  /** A tip for members whose search has found nothing. */
  lastSentence?: string;
}

/**
 * The type isn't part of the key, so ids have to be unique across all types in the list.
 */
const keyOf = ({display}: SearchRow) => String(display.id);

export const SearchResultsList = observer(function SearchResultsList({
  store,
  types,
  lastSentence,
}: SearchResultsListProps) {
  // Stays above the early returns, because React needs the same hooks in each render. What it
  // remembers about scrolling therefore also outlives the placeholder.
  const pagingProps = usePagingFromFirstScroll(() => {
    for (const type of types) store.getMoreResults(type);
  });
  const {searchTerm} = store;
  const status = store.statusOf(types);
  const rows = resultRows(types.map(type => store.of(type).results));

  if (status === 'loading') {
    return (
      <View accessibilityRole="progressbar" accessibilityLabel="Searching" style={styles.loading}>
        <SearchItemsPlaceholder count={9} />
      </View>
    );
  }
  // A failure takes the whole screen only if no type has rows. Otherwise the rows are shown, and
  // `ListEnd` reports the types that failed.
  if (!rows.length) {
    return status === 'failed' ? (
      <ReloadView onReloadPress={() => store.newSearch()} />
    ) : (
      <EmptySearchResults term={searchTerm} lastSentence={lastSentence} />
    );
  }

  // The number comes from the store and not from the length of `rows`. For a count of 1 and the
  // term "tax", the header reads: 1 result for "tax". Without a term, that last part is left out.
  const count = store.countOf(types);
  const onPress = (result: SearchRow) => {
    dismissKeyboard();
    store.searchResultSelected(result, result.type);
  };

  return (
    <VirtualList
      {...pagingProps}
      data={rows}
      keyExtractor={keyOf}
      renderItem={({item}) => <SearchItem result={item} onPress={onPress} />}
      ListHeaderComponent={
        <PaperText accessibilityLiveRegion="polite" style={[Typography.emphasis16, styles.header]}>
          {`${count} result${count === 1 ? '' : 's'} ${searchTerm && `for "${searchTerm}"`}`}
        </PaperText>
      }
      ListFooterComponent={<ListEnd store={store} types={types} />}
    />
  );
});

const ListEnd = observer(function ListEnd({store, types}: SearchResultsListProps) {
  // A type counts as failed if either its first results or its further ones did not load. Failures
  // come before the spinner: if one type has failed while another is still loading, the retry
  // button is shown, and it searches again only for the failed types.
  const failed = types.filter(type => store.of(type).status === 'failed' || store.of(type).moreStatus === 'failed');
  const retry = () => {
    for (const type of failed) store.searchAgain(type);
  };
  if (failed.length) return <LoadFailure text="Some results could not be loaded" onRetry={retry} />;
  if (!types.some(type => store.of(type).moreStatus === 'loading')) return <View style={styles.end} />;
  return (
    <View style={styles.more}>
      <Spinner size={35} color={Colors._QUILLNEST} />
    </View>
  );
});

/** Loads the second page only after the member has scrolled, even if the first page doesn't fill the screen. */
function usePagingFromFirstScroll(loadMore: () => void) {
  // A ref, because neither flag changes what is drawn. If a short first page reaches the end at
  // once, this is only noted, and the first scroll then loads more. In a long list the scroll
  // comes first, and `onEndReached` loads directly. `hasScrolled` is never reset, so this delay
  // happens once per mount.
  const list = useRef({isNearEnd: false, hasScrolled: false});
  return {
    onEndReached() {
      list.current.isNearEnd = true;
      if (list.current.hasScrolled) loadMore();
    },
    onScroll() {
      // Scroll events come in quick succession, and only the first one may load here.
      if (list.current.hasScrolled) return;
      list.current.hasScrolled = true;
      if (list.current.isNearEnd) loadMore();
    },
  };
}

const styles = StyleSheet.create({
  loading: {flex: 1, paddingTop: 16},
  header: {paddingHorizontal: 14, paddingTop: 20, paddingBottom: 12},
  more: {alignItems: 'center', paddingVertical: 12},
  end: {height: 20},
});
