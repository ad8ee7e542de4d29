/*
 * Finds workspace files for the calling member and answers requests to read, print or list them.
 * The lookups build on each other: `classicFileFor` settles what a caller may see,
 * `ownClassicFileFor` narrows that to the caller's companies, and `draftFor` to files whose latest
 * version is unsent. `changeFile` does no access check of its own, so it has to be given a file
 * that came through one of the two stricter lookups.
 */
import {type Call, forMembers} from '../http/endpoints';
import {conflict, forbidden, notFound} from '../http/HttpError';
import {withOrigin} from '../http/ownOrigin';
import {classicFileResponse} from '../records/classicFileResponse';
import {type ClassicFile, classicFiles, latestVersion, type Version} from '../records/classicFiles';
import {printClassicFile} from '../records/printClassicFile';
import {sentPartOf} from '../records/sentParts';
import {projectFor} from './access';

const isOwn = ({caller}: Call, {company_id}: ClassicFile) => caller.company_ids.includes(company_id);

/** One of the company's own files, or the sent versions of a file in a project in which the caller takes part. */
export function classicFileFor(call: Call, id = call.params.file): ClassicFile {
  const file = call.records.get(classicFiles, id);
  // Another company's file is cut down to its sent part before anything else happens. If nothing
  // is left of it, the answer is the same "not found" as for an unknown id.
  const seen = file && (isOwn(call, file) ? file : sentPartOf(file));
  if (!seen) throw notFound('This file');
  // The returned project isn't needed here. The call is made for its access check.
  if (!isOwn(call, seen)) projectFor(call, seen.couple_card_id ?? '');
  return seen;
}

export function ownClassicFileFor(call: Call, id = call.params.file): ClassicFile {
  const file = classicFileFor(call, id);
  if (!isOwn(call, file)) throw forbidden('This file belongs to another business.');
  return file;
}

/** Throws if the latest version was already sent, because clients keep that version as it is. */
export function draftFor(call: Call): ClassicFile {
  const file = ownClassicFileFor(call);
  if (latestVersion(file).sent_on) throw conflict('This version has been sent. Please edit it as a new version.');
  return file;
}

export const changeFile = ({records}: Call, {_id}: ClassicFile, changes: Partial<ClassicFile>) =>
  classicFileResponse(records, records.change(classicFiles, _id, changes));

export function versionOf(file: ClassicFile, number: string): Version {
  // The number comes from the URL as text, so it is compared as text: "2" finds version 2, but
  // "02" finds nothing.
  const version = file.versions.find(({file_version}) => String(file_version) === number);
  if (!version) throw notFound('This version');
  return version;
}

export const classicFileEndpoints = forMembers({
  'GET workspace_files/:file': call => classicFileResponse(call.records, classicFileFor(call)),
  'GET workspace_files/:file/versions/:version': call => {
    const file = classicFileFor(call);
    return classicFileResponse(call.records, file, versionOf(file, call.params.version));
  },
  'GET workspace_files/:file/print/:version': call => {
    const file = classicFileFor(call);
    const version = call.params.version === 'all' ? latestVersion(file) : versionOf(file, call.params.version);
    return new Response(withOrigin(printClassicFile(call.records, file, version), call.request), {
      headers: {'Content-Type': 'text/html; charset=utf-8'},
    });
  },
  'GET users/:user/recent_sent_files': ({records, company, input}) => {
    const file_type = input.textOr('file_type', '');
    // An empty `file_type` adds no condition, so files of every type are listed. The limit is
    // applied after sorting, which keeps the most recently sent ones.
    return records
      .all(classicFiles, {company_id: company._id, ...(file_type && {file_type})})
      .filter(file => file.couple_card_id && latestVersion(file).sent_on)
      .sort((a, b) => (latestVersion(b).sent_on ?? '').localeCompare(latestVersion(a).sent_on ?? ''))
      .slice(0, input.number('limit', 10))
      .map(file => classicFileResponse(records, file));
  },
});
