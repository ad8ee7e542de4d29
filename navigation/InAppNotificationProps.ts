import type {StatusBarOptions} from '@/platform/navigation/types';

export interface InAppNotificationProps {
  text?: string;
  /** Only system notifications show `title` and `body`. */
  title?: string;
  body?: string;
  data?: Record<string, string>;
  scheme: string;
  /** The style of a message bar. Default: `scheme`. */
  type?: string;
  /** Seconds on the screen. Without it, the message stays until it is hidden. */
  duration?: number | null;
  /** The message stays for at least this many seconds, even if it is hidden earlier. */
  minimalDuration?: number;
  /** Shows the message as an ongoing system notification. */
  isOngoing?: boolean;
  uuid?: string;
  channelId?: string;
  /** In percent. */
  progress?: number;
  /** The text of a message in the status bar doesn't pulse. */
  isStatic?: boolean;
  /** The message is shown again after others have replaced it, until it is hidden itself. */
  isLasting?: boolean;
  /** The message is shown at the top of the screen while a sheet is open. */
  isAboveSheets?: boolean;
  backgroundColor?: string;
  fontColor?: string;
  layout?: string;
  onPress?(): void;
  onPressTitle?: string;
  onView?(): void;
  onCancel?(): void;
  onRetry?(): void;
  statusBar?: StatusBarOptions;
}

export interface InAppNotificationParams extends InAppNotificationProps {
  textStyle: {color?: string};
  /** Seconds until the message closes by itself. */
  isMomentary?: number | null;
}
