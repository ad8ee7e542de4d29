import {tryAndLog} from '@/core/tryAndLog';
import type {NotificationsController} from './NotificationsController';

/**
 * Loads the notifications' code when it is needed, because the app's start must not wait for it. Resolves with false if
 * the code can't be loaded or `act` fails.
 */
export const withNotifications = (act: (controller: typeof NotificationsController) => unknown) =>
  tryAndLog('The notifications', async () => {
    const module = await import('./NotificationsController');
    await act(module.NotificationsController);
  });
