import type {StatusBarOptions} from '@/platform/navigation/types';

/** A message to the member, as its builder collects it. */
export interface InAppNotificationProps {
  text?: string;
  /** Of a system notification. */
  title?: string;
  body?: string;
  data?: Record<string, string>;
  scheme: string;
  /** The look of a message bar; the scheme's when absent. */
  type?: string;
  /** Seconds on the screen; null or absent: until hidden. */
  duration?: number | null;
  /** Seconds that the message stays at least, even when hidden earlier. */
  minimalDuration?: number;
  /** An ongoing system notification. */
  isOngoing?: boolean;
  uuid?: string;
  channelId?: string;
  /** In percent. */
  progress?: number;
  /** A status strip that does not blink. */
  isStatic?: boolean;
  /** Comes back when the messages that took its place are gone, until it is hidden itself. */
  isLasting?: boolean;
  /** Stands at the top while a sheet is open. */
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

/** What the views of messages are given. */
export interface InAppNotificationParams extends InAppNotificationProps {
  textStyle: {color?: string};
  /** Seconds until the message closes by itself. */
  isMomentary?: number | null;
}
