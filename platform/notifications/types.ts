import type {Permission} from '../permissions/types';

export type NotificationVisibility = 'public' | 'private' | 'secret';

interface NotificationChannel {
  id: string;
  name: string;
  smallIcon?: string;
  visibility?: NotificationVisibility;
  /** Name of a sound of the app, or "no_sound". */
  sound?: string;
}

export interface SystemNotification {
  /** Another notification with the same id replaces the shown one. */
  id: string;
  channelId: string;
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
  smallIcon?: string;
  color?: string;
  visibility?: NotificationVisibility;
  isOngoing?: boolean;
  isAutoCancel?: boolean;
  isForegroundService?: boolean;
  isColorized?: boolean;
  isAlertingOnce?: boolean;
  progress?: {max: number; current: number} | null;
}

export interface PushMessage {
  id: string;
  title?: string;
  body?: string;
  data: Record<string, unknown>;
}

export interface Notifications {
  /**
   * Where the app shows the banner for a push message while a sheet is open: at the top, so that it doesn't cover the
   * sheet's buttons, or at the bottom like Android's own snackbars.
   */
  isBannerAboveSheets: boolean;

  createChannel(channel: NotificationChannel): Promise<string>;
  display(notification: SystemNotification): Promise<void>;
  cancel(id: string): Promise<void>;
  cancelAll(): Promise<void>;

  permission(): Promise<Permission>;
  requestPermission(): Promise<Permission>;

  /** Rejects when the device cannot be reached by push messages. */
  pushToken(): Promise<string>;
  onPushToken(listener: (token: string) => void): () => void;
  /** Stops push messages until the device asks for a token again. */
  unregister(): Promise<void>;
  /** Called for messages that arrive while the app is open. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  onOpened(listener: (message: PushMessage) => void): () => void;
  openedAtStart(): Promise<PushMessage | null>;

  setBadge(count: number): Promise<void>;
}
