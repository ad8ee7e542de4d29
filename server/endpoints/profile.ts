/*
 * Answers the requests with which members read and change what belongs to them: profile, setup
 * progress, notification preferences, devices, terms and the phone number for login codes. The
 * handlers work on `caller` and `company` from the call and don't read `:user` from the path.
 * Changes go through `records`, and where a handler goes on working with a changed record, it
 * takes the one that the change returns, because `caller` and `company` still show the state
 * before it. Settings that are stored as one object are spread before the new values, so that a
 * request with one setting keeps the others.
 */
import {type Call, forMembers} from '../http/endpoints';
import {forbidden} from '../http/HttpError';
import {OWN_ORIGIN} from '../http/ownOrigin';
import {companies, isInCharge} from '../records/companies';
import {devices} from '../records/devices';
import {imageFrom} from '../records/images';
import {lastDigits, memberResponse} from '../records/memberResponse';
import {send} from '../records/outbox';
import {packages} from '../records/packages';
import {changePreferences, preferencesOf} from '../records/preferences';
import {projects} from '../records/projects';
import {smartFiles} from '../records/smartFiles';
import {openTerms} from '../records/terms';
import {namesOf, users} from '../records/users';
import {checkCode, sendCode} from './codes';

const ownRecord = ({records, caller, company}: Call) => memberResponse(records, caller, company);

/**
 * These fields are copied into the caller's `network` as they are sent. The name, type and website
 * can also concern the company, so `changeCompany` reads them a second time. Fields that need
 * converting, such as `state`, are handled in `changeProfile`.
 */
const COMMUNITY_KEYS = [
  'about',
  'company_name',
  'company_type',
  'vendor_type',
  'website_url',
  'instagram_url',
  'facebook_url',
  'pinterest_url',
  'affiliation_vdl_chapter',
  'city',
  'country',
] as const;

/**
 * Writes the company fields of a profile form, but only those that differ from what the company
 * holds. Returns the company as it is afterwards, or throws before anything is written.
 */
function changeCompany({records, input, caller, company}: Call) {
  const sent = {
    ...input.changes('company_name', 'company_type', 'other_company_type'),
    // Other team members send their own website, not the company's.
    ...(company.owner_id === caller._id && input.changes('website_url')),
    ...(input.has('company_icon_image') && {icon_image: imageFrom(input.record('company_icon_image'))}),
  };
  // The form sends the company's fields even if nobody touched them. If the company is called
  // "Juniper Lane Studio" and the same name arrives, the entry is dropped here. The comparison is
  // strict, so an object only counts as equal if it is the very same one.
  const changes = Object.fromEntries(
    Object.entries(sent).filter(([key, value]) => value !== company[key as keyof typeof company]),
  );
  // This has to come before the check below. Otherwise colleagues couldn't save their own profile,
  // because their form repeats the company's name.
  if (!Object.keys(changes).length) return company;
  if (!isInCharge(company, caller._id)) throw forbidden('Only the owner can change the company.');
  return records.change(companies, company._id, changes);
}

/**
 * Saves the profile form, which can concern both the company and the caller.
 */
function changeProfile(call: Call) {
  const {records, input, caller} = call;
  // The company comes first because this call can throw. A refused company change then leaves the
  // caller's profile untouched, too.
  const company = changeCompany(call);
  // Each part is only present if the request has it, since spreading `false` adds nothing.
  // Coordinates that are null count as not sent and keep the held ones, whereas `state` is written
  // whenever its key is there, wrapped in an object with a `value`.
  const profile = {
    ...input.changes(...COMMUNITY_KEYS),
    ...(input.has('affiliation_vdl') && {affiliation_vdl: input.flag('affiliation_vdl')}),
    ...(input.has('state') && {state: {value: input.textOr('state', null)}}),
    ...(input.all.coordinates != null && {coordinates: input.coordinates('coordinates')}),
  };
  // `network` is written as a whole, so the held values are spread first: fields that weren't sent
  // stay, and those that were sent win.
  const user = records.change(users, caller._id, {
    ...(input.has('full_name') && namesOf(input.text('full_name'))),
    ...(input.has('profile_image') && {profile_image: imageFrom(input.record('profile_image'))}),
    network: {...caller.network, ...profile},
  });
  return memberResponse(records, user, company);
}

/**
 * Works out the progress from the records on every request, so no step has to be ticked off
 * anywhere. Removing the last package makes `add_services` open again.
 */
function setupSteps({records, caller, company, input}: Call) {
  const company_id = company._id;
  // Any bank status other than "no_bank" counts as connected, and one shared file is enough for
  // `send_test_file`.
  const isDone: Record<string, boolean> = {
    brand_elements: !!company.icon_image,
    add_services: records.count(packages, {company_id}) > 0,
    send_test_file: records.all(smartFiles, {company_id}).some(({shared_at}) => shared_at),
    test_project: records.count(projects, {company_id}) > 0,
    connect_bank: company.bank_verification_status !== 'no_bank',
    visit_desktop: !!caller.has_logged_in_via_desktop,
  };
  // The answer has just the requested steps, and a step without a rule above counts as open. With
  // one package, the steps "add_services" and "other" give true and false.
  return Object.fromEntries(input.texts('steps').map(step => [step, isDone[step] ?? false]));
}

/**
 * Both device reads use this, and neither writes anything. An unknown token and a device of
 * another member get the same answer, false, so the caller can't tell them apart.
 */
const deviceResponse = ({records, caller, input}: Call) => {
  const device = records.get(devices, input.text('device_token'));
  const isOwn = device?.user_id === caller._id;
  return {is_disable_push_notifications: isOwn && device.is_disable_push_notifications};
};

export const profileEndpoints = forMembers({
  'GET users/:user': ownRecord,
  'GET m/users/:user': ownRecord,
  'PUT m/users/:user': changeProfile,
  'GET m/users/:user/hey_mobile_app': () => ({}),
  'GET m/users/:user/setup_guide/steps/status': setupSteps,

  'GET users/:user/notification_settings': ({records, caller}) => ({
    notification_settings: preferencesOf(records, caller._id).notification_settings,
  }),
  'PUT users/:user/notification_settings': ({records, caller, input}) => {
    const {notification_settings: held} = preferencesOf(records, caller._id);
    // Lets a setting through only if it already exists and the new value has the same type. If
    // `held` has a boolean under a key, the text "yes" is dropped for it, and so is a key that
    // `held` doesn't have. Dropped entries cause no error; the response shows what was kept.
    const isSetting = ([key, value]: [string, unknown]) => typeof value === typeof held[key as keyof typeof held];
    const changes = Object.fromEntries(Object.entries(input.all).filter(isSetting));
    const {notification_settings} = changePreferences(records, caller._id, {
      notification_settings: {...held, ...changes},
    });
    return {notification_settings};
  },
  'GET users/:user/push_notification_settings': ({records, caller}) => {
    const {push_notification_groups} = preferencesOf(records, caller._id);
    return {push_notification_settings: {push_notification_groups}};
  },
  'PUT users/:user/push_notification_settings': ({records, caller, input}) => {
    const {push_notification_groups: held} = preferencesOf(records, caller._id);
    // A request switches a single group, named by `push_notification_group`, and the spread keeps
    // the others.
    const {push_notification_groups} = changePreferences(records, caller._id, {
      push_notification_groups: {...held, [input.text('push_notification_group')]: input.flag('activate')},
    });
    return {push_notification_settings: {push_notification_groups}};
  },

  'POST users/:user/devices': ({records, caller, input}) => {
    // The token is the record's id, so a device has one record. When another member signs in on
    // it, the record moves to them and notifications are on again.
    const _id = input.text('device_token');
    const held = records.get(devices, _id);
    records.put(devices, {
      _id,
      user_id: caller._id,
      device_type: input.textOr('device_type', ''),
      // The app registers the device at every start, so what the member has switched off has to stay off.
      is_disable_push_notifications: held?.user_id === caller._id && held.is_disable_push_notifications,
    });
    return {};
  },
  'DELETE users/:user/devices/:token': ({records, caller, params}) => {
    // A token of somebody else's device is left alone, with the same empty answer as after a
    // removal.
    if (records.get(devices, params.token)?.user_id === caller._id) records.remove(devices, params.token);
    return {};
  },
  'GET m/device/settings': deviceResponse,
  'PUT m/device/alive': deviceResponse,
  'PUT m/device/notifications/toggle': call => {
    const {records, caller, input} = call;
    const _id = input.text('device_token');
    const is_disable_push_notifications = input.flag('disable_notifications');
    // The order of the fields matters. The empty `device_type` only serves a device that isn't
    // registered yet, because a held record overrides it. The id, member and switch come last, so
    // they replace what was held.
    records.put(devices, {
      device_type: '',
      ...records.get(devices, _id),
      _id,
      user_id: caller._id,
      is_disable_push_notifications,
    });
    return {is_disable_push_notifications};
  },

  'GET users/:user/unaccepted_tos': ({records, caller}) =>
    records.get(openTerms, caller._id) ?? {acceptance_type: null, message_text_plain: ''},
  'PUT users/:user/accept_terms_of_service': ({records, caller}) => {
    // Having no record here is what "accepted" means: the endpoint above then answers with an
    // `acceptance_type` of null.
    records.remove(openTerms, caller._id);
    return {};
  },

  'PUT users/:user/ui_persistence': call => {
    const {records, caller, input} = call;
    const entry = {key: input.text('key'), value: input.all.value};
    // Each key is kept once. Saving a = 3 over a = 1, b = 2 gives b = 2, a = 3, so the saved entry
    // moves to the end.
    const others = (caller.user_ui_persistences ?? []).filter(({key}) => key !== entry.key);
    const user = records.change(users, caller._id, {user_ui_persistences: [...others, entry]});
    return memberResponse(records, user, call.company);
  },
  'PUT users/:user/user_tags': ({records, caller, input}) => {
    // Tags are merged at the top level: one that is sent replaces the held one of that name, and
    // the rest stay.
    records.change(users, caller._id, {
      onboarding_container: {...caller.onboarding_container, ...input.record('tags')},
    });
    return {};
  },

  'POST users/:user/2fa_verification_by_email': ({records, caller}) => sendCode(records, caller, 'email'),
  'POST users/:user/phone_verification': ({records, caller, input}) =>
    sendCode(records, caller, input.textOr('type', 'sms') === 'call' ? 'call' : 'sms'),
  'PUT users/:user/2fa_phone_number': ({records, server, caller, input}) => {
    // Has to run before the number is stored, as a wrong code ends the request by throwing. An
    // empty `email_code` counts as missing, so the `sms_code` is used then.
    checkCode(server, caller, input.textOr('email_code', '') || input.textOr('sms_code', ''));
    const phone_number_for_two_factor_auth = input.text('phone_number_for_two_factor_auth');
    records.change(users, caller._id, {phone_number_for_two_factor_auth});
    // The full number isn't sent back: 4155550100 is answered with 0100.
    return {phone_number_for_two_factor_auth: lastDigits(phone_number_for_two_factor_auth)};
  },

  'POST m/users/:user/view_desktop_email': ({records, caller}) => {
    const body = `<p>Open <a href="${OWN_ORIGIN}">Quillnest</a> on your computer.</p>`;
    send(records, {channel: 'email', to: caller.email, subject: 'Quillnest on your computer', body});
    return {};
  },
  'GET users/templates/email/signatures': ({caller}) => ({email_signatures: caller.email_signatures ?? []}),
  'GET referrals/campaign_details': ({caller}) => ({
    _short_url: `${OWN_ORIGIN}/r/${caller._id.slice(0, 8)}`,
    commission_amount: 200,
    max_commission_amount: 1000,
    discount_amount_text: '50% off',
  }),
  'POST users/:user/track_iterable_push_opened': ({server, input}) => {
    server.outside.add('push_opened', input.all);
    return {};
  },

  'GET inquiry_auto_suggestion_enabled': ({records, caller}) =>
    preferencesOf(records, caller._id).inquiry_auto_suggestion,
  'GET inquiry_get_hot_leads_state': ({records, caller}) => preferencesOf(records, caller._id).inquiry_hot_leads,
  'POST inquiry_auto_suggestion_opting/:choice{true|false}': ({records, caller, params}) => {
    const {inquiry_auto_suggestion} = preferencesOf(records, caller._id);
    // The choice arrives as text, and the text "false" would count as true in a condition, hence
    // the comparison.
    const opt_in = params.choice === 'true';
    changePreferences(records, caller._id, {inquiry_auto_suggestion: {...inquiry_auto_suggestion, opt_in}});
    return {};
  },
  'POST update_hot_leads_opt_in/:choice{true|false}': ({records, caller, params}) => {
    const {inquiry_hot_leads} = preferencesOf(records, caller._id);
    const opt_in = params.choice === 'true';
    // Only `opt_in` changes; whatever else is held about hot leads is written back unchanged.
    changePreferences(records, caller._id, {inquiry_hot_leads: {...inquiry_hot_leads, opt_in}});
    return {};
  },
});
