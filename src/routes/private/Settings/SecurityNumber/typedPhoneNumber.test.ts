/*
 * Plays key presses through typedPhoneNumber with a simulated caret, then checks the text shown
 * and the number that wholePhoneNumber takes from it.
 */
import {expect, test} from 'vitest';
import {typedPhoneNumber, wholePhoneNumber} from './typedPhoneNumber';

const BACK = '⌫';

/** Types one key after another like a text field. When the text is replaced, the caret jumps to the end. */
function type(keys: string[], shown: string, caret = shown.length) {
  for (const key of keys) {
    // A key can be several characters long, which is how the "pasted" row works.
    const head = key === BACK ? shown.slice(0, caret - 1) : shown.slice(0, caret) + key;
    const text = head + shown.slice(caret);
    shown = typedPhoneNumber(shown, text);
    // In "corrected in the middle", deleting the 1 gives (45) 555-0134 unformatted, so the caret
    // stays at 2 and the next key, 2, gives (425) 555-0134.
    caret = shown === text ? head.length : shown.length;
  }
  return shown;
}

const WHOLE = '(415) 555-0134';

// A row without "from" starts with an empty field, and one without "at" has the caret at the end.
// A row without "sent" expects undefined, so the number must not count as complete.
test.each([
  {what: 'typed to its end, and one digit more', keys: [...'41555501349'], shown: WHOLE, sent: '4155550134'},
  {what: "typed with the country's 1", keys: [...'+14155550134'], shown: WHOLE, sent: '4155550134'},
  {what: 'pasted', keys: ['+1 415.555.0134'], shown: WHOLE, sent: '4155550134'},
  {what: 'deleted from its end', from: '(415) 55', keys: [BACK, BACK, BACK], shown: '(41'},
  {what: 'corrected in the middle', from: WHOLE, at: 3, keys: [BACK, '2'], shown: '(425) 555-0134', sent: '4255550134'},
  {
    what: 'corrected past its bracket',
    from: WHOLE,
    at: 5,
    keys: [BACK, BACK, '6'],
    shown: '(416 555-0134',
    sent: '4165550134',
  },
  {
    what: 'one digit short, and typed on',
    from: '(41) 555-0134',
    keys: ['9'],
    shown: '(415) 550-1349',
    sent: '4155501349',
  },
  {what: 'with a digit too many in the middle', from: WHOLE, at: 3, keys: ['2'], shown: '(4125) 555-0134'},
  {what: 'of another country', keys: [...'+45 12 34 56 78'], shown: '+45 12 34 56 78'},
])('a phone number $what', ({from = '', at, keys, shown, sent}) => {
  expect(type(keys, from, at)).toBe(shown);
  expect(wholePhoneNumber(shown)).toBe(sent);
});
