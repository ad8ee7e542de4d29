/*
 * Checks the feed parser with small feeds built from strings: which articles are kept, how texts
 * and dates are read, and which input is refused. The helper article builds the inside of an item
 * and feed wraps such items in a channel, so a test states just what differs.
 */
import {expect, test, vi} from 'vitest';
import {readFeed} from './readFeed';

const feed = (...items: string[]) =>
  `<?xml version="1.0"?><rss version="2.0"><channel><title>Blog</title><atom:link href="https://blog.example/feed" rel="self" />${items.map(item => `<item>${item}</item>`).join('')}</channel></rss>`;
/**
 * The title is escaped twice: the XML parser turns "&amp;#38;" into "&#38;", and the second
 * decoding makes it "&". The date lies 90 seconds back, which is shown as "1 minute".
 */
const article = (description: string, more = '') =>
  `<title>Light &amp;#38; shade</title><link>https://blog.example/light</link><category>Photos</category>${more}<description><![CDATA[${description}]]></description><pubDate>${new Date(Date.now() - 90_000).toUTCString()}</pubDate>`;

test('an article has its first image and category, and articles without an image are left out', () => {
  const xml = feed(
    article('<p>x</p><img class="a" src="https://p.example/1.jpg"><img src="2.jpg">', '<category>Later</category>'),
    article('<p>no picture</p>'),
    article('<img src="">'),
  );
  expect(readFeed(xml)).toEqual([
    {
      title: 'Light & shade',
      link: 'https://blog.example/light',
      category: 'Photos',
      srcset: 'https://p.example/1.jpg',
      timeSincePubDate: '1 minute',
    },
  ]);
});

// The three dates are the same moment, 16:00 UTC: 11:00 EST is five hours behind and 08:00 PST
// eight. With the clock set to 18:00 UTC, the age is 2 hours.
test.each(['Thu, 24 Dec 26 11:00:00 EST', '24 Dec 2026 08:00 PST', 'Thu, 24 Dec 2026 16:00:00 UT'])(
  'the age of an article of %s is calculated',
  date => {
    vi.useFakeTimers({now: new Date('2026-12-24T18:00:00Z'), toFake: ['Date']});
    const [{timeSincePubDate}] = readFeed(
      feed(article('<img src="1.jpg">').replace(/<pubDate>.*</, `<pubDate>${date}<`)),
    );
    vi.useRealTimers();
    expect(timeSincePubDate).toBe('2 hours');
  },
);

test('an incomplete feed throws a readable error', () => {
  const whole = feed(article('<img src="1.jpg">'));
  // The feed is cut just before the first occurrence of the text, so even a feed that lacks
  // nothing but its last closing tag must be refused.
  for (const end of ['</rss>', '</item>', '</link>', '<title>Light']) {
    expect(() => readFeed(whole.slice(0, whole.indexOf(end)))).toThrow('The list of articles is incomplete');
  }
});

test.each([['no feed at all'], ['<html><body>Sign in to the network</body></html>'], [feed('<title>x</title>')]])(
  '%s is not accepted as a feed',
  xml => expect(() => readFeed(xml)).toThrow(),
);
