/*
 * Tests image URLs and uploads against a running server. Sizes and crops are read from the SVG
 * text that comes back, so no image has to be rendered. The server is shared and not reset between
 * tests, so a test that needs an upload makes its own.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {sizeOf} from '../pictures/sizeOf';
import {photoOf} from '../pictures/testing';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/**
 * The name and folder are the same for every file, so the tests differ in content alone. The
 * status is returned instead of checked, because one test expects a refusal.
 */
const upload = async (file: Blob) => {
  const form = new FormData();
  form.append('file', file, 'photo.png');
  form.append('folder', 'covers');
  const response = await fetch(`${server.url}/v1_1/quillnest/upload`, {method: 'POST', body: form});
  return {status: response.status, body: await response.json()};
};

test('an image has the size that its URL asks for, whatever else the URL contains', async () => {
  const {headers, body} = await server.get('/quillnest/image/upload/q_auto,f_webp/c_fill,w_80,h_60/juniper/lake.png');
  expect(headers.get('Content-Type')).toBe('image/svg+xml');
  expect(body).toContain('width="80" height="60"');
  // Neither the file extension nor the extra steps may change the picture, so the whole bodies are
  // compared.
  expect((await server.get('/quillnest/image/upload/w_80,h_60/juniper/lake')).body).toBe(body);
});

test('an image is cropped as its URL asks for', async () => {
  // The crop takes 100 by 50 from the point 30, 10. At a height of 60 the same proportions give a
  // width of 60 × 100 / 50 = 120.
  const crop = 'q_auto,f_webp,c_crop,h_50,w_100,x_30,y_10/h_60,c_fill';
  const shape = 'width="120" height="60" viewBox="30 10 100 50"';
  expect((await server.get(`/quillnest/image/upload/${crop}/juniper/lake.png`)).body).toContain(shape);
  const {body} = await upload(new Blob([Buffer.from(PIXEL, 'base64')]));
  const part = await server.get(`/quillnest/image/upload/${crop}/${body.public_id}.png`);
  expect(part.body).toContain(shape);
  expect(part.body).toContain(PIXEL);

  // Both sizes are maximums here. The width of 600 is reached first, so the height stays at 400,
  // far below 1600.
  const whole = (await server.get('/quillnest/image/upload/h_1600,w_600,c_limit/juniper/lake.png')).body;
  expect(whole).toContain('width="600" height="400"');
});

// Orientation 6 means a quarter turn, so 400 by 300 is measured as 300 by 400. The matrix moves a
// point x, y to 300 - y, x, which puts the stored corner 0, 300 at the upright corner 0, 0.
test('a photo that is stored on its side is measured, cropped and shown upright', async () => {
  const {body} = await upload(new Blob([new Uint8Array(photoOf({width: 400, height: 300, orientation: 6}))]));
  expect(body).toMatchObject({width: 300, height: 400});
  const part = await server.get(`/quillnest/image/upload/c_crop,h_100,w_300,x_0,y_300/${body.public_id}.png`);
  expect(part.body).toContain('width="300" height="100" viewBox="0 300 300 100"');
  expect(part.body).toContain('<image width="400" height="300" transform="matrix(0 1 -1 0 300 0)"');
  const [, shown] = part.body.split(/base64,|"\/>/);
  // otherwise browsers would rotate the image a second time
  expect(sizeOf(Buffer.from(shown, 'base64'))).toMatchObject({width: 400, turn: {orientation: 0}});
});

test('an uploaded image can be loaded until it is deleted by its token', async () => {
  const data = Buffer.from(PIXEL, 'base64');
  const {body} = await upload(new Blob([data]));
  expect(body).toMatchObject({width: 1, height: 1, public_id: expect.stringMatching(/^covers\//)});

  // The bytes are compared and not the status, because the URL of a deleted image is still
  // answered, with a substitute picture.
  const show = async () => Buffer.from(await (await fetch(body.secure_url)).arrayBuffer()).equals(data);
  expect(await show()).toBe(true);
  await server.post('/v1_1/quillnest/delete_by_token', {token: body.delete_token});
  expect(await show()).toBe(false);
});

test("an HTML page can't be uploaded as an image", async () => {
  // The text is longer than 32 bytes, so it isn't refused for its length but because no image is
  // recognized in it.
  expect((await upload(new Blob(['<script>alert(document.domain)</script> and some more words']))).status).toBe(400);
});
