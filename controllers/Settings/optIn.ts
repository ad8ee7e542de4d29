import {Log} from '@/core/Log';

interface OptIn<Answer> {
  name: string;
  ask(): Promise<Answer>;
  send(optIn: boolean): Promise<unknown>;
  keep(answer: Answer | {opt_in: boolean}): void;
}

/** A choice that the server keeps. The switch moves at once, and back when the server did not take it. */
export const optIn = <Answer extends {opt_in: boolean}>({name, ask, send, keep}: OptIn<Answer>) => ({
  async check() {
    try {
      keep(await ask());
    } catch (error) {
      Log.log(`check${name} error: `, error);
    }
  },

  async update(opt_in: boolean) {
    keep({opt_in});
    try {
      await send(opt_in);
    } catch (error) {
      keep({opt_in: !opt_in});
      Log.log(`update${name} error: `, error);
    }
  },
});
