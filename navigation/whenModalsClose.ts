import {Navigation} from '@/platform/navigation';

/** Resolves when the member is back on the first screen of a tab. A request to rate the app waits for that. */
export const whenModalsClose = () =>
  new Promise<void>(resolve => {
    const unsubscribe = Navigation.events().subscribe('appeared', ({componentId}) => {
      if (Navigation.presentationOf(componentId) !== 'root') return;
      unsubscribe();
      resolve();
    });
  });
