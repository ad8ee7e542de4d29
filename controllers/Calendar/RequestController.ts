import {tryAndLog} from '@/core/tryAndLog';

interface Request {
  id: string;
  req(): Promise<unknown>;
}

/** Runs requests one after the other. Ignores a request whose id is already waiting or running. */
export function RequestController() {
  const accepted = new Set<string>();
  let last: Promise<unknown> = Promise.resolve();

  return {
    executeRequest({id, req}: Request) {
      if (accepted.has(id)) return;
      accepted.add(id);
      last = last.then(async () => {
        await tryAndLog(`The request ${id}`, req);
        accepted.delete(id);
      });
    },
  };
}
