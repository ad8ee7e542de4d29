/*
 * Sends a member's choice and loads the stored one through the same `sendLatest`, so that an old
 * response can't replace a newer choice.
 */
import {Log} from '@/core/Log';
import {sendLatest} from '@/core/sendLatest';

interface OptIn<Setting> {
  name: string;
  ask(): Promise<Setting>;
  send(optIn: boolean): Promise<unknown>;
  /**
   * After a choice it gets `opt_in` alone, so other fields of `Setting` may be absent.
   */
  keep(response: Setting | {opt_in: boolean}): void;
}

/** The switch changes at once, and changes back if the server doesn't accept it. */
export function optIn<Setting extends {opt_in: boolean}>({name, ask, send, keep}: OptIn<Setting>) {
  const choose = sendLatest<string>({
    show: (_name, opt_in) => keep({opt_in}),
    send: (_name, opt_in) => send(opt_in),
    onFailure: (_name, error) => Log.log(`update${name} error: `, error),
  });

  return {
    async check() {
      try {
        // If `ask` fails, `keep` isn't called and the shown value stays.
        keep(await choose.load(ask));
      } catch (error) {
        Log.log(`check${name} error: `, error);
      }
    },
    update: (isWanted: boolean) => choose(name, isWanted),
  };
}
