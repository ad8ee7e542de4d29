export interface AlertButton {
  text?: string;
  onPress?: () => unknown;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertOptions {
  /** Whether the back button or a tap beside the dialog closes it. Off unless true. */
  cancelable?: boolean;
  onDismiss?: () => unknown;
}

/** Without buttons it has one, "OK". */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) => void;
