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
  load(): Promise<void>;
  /** Logged if the bank finds no record. `otherFailure` is logged for other errors, `failure` is the thrown message. */
  notFound: string;
  otherFailure: string;
  failure: string;
};

const typeOf = (failure: unknown) => (failure as GraphQLFailure).type;

/** Loads banking data and reports the request to the monitoring. Errors get the `type` of the original failure. */
export async function fetchTracked({key, url, context, load, notFound, otherFailure, failure}: BankingFetch) {
  try {
    await trackResource({key, method: 'GET', url, context}, load, error => errorTypeToStatusCode(typeOf(error)));
  } catch (error) {
    if (typeOf(error) === ErrorType.NOT_FOUND) DatadogLogger.log(notFound);
    else Log.log(`${otherFailure} ${JSON.stringify(error)}`);
    throw Object.assign(new Error(failure), {type: typeOf(error)});
  }
}
