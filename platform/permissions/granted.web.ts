/*
 * Keeps the member's answer for each subject in the app's storage and asks with a dialog of the
 * page itself. `requestPermissionFor` reads the stored answer first and opens the dialog only when
 * there is none; its buttons then store the answer and resolve the promise.
 */
import {element, openPageDialog} from '../pageDialog';
import {storage} from '../storage';
import {OF_DEVICE} from '../storage/types';
import type {Permission, Subject} from './types';

const keyOf = (subject: Subject) => `${OF_DEVICE}permission.${subject}`;

const QUESTIONS: Record<Subject, string> = {
  notifications: 'Allow Quillnest to send you notifications?',
  calendar: 'Allow Quillnest to access your calendar?',
};

export const permissionFor = (subject: Subject) => (storage.getItem(keyOf(subject)) ?? 'undetermined') as Permission;

export const setPermission = (subject: Subject, permission: Permission) => storage.setItem(keyOf(subject), permission);

/** Asks the member once, as a phone does. After that, the permission can only be changed in the settings. */
export function requestPermissionFor(subject: Subject) {
  const known = permissionFor(subject);
  if (known !== 'undetermined') return Promise.resolve(known);

  return new Promise<Permission>(resolve => {
    const answer = (text: string, className: string, permission: Permission) => {
      // `close` is assigned further down, which works because a click can only come once the
      // dialog is open.
      const onclick = () => {
        close();
        setPermission(subject, permission);
        resolve(permission);
      };
      return element('button', {type: 'button', className, onclick}, text);
    };
    const buttons = [answer('Allow', 'main', 'granted'), answer("Don't allow", 'quiet', 'denied')];
    // Without `onCancel`, Escape or a tap beside the dialog doesn't answer, so the promise stays
    // pending until a button is pressed.
    const close = openPageDialog({
      role: 'alertdialog',
      label: QUESTIONS[subject],
      content: [element('h2', {}, QUESTIONS[subject]), element('div', {className: 'column'}, ...buttons)],
    });
  });
}
