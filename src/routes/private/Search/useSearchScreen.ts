/*
 * Gives search screens their shared behaviour: a store made from `data`, renewed on return to the
 * screen, and one way to close. The calling screen gets the store and may handle the buttons that
 * are not the back button.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {useSearchStoreInitialise} from '@/src/app/Components/lists/search/useSearchStoreInitialise';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnReturn} from '@/src/app/Components/screens/useOnReturn';
import type {SearchScreenProps} from './SearchData';

const PAGE = 'Search Screen';

/** For search screens, whose text field is in the top bar. */
export function useSearchScreen({componentId, data}: SearchScreenProps, onButtonPressed?: (buttonId: string) => void) {
  const store = useSearchStoreInitialise(data);
  // The member may have renamed the opened item, or moved it to another stage.
  useOnReturn(componentId, () => store.renew());

  // The keyboard is dismissed before the modal, since the focused text field is in the top bar and
  // not in this screen.
  const close = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'dismiss_search');
    dismissKeyboard();
    NavigationAdapter.dismissModal(componentId, 'search closed');
  };
  // The back button is handled here and never reaches `onButtonPressed`. Without that callback,
  // other buttons do nothing.
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'search', pageName: PAGE},
    close,
    buttonId => (buttonId === data.backButtonId ? close() : onButtonPressed?.(buttonId)),
  );
  return store;
}
