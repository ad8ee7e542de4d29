import type {Company} from '../records/companies';
import type {Session} from '../records/sessions';
import type {User} from '../records/users';
import type {ServerState} from '../ServerState';
import type {Records} from '../storage/Records';
import type {Input} from './Input';

export type OpenCall = {
  server: ServerState;
  records: Records;
  params: Record<string, string>;
  input: Input;
  request: Request;
};

export type Call = OpenCall & {caller: User; company: Company; session: Session};

type Result = object | undefined | Promise<object | undefined>;
type Table<Given> = Record<string, (call: Given) => Result>;

/**
 * Who may send requests to these endpoints. "anyone": no session needed. "login": any session, even one that still
 * waits for the login code. "member": signed-in members of a business. "page": the same members, but the web page
 * inside the app may send a cookie instead of the session's headers.
 */
export type Endpoints = {access: 'anyone' | 'login' | 'member' | 'page'; table: Table<Call>};

/**
 * Each table has the endpoints by "METHOD path". A path that doesn't begin with a slash is below "/api/v2/". In a path,
 * ":user" is always the signed-in user and ":company" one of their companies; both are checked before the endpoint
 * runs.
 */
export const forAnyone = (table: Table<OpenCall>): Endpoints => ({access: 'anyone', table});
export const duringLogin = (table: Table<Call>): Endpoints => ({access: 'login', table});
export const forMembers = (table: Table<Call>): Endpoints => ({access: 'member', table});
export const forPage = (table: Table<Call>): Endpoints => ({access: 'page', table});
