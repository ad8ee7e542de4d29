/*
 * Loads the member's bank customer and debit cards into `financeStore`, and runs the login with a
 * code sent by phone. `begin2FA` signs in at the bank and calls `sendCode`, which stores a
 * verification token. `onSubmitCode` exchanges that token and the typed code for a customer token
 * with an expiry time. Failures of the service calls are logged here, and callers get an error
 * with a fixed message or an object with a text for the member.
 */
import {AuthController} from '@/core/AuthController';
import {DatadogLogger} from '@/core/DatadogLogger';
import {ErrorType} from '@/core/ErrorType';
import type {GraphQLFailure} from '@/core/GraphQLClient';
import {Log} from '@/core/Log';
import {StatsigController} from '@/core/StatsigController';
import {wait} from '@/core/wait';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {rootStore} from '@/stores/rootStore';
import {FinanceAuthController} from './FinanceAuthController';
import {FinanceCustomerService, type ServerCard} from './FinanceCustomerService';
import {DebitCardStatus, DebitCardType} from './FinanceTypes';
import {FinanceViewController} from './FinanceViewController';
import {fetchTracked} from './fetchTracked';

const {_E, _W, _I} = DatadogLogger.LogType;
const MS_FOR_THE_MODAL_TO_CLOSE = 200;
/**
 * Typed as `string[]` so that `includes` accepts any string from the server. With the enum's type,
 * TypeScript would refuse the argument.
 */
const CARD_TYPES: string[] = Object.values(DebitCardType);
const CARD_STATUSES: string[] = Object.values(DebitCardStatus);

const {financeStore, loginStore} = rootStore;

const isCodeValid = (code: string) => /^\d{6}$/.test(code);

/**
 * Throws on an unknown type or status, for example the status `Melted`. The thrown object has a
 * `type` like a `GraphQLFailure`, so the `catch` in `fetchDebitCards` can log it.
 */
function parseServerDebitCard({id, type, attributes: {last4Digits, status}}: ServerCard) {
  if (CARD_TYPES.includes(type) && CARD_STATUSES.includes(status)) return {id, type, last4Digits, status};
  DatadogLogger.log('Parsing server debit card failed with incorrect type or status', _W, {type, status});
  throw {type: ErrorType.INTERNAL_CLIENT_ERROR};
}

/**
 * A GraphQL error counts as a wrong code, and the member is asked to check it. Any other type,
 * such as a lost connection, says nothing about the code, so the text only suggests another try.
 * The results are plain objects and not instances of `Error`.
 */
function codeFailure({type, error}: GraphQLFailure) {
  if (type === ErrorType.GRAPH_QL_ERROR) {
    DatadogLogger.log('Wrong 2FA code', _I, {message: (error as {message?: string}).message});
    return {error: 'Check the code you entered or get another one.', is2FAError: true};
  }
  DatadogLogger.log('Error while trying to verify 2FA code', _W, {type});
  return {error: 'Error, please try again', is2FAError: true};
}

export const FinanceController = {
  getCustomer: () => financeStore.customer,
  getDebitCards: () => financeStore.debitCards,
  getCustomerToken: () => financeStore.customerToken,

  async fetchCustomer() {
    const userId = UserController.getConnectedUserID();
    if (!userId) {
      DatadogLogger.log("Couldn't fetch finance customer - no QN user id");
      throw new Error('fetchCustomer - missing QN user');
    }
    await fetchTracked({
      key: 'getFinanceCustomer',
      url: 'api/graphql/customer',
      context: {userId},
      // The store is written only after the response has arrived, so a failed request leaves the
      // previous customer in place.
      async load() {
        const {id, primaryAccount} = (await FinanceCustomerService.getCustomer({userId})).customer;
        financeStore.setCustomer(id, {id: primaryAccount.id, availableBalance: primaryAccount.attributes.available});
      },
      notFound: 'Finance customer not found for currently logged QN user',
      otherFailure: 'Failed fetching customer for current user with error:',
      failure: 'Failed fetching finance customer',
    });
  },

  async fetchDebitCards() {
    try {
      const {cards} = await FinanceCustomerService.getCustomerCards();
      // All cards are parsed before the store is touched: if one throws, the old list stays.
      financeStore.setDebitCards(cards.map(parseServerDebitCard));
    } catch (failure) {
      DatadogLogger.log('Failed fetching customer cards', _I, {type: (failure as GraphQLFailure).type});
      throw new Error('Failed fetching customer cards');
    }
  },

  is2FAEnabled: () => StatsigController.getFeatureGate('finance_mobile_2fa'),

  // A missing token counts as expired at 0, so the result is false. A token that expires at this
  // very millisecond is no longer valid either.
  hasValidCustomerToken: () => (financeStore.customerToken?.expirationTimestamp ?? 0) > Date.now(),

  isLoginInProgress: () => loginStore.isLoginInProgress,

  /** Signs the member in to the bank and requests the first code. Runs while the code screen is open. */
  async begin2FA(componentId: string) {
    // The login comes first because it sets the cookies that the GraphQL requests need. A failure
    // of either step ends in the `catch`, so the promise resolves in both cases and the caller
    // can't tell them apart.
    try {
      await FinanceAuthController.login();
      await FinanceController.sendCode();
    } catch (error) {
      Log.log('Error while starting finance 2fa flow', error);
      NavigationAdapter.dismissModal(componentId, 'Finance2FA');
      // Not awaited: the notice follows 200 ms after the modal was told to close.
      void wait(MS_FOR_THE_MODAL_TO_CLOSE).then(notices.somethingWrong);
    }
  },

  // Each successful call replaces the verification token, so `onSubmitCode` uses the latest one.
  // The server expects the channel in capitals: `sms` is sent as `SMS`.
  async sendCode(channel: 'sms' | 'call' = 'sms') {
    try {
      const response = await FinanceCustomerService.send2FACode({channel: channel.toUpperCase()});
      financeStore.setPhoneVerificationToken(response.createTokenVerification);
    } catch (failure) {
      const {type} = failure as GraphQLFailure;
      DatadogLogger.log('Failed to send finance 2FA verification code', _W, {type});
      throw new Error("Didn't receive verification code for finance 2FA");
    }
  },

  async onSubmitCode(componentId: string, verificationCode: string) {
    const verificationToken = financeStore.phoneVerificationToken;
    // Both conditions are checked before a request is made, so a mistyped code such as `12345`
    // doesn't reach the server.
    if (!verificationToken || !isCodeValid(verificationCode)) {
      const facts = {validToken: !!verificationToken, validCode: isCodeValid(verificationCode)};
      DatadogLogger.log('Missing verification token or invalid code in 2FA flow', _E, facts);
      throw new Error('Missing verification token or invalid code');
    }

    loginStore.setIsLoginInProgress(true);
    try {
      const {createCustomerToken} = await FinanceCustomerService.createCustomerToken({
        verificationToken,
        verificationCode,
        purpose: 'FullPrivileges',
        fingerprint: await AuthController.getUniqueIdentifier(),
      });
      // Cleared only after success. After a wrong code the token is still there, and the member
      // can try again without a new message.
      financeStore.setPhoneVerificationToken(null);
      // `expiresIn` is in seconds and the store keeps a time in milliseconds: 3600 becomes an hour
      // from now.
      financeStore.setCustomerToken(createCustomerToken.token, Date.now() + createCustomerToken.expiresIn * 1000);
      // Not awaited, so the login counts as finished before the dashboard has opened, and a
      // rejection there isn't reported as a wrong code.
      void FinanceViewController.showFinanceDashboardScreen(componentId);
    } catch (failure) {
      throw codeFailure(failure as GraphQLFailure);
    } finally {
      loginStore.setIsLoginInProgress(false);
    }
  },
};
