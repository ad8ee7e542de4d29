import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {NOTIFICATION_TYPES_MAP} from '@/constants/DomainConstants/NOTIFICATION_TYPES_MAP';
import {NOTIFICATIONS_TAB_COMPONENT} from '@/constants/NotificationTypes';
import {AppEventBus} from '@/core/AppEventBus';
import {isRecord} from '@/core/isRecord';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserService} from '@/core/UserService';
import {withInstance} from '@/core/withInstance';
import {CompanyController} from '@/model/controllers/CompanyController';
import {notices} from '@/navigation/notices';
import {IS_IPHONE} from '@/platform/device';
import {Navigation} from '@/platform/navigation';
import {rootStore} from '@/stores/rootStore';
import {
  addMissedNotifications,
  getNewNotifications,
  loadMoreNotifications,
  readMarks,
  updateNotificationCount,
} from './loadNotifications';
import {updateNotificationDataFromRawData} from './notificationRecord';
import {showBadge, toggleMarkAsReadButton} from './notificationsTopBar';

type Raw = Record<string, unknown>;

const store = rootStore.notificationsStore;

/** Longer than a start takes, and than most clocks are wrong. */
const JUST_NOW_MS = 10 * 60_000;

/** Who looks at the list needs no number on its tab. */
const showUnread = () => {
  if (!Navigation.isInReach(NOTIFICATIONS_TAB_COMPONENT)) showBadge(store.notificationsCount);
};

const announce = () => void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);

/** What a push message tells the app, whichever phone has received it. */
function pushData(payload: Raw): Raw | undefined {
  const {_data, data = _data} = payload;
  const found = IS_IPHONE ? isRecord(_data) && _data.extra : data;
  return isRecord(found) ? found : undefined;
}

/** What has happened in the member's business while they looked elsewhere. */
export const NotificationsController = withInstance({
  getNewNotifications,
  loadMoreNotifications,
  toggleMarkAsReadButton,
  showBadge,
  getNotificationById: (id: string) => store.getNotificationById(id),

  async init() {
    const [newest] = await getNewNotifications();
    if (store.notificationsCount) showUnread();
    // The projects were counted before the list came, and may lack what it tells.
    if (newest?.createdAt && Date.now() - newest.createdAt.getTime() < JUST_NOW_MS) announce();
  },

  /** Nothing else tells a browser, or a phone without push messages, what clients have done meanwhile. */
  async catchUp() {
    await addMissedNotifications();
    showUnread();
  },

  async resetNotifications() {
    store.setNotificationsTabData({listViewData: [], pageCount: 0});
    store.setNotificationsCount(0);
    showBadge(0);
    const records = await getNewNotifications(true);
    showUnread();
    return records;
  },

  /**
   * `text`: what the phone has shown of it; the data rarely tell what has happened, and never when. Resolves with null for
   * what the list does not show.
   */
  async addNotificationFromPush(payload: Raw, text = '') {
    const data = pushData(payload);
    const type = String(data?.notification_type ?? '');
    if (!data?._id || !NOTIFICATION_TYPES_MAP[type]?.supported) return null;
    if (data.company_id && data.company_id !== CompanyController.getConnectedCompanyId()) {
      Log.log('skip add activity push notification - other company');
      return null;
    }
    const record = updateNotificationDataFromRawData({...data, type: data.type || type});
    const {createdAt = new Date(), isSeen = record.isSeen} = store.getNotificationById(record.id) ?? {};
    const notification = {...record, createdAt, isSeen, message: text || record.message};
    store.updateNotification(notification, true);
    announce();
    Log.log('saved activity push notification', data._id);
    return notification;
  },

  /** Takes over what has changed in a notification that the list shows. */
  updateNotification(raw: Raw, merge: boolean) {
    const notification = updateNotificationDataFromRawData(raw);
    if (!notification.id) return;
    store.updateNotification(notification, false, merge);
    announce();
  },

  /** Resolves with nothing when the server did not take it. */
  async setNotificationSeenStatus({id}: {id: string}, seen: boolean) {
    try {
      const response = await UserService.setNotificationSeenStatus(id, seen);
      readMarks.renew();
      store.updateNotification(updateNotificationDataFromRawData(response));
      const {unread} = response;
      updateNotificationCount(typeof unread === 'number' ? unread : Math.max(0, store.notificationsCount - 1));
      showUnread();
      announce();
      return response;
    } catch (error) {
      Log.log('setNotificationSeenStatus error', error);
    }
  },

  async markAllNotificationsAsSeen() {
    const page = ANALYTICS_PAGES.NOTIFICATIONS_CENTER;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'mark_all_as_read', {page});
    try {
      await UserService.markAllNotificationsAsSeen();
      readMarks.renew();
      const {listViewData} = store.notificationsTabData;
      store.setNotificationsTabData({listViewData: listViewData.map(record => ({...record, isSeen: true}))});
      updateNotificationCount(0);
      const company = CompanyController.getConnectedCompany()?.name ?? '';
      notices.success(`All ${company} notifications marked as read`);
    } catch (error) {
      Log.log('_markAllNotificationsAsSeen error', error);
      notices.error('Notifications could not be marked as read');
    }
  },
});
