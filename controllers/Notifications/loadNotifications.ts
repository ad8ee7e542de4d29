import {EVENT} from '@/constants/AppConstants/EVENT';
import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {PushNotificationsController} from '@/controllers/PushNotifications/PushNotificationsController';
import {AppEventBus} from '@/core/AppEventBus';
import {createSessionCheck} from '@/core/createSessionCheck';
import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {UserService} from '@/core/UserService';
import {CompanyController} from '@/model/controllers/CompanyController';
import {rootStore} from '@/stores/rootStore';
import {type NonRealmNotification, updateNotificationDataFromRawData} from './notificationRecord';

const {_LIMIT: PAGE_SIZE} = NOTIFICATION.PAGINATION;
const MAX_SHOWN = 100;

const store = rootStore.notificationsStore;

/** Doesn't change the number on the notifications tab: `showBadge` does that, when the member leaves the tab. */
export function updateNotificationCount(count: number) {
  store.setNotificationsCount(count);
  PushNotificationsController.setAppBadgeValue(count);
}

/** A list that was requested before notifications were marked as read would show them as unread again. */
export const readMarks = new LatestRequest();

async function request(page: number): Promise<NonRealmNotification[]> {
  const isCurrent = readMarks.start();
  const isMemberHere = createSessionCheck();
  const {listViewData, pagesFrom} = store.notificationsTabData;
  const known = page ? pagesFrom : listViewData[0];
  const knownSince = known?.createdAt?.toISOString().replace(/\.\d+/, '');
  const response = await UserService.getMobileNotifications(known?.id, knownSince, page, PAGE_SIZE);
  if (isMemberHere()) {
    if (!isCurrent()) return request(page);
    if (typeof response.unread === 'number') updateNotificationCount(response.unread);
  }
  if (!Array.isArray(response.mobile_notifications)) throw 'getMobileNotifications: bad response format';
  return newestFirst(updateNotificationDataFromRawData(response.mobile_notifications));
}

const timeOf = ({createdAt}: NonRealmNotification) => createdAt?.getTime() ?? 0;
const newestFirst = (records: NonRealmNotification[]) => records.sort((a, b) => timeOf(b) - timeOf(a));

const firstPages = new LatestRequest();

/** Page 0 replaces the list, and later pages are added to its end. After a failure, the list stays as it was. */
export async function getNewNotifications(refresh = false, page = 0) {
  const companyId = CompanyController.getConnectedCompanyId();
  // A later page must not be added if the list has been replaced in the meantime.
  const isCurrent = page ? firstPages.start() : firstPages.startLatest();
  const counts = () => isCurrent() && CompanyController.getConnectedCompanyId() === companyId;
  const setStatus = (status: 'loading' | 'ready' | 'failed') =>
    store.setNotificationsTabData(page ? {moreStatus: status} : {status, moreStatus: 'ready'});

  setStatus('loading');
  try {
    const records = await request(page);
    if (!counts()) return records;
    const held = page ? store.notificationsTabData.listViewData : [];
    const known = new Set(held.map(({id}) => id));
    store.setNotificationsTabData({
      listViewData: [...held, ...records.filter(({id}) => !known.has(id))],
      hasMore: records.length === PAGE_SIZE,
      pageCount: page + 1,
      ...(!page && {pagesFrom: records[0]}),
    });
    setStatus('ready');
    if (refresh) void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
    return records;
  } catch (error) {
    if (counts()) setStatus('failed');
    Log.log('getNewNotifications error: ', error);
    throw error;
  }
}

export async function loadMoreNotifications() {
  const {listViewData, status, moreStatus, hasMore, pageCount} = store.notificationsTabData;
  const isBusy = status === 'loading' || moreStatus === 'loading';
  if (isBusy || !hasMore || listViewData.length >= MAX_SHOWN) return;
  await tryAndLog('Further notifications', () => getNewNotifications(false, pageCount));
}

let isCatchingUp = false;
let isAskedAgain = false;

/** The pages that are already loaded stay, and the next ones can follow them. */
export async function addMissedNotifications() {
  if (store.notificationsTabData.status === 'loading') return;
  // A request is already running, but its response may lack a notification that arrived after it was sent.
  isAskedAgain = isCatchingUp;
  if (isCatchingUp) return;
  isCatchingUp = true;
  await tryAndLog('Missed notifications', async () => {
    const isCurrent = firstPages.start();
    const isMemberHere = createSessionCheck();
    const records = await request(0);
    if (isCurrent() && isMemberHere()) await takeOver(records);
  });
  isCatchingUp = false;
  if (isAskedAgain) await addMissedNotifications();
}

async function takeOver(records: NonRealmNotification[]) {
  const missed = records.filter(({id}) => !store.getNotificationById(id));
  // If the list has none of these notifications, there may be even more that it lacks. So it is loaded again from the
  // start.
  if (missed.length && missed.length === records.length) return getNewNotifications(true);

  for (const record of records) {
    if (!record.isSeen !== !store.getNotificationById(record.id)?.isSeen) store.updateNotification(record);
  }
  store.setNotificationsTabData({status: 'ready'});
  if (!missed.length) return;
  store.setNotificationsTabData({listViewData: [...missed, ...store.notificationsTabData.listViewData]});
  void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
}
