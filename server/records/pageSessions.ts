import {cookieSessions} from './cookieSessions';

/** The cookie with which the web page inside the app proves its session. Only the page's own endpoints accept it. */
export const {open: pageCookie, find: sessionFromCookie} = cookieSessions('page_session', 'qn_page');
