import {expect, test} from 'vitest';
import {createOnce} from './createOnce';

type Made = {_id: string; by: string};

/** A place that tells what is new in it, but not whose it is. */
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

  /** Answers with whose thing the try has brought. */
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
    /** The line is up again when they begin. */
    async tryAtOnce(tries: string[]) {
      isDown = false;
      const got = await Promise.all(tries.map(tryOnce));
      arriving.splice(0).forEach(add);
      return got.join('+');
    },
  };
}

/**
 * A and B are two wishes, each try a letter: "A" gets its answer. "A?" is made, but the answer gets lost. "Ax" never
 * arrives. "A~" is made after all, when the app has given it up. "A+B" are on their way at once. While an answer is
 * lost the line is down, and nothing can be looked up. "-" is a try that failed.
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
])('each wish gets its own, and is there once: $tries', async ({tries, got}) => {
  const place = newPlace();
  const answers: string[] = [];
  for (const atOnce of tries.split(' ')) answers.push(await place.tryAtOnce(atOnce.split('+')));
  expect(answers.join(' ')).toBe(got);
  expect(new Set(place.made.map(({by}) => by)).size).toBe(place.made.length);
});

test('what has been deleted since is made anew', async () => {
  const place = newPlace();
  for (const atOnce of [['A?'], ['B']]) await place.tryAtOnce(atOnce);
  expect(place.made.shift()?.by).toBe('A');
  expect(await place.tryAtOnce(['A'])).toBe('A');
});
