/*
 * Notifies a member, under their main company, of something the caller did, but never notifies
 * callers of their own actions.
 */
import type {Call} from '../http/endpoints';
import {notify} from '../records/notifications';
import {mainCompanyOf, users} from '../records/users';

/** Members who only exist in the community have no notifications. */
export function notifyInCommunity({records, caller}: Call, id: string, type: string, about: object = {}) {
  const member = records.get(users, id);
  if (!member || id === caller._id) return;
  const {_id: user_id, first_name, full_name} = caller;
  // Fields in about come last, so they replace caller fields of the same name.
  const mobile_data = {user_id, first_name, full_name, ...about};
  notify(records, {user_id: id, company_id: mainCompanyOf(member), type, mobile_data});
}
