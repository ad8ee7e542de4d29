/*
 * Checks which fields a schema lets through from a server record, how they are converted, and
 * which records count as valid.
 */
import {expect, test} from 'vitest';
import {DBUtils, type Schema} from './DBUtils';

const schema: Schema = {
  name: 'Post',
  primaryKey: 'id',
  properties: {id: 'string', createdAt: {type: 'date'}, closedAt: 'date?', likesCount: 'int', tags: 'list'},
};

test('fills a record with the fields that its schema describes', () => {
  const raw = {
    _id: 'b',
    created_at: '2024-03-05T10:00:00.000Z',
    closed_at: '2024-03-06',
    likes_count: '12',
    tags: ['x'],
  };
  expect(DBUtils.createObjectFromScheme(raw, schema)).toEqual({
    id: 'b',
    createdAt: new Date('2024-03-05T10:00:00.000Z'),
    closedAt: '2024-03-06',
    likesCount: 12,
  });
  // The target keeps its own id, and a field that the server didn't send keeps its value.
  expect(DBUtils.createObjectFromScheme({_id: 'b'}, schema, {id: 'a', likesCount: 3})).toEqual({
    id: 'a',
    likesCount: 3,
  });
});

test('a record with a wrong value is invalid', () => {
  // 1.5 passes as an int, because only the JavaScript type is checked. `closedAt` may be absent
  // because of its "?".
  const record = {id: 'a', createdAt: new Date(), likesCount: 1.5};
  expect(DBUtils.validateObjectSchema(record, schema)).toBe(true);
  expect(DBUtils.validateObjectSchema({...record, likesCount: '1'}, schema)).toBe(false);
  expect(DBUtils.validateObjectSchema(record)).toBe(false);
});
