/*
 * Prepares the html of an email as plain functions on strings: it fills in names, adds or removes
 * signatures, lists recipients and finds scheduling links. For display, line breaks become spaces
 * first, then the named placeholders are filled in and the input tags come last. The member and
 * the company are looked up on each call, so the results follow whoever is connected at that time.
 */
import {NOT_INTERESTED_EMAIL} from '@/constants/AppConstants/NOT_INTERESTED_EMAIL';
import {escapeRegExp} from '@/core/common/text';
import {escapeHTML} from '@/core/escapeHTML';
import {LocalConfigController} from '@/core/LocalConfigController';
import {removeSignature, signatureBlock} from '@/core/signatureBlock';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';

type Named = Pick<NonRealmUser, 'id' | 'name'>;

/** Templates have `<input>` tags in the places where the client's first name is filled in. */
const INPUT_TAG = /<input[^>]*>/g;

const firstNameOf = (client?: Named) => client?.name?.split(' ')[0];

/** Fills in the placeholders of the built-in email that declines an inquiry. */
function fillNames(html: string, client?: Named) {
  const {_RECIPIENT_NAME, _SENDER_NAME, _COMPANY_NAME} = NOT_INTERESTED_EMAIL;
  const names = [
    [_RECIPIENT_NAME, firstNameOf(client) || 'there'],
    [_SENDER_NAME, UserController.getConnectedUser().name ?? ''],
    [_COMPANY_NAME, CompanyController.getConnectedCompanyName()],
  ];
  // The replacement is a function because `replaceAll` would expand patterns such as `$&` in a
  // plain string. Names are escaped as they become part of the html.
  return names.reduce((text, [gap, name]) => text.replaceAll(gap, () => escapeHTML(name)), html);
}

const mySignature = () => UserController.getConnectedUserEnt()?.emailSignatures?.[0]?.htmlBody;

export const ComposerController = {
  /** Adds the member's signature, or removes it if `isSigned`. */
  newToggleSignature(html: string, isSigned: boolean) {
    if (isSigned) return removeSignature(html);
    return html + signatureBlock(mySignature());
  },

  /** Does the same for the signature that starts with `mark`. Another signature above it stays. */
  toggleSignature(html: string, isSigned: boolean, mark: string) {
    const start = html.indexOf(mark);
    // Cutting at the first mark keeps an earlier signature out of reach of `removeSignature`. The
    // check for a missing mark is needed because `slice(0, -1)` would cut at the last character.
    if (isSigned) return start < 0 ? html : html.slice(0, start) + removeSignature(html.slice(start), mark);
    return html + signatureBlock(mySignature(), mark);
  },

  replaceInputTags(html: string, client?: Named) {
    const firstName = firstNameOf(client);
    // Without a first name the tags stay in the text. A client called `Ann Lee` gives `Ann`.
    return firstName ? html.replace(INPUT_TAG, () => escapeHTML(firstName)) : html;
  },

  getBodyForDisplay: (html: string, client?: Named) =>
    ComposerController.replaceInputTags(fillNames(html.replace(/\n/g, ' '), client), client),

  getRecipientString(members: readonly Named[] = []) {
    const me = UserController.getConnectedUser().id;
    const others = members.filter(({id}) => id !== me).map(({name}) => name);
    // The fallback also appears if the connected member is the only one in the list, since joining
    // no names gives an empty string.
    return others.join(', ') || 'Add a recipient';
  },

  getIsAttachedScheduling(html: string) {
    const {hasClientPortal, clientPortalDomain} = CompanyController.getConnectedCompany() ?? {};
    const hosts = [LocalConfigController.getSchedulerDomain(), hasClientPortal && clientPortalDomain];
    // Missing hosts are dropped, as `false` or `undefined` would otherwise become a host name in
    // the pattern. Escaping makes the dots of a domain match only dots.
    const names = hosts.filter(host => !!host).map(host => escapeRegExp(String(host)));
    return new RegExp(`https?://(${names.join('|')})/schedule/[0-9a-f]{24}`).test(html);
  },
};
