/*
 * Turns passwords and tokens into forms that can be stored. A password's salt is kept in front of
 * its key, because isPassword needs it to derive the key again.
 */
import {createHash, randomBytes, scryptSync, timingSafeEqual} from 'node:crypto';

const KEY_LENGTH = 32;

export function hashPassword(password: string) {
  const salt = randomBytes(16);
  return `${salt.toString('base64url')}.${scryptSync(password, salt, KEY_LENGTH).toString('base64url')}`;
}

export function isPassword(password: string, hash: string) {
  // Expects the form that hashPassword writes; timingSafeEqual throws if the key has another
  // length than KEY_LENGTH.
  const [salt, key] = hash.split('.').map(part => Buffer.from(part, 'base64url'));
  return timingSafeEqual(scryptSync(password, salt, KEY_LENGTH), key);
}

export const newToken = () => randomBytes(32).toString('base64url');

/** Tokens are long and random, so a plain digest keeps them safe. */
export const hashToken = (token: string) => createHash('sha256').update(token).digest('base64url');
