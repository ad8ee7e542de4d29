import {readFileSync} from 'node:fs';
import path from 'node:path';
import {brotliCompressSync, constants} from 'node:zlib';
import {webFolder} from './buildWeb.mjs';
import {say} from './say.mjs';

/** What was reached, and five per cent. Lower it with what you save. */
const MOST_KB = 185;

/** Holds the weight of the scripts that stand before the first screen. */
export function checkWeight() {
  const html = readFileSync(path.join(webFolder, 'index.html'), 'utf8');
  const scripts = JSON.parse(html.match(/var scripts = (\[.*?\]);/)[1]);
  const bytes = scripts
    .map(source => readFileSync(path.join(webFolder, source)))
    .map(script => brotliCompressSync(script, {params: {[constants.BROTLI_PARAM_QUALITY]: 9}}).length)
    .reduce((sum, length) => sum + length, 0);
  const kilobytes = Math.round(bytes / 1000);
  if (kilobytes > MOST_KB) {
    throw new Error(
      `The first screen waits for ${kilobytes} KB of script, ${MOST_KB} KB at most. Load more of it later.`,
    );
  }
  say(`The first screen waits for ${kilobytes} KB of script`);
}
