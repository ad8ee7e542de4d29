/*
 * Finds out who sends a request and for which company, and refuses it if the endpoint's access
 * level doesn't allow that. sessionOf proves the session, then authorize checks the API version,
 * the named member and the company.
 */
import {companies} from '../records/companies';
import {sessionFromCookie} from '../records/pageSessions';
import {sessionWith} from '../records/sessions';
import {users} from '../records/users';
import type {Records} from '../storage/Records';
import type {Endpoints} from './endpoints';
import {badRequest, forbidden, HttpError, unauthorized} from './HttpError';
import type {Input} from './Input';

const API_VERSION = '100';

function checkVersion(request: Request) {
  const version = request.headers.get('QN-Api-Client-Version');
  // A request without the header passes; only a different version is refused.
  if (!version || version === API_VERSION) return;
  throw new HttpError(400, 'QNWrongAPIVersionError', 'The app and the server use different versions of the API.', {
    server_api_version: API_VERSION,
  });
}

/** Requests of the web page inside the app may prove their session by a cookie instead of headers. */
export function sessionOf(records: Records, request: Request, {isPage = false} = {}) {
  const token = request.headers.get('QN-Api-Auth-Token') ?? '';
  // A token in the headers wins. The cookie counts only for page access without one.
  const session =
    isPage && !token
      ? sessionFromCookie(records, request)
      : sessionWith(records, token, request.headers.get('QN-Api-User-Id') ?? '');
  const caller = records.get(users, session?.user_id);
  // A session whose user no longer exists is refused like a missing one.
  if (!session || !caller) throw unauthorized();
  return {session, caller};
}

type Asked = {records: Records; request: Request; params: Record<string, string>; input: Input};

export function authorize({records, request, params, input}: Asked, access: Endpoints['access']) {
  const {session, caller} = sessionOf(records, request, {isPage: access === 'page'});
  checkVersion(request);

  const ctxc = input.textOr('ctxc', undefined);
  const ctxu = input.textOr('ctxu', undefined);
  // Taken out of the shared input, so that handlers don't see them as fields of their own.
  delete input.all.ctxc;
  delete input.all.ctxu;
  if (ctxu !== undefined && ctxu !== caller._id) throw badRequest('The request names another member.');
  if (params.user && params.user !== caller._id) throw forbidden();

  // The path comes before ctxc, and the caller's default company is used only if neither names
  // one.
  const companyId = params.company ?? ctxc ?? caller.default_company_id ?? '';
  const isTheirs = caller.company_ids.includes(companyId);
  if (access === 'member' || access === 'page') {
    if (session.waits_for_code) throw forbidden('Please enter your login code first.');
    if (caller.system_user_type !== 'vendor') throw forbidden('Quillnest is only for businesses.');
    if (!isTheirs) throw forbidden('You are not a member of this company.');
  }
  // Reached without a company of theirs only at other access levels, where the company stays
  // undefined instead of causing an error.
  const company = isTheirs ? records.get(companies, companyId) : undefined;
  return {session, caller, company};
}
