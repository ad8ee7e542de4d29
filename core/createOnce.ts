import {enqueue} from './enqueue';
import {isSessionChanged} from './isSessionChanged';
import {mayHaveSucceeded} from './mayHaveSucceeded';
import {StoreAccess} from './StoreAccess';

interface Creation<Created> {
  /** Contains all that was entered: in a company, two attempts with the same name create the same thing. */
  name: string;
  /**
   * Attempts with the same place run one after another. Needed if `find` can't tell which of several attempts has
   * created a record. If a response was lost, the next attempt first checks what the earlier one has created.
   */
  place?: string;
  create(): Promise<Created>;
  /** The ids of all records of this kind that the app has loaded. */
  knownIds(): Iterable<string>;
  /** The ids of all records that were created. By default, this is the id of the response. */
  idsOf?(created: Created): string[];
  /**
   * Searches the server for the record that an attempt without a response has created. It's none of the `known` ones,
   * which existed before or were created by other attempts. `others` has only the latter.
   */
  find(known: ReadonlySet<string>, others: ReadonlySet<string>): Promise<Created | undefined>;
}

/** Maps the id of each created record to the name of the attempt that has created it. */
const makers = new Map<string, string>();

/** For a record that was created in another way. No attempt will take it for its own result any more. */
export const noteMade = (id: string) => void makers.set(id, '');

const ownId = (created: unknown) => [String((created as {_id?: string})._id)];

class Attempt<Created> {
  /** The response was lost, and the app hasn't checked yet whether this attempt has created a record. */
  isInDoubt = false;
  private readonly before: ReadonlySet<string>;

  /** A repeated attempt keeps the known ids of the first one, so that it can still find what that one has created. */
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

/** Attempts whose response was lost, by their names. They are kept until the member tries again. */
const lost = new Map<string, Attempt<unknown>>();

const running = new Map<string, Promise<unknown>>();

/**
 * Creates something on the server, but never twice. If the member tries again while the first attempt is still running,
 * both get its result. If the response is lost, the server may have created the record anyway, so this searches for it,
 * and does so again before the next attempt creates the same thing.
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

/** Must happen before the next attempt: afterwards, nobody could tell which attempt has created which record. */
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
