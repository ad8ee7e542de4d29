/*
 * Pins down both promises of `cleanEmailHtml`: ordinary emails come back character for character,
 * and others come back rebuilt without the forbidden parts. Each case is a complete input, so a
 * change to the allowed elements, attributes or schemes shows up as a different string.
 */
import {expect, test} from 'vitest';
import {cleanEmailHtml} from './cleanEmailHtml';
import {signatureBlock} from './signatureBlock';

// Unquoted attributes and unclosed list items must survive here, which works only because the
// input itself is returned. The colon in "/c:d" follows a slash, so it doesn't mark a scheme.
test.each([
  'Dear Ann, 2 > 1 &amp; so on',
  '<p>Hi<br>there</p><ul><li>one<li>two</ul><hr/>',
  '<table border=0><tr><td style="color: red">x</td></tr></table><style>p > a {color: red}</style>',
  '<a href="https://a.example/?x=1&amp;y=javascript:" target=_blank>a</a><a href="mailto:a@b.example">b</a><a href="/c:d">c</a>',
  '<img src="cid:1"><img src="data:image/png;base64,AA=="><IMG SRC=\'https://a.example/b.png\'>',
  signatureBlock('<p><b>Ann</b></p><div class="image"><img src="https://a.example/b.png"></div>'),
])('does not change an ordinary email: %s', html => {
  expect(cleanEmailHtml(html)).toBe(html);
});

// Pairs of input and result. Rebuilding also normalizes what stays: `src=x` gains quotes and a
// loose "<" becomes an entity. Entities and line breaks inside an address are resolved before its
// scheme is checked. An unfinished tag at the end is dropped.
test.each([
  ['<p onclick="x()" ONLOAD=x id="a">a</p>', '<p id="a">a</p>'],
  ['a<script>x()</script>b<script src="//a.example"></script >c', 'abc'],
  ['a<iframe src="https://a.example">x</iframe><object data="x">y</object><embed src="x">b', 'ab'],
  ['<form action="https://a.example">Name <input name="a"><button>Go</button></form>', 'Name Go'],
  [
    '<meta http-equiv="refresh" content="0;url=x"><base href="https://a.example"><link rel="stylesheet" href="x">a',
    'a',
  ],
  ['<a href="javascript:x()">a</a>', '<a>a</a>'],
  ['<a href=" java\nscript&colon;x()">a</a><a href="&#106avascript:x()">b</a>', '<a>a</a><a>b</a>'],
  ['<a href="quillnest://x">a</a><a href="data:text/html,x">b</a>', '<a>a</a><a>b</a>'],
  ['<img src="data:image/svg+xml,x"><img src=x onerror=x()>', '<img><img src="x">'],
  ['<svg onload=x()><style><img src=x onerror=x()></style></svg>a', 'a'],
  ['a<!--><img src=x onerror=x()>-->b', 'a<img src="x">--&gt;b'],
  ['<a interestfor="b">a</a><p id="b" popover>b</p>', '<a interestfor="b">a</a><p id="b">b</p>'],
  ['<img/src="x"/onerror="x()">', '<img src="x">'],
  ['<p title="</p><img src=x onerror=x()>">a</p>', '<p title="</p><img src=x onerror=x()>">a</p>'],
  ['<style>a</style><img src=x onerror=x()></style>', '<style>a</style><img src="x">'],
  ['a<img src=x onerror=x() ', 'a'],
  ['a < b <3 <b>c</b>', 'a &lt; b &lt;3 <b>c</b>'],
])('removes everything that runs a script or loads a page: %s', (html, clean) => {
  expect(cleanEmailHtml(html)).toBe(clean);
});
