/*
 * Links for Node, kept in memory: opened URLs are recorded, and the launch URL and incoming ones
 * are set from outside.
 */
import {Listeners} from '../Listeners';
import type {Links} from './types';

export const openedURLs: string[] = [];
export const incomingURLs = new Listeners<string>();
export const launch = {url: null as string | null};

export const links: Links = {
  async openURL(url) {
    // Rejects other schemes, as the interface demands when nothing can open them.
    if (!/^(https?|mailto|tel|sms):/i.test(url)) throw new Error(`Nothing opens ${url}`);
    openedURLs.push(url);
  },
  initialURL: async () => launch.url,
  subscribe: incomingURLs.subscribe,
};
