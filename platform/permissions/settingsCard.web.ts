/*
 * Shows a dialog with a checkbox for each permission. The boxes are filled from storage when the
 * card opens, and each change is stored at once, so Done has nothing to save.
 */
import {element, openPageDialog} from '../pageDialog';
import {permissionFor, setPermission} from './granted';
import type {Subject} from './types';

const LABELS: Record<Subject, string> = {notifications: 'Notifications', calendar: 'Calendar'};

function choice(subject: Subject) {
  // An undetermined permission looks like a denied one. Ticking the box and clearing it again
  // stores 'denied', after which the member is no longer asked.
  const box = element('input', {type: 'checkbox', checked: permissionFor(subject) === 'granted'});
  box.onchange = () => setPermission(subject, box.checked ? 'granted' : 'denied');
  const row = element('label', {}, LABELS[subject], box);
  row.style.cssText = 'display:flex;justify-content:space-between;align-items:center;min-height:52px;margin:0 12px';
  box.style.cssText = 'width:24px;height:24px;accent-color:#5e30e3';
  return row;
}

/** When it closes, screens read the permissions again, as if the member had returned from a phone's settings. */
export function openSettingsCard() {
  const leave = () => void document.dispatchEvent(new Event('visibilitychange'));
  // The button has to close the dialog itself, whereas a cancelled dialog is already closed when
  // `leave` runs.
  const onclick = () => {
    close();
    leave();
  };
  const close = openPageDialog({
    label: 'App permissions',
    content: [
      element('h2', {}, 'App permissions'),
      choice('notifications'),
      choice('calendar'),
      element('div', {className: 'column'}, element('button', {type: 'button', className: 'main', onclick}, 'Done')),
    ],
    onCancel: leave,
  });
}
