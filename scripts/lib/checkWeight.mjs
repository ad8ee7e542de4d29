import {readdirSync, statSync} from 'node:fs';
import path from 'node:path';
import {scriptFolder, webFolder} from './buildWeb.mjs';
import {say} from './say.mjs';

/** What was reached, and five per cent, in packed kilobytes. Lower it with what you save. */
const MOST_KB = {
  'The walkthrough': {scripts: ['packages', 'start'], most: 123},
  'The login form': {scripts: ['login-signedIn', 'login'], most: 132},
  'The first tab': {scripts: ['login-signedIn', 'signedIn'], most: 233},
};

/** Holds the weight of the scripts that stand before a screen. */
export function checkWeight() {
  const packed = readdirSync(path.join(webFolder, scriptFolder)).filter(file => file.endsWith('.br'));
  const bytesOf = script => {
    const file = packed.find(name => name.replace(/-[0-9a-f]+\.js\.br$/, '') === script);
    return statSync(path.join(webFolder, scriptFolder, file)).size;
  };
  for (const [screen, {scripts, most}] of Object.entries(MOST_KB)) {
    const kilobytes = Math.round(scripts.reduce((sum, script) => sum + bytesOf(script), 0) / 1000);
    if (kilobytes > most)
      throw new Error(`${screen} waits for ${kilobytes} KB of script, ${most} KB at most. Load more of it later.`);
    say(`${screen} waits for ${kilobytes} KB of script`);
  }
}
