import {day} from '../days';
import {newId} from '../storage/ids';
import type {Records} from '../storage/Records';
import {beginningOn} from './dueDates';
import {datesOf} from './fileDates';
import {bill, invoiceIn, plannedPayment, recalculateInvoice} from './invoices';
import {newPayment, type Payment} from './payments';
import {assignSigners} from './signers';
import type {Block, Booking, Revision, SmartFile, Variable} from './smartFiles';
import type {User} from './users';

type Given = Pick<SmartFile, 'title' | 'company_id'> & Partial<SmartFile>;

export const newSmartFile = (given: Given): SmartFile => ({
  _id: newId(),
  workspace_id: null,
  flow_type: 'flow',
  status: 'draft',
  created_at: new Date().toISOString(),
  first_published_at: null,
  shared_at: null,
  scheduled_to_be_sent: null,
  pages: [{page_id: 'page-1', title: 'Page 1', order: 1, is_submitted: false}],
  blocks: [],
  variables: [],
  questions: [],
  recurring_payments: [],
  theme: {styles: {accent_color: '#5E30E3'}},
  thumbnail_image: null,
  configuration: {require_authentication: false, default_email_template_id: null},
  canceled: null,
  folder_id: null,
  starred: false,
  usage_count: 0,
  ...given,
});

function unpaidCopy({amount, due_date, date_calc_info, payment_index, ...payment}: Payment) {
  const {is_recurring_payment, recurring_payment_number} = payment;
  return newPayment({
    amount,
    due_date,
    date_calc_info,
    payment_index,
    ...(is_recurring_payment && {is_recurring_payment, recurring_payment_number}),
  });
}

export function blankVariable(variable: Variable): Variable {
  if (variable.type === 'schedule_container_variable') {
    return {...variable, value: {...(variable.value as Booking), status: 'default', date_time_start: null}};
  }
  if (variable.type !== 'payment_variable') return {...variable, value: null};
  return {...variable, value: {...unpaidCopy(variable.value as Payment), sent_on: null}};
}

function blankContent({set_amount, ...content}: NonNullable<Block['content']>) {
  return {
    ...content,
    ...(Array.isArray(content.fields) && {fields: content.fields.map(({value, ...field}) => field)}),
    ...(content.completed_on !== undefined && {completed_on: null}),
  };
}

export const blankBlock = ({as_signed, ...block}: Block): Block => ({
  ...block,
  ...(block.signatures && {
    signatures: block.signatures.map(({value, value_type, was_signed, ...signature}) => ({
      ...signature,
      signed_on: null,
    })),
  }),
  ...(block.content && {content: blankContent(block.content)}),
  ...('chosen_on' in block && {chosen_on: null}),
});

type Copied = Revision & Pick<SmartFile, 'recurring_payments'>;

/**
 * Clears the values of a contract's fields, because they are about another project and its client. Only fields about
 * the company keep theirs. The member's custom fields aren't filled in automatically, so the member has to fill them in
 * again, or the client if it was the client's field.
 */
function forgetProject({content}: Block) {
  if (!Array.isArray(content?.fields)) return;
  content.fields = content.fields.map(field => {
    if (field.category === 'company') return field;
    const isOwn = field.category === 'custom' && field.default_value && field.fill_type !== 'client_required';
    return {...field, default_value: '', ...(isOwn && {fill_type: 'vendor_required'})};
  });
}

/** Removes fixed due dates that have passed from a copy. */
export function forgetPassedDays(copy: Revision, blocks = copy.blocks) {
  for (const block of blocks) {
    const {rule, payment} = plannedPayment(copy, block) ?? {};
    if (!payment || ![undefined, 'fixed'].includes(rule?.date_calc_type)) continue;
    if ((rule?.fixed_date ?? payment.due_date ?? day(0)) >= day(0)) continue;
    block.content = {...block.content, fixed_date: undefined};
    payment.due_date = null;
  }
}

/** A copy of the pages and recurring payments, without anything that a client has filled in, chosen, signed or paid. */
export const blankCopy = ({pages, blocks, variables, questions, recurring_payments}: Copied): Copied => ({
  pages: pages.map(page => ({...page, is_submitted: false})),
  blocks: blocks.map(blankBlock),
  variables: variables.map(blankVariable),
  questions,
  recurring_payments: beginningOn(day(0), recurring_payments.map(unpaidCopy)),
});

/**
 * Like `blankCopy`, but with the signers, fields and due dates of the file's project. Without a project, the copy is a
 * template for no particular client. Text that was typed in a template stays in copies of it.
 */
export function copyFor(
  records: Records,
  file: Pick<SmartFile, 'workspace_id'>,
  member: User,
  source: Copied & Pick<SmartFile, 'workspace_id'>,
) {
  const copy = blankCopy(source);
  forgetPassedDays(copy);
  const isForOthers = source.workspace_id && source.workspace_id !== file.workspace_id;
  if (isForOthers) copy.blocks.forEach(forgetProject);
  for (const block of copy.blocks) if (block.signatures) assignSigners(records, file, copy.blocks, block, member);
  const {header} = invoiceIn(copy);
  if (header && isForOthers) header.content = {...header.content, po: undefined};
  bill(copy, undefined);
  recalculateInvoice(copy, datesOf(records, {...file, first_published_at: null}));
  return copy;
}
