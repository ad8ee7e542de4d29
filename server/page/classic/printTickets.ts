/*
 * Lets a browser without a session open one version of a classic file for five minutes. printPath
 * stores a ticket and returns the path with its token, and printTicket finds the ticket by that
 * token and answers with the printable page.
 */
import type {OpenCall} from '../../http/endpoints';
import {notFound} from '../../http/HttpError';
import {withOrigin} from '../../http/ownOrigin';
import {type ClassicFile, classicFiles, latestVersion, type Version} from '../../records/classicFiles';
import {printClassicFile} from '../../records/printClassicFile';
import {kind} from '../../storage/kind';
import type {Records} from '../../storage/Records';
import {hashToken, newToken} from '../../storage/secrets';

/** Opens one version of a file for a few minutes, because the browser that prints it has no session. */
type Ticket = {_id: string; file_id: string; file_version: number; until: string};

const tickets = kind<Ticket>('print_ticket');

const MINUTES = 5;

export function printPath(records: Records, file: ClassicFile, {file_version}: Version = latestVersion(file)) {
  const token = newToken();
  // Only the hash is stored, so the token can't be read back from the records.
  records.put(tickets, {
    _id: hashToken(token),
    file_id: file._id,
    file_version,
    until: new Date(Date.now() + MINUTES * 60_000).toISOString(),
  });
  return `/print/${token}`;
}

export function printTicket({records, params, request}: OpenCall) {
  const ticket = records.get(tickets, hashToken(params.ticket));
  // Both times are ISO strings in UTC, so comparing them as text compares the moments. An expired
  // ticket and a deleted file both end in the same error as an unknown token.
  const file =
    ticket && ticket.until > new Date().toISOString() ? records.get(classicFiles, ticket.file_id) : undefined;
  const version = file?.versions.find(({file_version}) => file_version === ticket?.file_version);
  if (!file || !version) throw notFound('This page');
  return new Response(withOrigin(printClassicFile(records, file, version), request), {
    headers: {
      'Content-Type': 'text/html; charset=utf-8',
      'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'; img-src *; font-src 'self'",
    },
  });
}
