/*
 * Supplies the attach-user screen with its search state, label and press handlers, and wires up
 * its navigation buttons. A found contact and a newly typed one go through the same select
 * function, which hides the keyboard, tracks the tap and then calls the caller's selectItem.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import type {AttachUserData, ContactHit} from '@/controllers/Projects/attachUser';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {dismissKeyboard} from '@/platform/keyboard';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {useWayBack} from '@/src/app/Components/useWayBack';
import {useContactSearch} from './useContactSearch';

export interface AttachUserProps {
  componentId: string;
  data: AttachUserData;
}

const {_CLOSE, _BACK, _SKIP} = Screens.NEW.USER.ATTACH;
const PAGE = 'Attach User Screen';

export function useAttachUserViewController({componentId, data}: AttachUserProps) {
  // The term and its setter are returned by name, while the rest of the search result is passed on
  // untouched as contacts.
  const {term, setTerm, ...contacts} = useContactSearch();

  const track = (type: string, action: string, properties: object) =>
    QNAnalyticsController.newTrackWithProperties(type, action, {...properties});
  useOnMount(() => track(ANALYTICS_EVENT_NAMES._LOAD, 'contacts_search', {page: 'contacts_search'}));

  const {close} = useWayBack(componentId);
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'attach_user', pageName: PAGE},
    close,
    buttonId => {
      if (buttonId === _CLOSE || buttonId === _BACK) close?.();
      // Only calls the caller's function, if there is one; this hook doesn't close the screen on a
      // skip.
      if (buttonId === _SKIP) data.onSkip?.();
    },
  );

  const select = (hit: ContactHit) => {
    dismissKeyboard();
    track(ANALYTICS_EVENT_NAMES._TAPPED, 'search_result', {term});
    void data.selectItem(hit, componentId);
  };

  return {
    term,
    setTerm,
    contacts,
    addLabel: `Add ${term || `a new ${data.type ?? 'contact'}`}`,
    // A hit with just the term stands for a new contact. It is read at the time of the press and
    // may be empty.
    onAddPress: () => select({term}),
    onContactPress: select,
  };
}
