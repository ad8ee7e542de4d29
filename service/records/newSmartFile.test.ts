/*
 * Checks how far words typed over a contract's fields travel when a smart file is made into a
 * template or copied. One source file is written to, then turned into a template and copied into
 * two projects, and the fields of each result are compared.
 */
import {expect, test} from 'vitest';
import {demoEditor, editorOf} from '../page/testing';
import {projectId} from '../seed/ids';
import {smartFileId} from '../seed/smartFiles';

const demo = demoEditor();

test('what was typed over the fields of a contract stays with its project, but for the words of a template', async () => {
  // Answers the words in the order of the fields; the field “f1” that write changes is the first
  // of them.
  const textIn = async (flow: string) => {
    const {blocks} = await editorOf(demo.owner, flow).view();
    const text = blocks.find(({type}) => type === 'contract_html_block');
    const fields = (text?.content?.fields ?? []) as {default_value: string}[];
    return {blockId: text?.block_id, words: fields.map(({default_value}) => default_value)};
  };
  const write = async (flow: string, newValue: string) => {
    const dataToUpdate = [{paramName: 'default_value', newValue}];
    const {blockId} = await textIn(flow);
    await editorOf(demo.owner, flow).send('update_smart_field', {blockId, fieldId: 'f1', dataToUpdate});
  };
  const copied = async (template_id: string, project: string) =>
    (await demo.owner.post('flow/instance', {template_id, workspace_id: projectId(project)})).body._id as string;

  const source = smartFileId('Garden wedding');
  await write(source, 'Petra and Milo');
  const template = (await demo.owner.post('flow/', {flow_id: source, title: 'Garden'})).body._id as string;
  const venue = 'The walled garden'; // the member's own field
  // The words typed over the first field are emptied, while the text of the second goes along.
  expect((await textIn(template)).words).toEqual(['', venue]);
  expect((await textIn(await copied(source, 'Rosewood Gala'))).words).toEqual(['', venue]);
  // The same source copied into this project keeps them.
  expect((await textIn(await copied(source, 'Petra & Milo'))).words).toEqual(['Petra and Milo', venue]);

  // Typed into the template itself, words belong to it and go into any project.
  await write(template, 'the happy couple');
  expect((await textIn(await copied(template, 'Rosewood Gala'))).words).toEqual(['the happy couple', venue]);
});
