import {cookieSessions} from './cookieSessions';

/** The hosted page's share in a session. Only addresses of the page read its cookie. */
export const {open: pageCookie, find: sessionFromCookie} = cookieSessions('page_session', 'qn_page');
