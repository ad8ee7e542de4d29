/*
 * Connects the URLs of the page with their handlers, in groups that differ in who may call them:
 * anyone, someone who is logging in, or a caller of the page. Open handlers get no session, so
 * those that need one look it up in the request and can hand it to the browser as a cookie for
 * later requests. In the last group, files are read through one set of lookups, while commands use
 * the stricter-named `own` ones before they pass the file on to be changed.
 */
import {classicFileFor, ownClassicFileFor, versionOf} from '../endpoints/classicFiles';
import {openedSmartFileFor, ownSmartFileFor} from '../endpoints/smartFiles';
import {sessionOf} from '../http/authorize';
import {type Call, duringLogin, forAnyone, forPage, type OpenCall} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import type {ClassicFile} from '../records/classicFiles';
import {pageCookie} from '../records/pageSessions';
import {comingRevision} from '../records/publishing';
import {revisionOf} from '../records/smartFiles';
import {pageAssets} from './buildPage';
import {applyFileCommand} from './classic/applyFileCommand';
import {classicView} from './classic/classicView';
import {printPath, printTicket} from './classic/printTickets';
import {applyCommand} from './editing/applyCommand';
import {pageHtml} from './pageHtml';
import type {Command} from './protocol';
import {communityPageEndpoints} from './tools/communityViews';
import {saveBankDetails, toolViews} from './tools/toolViews';
import {memberViewOf} from './viewOf';

/** If a page is requested with the headers of a session, a cookie keeps that session for the page. */
function cookieFor({records, request}: OpenCall): Record<string, string> {
  if (!request.headers.has('QN-Api-Auth-Token')) return {};
  return {'Set-Cookie': pageCookie(records, sessionOf(records, request).session, request)};
}

/** Redirects a member who is signed in to a path of the page, and refuses all other URLs. */
function tokenLogin(call: OpenCall) {
  const {records, input, request} = call;
  // The result isn't used: this call is here to refuse a request without a session before its URL
  // is looked at.
  sessionOf(records, request, {isPage: true});
  const {origin} = new URL(request.url);
  // Leading slashes are reduced to one, or added if there are none. `app/native` becomes
  // `/app/native`, and `//other/app/x` becomes the path `/other/app/x` instead of naming another
  // host.
  const target = new URL(input.text('url').replace(/^\/*/, '/'), origin);
  // The path is checked after parsing, when dots are already resolved: `/app/../print/x` has
  // become `/print/x` and is refused.
  if (target.origin !== origin || !target.pathname.startsWith('/app/')) throw notFound();
  return new Response(null, {status: 302, headers: {Location: target.pathname + target.search, ...cookieFor(call)}});
}

async function asset({params}: OpenCall) {
  const found = (await pageAssets()).assets.get(params.name);
  if (!found) throw notFound('This file');
  // Browsers may keep an asset for a year without asking again, so changed content has to get a
  // new name to reach them.
  return new Response(new Uint8Array(found.data), {
    headers: {'Content-Type': found.type, 'Cache-Control': 'public, max-age=31536000, immutable'},
  });
}

export const openPageEndpoints = forAnyone({
  'GET /app/native': call => pageHtml('main', {headers: cookieFor(call)}),
  'GET /app/assets/:name': asset,
  'GET /app/:page{(pipeline|workspace_file|community).*}': () => pageHtml('main'),
  'GET /token_login': tokenLogin,
  'GET /print/:ticket': printTicket,
});

export const pageSessionEndpoints = duringLogin({
  'POST /page_session': ({records, session, request}) =>
    new Response(null, {status: 204, headers: {'Set-Cookie': pageCookie(records, session, request)}}),
});

function toolView(call: Call) {
  const {name} = call.params;
  // Looks at own keys only, so that an inherited name such as `constructor` isn't called as a
  // tool.
  if (!Object.hasOwn(toolViews, name)) throw notFound('This tool');
  return toolViews[name](call);
}

/**
 * The last version is left out, so asking for it gives undefined, just like an unknown version or
 * none. With the versions 1, 2 and 3, only 1 and 2 are found here.
 */
const olderVersion = ({input}: Call, file: ClassicFile) =>
  file.versions.slice(0, -1).find(({file_version}) => file_version === input.number('version', 0));

function classicResponse(call: Call) {
  const file = classicFileFor(call);
  return classicView(call.records, file, call.caller._id, olderVersion(call, file));
}

function classicCommand(call: Call) {
  const file = ownClassicFileFor(call);
  return applyFileCommand(call, file, {
    eventName: call.input.text('eventName'),
    eventData: call.input.record('eventData'),
    older: olderVersion(call, file),
  });
}

export const pageEndpoints = forPage({
  'GET /app/api/tool/:name': toolView,
  'POST /app/api/bank_details': saveBankDetails,
  ...communityPageEndpoints,
  'GET /app/api/file/:file': classicResponse,
  'POST /app/api/file/:file/commands': classicCommand,
  'POST /app/api/file/:file/tickets': call => {
    const file = classicFileFor(call);
    const version = call.input.has('version') ? versionOf(file, call.input.text('version')) : undefined;
    return {path: printPath(call.records, file, version)};
  },

  'GET /app/api/me': ({caller, company}) => ({
    user: {_id: caller._id, full_name: caller.full_name, email: caller.email},
    company: {_id: company._id, company_name: company.company_name},
  }),
  'GET /app/api/flow/:flow': call => {
    const file = openedSmartFileFor(call);
    const isPublished = call.input.flag('active');
    // If both flags are set, `active` wins and the published revision is shown.
    const isPreview = call.input.flag('preview') && !isPublished;
    const revision = isPreview ? comingRevision(call.records, file) : revisionOf(file, isPublished);
    return memberViewOf({records: call.records, file, revision}, call.caller);
  },
  'POST /app/api/flow/:flow/commands': call => {
    const {input} = call;
    // Without a block id, the command has no selection at all, even if a type was sent.
    const selected = input.within('selected');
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
