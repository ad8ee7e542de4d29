import {Log} from '@/core/Log';
import type {InAppNotificationProps} from '@/navigation/InAppNotificationProps';
import {appState} from '@/platform/appState';
import {Navigation} from '@/platform/navigation';

/** The name under which the snackbar's view is registered; it is no route of its own. */
export const SNACKBAR = 'snackbar';

export interface SnackbarRecord {
  text?: string;
  background?: string;
  /** Absent: until it is hidden. */
  durationInMs?: number;
  /** Stands at the top while a sheet is open, or it would cover the sheet's buttons. */
  isAboveSheets?: boolean;
  action?: {label?: string; handler(): void};
}

/** Came while the app was not in front. The newest one waits until it is. */
let pending: SnackbarRecord | null = null;
let newest: SnackbarRecord | undefined;
/** Shows whenever no other one does. */
let lasting: SnackbarRecord | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Answers what it can be hidden by when others may have taken its place. */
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

/** Hides this message, or the one on the screen, unless that one lasts. */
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

/** Called when the app is in front again, with time for its screen to come back. */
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
