import {makeAutoObservable, observableRef} from 'mobx';
import type {Cents} from '@/core/common/money';
import {LatestRequest} from '@/core/LatestRequest';
import type {Charge, DebitCard, FinanceAuthorization, FinanceTransaction, ProjectReference} from './financeRecords';
import {reset} from './reset';

type PrimaryAccount = {id: string; availableBalance: Cents};

/** The member's banking. Its tokens are credentials: they stay in memory, and no log or event may hold them. */
export class FinanceStore {
  customerToken: {token: string; expirationTimestamp: number} | null = null;
  phoneVerificationToken: string | null = null;
  customer: {id: string; primaryAccount: PrimaryAccount} | null = null;
  authorizations: FinanceAuthorization[] = [];
  transactions: FinanceTransaction[] = [];
  debitCards: readonly DebitCard[] = [];
  /** How the last load went that was to bring all of this. */
  loadStatus: 'loading' | 'ready' | 'failed' = 'loading';
  readonly answers = new LatestRequest();

  constructor() {
    makeAutoObservable(this, {
      customerToken: observableRef,
      customer: observableRef,
      debitCards: observableRef,
      answers: false,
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

  /** Answers the reference as the record holds it from now on. */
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
