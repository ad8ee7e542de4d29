import {DatadogLogger} from '@/core/DatadogLogger';
import {ErrorType} from '@/core/ErrorType';
import {errorTypeToStatusCode} from '@/core/errorTypeToStatusCode';
import type {GraphQLFailure} from '@/core/GraphQLClient';
import {Log} from '@/core/Log';
import {trackResource} from './trackResource';

type BankingFetch = {
  key: string;
  url: string;
  context: object;
  /** Asks, and keeps the answer. */
  load(): Promise<void>;
  /** Logged when the bank knows of none, when something else goes wrong, and what the caller is told then. */
  notFound: string;
  otherFailure: string;
  failure: string;
};

const typeOf = (failure: unknown) => (failure as GraphQLFailure).type;

/** Fetches a part of the member's banking. What the store held stays when that fails; the error tells the type, too. */
export async function fetchTracked({key, url, context, load, notFound, otherFailure, failure}: BankingFetch) {
  try {
    await trackResource({key, method: 'GET', url, context}, load, error => errorTypeToStatusCode(typeOf(error)));
  } catch (error) {
    if (typeOf(error) === ErrorType.NOT_FOUND) DatadogLogger.log(notFound);
    else Log.log(`${otherFailure} ${JSON.stringify(error)}`);
    throw Object.assign(new Error(failure), {type: typeOf(error)});
  }
}
