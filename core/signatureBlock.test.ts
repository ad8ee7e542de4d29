/*
 * Writes a signature with `signatureBlock`, puts it into emails in several shapes and checks what
 * `removeSignature` leaves. Text around the signature must survive in each of them.
 */
import {expect, test} from 'vitest';
import {removeSignature, signatureBlock} from './signatureBlock';

/**
 * The inner `div` closes before the signature ends, so a search for the first closing tag would
 * leave the name behind.
 */
const signature = '<div class="image"><img src="https://a.example/b.png"></div>\n<p><b>Ann\nLee</b></p>';
const written = signatureBlock(signature);
/**
 * Drops the mark before the block and the last closing paragraph tag.
 */
const block = written.slice(written.indexOf('<div'), written.lastIndexOf('</p>'));

test.each([
  ['as it was written', `<div>Hi</div>${written}`, '<div>Hi</div>'],
  ['as the editor gives it back', `<div>Hi</div><p id="qn_signature"><br></p>${block}<p></p>`, '<div>Hi</div>'],
  ['above a postscript', `Hi${written}<div>P.S.</div>`, 'Hi<div>P.S.</div>'],
  ['below text in the marked line', `<p id="qn_signature">Bye</p>${block}<p><br></p>`, '<p>Bye</p>'],
  ['without a mark', `Hi${block}<div>P.S.</div>`, 'Hi<div>P.S.</div>'],
  ['in an old email', '<p>Hi</p><p id="qn_signature">Ann</p><p>P.S.</p>', '<p>Hi</p><p>P.S.</p>'],
  ['missing', '<div>Hi</div>', '<div>Hi</div>'],
])('removes only the signature from an email, if it is %s', (_, html, left) => {
  expect(removeSignature(html)).toBe(left);
});

test('keeps a space where a line of the signature ended', () => {
  expect(written).toContain('<b>Ann Lee</b>');
});
