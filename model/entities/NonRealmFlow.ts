/*
 * Keeps a smart file up to date in two places and answers questions about its progress, schedule
 * and payments. A received record first goes into the flow store and then updates the entity,
 * where `derive` counts pages and questions. Regular payments are values of the file's variables,
 * while recurring ones are sent invoices that are read from the store by id.
 * `getPaymentAndExtraDataById` chooses between the two and returns the same shape for both.
 */
import {FlowStatus} from '@/constants/FlowStatus';
import {parseDate} from '@/core/date/parseDate';
import {FirebaseController} from '@/core/FirebaseController';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import type {FlowRecord} from '@/stores/FlowStore';
import {rootStore} from '@/stores/rootStore';
import {entityWith} from './base/entityWith';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {type FlowBlock, type FlowPayment, type FlowVariable, flowFields, type SentInvoice} from './flowFields';

const VIEWED_PERCENT = 5;

/**
 * Lives as long as the module, so that looking at the same payment again doesn't send another
 * report.
 */
const reported = new Set<string>();

/** Reports a payment without an index. The report must not contain the name of the payer. */
function reportOnce(payment: string) {
  if (reported.has(payment)) return;
  reported.add(payment);
  FirebaseController.firebaseRecordError(`MOBILE-3905, payment: ${payment}`);
}

/**
 * A smart file: pages on which the client reads, answers, signs and pays. Its full record is in the flow store.
 * `getFlowWithId` returns that record with the methods of this class, and only it has the pages and payments. The
 * progress and the actions are only in this entity.
 */
export class NonRealmFlow extends entityWith(flowFields) {
  updateFromRawData(raw: RawRecord): this {
    // The keys are converted before both writes, so the store and `derive` see the same names.
    // `invalid: false` comes last and wins over a value in the record.
    const record = toCamelCaseKeys<FlowRecord>(raw);
    rootStore.flowStore.createOrUpdate({...record, invalid: false});
    return super.updateFromRawData(record);
  }

  protected derive(raw: RawRecord) {
    const questions = readRaw<{connectedVariableId: string}[] | null>(raw, 'questions');
    // Undefined means that the record says nothing about questions, so the counts stay, while null
    // counts as an empty list. The answers come from `this.variables`, which must already be
    // updated. An empty text or 0 counts as unanswered.
    if (questions !== undefined) {
      const values = new Map(this.variables?.map(({variableId, value}) => [variableId, value]));
      this.questionsTotal = questions?.length ?? 0;
      this.questionsFilled = (questions ?? []).filter(question => values.get(question.connectedVariableId)).length;
    }
    const pages = readRaw<unknown[] | null>(raw, 'pages');
    if (pages !== undefined) {
      this.pagesTotal = pages?.length ?? 0;
      this.pagesFilled = (readRaw<{isSubmitted: boolean}[]>(raw, 'pagesInfo') ?? []).filter(
        ({isSubmitted}) => isSubmitted,
      ).length;
    }
  }

  get hasUrl() {
    return Boolean(this.flowUrl);
  }

  get isDraft() {
    return this.status === FlowStatus.DRAFT;
  }

  getPages() {
    return {filled: this.pagesFilled, total: this.pagesTotal};
  }

  getQuestions() {
    return {title: 'QUESTIONS', subtitle: `${this.questionsFilled} of ${this.questionsTotal}`};
  }

  getProgressPercent() {
    // One submitted page of four gives 25. The divisor 1 prevents NaN when there are no pages.
    const percent = (100 * (this.pagesFilled ?? 0)) / (this.pagesTotal || 1);
    return percent || (this.status === FlowStatus.VIEWED ? VIEWED_PERCENT : 0);
  }

  getActionsSorted() {
    // This sorts the held array itself, and returns undefined if there are no actions.
    return this.actions?.sort((a, b) => a.pageNumber - b.pageNumber);
  }

  cancelScheduleSend() {
    this.scheduledToBeSent = undefined;
  }

  getScheduledToBeSent() {
    // The store gets the record before the entity converts its fields, so the time can still be
    // text here.
    return this.scheduledToBeSent ? parseDate(this.scheduledToBeSent) : undefined;
  }

  /** The payments of a recurring invoice, each with its own copy of the file. */
  get sentInvoices() {
    return readRaw<SentInvoice[]>(rootStore.flowStore.getFlowById(this.id), 'sentInvoices');
  }

  set sentInvoices(sentInvoices) {
    rootStore.flowStore.createOrUpdate({id: this.id, sentInvoices});
  }

  getRegularPayments() {
    return (this.variables ?? [])
      .filter(({type}) => type === 'payment_variable')
      .map(({value}) => value as FlowPayment);
  }

  getRecurringPayments() {
    return this.sentInvoices ?? [];
  }

  getPayments(): FlowPayment[] {
    // Regular payments come first, so `getPaymentByInvoice` prefers them. The list is new but its
    // items are the held objects, which `updatePaymentByInvoice` relies on.
    return [...this.getRegularPayments(), ...this.getRecurringPayments()];
  }

  getTotalPayments() {
    return this.getPayments().length;
  }

  getPaymentByInvoice(invoiceId: string) {
    return this.getPayments().find(payment => payment.invoiceId === invoiceId);
  }

  isRecurring(invoiceId: string) {
    return this.getRecurringPayments().some(payment => payment.invoiceId === invoiceId);
  }

  /** Changes the payment in the flow store itself. */
  updatePaymentByInvoice({paymentInvoiceId, rawDataPayment}: {paymentInvoiceId: string; rawDataPayment: RawRecord}) {
    const payment = this.getPaymentByInvoice(paymentInvoiceId);
    if (!payment) throw new Error(`The file has no payment ${paymentInvoiceId}`);
    // For a recurring invoice the new keys go on the sent invoice and not on the value in its
    // variables. `getRecurringPaymentAndExtraData` lets them win.
    Object.assign(payment, toCamelCaseKeys(rawDataPayment));
  }

  getRecurringScheduleBlock() {
    return Object.values(this.blocks ?? {}).find(({type}) => type === 'recurring_schedule_block');
  }

  getPaymentAndExtraDataById(invoiceId: string) {
    return this.isRecurring(invoiceId)
      ? this.getRecurringPaymentAndExtraData(invoiceId)
      : this.getRegularPaymentAndExtraData(invoiceId);
  }

  getRegularPaymentAndExtraData(invoiceId: string) {
    const payments = this.getRegularPayments();
    const payment = payments.find(held => held.invoiceId === invoiceId);
    // Index 0 is accepted, so a plain falsy check isn't enough. An unknown invoice is reported
    // too.
    if (!payment?.paymentIndex && payment?.paymentIndex !== 0) reportOnce(`${payment?.id} ${invoiceId}`);
    // Index 3 stays 3, but 0 and a missing index both become 1.
    return {
      paymentContainer: {payment, paymentIndex: payment?.paymentIndex || 1, totalPayments: payments.length},
      eventName: this.project?.eventName,
      username: payment?.paymentPayerName,
    };
  }

  getRecurringPaymentAndExtraData(invoiceId: string) {
    const schedule = this.getRecurringScheduleBlock();
    const invoice = this.getRecurringPayments().find(held => held.invoiceId === invoiceId);
    // Leaves the copy of the file out of `details`, which are spread over the payment below.
    const {variables, blocks, pages, theme, ...details} = invoice ?? {};
    const value = paymentValue(Object.values(blocks ?? {}), variables);
    // `details` follows `value`, so the invoice's own id and status win. Three children in the
    // schedule give a total of 3; without a schedule it is 1.
    return {
      paymentContainer: {
        payment: {...value, ...details, recurringSchedule: schedule?.recurringSchedule},
        paymentIndex: value?.recurringPaymentNumber,
        totalPayments: schedule?.children?.length || 1,
      },
      eventName: this.project?.eventName,
      username: value?.paymentPayerName,
    };
  }
}

/**
 * Follows the first payment block to the variable connected to it, whose value is the payment.
 */
function paymentValue(blocks: FlowBlock[], variables: FlowVariable[] = []) {
  const block = blocks.find(({type}) => type === 'payment_block');
  const variable = variables.find(({variableId}) => variableId === block?.connectedVariableId);
  return variable?.value as FlowPayment | undefined;
}
