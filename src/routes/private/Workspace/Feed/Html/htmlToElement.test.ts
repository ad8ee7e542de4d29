/*
 * Checks how the HTML of emails becomes plain text: line breaks and bullets, the tag and link of
 * each piece, and the limits for extreme input. Most cases compare the joined text, and one
 * compares the pieces themselves.
 */
import {expect, test} from 'vitest';
import {htmlToElement} from './htmlToElement';

/**
 * Joins the pieces as they are, so the expected texts show exactly which white space the converter
 * adds.
 */
const textOf = (html: string) =>
  htmlToElement(html)
    .map(({text}) => text)
    .join('');

test.each([
  ['', ''],
  ['<p>One</p><p>Two</p>', 'One\n\nTwo'],
  ['<div><p>One</p></div><div><p>Two</p></div>', 'One\n\nTwo'],
  ['<p>Thanks</p><blockquote><p>quoted</p></blockquote>Ann', 'Thanks\n\nquoted\n\nAnn'],
  ['We need:<ol><li>One</li><li><p>Two</p></li><li></li></ol>after', 'We need:\n• One\n• Two\nafter'],
  ['One<br>two<br/> three', 'One\ntwo\nthree'],
  ['Hi Ann,<div>call me</div><br/><div>today</div>', 'Hi Ann,\ncall me\ntoday'],
  ['<div>Hi</div><br/><div><br/></div><br/><div>Ann</div>', 'Hi\n\nAnn'],
  ['<table><tr><td>Name</td><td>Ann</td></tr><tr><th>Day</th><td>May 5</td></tr></table>', 'Name Ann\nDay May 5'],
  ['Look<h1>Title</h1>text<h6>small</h6>more', 'Look\nTitle\n\ntextsmallmore'],
  ['Fish &amp; chips&nbsp;&#8364;5 &lt;b&gt;', 'Fish & chips\u00a0€5 <b>'],
  ['<!-- a --><style>b {}</style><script>alert("c")</script><title>d</title>seen', 'seen'],
  ['<a href="https://x.example"><img src="y.png" alt="picture"></a>', ''],
  ['<b>never <i>closed', 'never closed'],
])('the HTML %j becomes the text %j', (html, text) => {
  expect(textOf(html)).toBe(text);
});

// The space between the two elements has no tag, since no element contains it. 'now' keeps its own
// tag but takes the link from the element around it.
test('text gets the style of its own tag, and everything inside a link opens the link', () => {
  const html = '<i>so <b>bold</b></i> <a href="https://x.example/?a=1&amp;b=2">here <u>now</u></a>.';
  const href = 'https://x.example/?a=1&b=2';
  expect(htmlToElement(html)).toEqual([
    {text: 'so ', tag: 'i'},
    {text: 'bold', tag: 'b'},
    {text: ' '},
    {text: 'here ', tag: 'a', href},
    {text: 'now', tag: 'u', href},
    {text: '.'},
  ]);
});

// The limit of 1501 is 1500 characters plus an ellipsis. The other cases contain no visible text
// except 'seen'.
test.each([
  {what: 'nesting', html: `seen${'<div>'.repeat(100_000)}`, length: 4},
  {what: 'white space', html: `${'<p>&nbsp;</p><br>'.repeat(50_000)}seen${'<br>\t'.repeat(50_000)}`, length: 4},
  {what: 'text', html: '<b>a</b><i>b</i>'.repeat(100_000), length: 1501},
  {what: 'image data', html: `<img src="data:image/png;base64,${'A'.repeat(3_000_000)}">seen`, length: 4},
])('an email with an extreme amount of $what becomes a short text', ({html, length}) => {
  expect(textOf(html).length).toBeLessThanOrEqual(length);
  // The long text ends in 'b' without an ellipsis: its pieces have one character each, so the
  // 1500th fits exactly.
  expect(textOf(html)).toMatch(/seen$|…$|b$/);
});
