import {MESSAGE_BAR} from '@/constants/AppConstants/MESSAGE_BAR';
import {setIsIgnoreAppStateChange} from '@/controllers/App/fetchQnDataOnActive';
import {textsOf} from '@/controllers/Notifications/NotificationItemTexts';
import {textOf} from '@/controllers/Notifications/notificationData';
import {updateNotificationDataFromRawData} from '@/controllers/Notifications/notificationRecord';
import {tryAndLog} from '@/core/tryAndLog';
import {InAppNotification} from '@/navigation/InAppNotification';
import {notifications} from '@/platform/notifications';
import {markSeen} from './filePush';
import {openInCompany} from './openInCompany';
import {isCanHandlePush} from './ownChanges';
import type {Push} from './parsePush';

export interface Presentation {
  open(push: Push): unknown;
  /** The banner's text, if it isn't the text of the message. */
  text?(push: Push): string;
  barType?: string;
  /** Ignores the message if it is about a change that the member has just made on this device. */
  isEchoDropped?: boolean;
  /** Shows no banner for a message of another company. */
  isSilentElsewhere?: boolean;
  /** When the app returns to the foreground, it must not load the message's project a second time. */
  isOfProject?: boolean;
  /** The time until the app is in the foreground again and can open a screen. */
  delayInMs?: number;
}

const BANNER_SECONDS = 8;
const RETURN_MS = 500;

const showBanner = (text: string, onView: () => unknown, type: string = MESSAGE_BAR._INQUIRY) =>
  new InAppNotification()
    .text(text)
    .duration(BANNER_SECONDS)
    .success()
    .type(type)
    .aboveSheets(notifications.isBannerAboveSheets)
    .onView(() => void onView())
    .show();

/** A message without text gets the text that the notifications list shows for it. */
const textFor = ({type, text, data}: Push) =>
  text || textsOf(updateNotificationDataFromRawData({...data, type: data.type || type})).message;

/** For a message that arrives while the app is in the foreground, a banner is shown first. */
export function present(push: Push, presentation: Presentation) {
  const {data, isOpened} = push;
  const {open, text, barType, isEchoDropped, isSilentElsewhere, isOfProject, delayInMs = RETURN_MS} = presentation;
  const companyId = isSilentElsewhere && !isOpened ? textOf(data, 'company_id') : undefined;
  if (isEchoDropped && !isCanHandlePush(textOf(data, 'workspace_id'), companyId)) return;

  const follow = () =>
    openInCompany(push, () => {
      void tryAndLog('Marking a message as read', () => markSeen(textOf(data, '_id')));
      return open(push);
    });
  if (!isOpened) {
    showBanner(text?.(push) || textFor(push), follow, barType);
    return;
  }
  if (isOfProject) setIsIgnoreAppStateChange(true);
  setTimeout(follow, delayInMs);
}
