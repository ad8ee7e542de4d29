/*
 * Shows a contact search with a row above the results for adding someone new. The search store
 * holds the typed term, the box writes to it, and the observer draws the screen again when it
 * changes. A found contact and the add row both end in the store's selection, which calls the
 * caller's selectItem with this screen's id. The top bar buttons either close the screen or hand
 * over to onSkip.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import type {AttachUserData} from '@/controllers/Projects/attachUser';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {dismissKeyboard} from '@/platform/keyboard';
import {AddRow} from '@/src/app/Components/lists/search/AddRow';
import {SearchBox} from '@/src/app/Components/lists/search/SearchBox';
import {SearchResultsList} from '@/src/app/Components/lists/search/SearchResultsList';
import {useSearchStoreInitialise} from '@/src/app/Components/lists/search/useSearchStoreInitialise';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface AttachUserProps {
  componentId: string;
  data: AttachUserData;
}

const {_CLOSE, _BACK, _SKIP} = Screens.NEW.USER.ATTACH;
/**
 * Kept outside the component so that the store and the results list share one unchanging array and
 * search the same categories.
 */
const types = [SEARCH.SEARCH_RESULTS.CATEGORIES.CONTACTS];

/** Lets the member choose a contact, or create one with the typed text. `data.selectItem` gets the choice. */
export const AttachUser = observer(function AttachUser({componentId, data}: AttachUserProps) {
  // Adds the componentId to the hit, because the caller's function needs to know which screen the
  // choice was made on.
  const store = useSearchStoreInitialise({types, selectItem: hit => data.selectItem(hit, componentId)});
  // Reading the term during render is what makes the observer follow it; read only in a handler,
  // it wouldn't update the box or the label.
  const {searchTerm: term} = store;

  const {close} = useCloseScreen(componentId);
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'attach_user', pageName: 'Attach User Screen'},
    close,
    buttonId => {
      // close can be undefined, hence the optional call.
      if (buttonId === _CLOSE || buttonId === _BACK) close?.();
      // Skipping doesn't close the screen here; that is left to the caller's onSkip, which may be
      // absent.
      if (buttonId === _SKIP) data.onSkip?.();
    },
  );
  useOnMount(() => {
    const page = 'contacts_search';
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, page, {page});
  });

  const onAddPress = () => {
    dismissKeyboard();
    // This hit carries only the term and no contact data, which is how a new person differs from a
    // found one. The term can be empty.
    store.searchResultSelected({term});
  };

  // The add label follows the term: typing "Sam" gives "Add Sam". With nothing typed, a type of
  // "Client" gives "Add a new Client", and no type gives "Add a new contact".
  return (
    <View style={styles.screen}>
      <SearchBox placeholder="Search contacts..." value={term} onChangeText={text => store.searchTermChanged(text)} />
      <AddRow text={`Add ${term || `a new ${data.type ?? 'contact'}`}`} onPress={onAddPress} />
      <SearchResultsList store={store} types={types} lastSentence="Check your spelling or add a new contact" />
      <KeyboardSpacer />
    </View>
  );
});

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._ONE}});
