/*
 * Tests how fileSections sorts, groups and removes duplicates, and that keyOfFile gives stable,
 * distinct keys. The projects are plain objects with just the fields a test needs, and the results
 * are mostly compared as lists of ids.
 */
import {expect, test} from 'vitest';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {fileSections, keyOfFile} from './fileSections';

/**
 * Months count from 0, so this is January 2030. Dates below 1 roll back into December: day(-1) is
 * 30 December 2029.
 */
const day = (date: number) => new Date(2030, 0, date);
/**
 * The cast lets a test leave out the rest of the entity.
 */
const project = (parts: object) => parts as NonRealmWorkspace;

/** The ids of each section's rows. */
const shown = (parts: object, withFlows = true) =>
  fileSections(project(parts), withFlows).map(({type, data}) => [
    type,
    ...data.map(({item}) => (Array.isArray(item) ? item.map(({id}) => id).join('+') : item.id)),
  ]);

test('files are listed in four sections, with the newest classic file first and the oldest email first', () => {
  const parts = {
    flows: [{id: 'offer'}],
    workspaceFiles: [
      {id: 'contract', createdAt: day(1)},
      {id: 'invoice', createdAt: day(5)},
    ],
    feed: {
      items: [
        {sentOn: day(9), files: [{id: 'menu', url: 'menu'}], images: [{id: 'c'}]},
        {sentOn: day(2), files: [{id: 'plan', url: 'plan'}], images: [{id: 'a'}, {id: 'b'}]},
      ],
    },
  };
  // The email of day 2 comes before that of day 9, so "plan" precedes "menu", and a and b form the
  // first pair while c stays alone.
  const files = [
    ['workspaceFile', 'invoice', 'contract'],
    ['fileAttachment', 'plan', 'menu'],
    ['imagePair', 'a+b', 'c'],
  ];
  expect(shown(parts)).toEqual([['flow', 'offer'], ...files]);
  expect(shown(parts, false)).toEqual(files);
  // Empty sections are dropped, so a project without files has no titles either.
  expect(shown({})).toEqual([]);
});

test('a file keeps its key when other files are added before it', () => {
  // The email dates are negated because emails are sorted oldest first. That way, the files for 2
  // and 3 land before the file for 1 in both sections.
  const keys = (days: number[]) =>
    fileSections(
      project({
        workspaceFiles: days.map(date => ({id: `classic ${date}`, createdAt: day(date)})),
        feed: {items: days.map(date => ({sentOn: day(-date), files: [{id: 'scan', url: `scan ${date}`}]}))},
      }),
      true,
    ).flatMap(({data}) => data.map(keyOfFile));
  const after = keys([1, 2, 3]);
  // Three classic files and three attachments give six keys, although the attachments share the id
  // "scan".
  expect(new Set(after).size).toBe(6);
  expect(after).toEqual(expect.arrayContaining(keys([1])));
});

test('a file that was sent several times is listed once, with the sender and date of the first email', () => {
  const [section] = fileSections(
    project({
      feed: {
        items: [
          {sentOn: day(3), senderId: 'second', files: [{id: '2', url: 'plan'}]},
          {sentOn: day(1), senderId: 'first', files: [{id: '1', url: 'plan'}, {id: 'nowhere'}]},
        ],
      },
      fileAttachments: [{id: '3', url: 'plan'}],
    }),
    true,
  );
  // The copy in the project's own attachments loses to the emailed one, and the file without a URL
  // is left out.
  expect(section.data).toEqual([
    {type: 'fileAttachment', item: {id: '1', url: 'plan'}, sentOn: day(1), senderId: 'first'},
  ]);

  const images = [
    {id: '1', url: 'here', cloudinaryPublicId: 'roses'},
    {id: '2', url: 'there', cloudinaryPublicId: 'roses'},
    {id: '3', url: 'here'},
    {id: '4', url: null, cloudinaryPublicId: null},
    {id: '5', url: null, cloudinaryPublicId: null},
  ];
  // Image 2 shares its public id with image 1, and image 3 shares its URL, so both are dropped.
  // Images 4 and 5 stay, because their null values don't count as equal. That leaves 1, 4 and 5 to
  // be paired.
  expect(shown({feed: {items: [{sentOn: day(1), images}]}})).toEqual([['imagePair', '1+4', '5']]);
});
