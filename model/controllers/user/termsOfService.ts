import {UserService} from '@/core/UserService';
import {wait} from '@/core/wait';
import {InAppNotification} from '@/navigation/InAppNotification';
import {features} from '../features';
import {UserStoreAccessors} from '../UserStoreAccessors';

const SCREEN_DELAY_IN_MS = 2000;

/** The server's response decides whether the terms are shown in a notice or on a screen that blocks the app. */
export async function handleTOSEvent() {
  const userId = UserStoreAccessors.getConnectedUserId();
  if (!userId) return;
  const terms = await UserService.getUnacceptedTOSData(userId).catch(() => undefined);
  if (features.birthday.isGreeting()) return; // the birthday card checks the terms again when it closes
  const text = terms?.message_text_plain as string;

  if (terms?.acceptance_type === 'notice') showAcceptUserTosNotification(text);
  if (terms?.acceptance_type === 'blocking') {
    await wait(SCREEN_DELAY_IN_MS);
    if (UserStoreAccessors.getConnectedUserId()) features.terms.showTOSBlockingScreen(text);
  }
}

function showAcceptUserTosNotification(text: string) {
  new InAppNotification()
    .text(text)
    .constant()
    .onView(() => features.terms.showTOSWebScreen())
    .show();
}

export function acceptTos() {
  const userId = UserStoreAccessors.getConnectedUserId();
  if (userId) UserService.acceptTos(userId).catch(() => {}); // after a failure, the server asks for it again
}
