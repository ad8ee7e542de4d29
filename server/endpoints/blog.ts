/*
 * Serves a small blog from a fixed list in memory: an RSS feed of the articles, and for a known
 * slug a page that says the full text isn't available.
 */
import {forAnyone} from '../http/endpoints';
import {escapeHtml} from '../http/escapeHtml';
import {notFound} from '../http/HttpError';
import {OWN_ORIGIN, withOrigin} from '../http/ownOrigin';
import {imageUrl} from '../records/imageUrl';
import {page} from './plainPages';

const ARTICLES = [
  {
    slug: 'golden-hour',
    title: 'Ten minutes of good light & how to keep them',
    category: 'Photography',
    picture: 'vineyard',
    days: 2,
  },
  {slug: 'first-letter', title: 'Your first email to a new client', category: 'Clientflow', picture: 'lake', days: 9},
  {slug: 'deposit', title: 'Ask for a deposit without blushing', category: 'Money', picture: 'roses', days: 45},
];
const MS_OF_DAY = 86_400_000;

/**
 * The publication date counts back from the moment of the request, so an article with `days: 2` is
 * two days old whenever the feed is read. The title is escaped inside CDATA too: XML leaves that
 * part as it is, and feed readers then parse it as HTML, where a bare ampersand or angle bracket
 * could be misread.
 */
const itemOf = ({slug, title, category, picture, days}: (typeof ARTICLES)[number]) => `<item>
<title>${escapeHtml(title)}</title>
<link>${OWN_ORIGIN}/blog/${slug}</link>
<category>${category}</category>
<description><![CDATA[<img src="${imageUrl({cloudinary_public_id: picture})}"><p>${escapeHtml(title)}</p>]]></description>
<pubDate>${new Date(Date.now() - days * MS_OF_DAY).toUTCString()}</pubDate>
</item>`;

export const blogEndpoints = forAnyone({
  'GET /blog/feed': ({request}) =>
    new Response(
      withOrigin(
        `<?xml version="1.0" encoding="UTF-8"?><rss version="2.0" xmlns:atom="http://www.w3.org/2005/Atom"><channel><title>Quillnest</title><atom:link href="${OWN_ORIGIN}/blog/feed" rel="self" type="application/rss+xml" />${ARTICLES.map(itemOf).join('')}</channel></rss>`,
        request,
      ),
      {headers: {'Content-Type': 'application/rss+xml; charset=utf-8'}},
    ),
  'GET /blog/:slug'({params}) {
    const article = ARTICLES.find(({slug}) => slug === params.slug);
    if (!article) throw notFound('This article');
    return page(article.title, ['The full article isn’t available in the demo.']);
  },
});
