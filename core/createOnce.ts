import {isUnanswered} from './isUnanswered';
import {StoreAccess} from './StoreAccess';

interface Creation<Created> {
  /** Two attempts with the same name mean the same thing, within one business. */
  name: string;
  create(): Promise<Created>;
  /** The ids of such things that the app holds. */
  knownIds(): Iterable<string>;
  /**
   * Looks on the server for what an unanswered attempt has made. None of the known ones is it, nor one that differs in
   * anything that the member has entered.
   */
  find(known: ReadonlySet<string>): Promise<Created | undefined>;
}

/** Attempts whose answer got lost, with the ids that were known before. */
const unanswered = new Map<string, ReadonlySet<string>>();

/** Attempts on their way. */
const running = new Map<string, Promise<unknown>>();

/**
 * Creates something on the server, but never twice: who asks again while the first attempt is on its way gets what that
 * one makes. When the answer gets lost, the server may have made it all the same. It is looked up then, and again before
 * the same thing is asked for anew.
 */
export function createOnce<Created>(creation: Creation<Created>): Promise<Created> {
  const attempt = `${StoreAccess.member()?.companyId} ${creation.name}`;
  const current = running.get(attempt) as Promise<Created> | undefined;
  if (current) return current;
  const made = makeOrFind(attempt, creation).finally(() => running.delete(attempt));
  running.set(attempt, made);
  return made;
}

async function makeOrFind<Created>(attempt: string, {create, knownIds, find}: Creation<Created>): Promise<Created> {
  const settled = (created: Created) => {
    unanswered.delete(attempt);
    return created;
  };
  const earlier = unanswered.get(attempt);
  const made = earlier && (await find(earlier));
  if (made) return settled(made);

  const known = earlier ?? new Set(knownIds());
  try {
    return settled(await create());
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
    unanswered.set(attempt, known);
    const found = await find(known).catch(() => undefined);
    if (!found) throw failure;
    return settled(found);
  }
}
