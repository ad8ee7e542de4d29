/*
 * Builds small HTML pages for visitors who aren't signed in, such as terms, gift cards, member
 * profiles and posts. Each handler looks up its record and passes a title and plain texts to
 * `page`, which alone produces HTML. If the record isn't found, the visitor gets a short
 * explanation instead. Texts that members wrote go through `linesOf` first, which makes paragraphs
 * of their lines and drops empty ones.
 */
import {forAnyone, type OpenCall} from '../http/endpoints';
import {escapeHtml} from '../http/escapeHtml';
import {FONT_FACES} from '../http/fontFaces';
import {withOrigin} from '../http/ownOrigin';
import {memberOf, posts, profileOf} from '../records/community';
import {type ContactForm, companies} from '../records/companies';
import {TERMS_OF_SERVICE} from '../records/terms';

/**
 * The styles, including the font faces, are part of each page, so no separate stylesheet has to be
 * loaded.
 */
const STYLE = [
  FONT_FACES,
  'body{font:16px/24px Figtree,sans-serif;margin:24px;color:#131416;overflow-wrap:anywhere}',
  'h1{font-size:28px;line-height:34px}',
].join('');

/**
 * The title and paragraphs are escaped here, so callers must pass plain text. Markup in a
 * paragraph would be shown as text, and text escaped beforehand would be escaped twice.
 */
export const page = (title: string, paragraphs: string[], status = 200) =>
  new Response(
    [
      `<!DOCTYPE html><html lang="en"><head><meta charset="utf-8"><title>${escapeHtml(title)}</title>`,
      '<meta name="viewport" content="width=device-width">',
      `<style>${STYLE}</style></head><body>`,
      `<h1>${escapeHtml(title)}</h1>${paragraphs.map(text => `<p>${escapeHtml(text)}</p>`).join('')}</body></html>`,
    ].join(''),
    {status, headers: {'Content-Type': 'text/html; charset=utf-8'}},
  );

/**
 * Sent with the status 200, unlike `gonePage`, which sends 404.
 */
const notAvailable = () =>
  page('This page is not available', ['This link is no longer active. Please contact the business that shared it.']);

function giftCard({records, params}: OpenCall) {
  // The id alone isn't enough: the link of another kind of contact form must not open as a gift
  // card.
  const isThis = ({_id, contact_form_flow_type}: ContactForm) =>
    _id === params.card && contact_form_flow_type === 'gift_card';
  // The URL doesn't name a company, so the forms of all companies are searched.
  const company = records.all(companies).find(({contact_forms}) => contact_forms.some(isThis));
  if (!company) return notAvailable();
  const {company_name, email} = company;
  return page(`Gift card from ${company_name}`, [
    'Give someone a session of their choice.',
    email ? `To get one, email ${email}.` : `To get one, contact ${company_name}.`,
  ]);
}

/**
 * `what` is put into the middle of a sentence, so it has to be a lowercase noun such as "post".
 */
const gonePage = (what: string) =>
  page('This page is not available', [`The ${what} you’re looking for is no longer available.`], 404);

/** Splits texts into one paragraph for each line, and replaces the placeholder in links to this server. */
const linesOf = ({request}: OpenCall, texts: (string | null | undefined)[]) =>
  texts.flatMap(text => withOrigin(text ?? '', request).split(/\s*\n\s*/)).filter(Boolean);

function profilePage(call: OpenCall) {
  const member = memberOf(call.records, call.params.member, '');
  if (!member) return gonePage('profile');
  const {full_name, company_name, city_state, about} = member.network;
  // Missing details can be passed on as they are, because `linesOf` leaves them out.
  return page(full_name, linesOf(call, [company_name, city_state, about]));
}

/** A stored day as text. In UTC it is the same day, whatever the server's time zone is. */
function dayInWords(event_date: string | null) {
  // The first ten characters are the day, and JavaScript reads a day without a time as midnight
  // UTC. A missing or unreadable date gives `NaN`, which leads to undefined and thus to no
  // paragraph.
  const time = Date.parse(event_date?.slice(0, 10) ?? '');
  return time ? new Date(time).toLocaleDateString('en-US', {dateStyle: 'full', timeZone: 'UTC'}) : undefined;
}

function postPage(call: OpenCall) {
  const post = call.records.get(posts, call.params.post);
  if (!post) return gonePage('post');
  const {looking_for, location, event_date, description, creator_id} = post;
  // A post is still shown if its author's profile isn't found. Both names are then undefined,
  // `author` is empty, and the "By" line disappears.
  const {full_name, company_name} = profileOf(call.records, creator_id) ?? {};
  const author = [full_name, company_name].filter(Boolean).join(', ');
  return page(looking_for, linesOf(call, [location, dayInWords(event_date), description, author && `By ${author}`]));
}

/**
 * These handlers get an `OpenCall`, which is used here for records, parameters and the request,
 * but never for a caller.
 */
export const plainPageEndpoints = forAnyone({
  'GET /terms/terms-of-service': () => page('Terms of service', TERMS_OF_SERVICE),
  'GET /referrals_tos': () =>
    page('Referral terms', [
      'You earn a reward when someone you invite becomes a paying member.',
      'A reward is paid once for each new member, after their first payment.',
    ]),
  'GET /product-education': () =>
    page('Learn Quillnest from the people who know it', [
      'Short lessons show how to set up your business, from the first inquiry to the last payment.',
      'The lessons aren’t available in the demo.',
    ]),
  'GET /public/404': notAvailable,
  'GET /giftcard/:card': giftCard,
  'GET /members/:member': profilePage,
  'GET /posts/:post': postPage,
});
