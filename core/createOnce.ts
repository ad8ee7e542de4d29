import {enqueue} from './enqueue';
import {isSessionChanged} from './isSessionChanged';
import {mayHaveSucceeded} from './mayHaveSucceeded';
import {StoreAccess} from './StoreAccess';

interface Creation<Created> {
  /** All that the member has entered. Two attempts with the same name mean the same thing, within one business. */
  name: string;
  /**
   * Where `find` cannot tell what this attempt has made from what others have. There they go one after the other, and
   * nothing more is made before the last lost answer has been looked into.
   */
  place?: string;
  create(): Promise<Created>;
  /** The ids of such things that the app holds. */
  knownIds(): Iterable<string>;
  /** Of all that was made at once; by default the thing's own. */
  idsOf?(created: Created): string[];
  /**
   * Looks on the server for what an unanswered attempt has made. None of the known ones is it: neither what was there
   * before, nor what `others` have made since.
   */
  find(known: ReadonlySet<string>, others: ReadonlySet<string>): Promise<Created | undefined>;
}

/** Which attempt has made what, by its id. */
const makers = new Map<string, string>();

/** Something that was made in another way, or that the member has found: no attempt takes it for its own any more. */
export const noteMade = (id: string) => void makers.set(id, '');

const ownId = (created: unknown) => [String((created as {_id?: string})._id)];

class Attempt<Created> {
  /** Its answer got lost, and nobody has looked since whether it has made something. */
  isInDoubt = false;
  private readonly before: ReadonlySet<string>;

  /** One that is repeated still looks for what it made the first time. */
  constructor(
    private readonly name: string,
    readonly place: string,
    private readonly creation: Creation<Created>,
    earlier?: Attempt<unknown>,
  ) {
    this.before = earlier?.before ?? new Set([...creation.knownIds(), ...makers.keys()]);
  }

  async create() {
    return this.claim(await this.creation.create());
  }

  async find() {
    const isOfOthers = (id: string) => makers.get(id) !== this.name && !this.before.has(id);
    const others = [...makers.keys()].filter(isOfOthers);
    const found = await this.creation.find(new Set([...this.before, ...others]), new Set(others));
    return found && this.claim(found);
  }

  private claim(created: Created) {
    const {idsOf = ownId} = this.creation;
    for (const id of idsOf(created)) makers.set(id, this.name);
    return created;
  }
}

/** Attempts whose answer got lost. They are kept until the member tries again. */
const lost = new Map<string, Attempt<unknown>>();

/** Attempts on their way. */
const running = new Map<string, Promise<unknown>>();

/**
 * Creates something on the server, but never twice: who asks again while the first attempt is on its way gets what that
 * one makes. When the answer gets lost, the server may have made it all the same. It is looked up then, and again before
 * the same thing is asked for anew.
 */
export function createOnce<Created>(creation: Creation<Created>): Promise<Created> {
  const business = StoreAccess.member()?.companyId;
  const name = `${business} ${creation.name}`;
  const place = `${business} ${creation.place ?? creation.name}`;
  const current = running.get(name) as Promise<Created> | undefined;
  if (current) return current;
  const made = enqueue(place, () => findOrCreate(name, place, creation)).finally(() => running.delete(name));
  running.set(name, made);
  return made;
}

async function findOrCreate<Created>(name: string, place: string, creation: Creation<Created>): Promise<Created> {
  await clearDoubts(name, place);
  const earlier = lost.get(name);
  const attempt = new Attempt(name, place, creation, earlier);
  const made = (earlier && (await attempt.find())) ?? (await createOrFind(name, attempt));
  lost.delete(name);
  return made;
}

/** Once another attempt has made something, too, nobody could say any more whose it is. */
async function clearDoubts(name: string, place: string) {
  for (const [other, attempt] of lost) {
    if (other === name || attempt.place !== place || !attempt.isInDoubt) continue;
    await attempt.find();
    attempt.isInDoubt = false;
  }
}

async function createOrFind<Created>(name: string, attempt: Attempt<Created>) {
  try {
    return await attempt.create();
  } catch (failure) {
    if (!mayHaveSucceeded(failure) && !isSessionChanged(failure)) throw failure;
    attempt.isInDoubt = true;
    lost.set(name, attempt);
    const found = isSessionChanged(failure) ? undefined : await attempt.find().catch(() => undefined);
    if (!found) throw failure;
    return found;
  }
}
