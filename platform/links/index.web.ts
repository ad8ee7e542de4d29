import {Listeners} from '../Listeners';
import {openTab} from '../openTab.web';
import {exposeTestHooks} from '../testHooks';
import type {Links} from './types';

const OPENS_HERE = /^(mailto|tel|sms):/i;

const incoming = new Listeners<string>();
exposeTestHooks({openLink: incoming.emit.bind(incoming)});

export const links: Links = {
  async openURL(url) {
    if (/^https?:/i.test(url)) openTab(url);
    else if (OPENS_HERE.test(url)) location.assign(url);
    else throw new Error(`No browser opens ${url}`);
  },
  /** In a browser, the link that the app should open is the page's `link` parameter. */
  initialURL: async () => new URLSearchParams(location.search).get('link'),
  subscribe: incoming.subscribe,
};
