/*
 * Shows a plain list of search results and lets the member create a contact from the top bar.
 * `useSearchScreen` supplies the store and handles the back button, then passes other buttons to
 * the callback here. Creating a contact hands over a callback that updates the results.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {UserViewController} from '@/controllers/Contacts/UserViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SearchResultsList} from '@/src/app/Components/lists/search/SearchResultsList';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import type {SearchScreenProps} from '../SearchData';
import {useSearchScreen} from '../useSearchScreen';

/**
 * The same value names the page in analytics and the source of the new contact.
 */
const SOURCE = 'search';

export function SearchContactScreen(props: SearchScreenProps) {
  // The callback can use `store` because it runs on a button press, after the hook has returned.
  const store = useSearchScreen(props, buttonId => {
    if (buttonId !== Screens.NEW.SEARCH.CONTACT._CREATE) return;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'create_contact', {page: SOURCE});
    void UserViewController.createStandaloneContact(SOURCE, () => store.updateSearchResults());
  });

  return (
    <View style={styles.screen}>
      <SearchResultsList store={store} types={store.types} />
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._ONE}});
