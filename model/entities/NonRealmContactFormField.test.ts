import {expect, test} from 'vitest';
import {NonRealmContactFormFieldManager} from './NonRealmContactFormFieldManager';

test.each([
  {
    sent: {data_key: 'email', text: 'Your e-mail', value: 'a@demo.example'},
    question: 'Your e-mail',
    answer: 'a@demo.example',
  },
  {sent: {data_key: 'style', text: '', value: ['calm', 'bright']}, question: 'style', answer: 'calm, bright'},
  {sent: {data_key: 'style', value: []}, question: 'style', answer: undefined},
])('$sent becomes "$question": $answer', ({sent, question, answer}) => {
  const fields = NonRealmContactFormFieldManager.instance;
  const field = fields.createOrUpdateEntityNew(undefined, {_id: 'f1', ...sent});
  expect(field?.question).toBe(question);
  expect(field?.getValue(true)).toBe(answer);
  expect(fields.getAllEntities()).toEqual([]);
});
