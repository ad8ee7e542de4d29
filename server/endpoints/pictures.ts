/*
 * Serves and stores pictures under URLs that describe the wanted transformation. `picture` splits
 * such a URL into steps and a public id, then tries an icon, an upload and a thumbnail in turn
 * before it paints a substitute. `keepUpload` stores a file as base64 text under a new public id,
 * which later requests use to find it. Files and drawings go out through `fileResponse`, which
 * sets the protective headers.
 */
import {createHash} from 'node:crypto';
import {readFile} from 'node:fs/promises';
import path from 'node:path';
import {forAnyone, type OpenCall} from '../http/endpoints';
import {badRequest, notFound} from '../http/HttpError';
import {OWN_ORIGIN} from '../http/ownOrigin';
import {imageTag} from '../pictures/imageTag';
import {frame, paint, type Shape, shapeIn, thumbnailOf} from '../pictures/paint';
import {pdf} from '../pictures/pdf';
import {sizeOf} from '../pictures/sizeOf';
import {type Upload, uploads} from '../records/uploads';
import {root} from '../root';
import {newId} from '../storage/ids';
import {hashToken, newToken} from '../storage/secrets';

const drawings = path.join(root, 'src/assets');

/** The app's icons for the image URLs in emails. */
const icons: Record<string, string> = {
  agreement: 'signature',
  brochure: 'library',
  flow: 'lead-forms',
  invoice: 'invoice',
  proposal: 'draft',
  questionnaire: 'tasks',
  timeline: 'clock',
};

/** The app's types declare a form that can only be written, so its `get` needs this type. */
type Form = {get(name: string): unknown};

/** Transformation steps such as "c_fill,w_80" come before the public id, which may have folders. */
const STEPS = /^(?:(?:[a-z]{1,3}_[^/]*|v\d+)\/)*/;

/** Anyone may have uploaded the file. With these headers, browsers show it but never run scripts in it. */
const fileResponse = (data: string | Buffer, type: string) =>
  new Response(typeof data === 'string' ? data : new Uint8Array(data), {
    headers: {
      'Content-Type': type,
      'Cache-Control': 'public, max-age=86400',
      'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'; sandbox",
      'X-Content-Type-Options': 'nosniff',
    },
  });

/**
 * Any failure to read the file is answered as not found.
 */
async function drawing(file: string) {
  const data = await readFile(path.join(drawings, file)).catch(() => undefined);
  if (!data) throw notFound('This drawing');
  return fileResponse(data, 'image/svg+xml');
}

async function picture({records, params}: OpenCall) {
  // For "q_auto,f_webp/c_fill,w_80,h_60/juniper/lake.png" the steps are everything up to
  // "juniper". The pattern also matches nothing at all, so a URL without steps gives an empty
  // string.
  const steps = params.rest.match(STEPS)?.[0] ?? '';
  // Uploads are stored without a file extension, so it has to be removed before the lookup. The
  // example above leaves "juniper/lake".
  const publicId = params.rest.slice(steps.length).replace(/\.\w{3,4}$/, '');

  // A name that isn't in `icons` falls through and is treated like any other public id.
  const icon = publicId.match(/svg_icons\/(\w+)/)?.[1].toLowerCase();
  if (icon && icons[icon]) return drawing(`icons/${icons[icon]}.svg`);

  const shape = shapeIn(steps);
  const upload = records.get(uploads, publicId);
  if (upload) return uploadResponse(upload, shape);
  const thumbnail = await thumbnailOf(publicId, shape);
  // The last resort needs no stored data, so an unknown id still gets a picture and not an error.
  return thumbnail ? fileResponse(thumbnail, 'image/webp') : fileResponse(paint(publicId, shape), 'image/svg+xml');
}

/** Returns the uploaded file as it is, or inside an SVG if the URL asks for a crop or a maximum size. */
function uploadResponse({data, type}: Upload, shape: Shape) {
  const file = Buffer.from(data, 'base64');
  // The file is measured only when the shape needs it. If no size can be found, the file is
  // returned unchanged.
  const size = shape.part || shape.isLimit ? sizeOf(file) : undefined;
  if (!size) return fileResponse(file, type);
  return fileResponse(frame(imageTag(file, size), size, shape), 'image/svg+xml');
}

async function keepUpload({records, request, params}: OpenCall) {
  // A body that can't be parsed as a form becomes undefined and gets the same answer as a form
  // without a file.
  const form = (await request.formData().catch(() => undefined)) as Form | undefined;
  const file = form?.get('file');
  if (!(file instanceof File)) throw badRequest('The form has no file.');
  const data = Buffer.from(await file.arrayBuffer());
  // Very short data is refused before `sizeOf` reads it.
  const facts = data.length > 32 ? sizeOf(data) : undefined;
  if (!facts) throw badRequest('This is not an image.');

  // The stored type comes from the bytes and not from what the browser claims, and it is later
  // sent as the `Content-Type`.
  const {type, width, height} = facts;
  // With the folder "covers" the id is "covers/" and a new id. Without a folder, the slash is left
  // out too.
  const public_id = [form?.get('folder'), newId()].filter(Boolean).join('/');
  // Only the hash is stored, so this response is the one place where the token can be obtained.
  const delete_token = newToken();
  records.put(uploads, {
    _id: public_id,
    type,
    data: data.toString('base64'),
    delete_token_hash: hashToken(delete_token),
  });
  const secure_url = `${OWN_ORIGIN}/${params.cloud}/image/upload/${public_id}`;
  // The first 16 hex digits of the hash, so the same bytes give the same value under every public
  // id.
  const phash = createHash('sha256').update(data).digest('hex').slice(0, 16);
  return {secure_url, url: secure_url, public_id, width, height, phash, delete_token};
}

/**
 * The `{.+}` lets `rest` contain slashes, which both the steps and the folders of a public id
 * need.
 */
export const pictureEndpoints = forAnyone({
  'POST /v1_1/:cloud/upload': keepUpload,
  'POST /v1_1/:cloud/delete_by_token': ({records, input}) => {
    // The token is hashed again to find its upload. An unknown or already used token gets the same
    // empty answer as a successful deletion.
    const upload = records.first(uploads, {delete_token_hash: hashToken(input.text('token'))});
    if (upload) records.remove(uploads, upload._id);
    return {};
  },
  'GET /:cloud/image/upload/:rest{.+}': picture,
  'GET /:cloud/raw/upload/:name': ({params}) => fileResponse(pdf(params.name.replace(/\.\w+$/, '')), 'application/pdf'),
  'GET /assets_system/system_web/logos/:name': () => drawing('illustrations/logo.svg'),
});
