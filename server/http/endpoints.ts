import type {Company} from '../records/companies';
import type {Session} from '../records/sessions';
import type {User} from '../records/users';
import type {ServerState} from '../ServerState';
import type {Records} from '../storage/Records';
import type {Input} from './Input';

export type OpenCall = {
  service: ServerState;
  records: Records;
  /** The named parts of the path. */
  params: Record<string, string>;
  input: Input;
  request: Request;
};

/** A call of somebody who is signed in, in the name of one of their companies. */
export type Call = OpenCall & {caller: User; company: Company; session: Session};

type Answer = object | undefined | Promise<object | undefined>;
type Table<Given> = Record<string, (call: Given) => Answer>;

/**
 * Who may call: "anyone"; "login" opens to every session, complete or not; "member" to signed-in members of a business;
 * "page" to the same, when the hosted page calls, which may have a cookie in place of the session's headers.
 */
export type Endpoints = {access: 'anyone' | 'login' | 'member' | 'page'; table: Table<Call>};

/**
 * Tables of "METHOD path" and what answers. A path that begins with a slash is whole, others stand after "/api/v2/".
 * ":user" in a path is always the caller and ":company" a company of theirs: both are checked before the endpoint runs.
 */
export const forAnyone = (table: Table<OpenCall>): Endpoints => ({access: 'anyone', table});
export const duringLogin = (table: Table<Call>): Endpoints => ({access: 'login', table});
export const forMembers = (table: Table<Call>): Endpoints => ({access: 'member', table});
export const forPage = (table: Table<Call>): Endpoints => ({access: 'page', table});
