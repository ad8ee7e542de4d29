/*
 * Tests how transactions and authorizations are loaded and how a project is attached to them,
 * against a test server that knows the member. A project change shows in the store before the
 * server answers, so many tests keep the promise, look at the entry, and only then await the
 * result. Delays and failures set up on the server fix the order in which the answers arrive.
 * `openAccount` has to run before a test can use the lists.
 */
import {beforeAll, beforeEach, expect, test} from 'vitest';
import {GraphQLClient} from '@/core/GraphQLClient';
import {serverWithMember} from '@/model/testing';
import {idOf} from '@/server/storage/ids';
import {rootStore} from '@/stores/rootStore';
import {FinanceAuthController} from './FinanceAuthController';
import {FinanceController} from './FinanceController';
import {FinanceTransactionsController} from './FinanceTransactionsController';

/**
 * The methods can be taken out of the object because none of them uses `this`.
 */
const {
  fetchAuthorizations,
  fetchTransactions,
  getAuthorizationById,
  updateAuthorizationProject,
  updateTransactionProject,
} = FinanceTransactionsController;
const {financeStore} = rootStore;

/**
 * The ids are derived from the name, so they match the server's records only if the name is
 * spelled exactly as in its data.
 */
const projectOf = (name: string) => ({workspaceId: idOf(`project ${name}`), id: idOf(`event ${name}`), name});
const hollis = projectOf('Hollis & June');
const sato = projectOf('Sato Wedding');

const server = serverWithMember();
beforeAll(() => server.keepCookies());
beforeEach(async () => {
  GraphQLClient.init(server.url);
  await FinanceAuthController.login();
});

async function openAccount() {
  // The customer has to be loaded first, because both lists are requested with its account id. The
  // lists don't depend on each other and load in parallel.
  await FinanceController.fetchCustomer();
  await Promise.all([fetchAuthorizations(), fetchTransactions()]);
  return {customerId: FinanceController.getCustomer()?.id ?? ''};
}

/**
 * Throws if there is no such entry, so that a change in the demo data gives a clear message and
 * not an error about `undefined`.
 */
const untagged = <Entry extends {project?: object}>(entries: Entry[]) => {
  const found = entries.find(({project}) => !project);
  if (!found) throw new Error('The demo has tagged everything');
  return found;
};

test('without a customer, no request is sent', async () => {
  // Counted after the login in `beforeEach`, whose own requests must not be included. The login
  // alone doesn't load a customer.
  const before = (await server.requests()).length;
  await expect(fetchAuthorizations()).rejects.toThrow('fetchAuthorizations - missing finance customer');
  await expect(fetchTransactions()).rejects.toThrow('fetchTransactions - missing finance customer');
  // The two fetches reject, but an update reports its failure as `false`.
  expect(await updateTransactionProject({transactionId: '1', project: hollis})).toBe(false);
  expect(await server.requests()).toHaveLength(before);
});

test('each type of transaction has its own fields, and a failed request keeps the old list', async () => {
  await openAccount();
  expect(financeStore.authorizations).not.toHaveLength(0);
  const ofType = (type: string) => financeStore.transactions.find(transaction => transaction.type === type);
  const purchase = ofType('purchaseTransaction');
  expect(purchase).toMatchObject({currency: '$', direction: 'Debit', cardLast4Digits: '4417'});
  expect(purchase).not.toHaveProperty('counterparty');
  expect(ofType('originatedAchTransaction')).toMatchObject({
    counterparty: {name: 'Pier 7 Properties'},
    category: 'Rent',
  });
  expect(ofType('feeTransaction')).not.toHaveProperty('merchant');

  const before = financeStore.transactions.length;
  await server.failNext('/api/graphql', 500);
  await expect(fetchTransactions()).rejects.toThrow("Failed fetching user's transactions");
  expect(financeStore.transactions).toHaveLength(before);
});

test('an expense shows its new project at once, and the old one again if the request fails', async () => {
  const {customerId} = await openAccount();
  const charge = untagged(financeStore.authorizations);
  const change = (project: {id: string; name: string}) =>
    updateAuthorizationProject({customerId, authorizationId: charge.id, project});

  // Not awaited yet: the next line must see the new project while the request is still open.
  const accepted = change(hollis);
  expect(charge.project).toEqual(hollis);
  expect(await accepted).toBe(true);
  expect(await getAuthorizationById(customerId, charge.id)).toMatchObject({project: {id: hollis.id}});

  // The server refuses this project. The entry shows it until the answer arrives, and then goes
  // back to `hollis`, the last accepted one.
  const foreign = change({id: 'nobody', name: 'Of another business'});
  expect(charge.project?.id).toBe('nobody');
  expect(await foreign).toBe(false);
  expect(charge.project).toEqual(hollis);

  // The project is passed without its `workspaceId`, and the entry must still have it afterwards.
  await change({id: hollis.id, name: hollis.name});
  expect(charge.project?.workspaceId).toBe(hollis.workspaceId);
});

test('a failed request does not undo a project that was chosen later', async () => {
  await openAccount();
  const transaction = untagged(financeStore.transactions);
  const change = (project: typeof hollis) => updateTransactionProject({transactionId: transaction.id, project});

  // The delay keeps the first request open long enough for the second choice to be made before the
  // failure arrives.
  await server.failNext('/api/graphql', 500, {delay_ms: 300});
  const refused = change(hollis);
  // Waits until the first update has reached the server, so that the prepared failure hits this
  // request and not the one for `sato`. The `data` variable tells it apart from the requests that
  // load the lists.
  await expect.poll(async () => (await server.requests()).at(-1)?.body).toMatchObject({variables: {data: {}}});
  expect(await change(sato)).toBe(true);
  expect(await refused).toBe(false);
  // Going back to the state before `hollis` would leave the entry without a project here.
  expect(transaction.project).toEqual(sato);
});

test('after several quick choices, the bank and the app keep the last project that was accepted', async () => {
  const {customerId} = await openAccount();
  const charge = untagged(financeStore.authorizations);
  const change = (project: {id: string; name: string}) =>
    updateAuthorizationProject({customerId, authorizationId: charge.id, project});
  const foreign = {id: 'nobody', name: 'Of another business'};

  // Only the first request is slow, so the other three choices are made while it is still open.
  await server.delayNext('/api/graphql', 200);
  // The second `foreign` is chosen while the first is shown. A plain return to the value before
  // would restore the refused project, but the entry has to end at `sato`.
  expect(await Promise.all([hollis, sato, foreign, foreign].map(change))).toEqual([true, true, false, false]);
  expect(charge.project).toEqual(sato);
  expect(await getAuthorizationById(customerId, charge.id)).toMatchObject({project: {id: sato.id}});
});

test('a member can set the project of an expense that is not loaded, and cannot load other customers’ expenses', async () => {
  const {customerId} = await openAccount();
  const {id} = untagged(financeStore.authorizations);
  // With an empty list there is no entry to update in the app, so `true` depends on the server
  // alone.
  financeStore.setAuthorizations([]);
  expect(await updateAuthorizationProject({customerId, authorizationId: id, project: sato})).toBe(true);
  // An unknown id and another customer's expense both give `null`, so the caller can't tell
  // whether the expense exists.
  expect(await getAuthorizationById(customerId, 'unknown')).toBeNull();
  expect(await getAuthorizationById('somebody else', id)).toBeNull();
});
