/*
 * Ties the paths of the page to their handlers, in three tables that differ in who may call:
 * anyone, someone during login, or a caller of the page with a company. The open paths hand out
 * the page, its assets and a redirect, and turn a session sent in headers into a cookie. The flow
 * paths look up the file first, then either draw one of its revisions or pass a command on to be
 * applied.
 */
import {ownSmartFileFor, smartFileFor} from '../endpoints/smartFiles';
import {sessionOf} from '../http/authorize';
import {duringLogin, forAnyone, forPage, type OpenCall} from '../http/endpoints';
import {notFound} from '../http/Refusal';
import {pageCookie} from '../records/pageSessions';
import {revisionOf} from '../records/smartFiles';
import {pageAssets} from './buildPage';
import {applyCommand} from './editing/applyCommand';
import {editStateOf} from './editing/history';
import {pageHtml} from './pageHtml';
import type {Command} from './protocol';
import {viewOf} from './viewOf';

/** A page that is asked for with a session's headers keeps that session. */
function cookieFor({records, request}: OpenCall): Record<string, string> {
  // Without the header the result is empty, so spreading it into other headers adds no cookie.
  if (!request.headers.has('QN-Api-Auth-Token')) return {};
  return {'Set-Cookie': pageCookie(records, sessionOf(records, request).session, request)};
}

/** Takes whoever is signed in on to a path of the page, and nowhere else. */
function tokenLogin(call: OpenCall) {
  const {records, input, request} = call;
  sessionOf(records, request, {isPage: true});
  const {origin} = new URL(request.url);
  // Leading slashes become exactly one: `app/x` and `//app/x` both give `/app/x` on this origin,
  // where `//app/x` alone would name another host. Dots are resolved too, so `/app/../x` becomes
  // `/x` and is not found.
  const target = new URL(input.text('url').replace(/^\/*/, '/'), origin);
  if (target.origin !== origin || !target.pathname.startsWith('/app/')) throw notFound();
  return new Response(null, {status: 302, headers: {Location: target.pathname + target.search, ...cookieFor(call)}});
}

/**
 * Browsers may keep an asset for 365 days without asking again, so changed content has to come
 * under a new name.
 */
async function asset({params}: OpenCall) {
  const found = (await pageAssets()).assets.get(params.name);
  if (!found) throw notFound('This file');
  return new Response(new Uint8Array(found.data), {
    headers: {'Content-Type': found.type, 'Cache-Control': 'public, max-age=31536000, immutable'},
  });
}

export const openPageEndpoints = forAnyone({
  'GET /app/native': call => pageHtml('main', {headers: cookieFor(call)}),
  'GET /app/assets/:name': asset,
  'GET /token_login': tokenLogin,
});

export const pageSessionEndpoints = duringLogin({
  'POST /page_session': ({records, session, request}) =>
    new Response(null, {status: 204, headers: {'Set-Cookie': pageCookie(records, session, request)}}),
});

export const pageEndpoints = forPage({
  'GET /app/api/me': ({caller, company}) => ({
    user: {_id: caller._id, full_name: caller.full_name, email: caller.email},
    company: {_id: company._id, company_name: company.company_name},
  }),
  'GET /app/api/flow/:flow': call => {
    const file = smartFileFor(call);
    const revision = revisionOf(file, call.input.flag('active'));
    return {...viewOf({records: call.records, file, revision}), state: editStateOf(call.records, file)};
  },
  'POST /app/api/flow/:flow/commands': call => {
    const {input} = call;
    const selected = input.within('selected');
    // A selection counts only with a `block_id`; its type may be missing and is then empty.
    const command: Command = {
      eventName: input.text('eventName'),
      eventData: input.record('eventData'),
      selected: selected.has('block_id')
        ? {block_id: selected.text('block_id'), type: selected.textOr('type', '')}
        : null,
      page_id: input.textOr('page_id', null),
    };
    return applyCommand(call, ownSmartFileFor(call), command);
  },
});
