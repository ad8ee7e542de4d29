import {readdirSync} from 'node:fs';
import {readFile, writeFile} from 'node:fs/promises';
import path from 'node:path';
import {promisify} from 'node:util';
import {brotliCompress} from 'node:zlib';

/** Compresses each script once, at the highest level. The server sends the `.br` file in place of the script. */
export const compressBundles = folder =>
  Promise.all(
    readdirSync(folder).map(async name => {
      const file = path.join(folder, name);
      await writeFile(`${file}.br`, await promisify(brotliCompress)(await readFile(file)));
    }),
  );
