import {expect, test} from 'vitest';
import {readFeed} from './readFeed';

const feed = (...items: string[]) =>
  `<?xml version="1.0"?><rss version="2.0"><channel><title>Blog</title>${items.map(item => `<item>${item}</item>`).join('')}</channel></rss>`;
const article = (description: string, more = '') =>
  `<title>Light &amp;#38; shade</title><link>https://blog.example/light</link><category>Photos</category>${more}<description><![CDATA[${description}]]></description><pubDate>${new Date(Date.now() - 90_000).toUTCString()}</pubDate>`;

test('an article is read with its first picture and category; one without a picture is left out', () => {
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

test('a feed that was cut short is told of in plain words', () => {
  const whole = feed(article('<img src="1.jpg">'));
  for (const end of ['</rss>', '</item>', '</link>']) {
    expect(() => readFeed(whole.slice(0, whole.indexOf(end)))).toThrow('It breaks off half-way');
  }
});

test.each([['no feed at all'], ['<html><body>Sign in to the network</body></html>'], [feed('<title>x</title>')]])(
  '%s is refused',
  xml => expect(() => readFeed(xml)).toThrow(),
);
