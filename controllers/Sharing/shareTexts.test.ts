/*
 * Checks the wording of shared texts: how headlines are cut, what replaces a missing city and when
 * a profession is named. The post and profile helpers build complete records, so each test states
 * only the fields that matter to it.
 */
import {expect, test} from 'vitest';
import {SHARE} from '@/constants/AppConstants/SHARE';
import {emailAbout, generalTexts, messageAbout, type SharedPost, type SharedProfile} from './shareTexts';

const url = 'https://community.example/1';
const post = (changes: Partial<SharedPost>): SharedPost => ({type: SHARE._OPPORTUNITY, id: '1', url, ...changes});
const profile = (changes: Partial<SharedProfile>): SharedProfile => ({
  type: SHARE._PROFILE,
  id: '1',
  url,
  isMe: false,
  firstName: 'Wren',
  fullName: 'Wren Halloran',
  companyName: 'Halloran & Light',
  companyType: 'Photographer',
  ...changes,
});

test('a long headline is cut, and a post without a city gets a general text', () => {
  // Exactly the longest headline that stays whole; the next case adds two characters and gets the
  // dots.
  const whole = 'x'.repeat(97);
  expect(emailAbout(post({subject: whole})).subject).toBe(
    `Opportunity near that might be relevant for you: "${whole}"`,
  );
  expect(emailAbout(post({subject: `${whole}yz`, city: 'Napa'})).subject).toBe(
    `Opportunity near posted to Napa: "${whole}..."`,
  );
  // 96 letters plus an emoji of two UTF-16 units: the cut at 97 splits the emoji, and its first
  // half must go too.
  const {subject} = emailAbout(post({subject: `${whole.slice(1)}🌿 and more`, city: 'Napa'}));
  // encodeURIComponent throws on half an emoji, so the round trip proves that the subject can go
  // into a mailto link.
  expect(decodeURIComponent(encodeURIComponent(subject))).toBe(
    `Opportunity near posted to Napa: "${whole.slice(1)}..."`,
  );
});

test('the profession "other" is left out, except in emails', () => {
  expect(messageAbout(profile({}))).toContain('Wren Halloran a Photographer, whom');
  expect(generalTexts(profile({companyType: 'OTHER'})).text).toContain('Wren Halloran, whom');
  expect(emailAbout(profile({companyType: 'Other'})).text).toContain('Wren Halloran a Other, whom');
  expect(emailAbout(profile({isMe: true})).text).toBe(`Heya, check out my profile on Quillnest: ${url}`);
});
