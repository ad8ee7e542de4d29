import {expect, test} from 'vitest';
import {createOnce} from './createOnce';

type Made = {_id: string; by: string};

/** A server that lists its new records, but doesn't say which request has created them. */
function newPlace() {
  const place = crypto.randomUUID();
  const made: Made[] = [];
  const arriving: string[] = [];
  let isDown = false;

  function add(by: string) {
    const thing = {_id: crypto.randomUUID(), by};
    made.push(thing);
    return thing;
  }

  function send(by: string, fate?: string) {
    isDown = !!fate;
    if (fate === '~') arriving.push(by);
    const thing = !fate || fate === '?' ? add(by) : undefined;
    if (fate || !thing) throw {error: 1001};
    return thing;
  }

  /** Resolves with the name of the request that has created the returned record. */
  const tryOnce = ([by, fate]: string) =>
    createOnce<Made>({
      name: `${place} ${by}`,
      place,
      knownIds: () => [],
      create: async () => send(by, fate),
      async find(known) {
        if (isDown) throw {error: 1001};
        return made.findLast(({_id}) => !known.has(_id));
      },
    }).then(
      thing => thing.by,
      () => '-',
    );

  return {
    made,
    /** The connection works again when these requests start. */
    async tryAtOnce(tries: string[]) {
      isDown = false;
      const got = await Promise.all(tries.map(tryOnce));
      arriving.splice(0).forEach(add);
      return got.join('+');
    },
  };
}

/**
 * A and B are two different requests, and each entry is an attempt. "A" gets its response. "A?" creates the record, but
 * the response is lost. "Ax" never reaches the server. "A~" reaches it only after the app has given up. "A+B" are sent
 * at the same time. After a lost response there is no connection, so the app can't search for the record. In the
 * results, "-" is an attempt that has failed.
 */
test.each([
  {tries: 'A? B A', got: '- B A'},
  {tries: 'Ax B A', got: '- B A'},
  {tries: 'A~ B A', got: '- B A'},
  {tries: 'A? B? A B', got: '- - A B'},
  {tries: 'A? B? B A', got: '- - B A'},
  {tries: 'A~ B? A B', got: '- - A B'},
  {tries: 'A? Bx B A', got: '- - B A'},
  {tries: 'A+B? B', got: 'A+- B'},
  {tries: 'A?+B B A', got: '-+- B A'},
  {tries: 'A?+Bx B A', got: '-+- B A'},
  {tries: 'A?+A A+A', got: '-+- A+A'},
])('each request gets its own record, which is created only once: $tries', async ({tries, got}) => {
  const place = newPlace();
  const answers: string[] = [];
  for (const atOnce of tries.split(' ')) answers.push(await place.tryAtOnce(atOnce.split('+')));
  expect(answers.join(' ')).toBe(got);
  expect(new Set(place.made.map(({by}) => by)).size).toBe(place.made.length);
});

test('a record that was deleted in the meantime is created again', async () => {
  const place = newPlace();
  for (const atOnce of [['A?'], ['B']]) await place.tryAtOnce(atOnce);
  expect(place.made.shift()?.by).toBe('A');
  expect(await place.tryAtOnce(['A'])).toBe('A');
});
