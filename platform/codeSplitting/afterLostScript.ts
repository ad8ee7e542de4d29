import {showAlert} from '../dialogs';

declare global {
  /** Reloads the page, unless it has just been reloaded; see public/index.html. */
  var quillnestReload: (() => boolean) | undefined;
}

let isTold = false;

const hasEntries = () =>
  [...document.querySelectorAll<HTMLInputElement>('input, textarea, [contenteditable=true]')].some(
    ({value, textContent}) => value ?? textContent,
  );

/**
 * If the server no longer has a script, a new version of the app has been released, and only a reload helps. If the
 * member has typed something, the app asks before it reloads. If there was no connection, the script may load the next
 * time.
 */
export async function afterLostScript(source: string) {
  const response = await fetch(source, {method: 'HEAD'}).catch(() => undefined);
  if (response?.status !== 404 || isTold) return;
  if (!hasEntries() && globalThis.quillnestReload?.()) return;

  isTold = true;
  showAlert('Quillnest was updated', 'Reload the page to use the new version.', [
    {text: 'Not now', style: 'cancel', onPress: () => (isTold = false)},
    {text: 'Reload', onPress: () => location.reload()},
  ]);
}
