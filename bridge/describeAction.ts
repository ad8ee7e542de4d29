import type {WebViewAction} from './WebViewActionGenerators';

/** The fields of these commands that may be logged. The other fields contain personal data or a signature. */
const LOGGED_FIELDS: Record<string, readonly string[]> = {
  update_signature: ['blockId', 'signatureType', 'updateType'],
  update_contact: ['userId', 'isNewMember'],
  add_member: [],
};

export function describeAction({action, type}: WebViewAction) {
  if (typeof action === 'string') return {action, type};
  const {eventName, eventData = {}} = action;
  if (!Object.hasOwn(LOGGED_FIELDS, eventName)) return {action, type};
  const logged = Object.entries(eventData).filter(([key]) => LOGGED_FIELDS[eventName].includes(key));
  return {action: {eventName, eventData: Object.fromEntries(logged)}, type};
}
