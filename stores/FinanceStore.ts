import {makeAutoObservable, observableRef} from 'mobx';
import type {Cents} from '@/core/common/money';
import {LatestRequest} from '@/core/LatestRequest';
import type {Charge, DebitCard, FinanceAuthorization, FinanceTransaction, ProjectReference} from './financeRecords';
import {reset} from './reset';

type PrimaryAccount = {id: string; availableBalance: Cents};

/**
 * The member's bank account. The tokens are credentials: they are only kept in memory, and must never be logged or sent
 * to analytics.
 */
export class FinanceStore {
  customerToken: {token: string; expirationTimestamp: number} | null = null;
  phoneVerificationToken: string | null = null;
  customer: {id: string; primaryAccount: PrimaryAccount} | null = null;
  authorizations: FinanceAuthorization[] = [];
  transactions: FinanceTransaction[] = [];
  debitCards: readonly DebitCard[] = [];
  loadStatus: 'loading' | 'ready' | 'failed' = 'loading';
  readonly requests = new LatestRequest();

  constructor() {
    makeAutoObservable(this, {
      customerToken: observableRef,
      customer: observableRef,
      debitCards: observableRef,
      requests: false,
    });
  }

  setCustomerToken(token: string, expirationTimestamp: number) {
    this.customerToken = {token, expirationTimestamp};
  }

  setPhoneVerificationToken(token: string | null) {
    this.phoneVerificationToken = token;
  }

  setCustomer(id: string, primaryAccount: PrimaryAccount) {
    this.customer = {id, primaryAccount};
  }

  setAuthorizations(authorizations: FinanceAuthorization[]) {
    this.authorizations = authorizations;
  }

  setTransactions(transactions: FinanceTransaction[]) {
    this.transactions = transactions;
  }

  /** Returns the project as the record now contains it: MobX stores an observable copy of the given object. */
  setProject(record: Charge, project?: ProjectReference) {
    record.project = project;
    return record.project;
  }

  setDebitCards(cards: readonly DebitCard[]) {
    this.debitCards = cards;
  }

  setLoadStatus(status: FinanceStore['loadStatus']) {
    this.loadStatus = status;
  }

  dispose() {
    reset(this);
  }
}
