/*
 * Checks what a client reads in a contract field: the typed entry while the field is open,
 * otherwise the stored value. The second test covers the placeholder, which depends on whether a
 * form is passed.
 */
import {expect, test} from 'vitest';
import type {Block} from '../../../records/smartFiles';
import type {View} from '../../protocol';
import {fieldsFor} from './fieldsFor';

const signed_on = '2026-01-01T10:00:00.000Z';

test.each([
  {signed: 'nobody', standing: '12 guests', value: '80 guests'},
  {signed: 'mara', standing: '', value: '80 guests'},
  {signed: 'mara', standing: '12 guests', value: '12 guests'},
  {signed: 'petra', standing: '', value: ''},
])('a client who types over "$standing" after $signed has signed reads "$value"', ({signed, standing, value}) => {
  const text = {block_id: 'text'} as Block;
  // Milo is the visitor, Petra another client, and Mara signs for the business. Mara's signature
  // closes the field only if it already has a value, while Petra's closes even an empty one, so
  // the typed "80 guests" is dropped there.
  const signatures = ['petra', 'milo', 'mara'].map(signee_id => ({
    signee_id,
    is_client: signee_id !== 'mara',
    signed_on: signee_id === signed ? signed_on : null,
  }));
  const fieldValues = {guests: {value: standing, placeholder: 'Guests', fill_type: 'client_required'}};
  const view = {blocks: [{children: ['text'], signatures}], reports: {text: {fieldValues}}} as unknown as View;
  expect(fieldsFor(view, text, {entries: {guests: '80 guests'}, visitorId: 'milo'})).toMatchObject([{value}]);
});

test("clients don't read the editor's name for a field without a name", () => {
  const fieldValues = {one: {value: '', placeholder: 'Smart field', fill_type: 'client_required'}};
  const view = {blocks: [], reports: {text: {fieldValues}}} as unknown as View;
  const text = {block_id: 'text'} as Block;
  expect(fieldsFor(view, text)).toMatchObject([{placeholder: 'Smart field'}]);
  // Passing a form is what changes the wording, even one without entries or a visitor.
  expect(fieldsFor(view, text, {entries: {}})).toMatchObject([{placeholder: 'Your answer'}]);
});
