import {Parser} from 'htmlparser2';
import {timeSince} from '@/core/date/timeSince';
import type {BlogFeedItem} from '@/stores/ContentStore';

type Article = Partial<Record<string, string>>;

const IMAGE = /<img.*?src=["'](.*?)["'].*?>/;

/** Feeds may use the old date format of RFC 822, with names of time zones and years of two digits. */
const ZONES: Partial<Record<string, string>> = {
  UT: '+0000',
  EST: '-0500',
  EDT: '-0400',
  CST: '-0600',
  CDT: '-0500',
  MST: '-0700',
  MDT: '-0600',
  PST: '-0800',
  PDT: '-0700',
};

const dateIn = (pubDate: string) =>
  pubDate
    .replace(/[A-Z]+$/, zone => ZONES[zone] ?? zone)
    .replace(/^(\D*\d{1,2} [a-z]{3} )(\d\d)(?= )/i, (_, day, year) => `${day}${Number(year) < 50 ? 20 : 19}${year}`);

const decoded = (text: string) =>
  text.replace(/&#(\d+);/g, (reference, code) =>
    Number(code) <= 0x10ffff ? String.fromCodePoint(Number(code)) : reference,
  );

/** The texts of each article by the names of their XML elements. If a name occurs twice, the first text counts. */
function articlesIn(xml: string) {
  const articles: Article[] = [];
  const open: string[] = [];
  let text = '';
  const parser = new Parser(
    {
      onopentag(name) {
        open.push(name);
        text = '';
        if (open.join('/') === 'rss/channel/item') articles.push({});
      },
      ontext: piece => {
        text += piece;
      },
      onclosetag(name, isMissing) {
        const isWholeElement = xml.slice(parser.endIndex - 1, parser.endIndex + 1) === '/>';
        if (isMissing && !isWholeElement) throw new Error('The list of articles is incomplete'); // this message is shown to members
        const article = articles.at(-1);
        if (article && open.length === 4 && open[2] === 'item') article[name] ??= text.trim();
        open.pop();
      },
    },
    {xmlMode: true},
  );
  parser.end(xml);
  return articles;
}

/** Returns the articles that have an image. Throws if the text is not a valid feed. */
export function readFeed(xml: string): BlogFeedItem[] {
  const articles = articlesIn(xml);
  if (!articles.length) throw new Error('There are no articles');
  return articles.flatMap(({title, category, description, link = '', pubDate = ''}) => {
    if (!title || !category || description === undefined) throw new Error('An article is incomplete');
    const srcset = IMAGE.exec(description)?.[1];
    return srcset
      ? {title: decoded(title), category: decoded(category), link, srcset, timeSincePubDate: timeSince(dateIn(pubDate))}
      : [];
  });
}
