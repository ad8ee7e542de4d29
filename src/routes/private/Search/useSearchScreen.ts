import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {useSearchStoreInitialise} from '@/src/app/Components/lists/search/useSearchStoreInitialise';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnReturn} from '@/src/app/Components/screens/useOnReturn';
import type {SearchScreenProps} from './SearchData';

const PAGE = 'Search Screen';

/** A search whose field stands in the top bar. */
export function useSearchScreen({componentId, data}: SearchScreenProps, onButtonPressed?: (buttonId: string) => void) {
  const store = useSearchStoreInitialise(data);
  // What was opened from here may have another name or stage by now.
  useOnReturn(componentId, () => store.renew());

  const close = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'dismiss_search');
    dismissKeyboard();
    NavigationAdapter.dismissModal(componentId, 'search closed');
  };
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'search', pageName: PAGE},
    close,
    buttonId => (buttonId === data.backButtonId ? close() : onButtonPressed?.(buttonId)),
  );
  return store;
}
