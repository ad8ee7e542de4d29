/*
 * Checks that toggling with a mark affects just the signature that begins at this mark. The
 * connected member is mocked, so that the signature has a known text.
 */
import {expect, test, vi} from 'vitest';
import {UserController} from '@/model/controllers/UserController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {ComposerController} from './ComposerController';

test('a second signature can be added and removed without changing the first one', () => {
  const member = {emailSignatures: [{htmlBody: '<b>Ann</b>'}]} as NonRealmUser;
  vi.spyOn(UserController, 'getConnectedUserEnt').mockReturnValue(member);
  const mark = '<p id="second">';
  const email = ComposerController.newToggleSignature('<p>Hi</p>', false);

  const signed = ComposerController.toggleSignature(email, false, mark);
  expect(signed.slice(email.length)).toContain('Ann');
  // Text behind the signature survives its removal. Without the mark in the text, as in the next
  // check, nothing is removed.
  expect(ComposerController.toggleSignature(`${signed}<p>P.S.</p>`, true, mark)).toBe(`${email}<p>P.S.</p>`);
  expect(ComposerController.toggleSignature(email, true, mark)).toBe(email);
});
