import {Navigation} from './Navigation';

/** What is only to be asked in a quiet moment waits for it: a modal that the member has just opened is none. */
export const whenModalCloses = () =>
  new Promise<void>(resolve => {
    const unsubscribe = Navigation.events().subscribe('modalDismissed', () => {
      unsubscribe();
      resolve();
    });
  });
