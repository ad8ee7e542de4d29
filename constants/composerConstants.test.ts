/*
 * Fixes which HTML counts as signed: the paragraph id in either kind of quotes, but a div only
 * with a double-quoted class.
 */
import {expect, test} from 'vitest';
import {checkIfSignatureExists, composerConstants} from './composerConstants';

test.each([
  ['<p>Hi</p><p id="qn_signature">Ann</p>', true],
  ["<p id='qn_signature'>Ann</p>", true],
  ['<div class="ck EDITOR-email-signature-x">Ann</div>', true],
  ['<div class="editor-email-signatures">Ann</div>', false],
  ["<div class='editor-email-signature'>Ann</div>", false],
  ['<div class="intro">editor-email-signature</div>', false],
])('%s contains a signature: %s', (html, isSigned) => {
  expect(checkIfSignatureExists(html)).toBe(isSigned);
});

test('the text before the signature is not taken for a part of it', () => {
  const email = '<div class="intro">Dear Ben</div>';
  const html = `${email}<div class="editor-email-signature">Ann</div>`;
  // `search` returns where the match begins: 33 here, the length of `email`. A match from the
  // first div would give 0.
  expect(html.search(composerConstants.emailSignatureRegex)).toBe(email.length);
});
