/*
 * Follows this process's unfinished requests through undici's diagnostics channels, so that a
 * caller can wait until none is left.
 */
import {subscribe} from 'node:diagnostics_channel';
import {setTimeout as pause} from 'node:timers/promises';

/** The requests of this process that have no complete response yet. */
const open = new Set<unknown>();
const ofRequest = (handle: (request: unknown) => void) => (message: unknown) =>
  handle((message as {request: unknown}).request);

subscribe(
  'undici:request:create',
  ofRequest(request => open.add(request)),
);
for (const end of ['trailers', 'error']) {
  subscribe(
    `undici:request:${end}`,
    ofRequest(request => open.delete(request)),
  );
}

export async function untilAtRest() {
  // Pausing before the first check lets work that is already due start its requests.
  do await pause(1);
  while (open.size);
}
