import {escapeHtml} from '../http/escapeHtml';
import {pageAssets} from './buildPage';

/** Commands of the app are run by `eval`. Images can come from anywhere, everything else only from this server. */
const POLICY = [
  "default-src 'self'",
  "script-src 'self' 'unsafe-eval'",
  "style-src 'self' 'unsafe-inline'",
  'img-src * data: blob:',
  "object-src 'none'",
  "base-uri 'none'",
  "frame-ancestors 'self'",
].join('; ');

type Options = {
  headers?: Record<string, string>;
  title?: string;
  data?: object;
};

/** Inside a script element, only this character could end it. */
const asData = (data: object) => JSON.stringify(data).replaceAll('<', '\\u003c');

/** The HTML of the page for the app ("main"), for clients or for visitors. Its script renders the content. */
export async function pageHtml(
  script: 'main' | 'clientPage' | 'visitorPage',
  {headers, title = 'Quillnest', data}: Options = {},
) {
  const {version} = await pageAssets();
  const asset = (name: string) => `/app/assets/${name}?v=${version}`;
  const html = [
    '<!DOCTYPE html><html lang="en"><head><meta charset="utf-8"><title>',
    `${escapeHtml(title)}</title>`,
    script === 'main' ? `<script src="${asset('early.js')}"></script>` : '',
    '<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">',
    '<link rel="icon" href="data:,">',
    `<link rel="stylesheet" href="${asset('style.css')}">`,
    `<script src="${asset(`${script}.js`)}" defer></script></head><body>`,
    data ? `<script type="application/json" id="data">${asData(data)}</script>` : '',
    '</body></html>',
  ].join('');
  return new Response(html, {
    headers: {
      'Content-Type': 'text/html; charset=utf-8',
      'Content-Security-Policy': POLICY,
      'Cache-Control': 'no-cache',
      'Referrer-Policy': 'same-origin',
      'X-Content-Type-Options': 'nosniff',
      ...headers,
    },
  });
}
