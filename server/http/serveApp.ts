import {statSync} from 'node:fs';
import {readFile, rename, writeFile} from 'node:fs/promises';
import path from 'node:path';
import {promisify} from 'node:util';
import {brotliCompress, constants, gzip} from 'node:zlib';
import type {Context} from 'hono';
import {getMimeType} from 'hono/utils/mime';

const IS_TEXT = /\.(html|js|css|json|svg|map|txt)$/;
/** Sandboxed frames, such as the one that shows an email, have no origin but use the app's fonts. */
const IS_FONT = /\.woff2$/;
/** File names with a hash of the content. Browsers may cache these files forever. */
const IS_HASHED = /[-.][0-9a-f]{16,}\./;

const packers = {
  br: (data: Buffer) => promisify(brotliCompress)(data, {params: {[constants.BROTLI_PARAM_SIZE_HINT]: data.length}}),
  gzip: (data: Buffer) => promisify(gzip)(data, {level: 9}),
};
const endings = {br: '.br', gzip: '.gz'};

/** When the file was last modified; 0 if there is no such file or the name isn't valid. */
function changedAt(file: string) {
  try {
    const facts = statSync(file);
    return facts.isFile() ? facts.mtimeMs : 0;
  } catch {
    return 0;
  }
}

/** The result is stored next to the original, so each file is compressed only once after a build. */
async function packed(file: string, encoding: keyof typeof packers) {
  const target = file + endings[encoding];
  if (changedAt(target) > changedAt(file)) return readFile(target);
  const data = await packers[encoding](await readFile(file));
  const draft = `${target}.${process.pid}`;
  await writeFile(draft, data)
    .then(() => rename(draft, target))
    .catch(() => {}); // in a read-only folder the file is compressed again for each request
  return data;
}

function encodingFor(file: string, accepted: string) {
  if (!IS_TEXT.test(file)) return undefined;
  return (['br', 'gzip'] as const).find(encoding => accepted.includes(encoding));
}

/** A path without a file extension is one of the app's own routes and gets `index.html`. */
export function serveApp(folder: string) {
  return async (context: Context) => {
    const named = path.join(folder, context.req.path);
    const isFileName = path.extname(named) !== '';
    if (isFileName && !(named.startsWith(folder + path.sep) && changedAt(named))) return context.notFound();

    const file = isFileName ? named : path.join(folder, 'index.html');
    if (!changedAt(file)) return context.text('The browser app is not built yet: `npm start` builds it.', 404);

    const encoding = encodingFor(file, context.req.header('Accept-Encoding') ?? '');
    const data = encoding ? await packed(file, encoding) : await readFile(file);
    return context.body(new Uint8Array(data), 200, {
      'Content-Type': getMimeType(file) ?? 'application/octet-stream',
      'Cache-Control': IS_HASHED.test(path.basename(file)) ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
      ...(encoding && {'Content-Encoding': encoding}),
      ...(IS_FONT.test(file) && {'Access-Control-Allow-Origin': '*'}),
    });
  };
}
