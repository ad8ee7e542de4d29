/*
 * Checks what happens to smart fields when text is pasted from one contract into another. The
 * tests first give other files known field definitions, then paste text with just the ids into
 * 'Gala offer', and read which value and fill type the server has found for each id.
 */
import {expect, test} from 'vitest';
import type {Block} from '../../records/smartFiles';
import {smartFileId} from '../../seed/smartFiles';
import type {SmartField} from '../reports/contractFields';
import {demoEditor} from '../testing';

const demo = demoEditor();

const textIn = async (title: string) => {
  const view = await demo.open(title).view();
  const text = view.blocks.find(({type}) => type === 'contract_html_block') as Block;
  return {view, text, fields: view.reports[text.block_id].fieldValues};
};

const field = (field_id: string, name: string, more: Partial<SmartField> = {}) => ({
  ...{type: 'field', field_id, name, placeholder: 'Where', default_value: '', fill_type: 'client_optional'},
  ...more,
});

/**
 * Replaces all blocks of the file with one text that has definitions but no words, so that just
 * these fields can be found in it.
 */
const hold = (title: string, ...fields: object[]) =>
  demo.server.set('smart_file', smartFileId(title), {
    blocks: [{block_id: 'words', type: 'contract_html_block', page_id: 'page-1', children: [], content: {fields}}],
  });

/**
 * Replaces the whole text with one paragraph for each id. No definitions are sent, so the server
 * has to look them up or make blank ones.
 */
async function paste(...ids: string[]) {
  const {text} = await textIn('Gala offer');
  const value = ids.map(id => `<p>At <span data-field="${id}"></span></p>`).join('');
  await demo.open('Gala offer').send('edit_text', {blockId: text.block_id, field: 'html', value});
  return textIn('Gala offer');
}

test('copied fields show the same kind of data, but not the text that was typed for another project', async () => {
  await hold(
    'Garden wedding',
    field('name', 'event_nameprojectproject', {value: 'What a client wrote'}),
    field('place', 'CUSTOM:Venue', {default_value: 'What the member wrote'}),
    field('wish', 'CUSTOM:Wish', {value: 'What a client wrote', fill_type: 'client_required'}),
  );
  const {view, text, fields} = await paste('name', 'place', 'wish');
  // The first field takes its value from this project. The second lost its typed text, so the
  // member now has to fill it in. The third had no typed text and stays with the client.
  expect(fields).toEqual({
    name: {value: 'Rosewood Gala', placeholder: 'Where', fill_type: 'client_optional'},
    // Otherwise it could be signed while it is empty.
    place: {value: '', placeholder: 'Where', fill_type: 'vendor_required'},
    wish: {value: '', placeholder: 'Where', fill_type: 'client_required'},
  });
  expect(JSON.stringify(view)).not.toContain('wrote');
  expect(view.faults).toHaveProperty([text.block_id]);
});

test('the member has to define a copied field again if its meaning is unclear, but only once', async () => {
  await hold('Garden wedding', field('shared', 'CUSTOM:Venue'));
  await hold('Choose your day', field('shared', 'CUSTOM:Hotel'));
  // This file belongs to the member's other company.
  await hold('Invitation suite', field('theirs', 'event_nameprojectproject'));
  const blank = {value: '', placeholder: 'Smart field', fill_type: 'vendor_required'};
  // The three ids are unclear for different reasons: two files disagree about the first, the
  // second is known just in another company, and the third nowhere.
  const {text, fields} = await paste('shared', 'theirs', 'unknown');
  expect(fields).toEqual({shared: blank, theirs: blank, unknown: blank});

  const dataToUpdate = [{paramName: 'default_value', newValue: 'The barn'}];
  await demo.open('Gala offer').send('update_smart_field', {blockId: text.block_id, fieldId: 'shared', dataToUpdate});
  // The file now has its own definition of this id, so pasting it again doesn't look it up and the
  // typed value stays.
  expect((await paste('shared')).fields).toEqual({shared: {...blank, value: 'The barn'}});
});
