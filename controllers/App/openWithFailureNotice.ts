import {SIGN_UP_COVER} from '@/constants/SIGN_UP_COVER';
import {tryAndLog} from '@/core/tryAndLog';
import {askToDiscard} from '@/navigation/askToDiscard';
import {notices} from '@/navigation/notices';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';

/** The ids of the screens that a member has to finish before a link may open anything. */
const GATES = [PrivateRoutes.ForceUpdate, PrivateRoutes.BlockingTOS, SIGN_UP_COVER];

const mayCloseSheets = () =>
  new Promise<boolean>(resolve =>
    askToDiscard(
      Navigation.isSheetTypedIn(),
      () => resolve(true),
      () => resolve(false),
    ),
  );

/**
 * Closes all open sheets, because they belong to the screen below, which a link is about to cover. The loading overlay
 * stays: without it the member could press a button again while its request is running. Returns false if nothing may
 * open: a required update, new terms or a running sign-up covers the app, or the member wants to keep typing.
 */
export async function makeRoom() {
  if (GATES.some(gate => Navigation.presentationOf(gate))) return false;
  if (!(await mayCloseSheets())) return false;
  await Navigation.dismissSheets([PublicRoutes.Loading]);
  return true;
}

export async function withFailureNotice(open: () => unknown) {
  if (!(await tryAndLog('Opening a link', open))) notices.error('An error occurred please try again');
}

/** Opens a link or a push message, which may arrive while a sheet is open or a required step isn't finished. */
export async function openWithFailureNotice(open: () => unknown) {
  if (await makeRoom()) await withFailureNotice(open);
}
