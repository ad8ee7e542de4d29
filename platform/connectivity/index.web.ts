/*
 * Reports the browser's connection from `navigator.onLine`, which only tells online from offline,
 * so a cellular connection is reported as wifi, too.
 */
import type {Connectivity} from './types';

const current = () => (navigator.onLine ? 'wifi' : 'none');

export const connectivity: Connectivity = {
  current: async () => current(),
  subscribe(listener) {
    const onChange = () => listener(current());
    addEventListener('online', onChange);
    addEventListener('offline', onChange);
    return () => {
      removeEventListener('online', onChange);
      removeEventListener('offline', onChange);
    };
  },
};
