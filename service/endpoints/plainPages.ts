import {forAnyone} from '../http/endpoints';
import {TERMS_OF_SERVICE} from '../records/terms';

const page = (title: string, paragraphs: string[]) =>
  new Response(
    [
      `<!DOCTYPE html><html lang="en"><head><meta charset="utf-8"><title>${title}</title>`,
      '<meta name="viewport" content="width=device-width">',
      '<style>body{font:16px/1.5 sans-serif;margin:24px;color:#131416}</style></head><body>',
      `<h1>${title}</h1>${paragraphs.map(text => `<p>${text}</p>`).join('')}</body></html>`,
    ].join(''),
    {headers: {'Content-Type': 'text/html; charset=utf-8'}},
  );

/** Pages of the website that the app shows. */
export const plainPageEndpoints = forAnyone({
  'GET /terms/terms-of-service': () => page('Terms of service', TERMS_OF_SERVICE),
  'GET /referrals_tos': () =>
    page('Referral terms', [
      'You earn a reward when somebody whom you have invited becomes a paying member.',
      'A reward is paid once for each new member, after their first payment.',
    ]),
  'GET /public/404': () =>
    page('This page is not available', ['The form that you are looking for has been switched off.']),
});
