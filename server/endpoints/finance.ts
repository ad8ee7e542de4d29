/*
 * Answers GraphQL requests about a member's bank account without a schema: the query only tells
 * which operation to run and which fields to return. `runOperation` goes from the bank session to
 * the user and on to the account, then hands both and the variables to a function in `operations`.
 * `pick` cuts the plain result down to the selected fields. Operations compare the ids in the
 * variables with the caller's account before they use an entry. A customer token takes two calls
 * in order, `createTokenVerification` and then `createCustomerToken`.
 */
import {type FieldNode, parse, type SelectionNode} from '@0no-co/graphql.web';
import {forAnyone, type OpenCall} from '../http/endpoints';
import {badRequest, forbidden, HttpError, notFound, unauthorized} from '../http/HttpError';
import type {Input} from '../http/Input';
import {
  type BankAccount,
  type BankEntry,
  bankAccounts,
  bankEntries,
  bankSessions,
  phoneVerifications,
} from '../records/bankAccounts';
import {isOwnProject} from '../records/projectResponse';
import {projects} from '../records/projects';
import {type User, users} from '../records/users';
import {hashToken, newToken} from '../storage/secrets';
import {checkCode, sendCode} from './codes';

type BankCall = OpenCall & {caller: User; account: BankAccount; variables: Input};

const TOKEN_SECONDS = 3600;

/** The GraphQL type of a transaction, because one list contains several types. */
const kindOf = ({type}: BankEntry) =>
  ({
    purchaseTransaction: 'PurchaseTransaction',
    originatedAchTransaction: 'AchTransaction',
    receivedAchTransaction: 'AchTransaction',
  })[type] ?? 'BaseTransaction';

function entryResponse({records}: BankCall, entry: BankEntry) {
  // An entry without an event has no project here, and `pick` turns that into null if the query
  // selects it.
  const project = entry.event_id ? records.first(projects, {'event._id': entry.event_id}) : undefined;
  return {
    __typename: kindOf(entry),
    id: entry._id,
    type: entry.type,
    expectedCompletionDate: entry.expected_completion_date,
    attributes: {...entry.attributes, createdAt: entry.created_at, tags: {projectId: entry.event_id}},
    project: project && {workspaceId: project._id, id: project.event._id, name: project.event.event_name},
  };
}

function entriesOf(call: BankCall, is_pending: boolean) {
  const {account_id} = call.account;
  // The id in the variables only confirms the account; the entries are looked up by the caller's
  // own account.
  if (call.variables.text('accountId') !== account_id) throw forbidden('You don’t have access to this account.');
  return call.records
    .all(bankEntries, {account_id, is_pending}, {sortBy: 'created_at', isDescending: true})
    .map(entry => entryResponse(call, entry));
}

function entryFor({records, account}: BankCall, id: string) {
  const entry = records.get(bankEntries, id);
  // A missing entry gives undefined here, so an unknown id and an entry of another account get the
  // same answer.
  if (entry?.account_id !== account.account_id) throw notFound('This payment');
  return entry;
}

function checkCustomer({account, variables}: BankCall) {
  // The customer id is the `_id` of the account record, while `accountId` elsewhere is its
  // `account_id`.
  if (variables.text('customerId') !== account._id) throw forbidden('You don’t have access to this account.');
}

/**
 * `event_id` comes from a variable called `projectId`, but it is matched against the id of the
 * event inside the project. Both the entry and the project must belong to the caller before the
 * two are connected.
 */
function connect(call: BankCall, id: string, event_id: string) {
  const {records} = call;
  const entry = entryFor(call, id);
  const project = records.first(projects, {'event._id': event_id});
  if (!project || !isOwnProject(call, project)) throw forbidden('This project belongs to another business.');
  return entryResponse(call, records.change(bankEntries, entry._id, {event_id}));
}

/**
 * The keys are the field names that a query can ask for, and also the names under which the
 * results are returned.
 */
const operations: Record<string, (call: BankCall) => unknown> = {
  customer({account, caller, variables}) {
    if (variables.textOr('qnId', caller._id) !== caller._id) throw forbidden();
    return {id: account._id, primaryAccount: {id: account.account_id, attributes: {available: account.available}}};
  },

  cards: ({account}) =>
    account.cards.map(({id, type, ...attributes}) => ({
      __typename: type[0].toUpperCase() + type.slice(1),
      id,
      type,
      attributes,
    })),

  createTokenVerification({records, caller, variables}) {
    sendCode(records, caller, variables.oneOf('channel', ['SMS', 'CALL']) === 'CALL' ? 'call' : 'sms');
    const token = newToken();
    // Only the hash is kept, under the caller's id, so that `createCustomerToken` can find it
    // without another key.
    records.put(phoneVerifications, {_id: caller._id, token_hash: hashToken(token)});
    return token;
  },

  createCustomerToken({server, records, caller, variables}) {
    const asked = records.get(phoneVerifications, caller._id);
    // Without an earlier `createTokenVerification` there is no hash to compare, so the call is
    // refused here as well.
    if (asked?.token_hash !== hashToken(variables.text('verificationToken'))) throw forbidden('Ask for another code.');
    checkCode(server, caller, variables.text('verificationCode'));
    // Comes after `checkCode`, so a code that it refuses doesn't use up the verification token.
    records.remove(phoneVerifications, caller._id);
    return {isMasked: false, token: newToken(), expiresIn: TOKEN_SECONDS};
  },

  authorizations: call => entriesOf(call, true),
  transactions: call => entriesOf(call, false),

  getAuthorization(call) {
    checkCustomer(call);
    return entryResponse(call, entryFor(call, call.variables.text('authorizationId')));
  },

  connectProjectToAuthorization(call) {
    checkCustomer(call);
    return connect(call, call.variables.text('authorizationId'), call.variables.text('projectId'));
  },

  updateTransaction(call) {
    const data = call.variables.within('data');
    if (data.text('accountId') !== call.account.account_id) throw forbidden('You don’t have access to this account.');
    return connect(call, data.text('transactionId'), data.within('tags').text('projectId'));
  },
};

/**
 * Copies the selected fields, level by level. For `{id project {name}}`, a record with `id`,
 * `type` and `project` gives `{id, project: {name}}`, and `type` is dropped.
 */
function pick(value: unknown, wanted?: readonly SelectionNode[]): unknown {
  // A field without a selection is returned whole, as `attributes` can be. Undefined becomes null,
  // because JSON would leave out the key.
  if (!wanted || value === null || value === undefined) return value ?? null;
  if (Array.isArray(value)) return value.map(one => pick(one, wanted));
  const record = value as Record<string, unknown>;
  const parts = wanted.map(part => {
    if (part.kind === 'Field') return {[part.name.value]: pick(record[part.name.value], part.selectionSet?.selections)};
    // An inline fragment counts only if its type equals `__typename` exactly, which is why the
    // responses for entries and cards set that field.
    const isMeant = part.kind === 'InlineFragment' && part.typeCondition?.name.value === record.__typename;
    return isMeant ? (pick(record, part.selectionSet.selections) as object) : {};
  });
  return Object.assign({}, ...parts);
}

/** The arguments aren't read, because they have the same names as the variables. */
function operationIn(document: string) {
  // Only the first field of the first definition is looked at. Text that doesn't parse ends in the
  // same refusal as an unknown name, and `hasOwn` keeps out inherited names such as `toString`.
  try {
    const [definition] = parse(document).definitions;
    const field = 'selectionSet' in definition && definition.selectionSet.selections[0];
    if (field && field.kind === 'Field' && Object.hasOwn(operations, field.name.value)) return field as FieldNode;
  } catch {}
  throw badRequest('The bank knows no such operation.');
}

function runOperation(call: OpenCall) {
  const {records, request, input} = call;
  const caller = records.get(users, bankSessions.find(records, request)?.user_id);
  if (!caller) throw unauthorized();
  const account = records.first(bankAccounts, {user_id: caller._id});
  if (!account) throw notFound('A bank account');

  // Stands before the `try`, so a bad query is answered as an HTTP error and not in the GraphQL
  // `errors` list.
  const {name, selectionSet} = operationIn(input.text('query'));
  try {
    const result = operations[name.value]({...call, caller, account, variables: input.within('variables')});
    return {data: {[name.value]: pick(result, selectionSet?.selections)}};
  } catch (refusal) {
    // Refusals such as a 403 become GraphQL errors in an ordinary response, while a 404 and
    // unexpected errors keep their usual handling.
    if (!(refusal instanceof HttpError) || refusal.status === 404) throw refusal;
    return {errors: [{message: refusal.message}]};
  }
}

/** The bank's GraphQL API. Members who have signed in to the bank can use it for their own account. */
export const financeEndpoints = forAnyone({'POST /api/graphql': runOperation});
