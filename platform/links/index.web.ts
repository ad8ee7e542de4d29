import type {Links} from './types';

const OPENS_HERE = /^(https?|mailto|tel|sms):/i;

export const links: Links = {
  async openURL(url) {
    if (/^https?:/i.test(url)) open(url, '_blank', 'noopener');
    else location.assign(url);
  },
  canOpenURL: async url => OPENS_HERE.test(url),
  initialURL: async () => location.href,
  subscribe: () => () => {},
};
