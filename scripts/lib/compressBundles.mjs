import {readdirSync} from 'node:fs';
import {readFile, writeFile} from 'node:fs/promises';
import path from 'node:path';
import {promisify} from 'node:util';
import {brotliCompress} from 'node:zlib';

/** Packs the scripts as tightly as can be, once for all who load them. The service sends what lies beside a file. */
export const compressBundles = folder =>
  Promise.all(
    readdirSync(folder).map(async name => {
      const file = path.join(folder, name);
      await writeFile(`${file}.br`, await promisify(brotliCompress)(await readFile(file)));
    }),
  );
