import {NOT_INTERESTED_EMAIL} from '@/constants/AppConstants/NOT_INTERESTED_EMAIL';
import {escapeRegExp} from '@/core/common/text';
import {escapeHTML} from '@/core/escapeHTML';
import {LocalConfigController} from '@/core/LocalConfigController';
import {removeSignature, signatureBlock} from '@/core/signatureBlock';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';

type Named = Pick<NonRealmUser, 'id' | 'name'>;

/** The names in a template: gaps for the client's first name. One that never ends is no gap. */
const INPUT_TAG = /<input[^>]*>/g;

const firstNameOf = (client?: Named) => client?.name?.split(' ')[0];

/** The built-in letter that declines an inquiry has gaps of its own. */
function fillNames(html: string, client?: Named) {
  const {_RECIPIENT_NAME, _SENDER_NAME, _COMPANY_NAME} = NOT_INTERESTED_EMAIL;
  const names = [
    [_RECIPIENT_NAME, firstNameOf(client) || 'there'],
    [_SENDER_NAME, UserController.getConnectedUser().name ?? ''],
    [_COMPANY_NAME, CompanyController.getConnectedCompanyName()],
  ];
  return names.reduce((text, [gap, name]) => text.replaceAll(gap, () => escapeHTML(name)), html);
}

const mySignature = () => UserController.getConnectedUserEnt()?.emailSignatures?.[0]?.htmlBody;

/** What the composer makes of the texts of letters. */
export const ComposerController = {
  /** With the member's signature, or without it. */
  newToggleSignature(html: string, isSigned: boolean) {
    if (isSigned) return removeSignature(html);
    return html + signatureBlock(mySignature());
  },

  /** The same with a mark of the caller's. A signature above it stays. */
  toggleSignature(html: string, isSigned: boolean, mark: string) {
    const start = html.indexOf(mark);
    if (isSigned) return start < 0 ? html : html.slice(0, start) + removeSignature(html.slice(start), mark);
    return html + signatureBlock(mySignature(), mark);
  },

  replaceInputTags(html: string, client?: Named) {
    const firstName = firstNameOf(client);
    return firstName ? html.replace(INPUT_TAG, () => escapeHTML(firstName)) : html;
  },

  getBodyForDisplay: (html: string, client?: Named) =>
    ComposerController.replaceInputTags(fillNames(html.replace(/\n/g, ' '), client), client),

  getRecipientString(members: readonly Named[] = []) {
    const me = UserController.getConnectedUser().id;
    const others = members.filter(({id}) => id !== me).map(({name}) => name);
    return others.join(', ') || 'Add a recipient';
  },

  /** Whether the letter links to a page on which sessions are booked. */
  getIsAttachedScheduling(html: string) {
    const {hasClientPortal, clientPortalDomain} = CompanyController.getConnectedCompany() ?? {};
    const hosts = [LocalConfigController.getSchedulerDomain(), hasClientPortal && clientPortalDomain];
    const names = hosts.filter(host => !!host).map(host => escapeRegExp(String(host)));
    return new RegExp(`https?://(${names.join('|')})/schedule/[0-9a-f]{24}`).test(html);
  },
};
