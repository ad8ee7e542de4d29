import {showAlert} from '../dialogs';

declare global {
  /** Loads the page anew, unless it has just done so; see public/index.html. */
  var quillnestLoadAnew: (() => boolean) | undefined;
}

let isTold = false;

const hasEntries = () =>
  [...document.querySelectorAll<HTMLInputElement>('input, textarea, [contenteditable=true]')].some(
    ({value, textContent}) => value ?? textContent,
  );

/**
 * A script that the server no longer has belongs to an older build than the one that is there now: only a new page
 * helps. What the member has typed is not thrown away unasked. Without a connection the next try may do.
 */
export async function afterLostScript(source: string) {
  const response = await fetch(source, {method: 'HEAD'}).catch(() => undefined);
  if (response?.status !== 404 || isTold) return;
  if (!hasEntries() && globalThis.quillnestLoadAnew?.()) return;

  isTold = true;
  showAlert('Quillnest was updated', 'Reload the page to use the new version.', [
    {text: 'Not now', style: 'cancel', onPress: () => (isTold = false)},
    {text: 'Reload', onPress: () => location.reload()},
  ]);
}
