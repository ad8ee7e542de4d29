import {makeAutoObservable, observableShallow} from 'mobx';
import type {NonRealmNotification} from '@/controllers/Notifications/notificationRecord';
import {isRecord} from '@/core/isRecord';

type LoadStatus = 'loading' | 'ready' | 'failed';

interface NotificationsTabRecord {
  /** The name of the business. */
  title: string;
  /** The newest first. */
  listViewData: readonly NonRealmNotification[];
  /** Whether the first page has loaded. Until then the previous notifications are shown. */
  status: LoadStatus;
  moreStatus: LoadStatus;
  /** The last page was full, so there may be more notifications. */
  hasMore: boolean;
  /** Can't be derived from the length of the list, because push messages also add notifications. */
  pageCount: number;
  /** The server counts further pages from this notification, so that newer ones don't shift them. */
  pagesFrom?: NonRealmNotification;
}

export class NotificationsStore {
  notificationsCount = 0;
  notificationsTabData: NotificationsTabRecord = {
    title: '',
    listViewData: [],
    status: 'loading',
    moreStatus: 'ready',
    hasMore: false,
    pageCount: 0,
  };

  constructor() {
    makeAutoObservable(this, {notificationsTabData: observableShallow});
  }

  getNotificationById(id: string) {
    return this.notificationsTabData.listViewData.find(item => item.id === id);
  }

  setNotificationsCount(count: number) {
    this.notificationsCount = count;
  }

  setNotificationsTabData(changes: Partial<NotificationsTabRecord>) {
    Object.assign(this.notificationsTabData, changes);
  }

  /** If `merge` is true, fields that the new item doesn't have keep their values. */
  updateNotification(item: NonRealmNotification, addIfMissing = false, merge = false) {
    const tab = this.notificationsTabData;
    const held = this.getNotificationById(item.id);
    if (held) {
      const updated = merge ? merged(held, item) : item;
      tab.listViewData = tab.listViewData.map(other => (other === held ? updated : other));
    } else if (addIfMissing) {
      tab.listViewData = [item, ...tab.listViewData];
    }
  }
}

function merged<T extends object>(held: T, changes: object): T {
  const fields = Object.entries(changes).filter(([, value]) => value !== undefined);
  return Object.assign(
    {...held},
    Object.fromEntries(
      fields.map(([name, value]) => {
        const old = held[name as keyof T];
        return [name, isRecord(old) && isRecord(value) ? merged(old, value) : value];
      }),
    ),
  );
}
