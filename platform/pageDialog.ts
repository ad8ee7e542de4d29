import {returnFocus} from './busyFocus.web';
import BackHandler from './navigation/BackHandler.web';

const STYLE = `
.page-dialog { box-sizing: border-box; width: min(366px, 100vw - 24px); max-height: calc(100dvh - 48px); border: 0;
  border-radius: 4px; padding: 32px 10px 28px; overflow: auto; text-align: center; color: #131416; background: #fff;
  font: 400 16px/22px 'proxima nova', sans-serif; box-shadow: 0 4px 16px rgba(0,18,71,.16);
  animation: page-dialog 200ms cubic-bezier(.2,0,0,1) }
.page-dialog::backdrop { background: rgba(19,20,22,.5) }
.page-dialog h2 { margin: 0 12px 8px; font: 600 18px/22px 'proxima nova', sans-serif }
.page-dialog p { margin: 0 12px; white-space: pre-line; overflow-wrap: anywhere }
.page-dialog .row, .page-dialog .column { display: flex; gap: 14px; margin-top: 28px }
.page-dialog .row { flex-wrap: wrap }
.page-dialog .row > button { flex-basis: 110px }
.page-dialog .column { flex-direction: column; gap: 8px }
.page-dialog button { font: inherit; color: inherit; background: none; border: 0; cursor: pointer }
.page-dialog button:active { opacity: .6 }
.page-dialog button:disabled { opacity: .4; cursor: default }
.page-dialog :is(.main, .quiet, .danger) { flex: 1; min-height: 48px; padding: 8px; border: 1px solid #131416;
  border-radius: 6px; font: 600 18px/22px 'proxima nova', sans-serif }
.page-dialog .main { background: #131416; color: #fff }
.page-dialog .danger { background: #d73333; border-color: #d73333; color: #fff }
@keyframes page-dialog { from { opacity: 0 } }
`;

let hasStyle = false;

function addStyle() {
  if (hasStyle) return;
  hasStyle = true;
  document.head.append(element('style', {}, STYLE));
}

/** Strings are added as text and never parsed as HTML. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag);
  Object.assign(made, properties);
  made.append(...children);
  return made;
}

interface PageDialog {
  content: (Node | string)[];
  label?: string;
  role?: 'dialog' | 'alertdialog';
  /** After Escape, the back button or a tap beside the dialog. Without it, only the dialog's buttons close it. */
  onCancel?: () => unknown;
}

/** The browser keeps the focus inside the dialog. Returns a function that closes it. */
export function openPageDialog({content, label = '', role = 'dialog', onCancel}: PageDialog) {
  addStyle();
  const dialog = element('dialog', {className: 'page-dialog', role, ariaLabel: label}, ...content);
  const close = () => {
    backButton.remove();
    dialog.close();
    dialog.remove();
    returnFocus();
  };
  const cancel = () => {
    close();
    onCancel?.();
  };
  const backButton = BackHandler.addEventListener('hardwareBackPress', () => {
    if (onCancel) cancel();
    return true;
  });
  dialog.addEventListener('cancel', event => {
    event.preventDefault();
    if (onCancel) cancel();
  });
  // Browsers only let a page prevent the first Escape. If the next one closes a dialog that needs an answer, it opens
  // again.
  dialog.addEventListener('close', () => dialog.isConnected && dialog.showModal());
  dialog.addEventListener('click', event => {
    if (onCancel && event.target === dialog && isBeside(dialog, event)) cancel();
  });
  // Key presses in the dialog must not reach the page, where Escape works as the back button.
  dialog.addEventListener('keydown', event => event.stopPropagation());
  document.body.append(dialog);
  dialog.showModal();
  return close;
}

function isBeside(dialog: HTMLElement, {clientX, clientY}: MouseEvent) {
  const {left, right, top, bottom} = dialog.getBoundingClientRect();
  return clientX < left || clientX > right || clientY < top || clientY > bottom;
}
