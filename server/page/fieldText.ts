import type {Json} from '../http/Input';
import type {Item} from '../records/items';
import type {Block} from '../records/smartFiles';

/** The keys under which a block, or an item of the invoice, stores what is typed in its fields. */
const KEYS: Record<string, string> = {
  html: 'html',
  question: 'question',
  invoice_title: 'title',
  invoice_po: 'po',
  item_name: 'name',
  item_description: 'description',
  item_quantity: 'quantity',
  item_price: 'price_per_unit',
};

function holderIn(blocks: Block[], id: string) {
  const block = blocks.find(({block_id}) => block_id === id);
  if (block) return block.content ?? {};
  const items = blocks.find(({type}) => type === 'services_block')?.content?.items as Item[] | undefined;
  return items?.flatMap(item => [item, ...(item.children ?? [])]).find(({_id}) => _id === id);
}

export type TypedField = {blockId: string; field: string};

/** Undefined if the block or item was deleted. */
export function fieldText(blocks: Block[], {blockId, field}: TypedField) {
  const holder = holderIn(blocks, blockId) as Json | undefined;
  return holder && String(holder[KEYS[field]] ?? '');
}
