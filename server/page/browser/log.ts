/*
 * Keeps the last 200 messages on the window, dropping the oldest first.
 */
import {appWindow} from './appWindow';

const MAX_KEPT = 200;

const isPrivate = (key: string) => key === 'signature' || key === 'value';

/** Leaves out signatures and typed text. */
export function log(direction: 'in' | 'out', text: string) {
  const known = appWindow.quillnestLog ?? [];
  // The reviver masks these keys at every depth.
  const entry = JSON.parse(text, (key, value) => (isPrivate(key) ? '…' : value));
  appWindow.quillnestLog = [...known, {direction, ...entry}].slice(-MAX_KEPT);
}
