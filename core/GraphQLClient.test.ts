/*
 * Tests `GraphQLClient` against a test server: when it refuses to send, what it sends, and how
 * different replies become failures. The replies are prepared with `failNext`, which also serves
 * for a successful one with status 200.
 */
import {parse} from '@0no-co/graphql.web';
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {startForTests} from '@/server/testing';
import {errorTypeToStatusCode} from './errorTypeToStatusCode';
import {GraphQLClient} from './GraphQLClient';

let server: Awaited<ReturnType<typeof startForTests>>;
const query = parse('query Cards($id: ID!) { cards(id: $id) { id } }');
const ask = () => GraphQLClient.executeQuery(query, {id: '7'});

beforeAll(async () => {
  server = await startForTests();
});

beforeEach(async () => {
  // The endpoint is module state, so without this a test would inherit the login of the test
  // before it.
  GraphQLClient.cleanup();
  await server.reset();
});

afterAll(() => server.close());

test('sends nothing before the login and after the logout', async () => {
  await expect(ask()).rejects.toEqual({type: 'internalClientError'});
  GraphQLClient.init(server.url);
  GraphQLClient.cleanup();
  await expect(ask()).rejects.toEqual({type: 'internalClientError'});
  // Shows that both rejections happened before anything reached the server.
  expect(await server.requests()).toEqual([]);
});

test('sends a query as the protocol requires, and returns the data', async () => {
  GraphQLClient.init(server.url);
  await server.failNext('/api/graphql', 200, {body: {data: {cards: []}}});
  await expect(ask()).resolves.toEqual({cards: []});
  expect((await server.requests()).at(-1)?.body).toEqual({
    query: expect.stringContaining('query Cards($id: ID!)'),
    variables: {id: '7'},
  });
});

// Each row holds a reply, the failure expected from it and the status code of that failure. Of two
// GraphQL errors only the first is kept, and an error body that isn't JSON is passed on as text. A
// 502 ends as 500, because the code is derived from the type alone, not from the original status.
test.each([
  {
    status: 200,
    body: {errors: [{message: 'a'}, {message: 'b'}]},
    failure: {type: 'graphQLError', error: {message: 'a'}},
    code: 5,
  },
  {status: 404, body: {why: 'gone'}, failure: {type: 'notFound', error: {why: 'gone'}}, code: 404},
  {status: 418, body: 'tea', failure: {type: 'unknownClientError', error: 'tea'}, code: 4},
  {status: 502, body: 'down', failure: {type: 'serverError', error: 'down'}, code: 500},
  {status: 200, body: 'no JSON', failure: {type: 'internalClientError'}, code: 1},
])('$status with $body fails as $failure.type', async ({status, body, failure, code}) => {
  GraphQLClient.init(server.url);
  await server.failNext('/api/graphql', status, {body});
  await expect(ask()).rejects.toEqual(failure);
  expect(errorTypeToStatusCode(failure.type)).toBe(code);
});
