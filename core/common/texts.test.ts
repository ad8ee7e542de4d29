/*
 * Checks the exact texts that helpers give for amounts, phone numbers, web addresses, emails and
 * names. Most calls go through `CommonUtils` and `StringUtil`. Nothing is mocked, and no test
 * prepares data for another.
 */
import {expect, test} from 'vitest';
import {CommonUtils} from '../CommonUtils';
import {StringUtil} from '../StringUtil';
import {formatCents, toCents} from './money';
import {firstCharacters} from './text';

// A sum that is whole, or as close to it as 0.00005, shows no cents; otherwise there are two
// decimals. Text that isn't a number comes back unchanged.
test.each([
  [1234.5, '1,234.50'],
  [1234, '1,234'],
  [-1234.5, '-1,234.50'],
  [0.00005, '0'],
  [1.005, '1.01'],
  [533.3 * 0.15, '80.00'],
  ['1234567.891', '1,234,567.89'],
  ['abc', 'abc'],
])('the amount %s is shown as "%s"', (sum, text) => {
  expect(CommonUtils.formatMoneySum(sum)).toBe(text);
});

// With `false` as the third argument, whole sums keep ".00"; as the second, it rounds to whole
// units. Prices given as text are added as numbers: 100 + 15.5, not "10015.5".
test('cents can be shown or left out', () => {
  expect(CommonUtils.formatMoneySum(1234, true, false)).toBe('1,234.00');
  expect(CommonUtils.formatMoneySum(1234.5, false)).toBe('1,235');
  expect(CommonUtils.formatPaymentPrice('100', '15.5')).toBe('115.50');
});

test.each([
  [0.05, '0.05'],
  [25, '25.00'],
  [1234.56, '1,234.56'],
])('%s cents are shown as "%s"', (dollars, text) => {
  expect(formatCents(toCents(dollars))).toBe(text);
});

test.each([
  [undefined, '$0'],
  [-3, '-$3'],
  [12.5, '$12.5'],
  ['1234.56', '$1,234.56'],
  [1234567.004, '$1,234,567'],
])('the price %s is shown as "%s"', (price, text) => {
  expect(CommonUtils.formatPriceWithCurrency(price, '')).toBe(text);
});

test('the price of a single item keeps all its digits', () => {
  expect(CommonUtils.formatPriceWithCurrency('0.145', '$', {maximumFractionDigits: 10})).toBe('$0.145');
});

// 12345 is 12.345 thousand and rounds to 12.35k. At 123456 the unit is already a million, hence
// 0.12M.
test.each([
  [1234, '1.23k'],
  [12345, '12.35k'],
  [123456, '0.12M'],
  [1000000, '1M'],
])('the count %d is shortened to %s', (count, text) => {
  expect(CommonUtils.countBeautifier(count, 2)).toBe(text);
});

// A count of -1 leaves its part out, while two zeros give "No Items". 11, 112 and 13 take "th"
// despite their last digit.
test('shows how many packages, items and payments a file has', () => {
  expect(CommonUtils.getInvoiceContentText(2, 3)).toBe('2 Packages, 3 Items');
  expect(CommonUtils.getInvoiceContentText(0, 0)).toBe('No Items');
  expect(CommonUtils.getInvoiceContentText(1, -1)).toBe('1 Package');
  expect(CommonUtils.getPackageContentText(2, 1)).toBe('2 ITEMS, 1 PAYMENT');
  expect([1, 2, 3, 4, 11, 112, 13, 21].map(CommonUtils.ordinalSuffixOf).join()).toBe(
    '1st,2nd,3rd,4th,11th,112th,13th,21st',
  );
});

// The +45 number has ten digits too, but isn't grouped like a US number, because its plus isn't
// followed by 1.
test.each([
  ['+1 (212) 555-0123', '(212) 555 0123'],
  ['2125550123', '(212) 555 0123'],
  ['+44 20 7946 0958', '+442079460958'],
  ['+45 12 34 56 78', '+4512345678'],
  ['none', undefined],
  ['Jo 212 555 0123', '(212) 555 0123'],
  ['212.555.0100 x5', '212.555.0100 x5'],
])('the phone number "%s" is shown as %s', (number, text) => {
  expect(CommonUtils.formatPhoneNumber(number)).toBe(text);
});

// The artist emoji is four code points (woman, skin tone, joiner, palette) and still counts as one
// character.
test.each([
  ['', 1, ''],
  ['Ann', 1, 'A'],
  ['🌸Ann', 2, '🌸A'],
  ['🇮🇹🇫🇷', 1, '🇮🇹'],
  ['👍🏽👩🏽‍🎨❤️AB', 4, '👍🏽👩🏽‍🎨❤️A'],
])('from "%s", the first %d characters are "%s"', (text, count, start) => {
  expect(firstCharacters(text, count)).toBe(start);
});

// The bracket closes only with the fourth digit. An eleventh digit is dropped, and so is a leading
// country code 1.
test('formats a phone number while it is typed', () => {
  const typed = ['', '2', '212', '2125', '2125550', '21255501239'].map(StringUtil.formatPhoneNumber);
  expect(typed).toEqual(['', '(2', '(212', '(212) 5', '(212) 555-0', '(212) 555-0123']);
  expect(StringUtil.formatPhoneNumber('+1 (212) 555-0123')).toBe('(212) 555-0123');
});

test.each([
  ['007', '7'],
  ['00.5', '0.5'],
  ['0', '0'],
  ['-012.5', '-12.5'],
  ['12,5', '12,5'],
])('an amount field changes "%s" to "%s"', (typed, kept) => {
  expect(StringUtil.sanitizeNumber(typed)).toBe(kept);
});

// The long text has 1,803 characters, below `MAX_ADDRESS_LENGTH`, so its length alone doesn't rule
// it out.
test.each([
  ['example.com', true],
  ['HTTPS://studio.example.com/a?b=c', true],
  ['https://example.com/my%20list', true],
  ['example', false],
  ['example.c', false],
  ['two words.com', false],
  [`${'a.'.repeat(900)}a b`, false], // takes hours with a regular expression that backtracks
])('"%.40s" is a web address: %s', (text, isAddress) => {
  expect(CommonUtils.isValidUrl(text)).toBe(isAddress);
});

// The user name contains a point itself, so it must not be taken for a domain and cut.
test.each([
  '@anna.weds',
  'anna.weds',
  'http://www.photos.example/anna.weds',
  'Photos.example/anna.weds',
  'https://m.photos.example/anna.weds',
  'photos.co.uk/anna.weds',
])('a profile entered as "%s" always gets the same URL', input => {
  expect(CommonUtils.generateUrl(input, 'photos.example')).toBe('https://www.photos.example/anna.weds');
});

// `null` stands for the fallback in the assertion: the start marker stays in the result, the end
// marker and what follows it don't.
test.each([
  ['Hello', '<div>Hello</div>'],
  ['<html><head>x</head><body><div>Hi</div></body></html>', '<div>Hi</div>'],
  ['a<!-- EMAIL LIST DISPLAY START --><b>Hi</b><!-- EMAIL LIST DISPLAY END -->z', null],
  ['<br> &nbsp;<p>Hi</p><br><br><p> <br/></p><b>Ann</b>&nbsp;<br />\n', '<p>Hi</p><b>Ann</b>'],
  ['<b>a</b><br><br> <br>b<style>p {}</style>', '<b>a</b><br/><div>b</div>'],
  ['Hi <b>Ann</b> bye', '<div>Hi </div><br/><b>Ann</b><div> bye</div>'],
  [
    '<p>The barn\r\nis <b>open</b>\nif it rains.</p>\n<p>Bye</p>',
    '<p>The barn is <b>open</b> if it rains.</p><p>Bye</p>',
  ],
  ['Dear Ann,\n\nhello', '<div>Dear Ann,\nhello</div>'],
])('the activity feed shows the email %j as %j', (html, shown) => {
  expect(CommonUtils.replaceHTMLTags(html)).toBe(shown ?? '<!-- EMAIL LIST DISPLAY START --><b>Hi</b>');
});

// A step with quadratic time would need about 2.5 billion steps for 50,000 characters. The
// assertion only checks that the last character is still there.
test.each([`<p>${'\t'.repeat(50_000)}x`, '<style>'.repeat(20_000), '<p'.repeat(50_000), `a${' '.repeat(50_000)}b`])(
  'an email that was written to freeze the app does not freeze it: %.8j',
  html => {
    expect(CommonUtils.replaceHTMLTags(html)).toContain(html.trim().slice(-1));
  },
);

// Two lines of 5 hold 9 letters here: `findCut` ends them at index 4 and 8, as the last letter of
// one line also counts for the next.
test('cuts a long description after a number of lines', () => {
  const letters = 'abcdefghijklmnopqrstuvwxyzabcd';
  expect(CommonUtils.truncateToNumberOfLines(letters, 2, 5, true)).toBe('abcdefghi...');
  expect(CommonUtils.truncateToNumberOfLines('a\nb\nc', 2, 5, true)).toBe('a\nb...');
  expect(CommonUtils.truncateToNumberOfLines(' short ', 2, 5, true)).toBe('short');
});

// Capitals in a row stay together, so "userID" becomes "user_id". A state may be a text or an
// object with a `value`.
test('converts names and places to text', () => {
  expect(CommonUtils.toSpaceCase('pageLoad_time')).toBe('page load time');
  expect(CommonUtils.titleCase('two_weeks LATER')).toBe('Two Weeks Later');
  expect(CommonUtils.camelCaseToSnakeCase('userID')).toBe('user_id');
  expect(CommonUtils.locationString({city: 'Austin', state: 'TX'})).toBe('Austin, TX');
  expect(CommonUtils.locationString({city: 'Austin', state: {value: 'TX'}})).toBe('Austin, TX');
});
