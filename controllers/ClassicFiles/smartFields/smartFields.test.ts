/*
 * Checks the way of a contract field from the list of entries through `InputField` to the key that
 * goes back to the web page, and the reading of that key. The entries come from the real
 * `getSmartFields`, so a change to the key format shows up on both sides. One test sets the
 * company in the shared user store, which tells colleagues from clients.
 */
import {expect, test} from 'vitest';
import {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {rootStore} from '@/stores/rootStore';
import {getSmartFields} from './getSmartFields';
import {FILLED_BY, type FieldChoice, InputField} from './InputField';

const key = (...settings: string[]) => `{${settings.join(', ')}}`;
/**
 * `own` is a setting that the app does not know. It has to survive reading and writing.
 */
const NAME = key('field_name:event_name', 'own:kept', 'field_qn_data_type:vendor_field', 'field_required:true');

/**
 * Turns an entry into a choice, with its key as `fieldName` and its value as `fieldValue`. Groups
 * are searched in order, so a typed text finds its custom entry first.
 */
function choiceOf(title: string, filterText = ''): FieldChoice {
  const workspace = new NonRealmWorkspace({_id: 'w', event: {_id: 'e', event_name: 'Hollis'}});
  for (const {entryValue, data} of getSmartFields(filterText, {workspace})) {
    const found = data.find(entry => entry.title === title);
    if (found) return {...found, fieldName: found.entry_key, fieldValue: found.value, category: entryValue};
  }
  throw new Error(`No field is called ${title}`);
}

test.each([
  [key('field_qn_data_type:vendor_field', 'field_required:false'), "Can't edit"],
  [key('field_qn_data_type:client_field', 'field_required:true'), 'Must fill'],
  [key('field_qn_data_type:client_field'), 'Can edit'],
  ['', 'Can edit'],
])('the editor of a field with the settings "%s" selects the tab "%s"', (field_name, title) => {
  expect(FILLED_BY[new InputField({field_name}).filledBy()].title).toBe(title);
});

test('a field is returned with all its settings and the changes', () => {
  const field = new InputField({field_name: NAME, field_value: 'June'});
  // Typing adds `defaultValue` and `field_changed`. They come last in the expected key because a
  // map keeps the order in which its keys were first set.
  field.type('Hollis & June');
  expect(field.getJsonMetadata()).toEqual({
    field_value: 'Hollis & June',
    field_name:
      '{field_name:event_name,own:kept,field_qn_data_type:vendor_field,field_required:true,defaultValue:Hollis & June,field_changed:true}',
  });
  expect(new InputField({}).getJsonMetadata()).toBeUndefined();
});

test.each([
  ['First Client First Name', 'client_field', 'true'],
  ['First Client Initials', 'client_field', 'true'],
  ['Project Name', 'vendor_field', 'true'],
])('%s is saved with the rights that the list of fields has shown', (title, type, isRequired) => {
  // The field starts as `vendor_field`, and so does the key of the client's first name. The first
  // row therefore passes only if the right shown in the list is applied after the key.
  const field = new InputField({field_name: NAME});
  field.choose(choiceOf(title));
  expect(field.getFieldName().get('field_qn_data_type')).toBe(type);
  expect(field.getFieldName().get('field_required')).toBe(isRequired);
});

test('a typed text cannot change the settings of a field', () => {
  // In the key, the colon after the comma is removed, which leaves
  // `field_qn_data_typeclient_field`. This no longer reads as a setting. `field_value` is sent
  // separately and keeps the text unchanged.
  const typed = 'Paris, field_qn_data_type:client_field}';
  const field = new InputField({field_name: NAME});
  field.type(typed);
  const read = new InputField(field.getJsonMetadata() ?? {});
  expect(read.getFieldName().get('field_qn_data_type')).toBe('vendor_field');
  expect(read.getValue()).toBe(typed);
  // The same text serves as filter and title here, so it ends up in the placeholder of a custom
  // entry.
  const custom = choiceOf(typed, typed).fieldName;
  expect(new InputField({field_name: custom}).getFieldName().get('field_name')).toBe('other');
});

test('the fields for clients do not contain colleagues', () => {
  rootStore.userStore.setCompanyId('studio');
  const colleague = {_id: 'theo', full_name: 'Theo Cole', system_user_type: 'vendor', company: {_id: 'studio'}};
  const client = {_id: 'priya', full_name: 'Priya Rao', system_user_type: 'client'};
  const workspace = new NonRealmWorkspace({_id: 'w'});
  workspace.updateFromRawData({id: 'w', members: [colleague, client]});
  const clients = getSmartFields('full name', {workspace}).find(({title}) => title === 'CLIENT');
  // A single row also shows that the second client's fields are missing, since the colleague does
  // not count as a second client.
  expect(clients?.data.map(({title, value}) => [title, value])).toEqual([['First Client Full Name', 'Priya Rao']]);
});

test('the list of fields is filtered by the typed text', () => {
  const titles = (text: string) =>
    getSmartFields(text, {}).map(({title, data}) => `${title}: ${data.map(entry => entry.title).join(', ')}`);
  // Without a text there is no custom entry, and without an event there are no customized fields,
  // so both groups are missing.
  expect(titles('').map(line => line.split(':')[0])).toEqual(['PROJECT', 'CLIENT', 'PAYMENTS', 'COMPANY', 'FILE']);
  expect(titles('EMAIL')).toEqual(['CUSTOM: EMAIL', 'CLIENT: First Client Email', 'COMPANY: Company email']);
});
