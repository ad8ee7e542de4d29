import {makeAutoObservable, observableShallow} from 'mobx';
import type {NonRealmNotification} from '@/controllers/Notifications/notificationRecord';
import {isRecord} from '@/core/isRecord';

type LoadStatus = 'loading' | 'ready' | 'failed';

interface NotificationsTabRecord {
  /** The business's name. */
  title: string;
  /** The newest first. */
  listViewData: readonly NonRealmNotification[];
  /** Of the first page. What is there stays until it has come. */
  status: LoadStatus;
  /** Of a further page. */
  moreStatus: LoadStatus;
  /** The last page was full. */
  hasMore: boolean;
  /** How many pages have come, the first one included. Push messages lengthen the list without any. */
  pageCount: number;
  /** The newest of the first page. Further pages are counted from it, whatever has come in since. */
  pagesFrom?: NonRealmNotification;
}

/** The notifications tab and the number on its badge. */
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

  /** Merging keeps what the new item does not mention. */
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
