import {createHash, randomBytes, scrypt, scryptSync, timingSafeEqual} from 'node:crypto';
import {promisify} from 'node:util';

const KEY_LENGTH = 32;

/** Takes about 50 milliseconds in another thread, so the server goes on with other requests. */
const keyOf = promisify<string, Buffer, number, Buffer>(scrypt);

const joined = (salt: Buffer, key: Buffer) => `${salt.toString('base64url')}.${key.toString('base64url')}`;

export async function hashPassword(password: string) {
  const salt = randomBytes(16);
  return joined(salt, await keyOf(password, salt, KEY_LENGTH));
}

/** The synchronous form, for the demo company, which is created before the server accepts requests. */
export function hashDemoPassword(password: string) {
  const salt = randomBytes(16);
  return joined(salt, scryptSync(password, salt, KEY_LENGTH));
}

export async function isPassword(password: string, hash: string) {
  const [salt, key] = hash.split('.').map(part => Buffer.from(part, 'base64url'));
  return timingSafeEqual(await keyOf(password, salt, KEY_LENGTH), key);
}

export const newToken = () => randomBytes(32).toString('base64url');

/** Tokens are long and random, so a fast hash is enough to protect them. */
export const hashToken = (token: string) => createHash('sha256').update(token).digest('base64url');
