/*
 * Replaces one contract, invoice or payment schedule of the edited revision, either with a copy
 * from a template or, if the request names no template, with a newly made block. The outer block
 * that comes in is dissolved into the target, which keeps its own id and place. Signers are
 * assigned and the invoice is billed only after that, because they work on the replaced target.
 * Nothing is replaced once the target or a block inside it is bound.
 */
import {conflict, notFound} from '../../http/HttpError';
import {bill} from '../../records/invoices';
import {forgetPassedDays} from '../../records/newSmartFile';
import {assignSigners} from '../../records/signers';
import type {Block, Revision} from '../../records/smartFiles';
import {smartFiles} from '../../records/smartFiles';
import {isBoundAnywhere} from '../reports/bound';
import {blockIn, makeBlocks, removeBlock, withInner} from './blockTree';
import {copyBlocks} from './copyBlocks';
import type {Edit, EditCommands} from './Edit';
import {pieceMaker} from './pieces';
import {updated} from './replies';

const TYPES = ['contract_block', 'invoice_container_block', 'payment_schedule_block'] as const;

const targetOf = ({revision, selected}: Edit, type: string) => {
  const block = blockIn(revision, selected?.block_id);
  // A selected block of another type is ignored: the first block with the requested type is taken
  // then.
  return block?.type === type ? block : revision.blocks.find(other => other.type === type);
};

/** The named block of the template, or the part of it that has this type. */
function sourceOf({records, file, input}: Edit, type: string) {
  const template = records.get(smartFiles, input.within('template').text('_id'));
  // The error is the same for an unknown id, a file of another company and a file that isn't a
  // template, so the response doesn't tell which of them exist.
  if (template?.company_id !== file.company_id || template.flow_type !== 'flow_template')
    throw notFound('This template');
  const named = blockIn(template, input.textOr('blockId', null));
  const block = named && withInner(template, named).find(inner => inner.type === type);
  if (!block) throw notFound('This part of the template');
  return {template, block};
}

/** The other block is removed. The position and the id of the target stay. */
function replaceWith(revision: Revision, target: Block, other: Block, source_flow_id: string | null) {
  // The old children have to go first: once `children` is overwritten below, the target no longer
  // leads to them.
  for (const id of target.children) {
    const old = blockIn(revision, id);
    if (old) removeBlock(revision, old);
  }
  revision.blocks = revision.blocks.filter(block => block !== other);
  const {children, styles, signatures, content} = other;
  // The target keeps its own styles and signatures if the other block has none, while its content
  // is replaced as a whole.
  Object.assign(target, {
    children,
    ...(styles && {styles}),
    ...(signatures && {signatures}),
    content: {...content, source_flow_id, is_overlay_on: false},
  });
}

export const templateCommands: EditCommands = {
  apply_reusable_sf_template: edit => {
    const {revision, input} = edit;
    const type = input.oneOf('blockType', TYPES);
    const target = targetOf(edit, type);
    if (!target) return updated;
    if (isBoundAnywhere(edit, withInner(revision, target))) {
      throw conflict('This has been signed or paid, so it can’t be replaced.');
    }

    if (!input.has('template')) {
      const make = pieceMaker(type);
      if (!make) return updated;
      const made = makeBlocks(make(edit), target.page_id);
      revision.blocks.push(...made);
      replaceWith(revision, target, made[0], null);
      return updated;
    }
    const {template, block} = sourceOf(edit, type);
    const copy = copyBlocks(template, block, revision, target.page_id);
    forgetPassedDays(revision, withInner(revision, copy));
    replaceWith(revision, target, copy, template._id);
    if (type === 'contract_block') assignSigners(edit.records, edit.file, revision.blocks, target, edit.call.caller);
    if (type === 'invoice_container_block') bill(revision, undefined);
    return updated;
  },
};
