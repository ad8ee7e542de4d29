/*
 * Checks that a kept draft comes back only for fields whose saved text is still the same.
 */
import {expect, test} from 'vitest';
import {profileDraft} from './profileDraft';

test('the form restores unsaved entries, except for fields that were changed elsewhere', () => {
  const known = {full_name: 'Mara Lind', website_url: '', about: 'Photographer'};
  profileDraft.keep({website_url: 'juniper.example', about: 'Weddings'}, known);
  expect(profileDraft.read(known)).toEqual({website_url: 'juniper.example', about: 'Weddings'});
  // The saved about text is no longer 'Photographer', so its entry is dropped; website_url is
  // still empty and stays.
  expect(profileDraft.read({...known, about: 'Weddings and portraits'})).toEqual({website_url: 'juniper.example'});
});
