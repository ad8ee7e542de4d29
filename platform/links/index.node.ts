import {Listeners} from '../Listeners';
import type {Links} from './types';

/** For tests: what was opened, and links that come in. */
export const openedURLs: string[] = [];
export const incomingURLs = new Listeners<string>();
export const launch = {url: null as string | null};

export const links: Links = {
  openURL: async url => void openedURLs.push(url),
  canOpenURL: async url => /^(https?|mailto|tel|sms):/i.test(url),
  initialURL: async () => launch.url,
  subscribe: incomingURLs.subscribe,
};
