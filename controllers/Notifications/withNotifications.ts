import {tryAndLog} from '@/core/tryAndLog';
import type {NotificationsController} from './NotificationsController';

/** For start-up, which does without the notifications until the first tab stands. Answers whether it went well. */
export const withNotifications = (act: (controller: typeof NotificationsController) => unknown) =>
  tryAndLog('The notifications', async () => {
    const module = await import('./NotificationsController');
    await act(module.NotificationsController);
  });
