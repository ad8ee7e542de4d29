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
  /** Of the banner, when it is not the message's own. */
  text?(push: Push): string;
  barType?: string;
  /** Passes over the echo of what the member has just done in the project. */
  isEchoDropped?: boolean;
  /** No banner when it belongs to another business. */
  isSilentElsewhere?: boolean;
  /** Opens a project, which the return to the app must not load a second time. */
  isOfProject?: boolean;
  /** Until the app stands in front again. */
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

/** A message without a text of its own reads as in the notifications list. */
const textFor = ({type, text, data}: Push) =>
  text || textsOf(updateNotificationDataFromRawData({...data, type: data.type || type})).message;

/** A message that was tapped opens its screen. One that comes in while the app is in front shows a banner first. */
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
