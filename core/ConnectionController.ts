import {connectivity} from '@/platform/connectivity';
import {attempt} from './attempt';
import {DatadogLogger} from './DatadogLogger';
import {Log} from './Log';

type Notice = {hide(): unknown};
type ShowNotice = () => Promise<Notice> | undefined;

const LOSABLE = ['cellular', 'wifi', 'wimax', undefined];

const restoredCallbacks = new Set<() => unknown>();

/** Follows the device's connection and tells the member while there is none. */
export class ConnectionController {
  static readonly instance = new ConnectionController();

  _lastKnownConnectionInfoType?: string;
  noConnectionNotification?: Promise<Notice>;
  /** Start-up hands it over: the notice is drawn higher up. */
  showNotice: ShowNotice = () => undefined;

  private owners = 0;
  private unsubscribe?: () => void;

  /** The splash and the first root overlap: the subscription lives until the last owner lets go. */
  addListeners() {
    this.owners += 1;
    if (this.unsubscribe) return;
    this.unsubscribe = connectivity.subscribe(type => this._handleConnectionInfoChange(type));
    void connectivity.current().then(type => this._handleConnectionInfoChange(type));
  }

  removeListeners() {
    this.owners = Math.max(0, this.owners - 1);
    if (this.owners) return;
    this.unsubscribe?.();
    this.unsubscribe = undefined;
    Log.log('ConnectionController removeListeners', this._lastKnownConnectionInfoType);
  }

  hasConnectivity() {
    return !!this._lastKnownConnectionInfoType && this._lastKnownConnectionInfoType !== 'none';
  }

  isConnected() {
    return this.hasConnectivity();
  }

  async refreshNetworkStateInfo() {
    this._lastKnownConnectionInfoType = await connectivity.current();
  }

  _handleConnectionInfoChange(type: string) {
    Log.log('connection changed', type);
    if (type === 'unknown') return;

    const last = this._lastKnownConnectionInfoType;
    if (type === 'none' && LOSABLE.includes(last)) {
      DatadogLogger.log('MOBILE-4577 no internet connection');
      this.noConnectionNotification = this.showNotice();
    }
    if (type !== 'none' && last === 'none') {
      void this.noConnectionNotification?.then(notice => notice.hide());
      this.noConnectionNotification = undefined;
    }
    if (type !== 'none' && !this.hasConnectivity()) ConnectionController.onConnectionRestored();
    this._lastKnownConnectionInfoType = type;
  }

  static addConnectionRestoredCallbacks(callback: () => unknown) {
    restoredCallbacks.add(callback);
  }

  static onConnectionRestored() {
    const callbacks = [...restoredCallbacks];
    restoredCallbacks.clear();
    for (const callback of callbacks) void attempt('A step that waited for the connection', callback);
  }
}
