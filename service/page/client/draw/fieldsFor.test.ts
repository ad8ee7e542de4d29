/*
 * Checks when `fieldsFor` prefers what the visitor has entered over the value in the report.
 */
import {expect, test} from 'vitest';
import type {Block} from '../../../records/smartFiles';
import type {View} from '../../protocol';
import {fieldsFor} from './fieldsFor';

test.each([
  {signed_on: null, value: '80 guests'},
  {signed_on: '2026-01-01T10:00:00.000Z', value: '12 guests'},
])('a client reads their own words until somebody has signed: $signed_on', ({signed_on, value}) => {
  const text = {block_id: 'text'} as Block;
  // The visitor is Milo, who has not signed in either case: Petra's signature alone is enough to
  // bring back the saved "12 guests".
  const signatures = [
    {signee_id: 'petra', signed_on},
    {signee_id: 'milo', signed_on: null},
  ];
  const fieldValues = {guests: {value: '12 guests', placeholder: 'Guests', fill_type: 'client_required'}};
  const view = {blocks: [{children: ['text'], signatures}], reports: {text: {fieldValues}}} as unknown as View;
  expect(fieldsFor(view, text, {entries: {guests: '80 guests'}, visitorId: 'milo'})).toMatchObject([{value}]);
});
