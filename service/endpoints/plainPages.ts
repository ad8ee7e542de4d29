import {forAnyone} from '../http/endpoints';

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
  'GET /terms/terms-of-service': () =>
    page('Terms of service', [
      'Quillnest helps you run your client work. What you and your clients write in it stays yours.',
      'You answer for what you send through Quillnest, and for who may use your account.',
      'We keep your records safe, use them only to run the service, and delete them when you ask us to.',
      'Payments are made between you and your clients. Fees are shown before you accept them.',
    ]),
  'GET /referrals_tos': () =>
    page('Referral terms', [
      'You earn a reward when somebody whom you have invited becomes a paying member.',
      'A reward is paid once for each new member, after their first payment.',
    ]),
  'GET /public/404': () =>
    page('This page is not available', ['The form that you are looking for has been switched off.']),
});
