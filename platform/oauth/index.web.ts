import type {HashSecret, MakeSecret, OpenAuthPage} from './types';

const PAUSE_IN_MS = 200;
const MS_UNTIL_A_CHANGE_OF_MIND = 1000;

/** The page at this URL sends its own URL to the app and closes. */
export const redirectUrl = `${location.origin}/signed-in.html`;
const ANSWERS = 'quillnest-sign-in';

export const makeSecret: MakeSecret = () => crypto.randomUUID();

export const hashSecret: HashSecret = async secret => {
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(secret));
  return btoa(String.fromCharCode(...new Uint8Array(hash)));
};

/**
 * Some providers isolate their page from the app, and its window then seems to be closed from the start. So the member
 * must also have returned to this page.
 */
const isBackHere = (page: Window) => page.closed && document.hasFocus();

export const openAuthPage: OpenAuthPage = (address, back) =>
  new Promise((resolve, reject) => {
    const page = open(address, 'sign-in', 'popup,width=420,height=640');
    if (!page) {
      reject(new Error('The browser did not open the sign-in page'));
      return;
    }
    const answers = new BroadcastChannel(ANSWERS);
    let backSince = 0;
    const timer = setInterval(() => {
      if (!isBackHere(page)) backSince = 0;
      else if (!backSince) backSince = Date.now();
      else if (Date.now() - backSince >= MS_UNTIL_A_CHANGE_OF_MIND) end();
    }, PAUSE_IN_MS);
    const end = (reached?: string) => {
      clearInterval(timer);
      answers.close();
      resolve(reached);
    };
    answers.onmessage = ({data}) => {
      if (String(data).startsWith(back)) end(data);
    };
  });
