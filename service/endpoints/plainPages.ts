/*
 * Serves small HTML pages that need no session. Each address builds its words as plain text and
 * passes them to one function, which wraps them in the same document; only the gift card page
 * looks into the records.
 */
import {forAnyone, type OpenCall} from '../http/endpoints';
import {escapeHtml} from '../http/escapeHtml';
import {type ContactForm, companies} from '../records/companies';
import {TERMS_OF_SERVICE} from '../records/terms';

/**
 * Title and paragraphs are escaped here, so callers pass plain text: markup in them would show up
 * as letters, and escaping beforehand would show twice. The status is the default 200.
 */
export const page = (title: string, paragraphs: string[]) =>
  new Response(
    [
      `<!DOCTYPE html><html lang="en"><head><meta charset="utf-8"><title>${escapeHtml(title)}</title>`,
      '<meta name="viewport" content="width=device-width">',
      '<style>body{font:16px/1.5 sans-serif;margin:24px;color:#131416}</style></head><body>',
      `<h1>${escapeHtml(title)}</h1>${paragraphs.map(text => `<p>${escapeHtml(text)}</p>`).join('')}</body></html>`,
    ].join(''),
    {headers: {'Content-Type': 'text/html; charset=utf-8'}},
  );

/**
 * Shared by its own address and by gift cards that are not found.
 */
const notAvailable = () =>
  page('This page is not available', ['The form that you are looking for has been switched off.']);

function giftCard({records, params}: OpenCall) {
  // Both the id and the kind have to fit, so the id of another kind of form leads to the same page
  // as an unknown one.
  const isThis = ({_id, contact_form_flow_type}: ContactForm) =>
    _id === params.card && contact_form_flow_type === 'gift_card';
  // No session says which business is meant, so the form's id is looked for in all of them.
  const company = records.all(companies).find(({contact_forms}) => contact_forms.some(isThis));
  if (!company) return notAvailable();
  const {company_name, email} = company;
  // A business without an e-mail address is named instead, so the sentence still tells whom to
  // ask.
  return page(`A gift card of ${company_name}`, [
    'Give somebody a session that they choose by themselves.',
    email ? `Write to ${email} to get one.` : `Ask ${company_name} for one.`,
  ]);
}

/** Pages of the website that the app shows. */
export const plainPageEndpoints = forAnyone({
  'GET /terms/terms-of-service': () => page('Terms of service', TERMS_OF_SERVICE),
  'GET /referrals_tos': () =>
    page('Referral terms', [
      'You earn a reward when somebody whom you have invited becomes a paying member.',
      'A reward is paid once for each new member, after their first payment.',
    ]),
  'GET /product-education': () =>
    page('Learn Quillnest from the people who know it', [
      'Short lessons show how to set up your business, from the first inquiry to the last payment.',
      'Join one live, or watch it when you have the time.',
    ]),
  'GET /public/404': notAvailable,
  'GET /giftcard/:card': giftCard,
});
