/*
 * Derives the app's activity from the page's visibility: a visible document is `active`, any other
 * is `background`, and `inactive` never occurs.
 */
import type {AppState} from './types';

const current = () => (document.visibilityState === 'visible' ? 'active' : 'background');

export const appState: AppState = {
  current,
  subscribe(listener) {
    const onChange = () => listener(current());
    document.addEventListener('visibilitychange', onChange);
    return () => document.removeEventListener('visibilitychange', onChange);
  },
};
