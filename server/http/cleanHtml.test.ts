/*
 * Runs HTML fragments through `cleanHtml` and compares the exact output: the first table must come
 * back unchanged, the second without the attributes or style rules that fail their check.
 */
import {expect, test} from 'vitest';
import {cleanHtml} from './cleanHtml';

test.each([
  '<ol start="7" type="a"><li value="9">Nine</li></ol>',
  '<ol start="-1" type="I"><li style="list-style-type: lower-alpha; font-size: 11pt">None</li></ol>',
  '<table><tr><td colspan="2" rowspan="3">Both</td></tr></table>',
])('keeps the numbering of lists and the layout of tables: %s', html => expect(cleanHtml(html)).toBe(html));

// A cleaner that returns an empty string drops the whole attribute: "9e9" isn't made of digits
// only, and "99999" has five where four are allowed.
test.each([
  {html: '<ol start="7 onclick=x" type="disc"><li value="">One</li></ol>', clean: '<ol><li>One</li></ol>'},
  {html: '<td colspan="9e9" rowspan="99999">Far</td>', clean: '<td>Far</td>'},
  {
    html: '<li style="list-style-type: url(//x); list-style-image: url(//x); position: fixed">One</li>',
    clean: '<li>One</li>',
  },
  {html: '<p><span data-field="f1" style="color: red">Us</span></p>', clean: '<p><span data-field="f1">Us</span></p>'},
])('removes attribute values that could be unsafe: $html', ({html, clean}) => expect(cleanHtml(html)).toBe(clean));
