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

/** Long enough for a slow start of the app, and for a device whose clock is a few minutes wrong. */
const JUST_NOW_MS = 10 * 60_000;

/** Updates the number on the notifications tab, but not while that tab is open. */
const showUnread = () => {
  if (!Navigation.isInReach(NOTIFICATIONS_TAB_COMPONENT)) showBadge(store.notificationsCount);
};

const announce = () => void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);

/** The data of a push message. iPhones and Android phones deliver it in different fields. */
function pushData(payload: Raw): Raw | undefined {
  const {_data, data = _data} = payload;
  const found = IS_IPHONE ? isRecord(_data) && _data.extra : data;
  return isRecord(found) ? found : undefined;
}

export const NotificationsController = withInstance({
  getNewNotifications,
  loadMoreNotifications,
  toggleMarkAsReadButton,
  showBadge,
  getNotificationById: (id: string) => store.getNotificationById(id),

  async init() {
    const [newest] = await getNewNotifications();
    if (store.notificationsCount) showUnread();
    // The projects were loaded before the notifications, so the project of a very new notification may still be
    // missing.
    if (newest?.createdAt && Date.now() - newest.createdAt.getTime() < JUST_NOW_MS) announce();
  },

  /** Browsers, and phones without push messages, don't learn of new notifications in any other way. */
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
   * Adds the notification of a push message to the list. Resolves with null if the list doesn't show this type, or if
   * it belongs to another company. `text` is the text of the push message: its data rarely says what has happened.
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

  updateNotification(raw: Raw, merge: boolean) {
    const notification = updateNotificationDataFromRawData(raw);
    if (!notification.id) return;
    store.updateNotification(notification, false, merge);
    announce();
  },

  /** Resolves with undefined if the request fails. */
  async setNotificationSeenStatus({id}: {id: string}, seen: boolean) {
    try {
      const response = await UserService.setNotificationSeenStatus(id, seen);
      readMarks.invalidate();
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
      readMarks.invalidate();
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
