import {Navigation} from '@/platform/navigation';

/** What is only to be asked in a quiet moment waits until the member is through with what they opened. */
export const whenModalsClose = () =>
  new Promise<void>(resolve => {
    const unsubscribe = Navigation.events().subscribe('appeared', ({componentId}) => {
      if (Navigation.presentationOf(componentId) !== 'root') return;
      unsubscribe();
      resolve();
    });
  });
