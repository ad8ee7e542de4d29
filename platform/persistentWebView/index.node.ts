import type {PersistentPage} from './types';

/** For tests: what the page was told, the newest last. */
export const pageCalls: {navigatedTo: string[]; scripts: string[]; timesDestroyed: number} = {
  navigatedTo: [],
  scripts: [],
  timesDestroyed: 0,
};

export const persistentPage: PersistentPage = {
  navigate: ({uri}) => void pageCalls.navigatedTo.push(uri),
  injectJavaScript: script => void pageCalls.scripts.push(script),
  destroy() {
    pageCalls.timesDestroyed += 1;
  },
};
