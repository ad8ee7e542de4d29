import {Log} from '@/core/Log';
import type {InAppNotificationProps} from '@/navigation/InAppNotificationProps';
import {appState} from '@/platform/appState';
import {Navigation} from '@/platform/navigation';

/** The component name and the id of the snackbar. It isn't among the route names, as no code opens it as a screen. */
export const SNACKBAR = 'snackbar';

export interface SnackbarRecord {
  text?: string;
  background?: string;
  /** Without it, the snackbar stays until it is hidden. */
  durationInMs?: number;
  /** Shown at the top while a sheet is open. At the bottom it would cover the sheet's buttons. */
  isAboveSheets?: boolean;
  action?: {label?: string; handler(): void};
}

/** The newest message that was sent while the app was in the background. It is shown when the app is active again. */
let pending: SnackbarRecord | null = null;
let newest: SnackbarRecord | undefined;
/** A message with `isLasting`. It is shown whenever there is no other message. */
let lasting: SnackbarRecord | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Returns the record of this message. `hideSnackbarAndroid` needs it to hide only this message, not a later one. */
export function showSnackbarAndroid(params: InAppNotificationProps): SnackbarRecord {
  const {text, backgroundColor, duration, onPress, onPressTitle, isLasting, isAboveSheets} = params;
  const record: SnackbarRecord = {
    text,
    background: backgroundColor,
    durationInMs: duration ? duration * 1000 : undefined,
    isAboveSheets,
    action: onPress && {handler: onPress, label: onPressTitle},
  };

  const isActive = appState.current() === 'active';
  Log.log(`InAppNotificationController2 showSnackbarAndroid app is ${isActive ? 'active' : 'inactive'}`);
  pending = isActive ? null : record;
  newest = record;
  if (isLasting) lasting = record;
  if (isActive) show(record);
  return record;
}

/** Hides the given message. Without a record, hides the message on the screen unless it has `isLasting`. */
export function hideSnackbarAndroid(record = newest === lasting ? undefined : newest) {
  if (record === lasting) lasting = undefined;
  if (record !== newest) return;
  pending = null;
  clearTimeout(timer);
  newest = lasting;
  if (lasting) show(lasting);
  else if (Navigation.presentationOf(SNACKBAR)) {
    Navigation.dismissOverlay(SNACKBAR).catch(error => Log.error('The snackbar did not close', error));
  }
}

/** Called when the app is active again. The message waits until the app's screen is visible. */
export function showPendingSnackbar() {
  if (!pending) return;
  setTimeout(() => {
    Log.log('InAppNotificationController2 onAppStateActive showing pending snackBar message');
    if (pending) show(pending);
    pending = null;
  }, 1500);
}

function show(record: SnackbarRecord) {
  clearTimeout(timer);
  if (record.durationInMs) timer = setTimeout(() => hideSnackbarAndroid(record), record.durationInMs);

  if (Navigation.presentationOf(SNACKBAR)) {
    Navigation.updateProps(SNACKBAR, {record});
    return;
  }
  const options = {overlay: {interceptTouchOutside: false}};
  Navigation.showOverlay({component: {name: SNACKBAR, id: SNACKBAR, passProps: {record}, options}}).catch(error =>
    Log.error('A message could not be shown', error),
  );
}
