import {Listeners} from '../Listeners';
import type {PersistentPage} from './types';

const gone = new Listeners<void>();

/** For tests: the calls that the page has received, the newest last. `leave` acts as if the page had gone. */
export const pageCalls = {
  navigatedTo: [] as string[],
  scripts: [] as string[],
  timesDestroyed: 0,
  leave: () => gone.emit(),
};

export const persistentPage: PersistentPage = {
  navigate: ({uri}) => void pageCalls.navigatedTo.push(uri),
  injectJavaScript: script => void pageCalls.scripts.push(script),
  whenGone: gone.subscribe,
  destroy(lastScript) {
    if (lastScript) pageCalls.scripts.push(lastScript);
    pageCalls.timesDestroyed += 1;
  },
};
