/*
 * Pairs each GraphQL document with its variables and the type of its response. The types exist
 * only at compile time and nothing here checks the data, so callers have to validate what they
 * store.
 */
import type {Cents} from '@/core/common/money';
import {GraphQLClient} from '@/core/GraphQLClient';
import {CREATE_CUSTOMER_TOKEN, GET_CUSTOMER_CARDS, GET_CUSTOMER_QUERY, SEND_2FA_CODE} from './FinanceCustomerQueries';

type ServerCustomer = {id: string; primaryAccount: {id: string; attributes: {available: Cents}}};
/**
 * `type` and `status` are plain strings because the server may send values that the app doesn't
 * know. `parseServerDebitCard` checks them.
 */
export type ServerCard = {id: string; type: string; attributes: {last4Digits: string; status: string}};

type TokenRequest = {verificationToken: string; verificationCode: string; purpose: string; fingerprint: string};

export const FinanceCustomerService = {
  getCustomer: ({userId}: {userId: string}) =>
    GraphQLClient.executeQuery<{customer: ServerCustomer}>(GET_CUSTOMER_QUERY, {qnId: userId}),

  send2FACode: ({channel}: {channel: string}) =>
    GraphQLClient.executeMutation<{createTokenVerification: string}>(SEND_2FA_CODE, {channel}),

  createCustomerToken: (request: TokenRequest) =>
    GraphQLClient.executeMutation<{createCustomerToken: {token: string; expiresIn: number}}>(
      CREATE_CUSTOMER_TOKEN,
      request,
    ),

  getCustomerCards: () => GraphQLClient.executeQuery<{cards: ServerCard[]}>(GET_CUSTOMER_CARDS),
};
