/*
 * Checks the pure functions behind the smart field sheet: the name and value shown for a tapped
 * field, and the list of changes sent when a field is picked or created.
 */
import {expect, test} from 'vitest';
import {choicesOf, createdChanges, customChoiceOf, pickedChanges, type SmartField, shownField} from './smartFields';

const client = {
  label: 'Client <b>name</b>&nbsp;',
  initialValue: 'June Hollis',
  category: 'client',
  data_source_type: 'user',
  data_source_property: 'full_name',
};
const field = (changes: Partial<SmartField>): SmartField => ({
  blockId: 'block-8',
  field_id: 'f1',
  smartFieldList: [client],
  ...changes,
});

// The second case has a colon of its own, so only the prefix may be cut. In the third, the empty
// `name` and `initialValue` must fall through to `placeholder` and `default_value`.
test.each([
  {what: 'one of the list', tapped: {name: 'full_nameuserclient'}, name: 'Client name', value: 'June Hollis'},
  {what: 'the member’s own', tapped: {name: 'CUSTOM:Start time: noon'}, name: 'Start time: noon', value: ''},
  {
    what: 'one without a name',
    tapped: {name: '', placeholder: 'Venue', initialValue: '', default_value: 'The barn'},
    name: 'Venue',
    value: 'The barn',
  },
])('the sheet shows the name and value of a field: $what', ({tapped, name, value}) => {
  expect(shownField(field(tapped))).toEqual({name, value});
});

const named = (changes: ReturnType<typeof pickedChanges>) => changes.map(({newValue}) => newValue);

test('the changes for a chosen field contain the key by which the web page finds it', () => {
  const [choice] = choicesOf(field({}));
  expect(pickedChanges(choice).map(({paramName}) => paramName)).toEqual([
    'name',
    'default_value',
    'placeholder',
    'data_source_property',
    'data_source_type',
    'category',
  ]);
  expect(named(pickedChanges(choice))[0]).toBe('full_nameuserclient');
  expect(named(createdChanges('Venue'))).toEqual(['CUSTOM:Venue', '', 'Venue', 'Venue', 'custom', 'custom']);

  // The prefix is stripped for the choice and put back for the change. If no choice were found,
  // the empty entry would give a key made of "undefined" and the test would fail.
  const own = customChoiceOf(field({name: 'CUSTOM:Venue', data_source_type: 'custom'}));
  expect(named(pickedChanges(own ?? {}))[0]).toBe('CUSTOM:Venue');
});
