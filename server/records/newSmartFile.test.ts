/*
 * Checks which typed words survive when a smart file is copied to a template, to another project
 * or within its own project. One file is prepared with four contract fields and a PO number, then
 * copied through the server's requests, and the words in each copy are compared. The steps build
 * on each other: the source has to be filled in before it is copied, and the template is checked
 * before new words are typed in it.
 */
import {expect, test} from 'vitest';
import {demoEditor, editorOf} from '../page/testing';
import {projectId} from '../seed/ids';
import {smartFileId} from '../seed/smartFiles';

const demo = demoEditor();

type Field = {field_id: string; category: string; default_value: string; fill_type: string};

test('a copy for another project has no text that was typed for a client, only text about the company and text from a template', async () => {
  const textIn = async (flow: string) =>
    (await editorOf(demo.owner, flow).view()).blocks.find(({type}) => type === 'contract_html_block');
  // Returns the PO number first and then the default values in the order of the fields, so one
  // array describes all the text that a copy has kept.
  const told = async (flow: string) => {
    const {blocks} = await editorOf(demo.owner, flow).view();
    const fields = (await textIn(flow))?.content?.fields as Field[];
    return [
      blocks.find(({type}) => type === 'invoice_header_block')?.content?.po,
      ...fields.map(({default_value}) => default_value),
    ];
  };
  // The words go to the fields f1, f2 and so on by position, one request after the other.
  const write = async (flow: string, ...words: string[]) => {
    const editor = editorOf(demo.owner, flow);
    const blockId = (await textIn(flow))?.block_id;
    for (const [index, newValue] of words.entries()) {
      const dataToUpdate = [{paramName: 'default_value', newValue}];
      await editor.send('update_smart_field', {blockId, fieldId: `f${index + 1}`, dataToUpdate});
    }
  };
  const copied = async (template_id: string, project: string) =>
    (await demo.owner.post('flow/instance', {template_id, workspace_id: projectId(project)})).body._id as string;

  const source = smartFileId('Garden wedding');
  const {blocks} = (await demo.owner.get(`m/flow/${source}`)).body;
  const text = blocks.find(({type}: {type: string}) => type === 'contract_html_block');
  const [project, venue] = text.content.fields as Field[];
  // The four fields cover the cases of the rule: one about the project, one that is optional for
  // the client, one that the client must fill in, and one about the company.
  text.content.fields = [
    project,
    {...venue, fill_type: 'client_optional'},
    {...venue, field_id: 'f3', fill_type: 'client_required'},
    {...project, field_id: 'f4', category: 'company'},
  ];
  text.content.html += [3, 4].map(number => `<span data-field="f${number}"></span>`).join('');
  blocks.find(({type}: {type: string}) => type === 'invoice_header_block').content.po = 'PO-77';
  await demo.server.set('smart_file', source, {blocks});
  const typed = ['Petra and Milo', 'We film at the Old Mill', 'Bring boots', 'Mara herself'];
  await write(source, ...typed);

  const template = (await demo.owner.post('flow/', {flow_id: source, title: 'Garden'})).body._id as string;
  // The PO number is gone and f1 to f3 are empty, while f4 keeps its text because its category is
  // company.
  const forOthers = [undefined, '', '', '', 'Mara herself'];
  expect(await told(template)).toEqual(forOthers);
  const gala = await copied(source, 'Rosewood Gala');
  expect(await told(gala)).toEqual(forOthers);
  expect(await told(await copied(source, 'Petra & Milo'))).toEqual(['PO-77', ...typed]);
  const {navigate_to_edit} = await editorOf(demo.owner, source).ask('edit_copy');
  expect(await told(navigate_to_edit.newSmartFileId)).toEqual(['PO-77', ...typed]);

  // A member who publishes the copy is led to the field that they have to fill in again.
  const {page_loaded, flow_validation_status} = await editorOf(demo.owner, gala).ask('validate_flow', {
    shouldPublish: true,
  });
  expect([flow_validation_status.isValid, page_loaded.selectedPage.title]).toEqual([false, 'Contract']);
  const fields = (await textIn(gala))?.content?.fields as Field[];
  // These are f2 and f3. Both lost their text, but f2 was optional for the client and is now
  // required from the member, whereas f3 was already required from the client and stays so.
  const [, own, ofClient] = fields.map(({fill_type}) => fill_type);
  expect([own, ofClient]).toEqual(['vendor_required', 'client_required']);

  // A template belongs to no project, so its text counts as reusable and has to survive two copies
  // in a row: to a second template and from there to a project. The PO number stays undefined
  // because the first template never had it.
  const ofTemplate = ['the happy couple', 'We film all day', 'Bring an umbrella', 'Mara'];
  await write(template, ...ofTemplate);
  const again = (await demo.owner.post('flow/', {flow_id: template, title: 'Garden'})).body._id as string;
  expect(await told(await copied(again, 'Rosewood Gala'))).toEqual([undefined, ...ofTemplate]);
});
