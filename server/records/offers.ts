import type {Item} from './items';
import type {Block} from './smartFiles';

const itemsIn = (block: Block | undefined) => (block?.content?.items ?? []) as Item[];

/** What clients have chosen last, whatever became of it in the invoice. */
export const chosenIn = ({content}: Block) => (content?.chosen ?? []) as string[];

export const isOffer = ({type}: Block) => type === 'services_selection_block';

/** Until it goes out, a copy names what was chosen from its original. */
const isChosenFrom = (offer: Block) => isOffer(offer) && (!!offer.chosen_on || chosenIn(offer).length > 0);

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
  const isInvoiced = ({_id}: Item) => lines.some(line => line._id === _id);
  const named = offers
    .filter(isChosenFrom)
    .flatMap(itemsIn)
    .filter(service => !isInvoiced(service));
  const taken = new Set<string>();
  return lines.map(({_id, name}) => {
    if (offered.includes(_id)) return _id;
    const ids = named.filter(service => isSameName(service.name, name)).map(service => service._id);
    const wanted = ids.filter(id => chosen.includes(id));
    const found = wanted.find(id => !taken.has(id)) ?? wanted[0] ?? ids[0];
    taken.add(found);
    return found;
  });
}

/** What is chosen of an offer, under the ids that it has there: what the invoice says, as long as there is one. */
export function chosenOf(offer: Block, blocks: Block[]): Item[] {
  if (!offer.chosen_on) return [];
  const lines = itemsIn(blocks.find(({type}) => type === 'services_block'));
  if (!lines.length) return itemsIn(offer).filter(({_id}) => chosenIn(offer).includes(_id));
  const services = servicesOf(lines, blocks);
  return itemsIn(offer).flatMap(({_id}) => lines.filter((_, at) => services[at] === _id).map(line => ({...line, _id})));
}

/** The blocks of a file for whoever chooses next: without the lines that stand in the invoice for an earlier choice. */
export function withoutChoices(blocks: Block[]) {
  const offered = blocks.filter(isChosenFrom).flatMap(itemsIn);
  return blocks.map(block => {
    if (isOffer(block)) return {...block, content: {...block.content, chosen: []}};
    if (block.type !== 'services_block' || !offered.length) return block;
    const services = servicesOf(itemsIn(block), blocks);
    const items = itemsIn(block).filter((_, index) => !offered.some(({_id}) => _id === services[index]));
    return {...block, content: {...block.content, items}};
  });
}
