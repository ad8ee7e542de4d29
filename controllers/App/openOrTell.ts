import {SIGN_UP_COVER} from '@/constants/SIGN_UP_COVER';
import {tryAndLog} from '@/core/tryAndLog';
import {askToDiscard} from '@/navigation/askToDiscard';
import {notices} from '@/navigation/notices';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';

/** The ids of what the member has to be through with first. */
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
 * Takes open sheets away, as they ask about what has lain below them until now. The cover of a call to the server stays:
 * what it covers could be pressed again. False while a required update, new terms or a sign-up on its way stands over
 * everything, and when the member goes on typing: then nothing may open.
 */
export async function makeRoom() {
  if (GATES.some(gate => Navigation.presentationOf(gate))) return false;
  if (!(await mayCloseSheets())) return false;
  await Navigation.dismissSheets([PublicRoutes.Loading]);
  return true;
}

/** What it stands for may be gone by now. Then nothing opens, and the member is told. */
export async function orTell(open: () => unknown) {
  if (!(await tryAndLog('Opening a link', open))) notices.error('An error occurred please try again');
}

/** For links and messages, which come whatever the member is doing. */
export async function openOrTell(open: () => unknown) {
  if (await makeRoom()) await orTell(open);
}
