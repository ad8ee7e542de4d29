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

/** On the tab's badge it shows once the member has left the tab. */
export function updateNotificationCount(count: number) {
  store.setNotificationsCount(count);
  PushNotificationsController.setAppBadgeValue(count);
}

/** Renewed when the server has taken what was read: an answer that was asked for before must not undo it. */
export const readMarks = new LatestRequest();

async function request(page: number): Promise<NonRealmNotification[]> {
  const isCurrent = readMarks.ask();
  const isMemberHere = createSessionCheck();
  const {listViewData, pagesFrom} = store.notificationsTabData;
  const known = page ? pagesFrom : listViewData[0];
  const knownSince = known?.createdAt?.toISOString().replace(/\.\d+/, '');
  const answer = await UserService.getMobileNotifications(known?.id, knownSince, page, PAGE_SIZE);
  if (isMemberHere()) {
    if (!isCurrent()) return request(page);
    if (typeof answer.unread === 'number') updateNotificationCount(answer.unread);
  }
  if (!Array.isArray(answer.mobile_notifications)) throw 'getMobileNotifications: bad response format';
  return newestFirst(updateNotificationDataFromRawData(answer.mobile_notifications));
}

const timeOf = ({createdAt}: NonRealmNotification) => createdAt?.getTime() ?? 0;
const newestFirst = (records: NonRealmNotification[]) => records.sort((a, b) => timeOf(b) - timeOf(a));

const firstPages = new LatestRequest();

/** Page 0 takes the place of the list, later ones go on behind it. A failure leaves the list as it is. */
export async function getNewNotifications(refresh = false, page = 0) {
  const companyId = CompanyController.getConnectedCompanyId();
  // A further page must not be put behind a list that has been loaded anew in the meantime.
  const isCurrent = page ? firstPages.ask() : firstPages.askAnew();
  const counts = () => isCurrent() && CompanyController.getConnectedCompanyId() === companyId;
  const tell = (status: 'loading' | 'ready' | 'failed') =>
    store.setNotificationsTabData(page ? {moreStatus: status} : {status, moreStatus: 'ready'});

  tell('loading');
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
    tell('ready');
    if (refresh) void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
    return records;
  } catch (error) {
    if (counts()) tell('failed');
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

/** What the list lacks goes on top of it, as push messages do, so that further pages go on as before. */
export async function addMissedNotifications() {
  if (store.notificationsTabData.status === 'loading') return;
  // The response that is on its way may lack a notification that has come since the request.
  isAskedAgain = isCatchingUp;
  if (isCatchingUp) return;
  isCatchingUp = true;
  await tryAndLog('Missed notifications', async () => {
    const isCurrent = firstPages.ask();
    const isMemberHere = createSessionCheck();
    const records = await request(0);
    if (isCurrent() && isMemberHere()) await takeOver(records);
  });
  isCatchingUp = false;
  if (isAskedAgain) await addMissedNotifications();
}

async function takeOver(records: NonRealmNotification[]) {
  const missed = records.filter(({id}) => !store.getNotificationById(id));
  // There may be more between these and those that are held.
  if (missed.length && missed.length === records.length) return getNewNotifications(true);

  for (const record of records) {
    if (!record.isSeen !== !store.getNotificationById(record.id)?.isSeen) store.updateNotification(record);
  }
  store.setNotificationsTabData({status: 'ready'});
  if (!missed.length) return;
  store.setNotificationsTabData({listViewData: [...missed, ...store.notificationsTabData.listViewData]});
  void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
}
