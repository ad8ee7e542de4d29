import type {Item} from './items';
import type {Block} from './smartFiles';

const itemsIn = (block: Block | undefined) => (block?.content?.items ?? []) as Item[];
const chosenIn = ({content}: Block) => (content?.chosen ?? []) as string[];

export const isOffer = ({type}: Block) => type === 'services_selection_block';

const inWriting = (name: string) => name.trim().toLowerCase();

/** Members write names anew, by hand. */
export const isSameName = (one: string, other: string) => inWriting(one) !== '' && inWriting(one) === inWriting(other);

/**
 * For which service on offer each line of an invoice stands, by the service's id. A line that is on offer itself stands for
 * that service alone. Members exchange lines for others that they write or pick anew: once clients have chosen, these stand
 * for the service of their name, and where several share it, for the one that was chosen.
 */
export function servicesOf(lines: Item[], blocks: Block[]): (string | undefined)[] {
  const offers = blocks.filter(isOffer);
  const offered = offers.flatMap(itemsIn).map(({_id}) => _id);
  const chosen = offers.flatMap(chosenIn);
  const named = offers.filter(offer => offer.chosen_on || chosenIn(offer).length).flatMap(itemsIn);
  const found = new Set(lines.map(({_id}) => _id));
  return lines.map(({_id, name}) => {
    if (offered.includes(_id)) return _id;
    const ids = named.filter(service => isSameName(service.name, name)).map(service => service._id);
    const wanted = ids.filter(id => chosen.includes(id));
    const id = wanted.find(one => !found.has(one)) ?? wanted[0] ?? ids[0];
    found.add(id);
    return id;
  });
}

/** What is chosen of an offer: as long as there is an invoice, what stands in that. */
export function chosenOf(offer: Block, blocks: Block[]) {
  if (!offer.chosen_on) return [];
  const lines = itemsIn(blocks.find(({type}) => type === 'services_block'));
  const chosen = lines.length ? servicesOf(lines, blocks) : chosenIn(offer);
  return itemsIn(offer).filter(({_id}) => chosen.includes(_id));
}

/** The blocks of a file for whoever chooses next: without the lines that stand in the invoice for an earlier choice. */
export function withoutChoices(blocks: Block[]) {
  const offered = blocks.filter(offer => isOffer(offer) && chosenIn(offer).length).flatMap(itemsIn);
  return blocks.map(block => {
    if (block.type !== 'services_block' || !offered.length) return block;
    const services = servicesOf(itemsIn(block), blocks);
    const items = itemsIn(block).filter((_, index) => !offered.some(({_id}) => _id === services[index]));
    return {...block, content: {...block.content, items}};
  });
}
