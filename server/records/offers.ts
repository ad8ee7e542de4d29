import type {Item} from './items';
import type {Block} from './smartFiles';

const itemsIn = (block: Block | undefined) => (block?.content?.items ?? []) as Item[];

/** The ids of the services that clients chose last, even if the member has changed the invoice since. */
export const chosenIn = ({content}: Block) => (content?.chosen ?? []) as string[];

export const isOffer = ({type}: Block) => type === 'services_selection_block';

/** Also true for an unsent copy of a file, which still lists what was chosen in the original. */
const isChosenFrom = (offer: Block) => isOffer(offer) && (!!offer.chosen_on || chosenIn(offer).length > 0);

const inWriting = (name: string) => name.trim().toLowerCase();

/** Compares names without case and surrounding spaces, because members may type a service's name again. */
export const isSameName = (one: string, other: string) => inWriting(one) !== '' && inWriting(one) === inWriting(other);

/**
 * For each line of an invoice, the id of the offered service that it stands for. A line with the same id as an offered
 * service stands for that one. Members may also replace lines by others that they type or pick. Once clients have
 * chosen, such a line stands for the service with the same name; if several have this name, for the chosen one.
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

/** With the ids of the offer. If there is an invoice, it decides what is chosen and at what price. */
export function chosenOf(offer: Block, blocks: Block[]): Item[] {
  if (!offer.chosen_on) return [];
  const lines = itemsIn(blocks.find(({type}) => type === 'services_block'));
  if (!lines.length) return itemsIn(offer).filter(({_id}) => chosenIn(offer).includes(_id));
  const services = servicesOf(lines, blocks);
  return itemsIn(offer).flatMap(({_id}) => lines.filter((_, at) => services[at] === _id).map(line => ({...line, _id})));
}

/** Lets the next client choose. The invoice lines of the earlier choice are removed, too. */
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
