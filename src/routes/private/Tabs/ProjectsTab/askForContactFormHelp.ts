/*
 * Prepares an email with a fixed subject and a form to fill in, and opens it through a mailto
 * link. The member's address is already entered, and an error notice appears if the link can't be
 * opened.
 */
import {openExternalUrl} from '@/core/openExternalUrl';
import {UserController} from '@/model/controllers/UserController';
import {notices} from '@/navigation/notices';
import {buildConfiguration} from '@/platform/buildConfiguration';

const bodyFrom = (email = '') =>
  '<html><body>Need help with your contact form? A member of our concierge team will contact you to schedule a time to chat!' +
  '<br/><br/>In the meantime, please provide us with the following information:<br/><br/><b>URL:</b> ' +
  '<br/><br/><b>Website host:</b> e.g Wordpress, Wix, SquareSpace' +
  '<br/><br/><b>Best time to connect:</b> e.g weekdays before 5pm PST' +
  `<br/><br/><b>Email:</b> ${email}</body></html>`;

/** Opens the device's email app with an email to the team that helps with contact forms. */
export async function askForContactFormHelp() {
  const {email} = UserController.getConnectedUser();
  // Subject and body contain spaces, and the body has question marks and tags too. Unencoded, they
  // could break the link.
  const subject = encodeURIComponent('Contact Form Consultation');
  // A default parameter covers undefined but not null, which would appear in the email as the word
  // "null".
  const body = encodeURIComponent(bodyFrom(email ?? ''));
  const isOpen = await openExternalUrl(`mailto:${buildConfiguration.conciergeEmail}?subject=${subject}&body=${body}`);
  if (!isOpen) notices.error('This link can’t be opened');
}
