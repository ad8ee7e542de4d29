/*
 * Lets people sign up, log in with a password or a provider's token, and ask for a password link.
 * The ways in that find or create an account end in `loginResponse`, which opens the session and
 * returns its token with the member's data. A password login may leave that session waiting for a
 * code, and the endpoints at the end are those that such a session can use. An account consists of
 * a user and a login under the same id, and its email is compared in lower case.
 */
import {duringLogin, forAnyone, type OpenCall} from '../http/endpoints';
import {conflict, HttpError} from '../http/HttpError';
import {OWN_ORIGIN} from '../http/ownOrigin';
import {companies} from '../records/companies';

import {accountWithEmail, type Login, logins} from '../records/logins';
import {memberResponse} from '../records/memberResponse';
import {newCompany} from '../records/newCompany';
import {newMember} from '../records/newMember';
import {send} from '../records/outbox';
import {ownerOf} from '../records/ownerOf';
import {openSession, sessions} from '../records/sessions';
import {addStages} from '../records/stages';
import {addStarterFiles} from '../records/starterFiles';
import {type User, users} from '../records/users';
import {newId} from '../storage/ids';
import {hashPassword, hashToken, isPassword} from '../storage/secrets';
import {checkCode, sendCode} from './codes';
import {identityFor} from './identities';

const MIN_PASSWORD_LENGTH = 6;
const MAX_DEVICES = 20;

const wrongCredentials = () =>
  new HttpError(403, 'QNInvalidCredentialsError', 'This email and password do not belong together.');

/**
 * For an unknown email address, the password is compared with this hash. So the response takes as long as for a wrong
 * password, and nobody can find out who has an account.
 */
const nobodysHash = hashPassword(newId());

/**
 * Only the hash of the device's name is kept. An empty name counts as no device, and such a login
 * is treated like one from an unknown device.
 */
const deviceOf = ({input}: OpenCall) => {
  const name = input.textOr('fingerPrint', '');
  return name ? hashToken(name) : undefined;
};

function rememberDevice(call: OpenCall, {_id, known_devices = []}: Login) {
  const device = deviceOf(call);
  if (!device || known_devices.includes(device)) return;
  // The newest devices are kept, so a 21st pushes out the oldest, which then counts as unknown
  // again.
  call.records.change(logins, _id, {known_devices: [...known_devices, device].slice(-MAX_DEVICES)});
}

function loginResponse(call: OpenCall, user: User, {asksForCode = false} = {}) {
  const {records} = call;
  const login = records.get(logins, user._id);
  if (login) rememberDevice(call, login);
  // A temporary password makes the code unnecessary, even if the account has codes turned on. The
  // session stores this result, and the response still reports both settings as they are.
  const waits_for_code = asksForCode && !!login?.needs_code && !login.is_temporary;
  if (waits_for_code) sendCode(records, user, 'sms');
  records.change(users, user._id, {last_login_time: new Date().toISOString()});
  return {
    ...memberResponse(records, user, records.get(companies, user.default_company_id)),
    authentication_token: openSession(records, user._id, {waits_for_code}),
    login_2fa_enabled: !!login?.needs_code,
    is_temp_pass_login: !!login?.is_temporary,
  };
}

async function logIn(call: OpenCall) {
  const {records, input, server} = call;
  const email = input.text('email').toLowerCase();
  const user = accountWithEmail(records, email);
  const login = records.get(logins, user?._id);
  // Counted separately for each known device, so that people who guess passwords can't lock members out.
  const device = login?.known_devices?.find(known => known === deviceOf(call));
  const guess = `password ${email} ${device ?? ''}`;
  // There is no `await` between the check and the count, so two requests can't both use the last
  // free attempt.
  server.failedAttempts.check(guess);
  // Counts as wrong until the password proves right. Otherwise many attempts at the same time would pass the limit.
  server.failedAttempts.addWrong(guess);

  const isRight = await isPassword(input.textOr('password', ''), login?.password_hash ?? (await nobodysHash));
  if (!user || !login || !isRight) throw wrongCredentials();
  server.failedAttempts.forget(guess);
  // The expiry is only mentioned after the right password, so nobody else learns about the state
  // of the account.
  if (login.is_expired) throw new HttpError(403, 'QNPasswordExpiredError', 'Your password has expired.');
  return loginResponse(call, user, {asksForCode: true});
}

/**
 * `asksForCode` is left out, so no login code is sent after the provider has confirmed the person.
 * An unknown email gets the same error as a wrong password.
 */
function logInWithProvider(call: OpenCall) {
  const identity = identityFor(call);
  const user = accountWithEmail(call.records, identity.email);
  if (!user) throw wrongCredentials();
  return loginResponse(call, user);
}

async function signUp(call: OpenCall) {
  const {records, input} = call;
  // With a token, the email comes from the provider and the one in the input is ignored.
  const identity = input.textOr('id_token', '') ? identityFor(call) : undefined;
  const email = (identity?.email ?? input.text('email')).toLowerCase();
  const password = input.textOr('password', '');
  if (!/^\S+@\S+\.\S+$/.test(email)) throw new HttpError(400, 'QNBadRequestError', 'This is not an email address.');
  if (!identity && password.length < MIN_PASSWORD_LENGTH) {
    throw new HttpError(400, 'QNBadRequestError', `A password needs at least ${MIN_PASSWORD_LENGTH} characters.`);
  }
  // People who sign up with a provider and without a password get a random one that nobody is
  // told. The hash is awaited before the email is looked up, because from there to the saving
  // nothing may interrupt: otherwise two sign-ups at the same time could both find the address
  // free.
  const password_hash = await hashPassword(password || newId());
  if (accountWithEmail(records, email)) throw conflict('This email already has an account.');

  // The id is chosen first, because the company names its owner and the user is then built from
  // the company.
  const _id = newId();
  const company = newCompany({
    company_name: input.text('company_name'),
    company_type: input.textOr('company_type', '') || 'other',
    other_company_type: input.textOr('company_other', null) || null,
    owner_id: _id,
    contact_forms: [
      {
        _id: newId(),
        title: 'Contact us',
        contact_form_flow_type: 'default',
        last_publish_timestamp: new Date().toISOString(),
        website_views_count: 0,
      },
    ],
  });
  const full_name = input.textOr('name', '').trim() || identity?.name || email.split('@')[0];
  const user = newMember({_id, full_name, email, ...ownerOf(company)});
  return records.together(() => {
    records.put(companies, company);
    addStages(records, company._id);
    addStarterFiles(records, company);
    records.put(users, user);
    records.put(logins, {_id, password_hash, is_expired: false, is_temporary: false, needs_code: false});
    // This has to come last, because it reads the company and the login that were just stored.
    return loginResponse(call, user);
  });
}

function sendPasswordLink({records, input}: OpenCall) {
  const user = accountWithEmail(records, input.text('email'));
  if (user) {
    const body = `<p><a href="${OWN_ORIGIN}/reset_password">Choose a new password</a></p>`;
    send(records, {channel: 'email', to: user.email, subject: 'Reset your password', body});
  }
  // The response is the same whether or not a link was sent, so it doesn't reveal who has an
  // account.
  return {};
}

export const signInEndpoints = forAnyone({
  'POST users': signUp,
  'POST users/tokens': logIn,
  'POST users/oauth/sso_login_user': logInWithProvider,
  'POST users/oauth/facebook': logInWithProvider,
  'POST users/oauth/sso_signup_user': call => {
    const {email, name} = identityFor(call);
    const user = accountWithEmail(call.records, email);
    // An unknown email creates nothing yet. The app gets the confirmed email and name and can send
    // them with the actual sign-up.
    return user ? loginResponse(call, user) : {email, name};
  },
  'POST users/reset_link': sendPasswordLink,
  'POST users/send_set_password_link': sendPasswordLink,
  'GET users/fullstory_token': () => ({is_fullstory_record_enabled: false}),
});

export const loginEndpoints = duringLogin({
  'DELETE users/tokens': ({records, session}) => records.remove(sessions, session._id) ?? {},
  'POST users/send-login-2fa': ({records, caller, input}) =>
    sendCode(records, caller, input.textOr('type', 'sms') === 'call' ? 'call' : 'sms'),
  'POST users/validate-login-2fa': ({records, server, caller, session, input}) => {
    // A wrong code has to end in an error here, since the next line opens the session for
    // everything else.
    checkCode(server, caller, input.textOr('code', ''));
    records.change(sessions, session._id, {waits_for_code: false});
  },
});
