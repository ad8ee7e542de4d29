import {OWN_ORIGIN} from '../http/ownOrigin';
import type {Records} from '../storage/Records';
import {expiredOn, hasClientSignedOrPaid} from './expiration';
import {folders} from './folders';
import {type Payment, paymentResponse, paymentStatus} from './payments';
import {isOpen} from './progress';
import {projects} from './projects';
import {actionBlockTypesOf, actionsOf} from './smartFileActions';
import {type Page, type Revision, revisionOf, type SmartFile, type Variable} from './smartFiles';

const withPaymentState = (variable: Variable): Variable =>
  variable.type === 'payment_variable' ? {...variable, value: paymentResponse(variable.value as Payment)} : variable;

/** Recurring payments are invoiced a week before they are due. */
export const isInvoiced = (payment: Payment) => !['UNPAID', 'CANCELED'].includes(paymentStatus(payment));

/** A recurring payment in the form of a small smart file. */
function invoiceOf(payment: Payment, {pages}: Revision) {
  const value = paymentResponse(payment);
  return {
    ...value,
    pages,
    theme: {},
    variables: [{variable_id: payment._id, type: 'payment_variable', value}],
    blocks: [{block_id: payment._id, type: 'payment_block', connected_variable_id: payment._id, children: []}],
  };
}

/**
 * Once a client has signed or paid, the file no longer expires automatically. The app shows an expiration date unless
 * `state` is "inactive".
 */
function configurationOf(file: SmartFile): SmartFile['configuration'] {
  const {auto_expiration, ...configuration} = file.configuration;
  if (!auto_expiration || file.canceled || !hasClientSignedOrPaid(file)) return file.configuration;
  return {...configuration, auto_expiration: {...auto_expiration, state: 'inactive'}};
}

/** Whether the app shows a page as completed. A page that is only read counts as completed once the whole file is. */
const isFilled = ({status}: SmartFile, revision: Revision, page: Page) =>
  status === 'completed' ? !isOpen(revision, page) : page.is_submitted;

export function smartFileResponse(records: Records, file: SmartFile, {isPublished = false} = {}) {
  const {published_revision, recurring_payments, taken_words, last_words, former_answers, ...rest} = file;
  const revision = revisionOf(file, isPublished);
  const expired_on = expiredOn(file);
  const project = records.get(projects, file.workspace_id ?? undefined);
  return {
    ...rest,
    ...revision,
    configuration: configurationOf(file),
    variables: revision.variables.map(withPaymentState),
    sent_invoices: recurring_payments.filter(isInvoiced).map(payment => invoiceOf(payment, revision)),
    pages_info: revision.pages.map(page => ({page_id: page.page_id, is_submitted: isFilled(file, revision, page)})),
    actions: actionsOf(revision, recurring_payments),
    action_block_types: actionBlockTypesOf(revision),
    expired: expired_on !== null,
    canceled: expired_on ? {canceled_on: expired_on} : null,
    is_published: file.first_published_at !== null,
    has_pending_changes: published_revision !== undefined,
    flow_url: file.first_published_at ? `${OWN_ORIGIN}/flow/${file._id}` : null,
    path: records.get(folders, file.folder_id ?? undefined)?.path ?? '',
    project: project ? {event_name: project.event.event_name} : {},
  };
}
