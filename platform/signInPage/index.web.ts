import type {HashSecret, MakeSecret, OpenSignInPage} from './types';

const PAUSE_IN_MS = 300;

/** Any plain page of ours: it is closed as soon as it is reached. */
export const returnAddress = `${location.origin}/public/404`;

export const makeSecret: MakeSecret = () => crypto.randomUUID();

export const hashSecret: HashSecret = async secret => {
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(secret));
  return btoa(String.fromCharCode(...new Uint8Array(hash)));
};

/** The address of a window can only be read while it shows a page of ours. */
function addressOf(page: Window) {
  try {
    return page.location.href;
  } catch {
    return '';
  }
}

export const openSignInPage: OpenSignInPage = (address, back) =>
  new Promise((resolve, reject) => {
    const page = open(address, 'sign-in', 'popup,width=420,height=640');
    if (!page) {
      reject(new Error('The browser did not open the sign-in page'));
      return;
    }
    const timer = setInterval(() => {
      const reached = addressOf(page);
      const isBack = reached.startsWith(back);
      if (!isBack && !page.closed) return;
      clearInterval(timer);
      page.close();
      resolve(isBack ? reached : undefined);
    }, PAUSE_IN_MS);
  });
