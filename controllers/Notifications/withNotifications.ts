import {tryAndLog} from '@/core/tryAndLog';
import type {NotificationsController} from './NotificationsController';

/** The app's start must not wait for this code. Resolves with false if it can't be loaded or `act` fails. */
export const withNotifications = (act: (controller: typeof NotificationsController) => unknown) =>
  tryAndLog('The notifications', async () => {
    const module = await import('./NotificationsController');
    await act(module.NotificationsController);
  });
