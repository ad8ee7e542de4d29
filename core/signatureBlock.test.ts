import {expect, test} from 'vitest';
import {removeSignature, signatureBlock} from './signatureBlock';

const signature = '<div class="image"><img src="https://a.example/b.png"></div>\n<p><b>Ann\nLee</b></p>';
const written = signatureBlock(signature);
const block = written.slice(written.indexOf('<div'), written.lastIndexOf('</p>'));

test.each([
  ['as it was written', `<div>Hi</div>${written}`, '<div>Hi</div>'],
  ['as the editor gives it back', `<div>Hi</div><p id="qn_signature"><br></p>${block}<p></p>`, '<div>Hi</div>'],
  ['with a postscript', `Hi${written}<div>P.S.</div>`, 'Hi<div>P.S.</div>'],
  ['with words in the marked line', `<p id="qn_signature">Bye</p>${block}<p><br></p>`, '<p>Bye</p>'],
  ['without a mark', `Hi${block}<div>P.S.</div>`, 'Hi<div>P.S.</div>'],
  ['of an old letter', '<p>Hi</p><p id="qn_signature">Ann</p><p>P.S.</p>', '<p>Hi</p><p>P.S.</p>'],
  ['that is not there', '<div>Hi</div>', '<div>Hi</div>'],
])('a signature %s goes alone', (_, html, left) => {
  expect(removeSignature(html)).toBe(left);
});

test('its words stay apart where a line ended', () => {
  expect(written).toContain('<b>Ann Lee</b>');
});
