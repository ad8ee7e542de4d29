/*
 * Builds the pages of a smart file from plain data such as items, payments and signatures. Each
 * page function returns a draft in which blocks are nested and have no ids. `makeRevision` then
 * flattens all drafts into one revision, where blocks refer to their page and children by id.
 * Variables travel beside the blocks and are tied to them by `connected_variable_id`, so both
 * sides must form that id in the same way.
 */
import type {PaymentRule} from './invoices';
import {type Item, totalOf} from './items';
import type {Payment} from './payments';
import type {Block, Revision, Signature, Variable} from './smartFiles';

/**
 * Children are whole drafts here, but a list of ids in a finished block.
 */
export type BlockDraft = Pick<Block, 'type'> &
  Partial<Omit<Block, 'block_id' | 'page_id' | 'children'>> & {children?: BlockDraft[]};

/** A page whose blocks have no ids yet. `makeRevision` adds them. */
export type PageDraft = {
  title: string;
  pieces: BlockDraft[];
  /**
   * Values that the page's blocks refer to, such as payments and answers. A block finds its value
   * just by the id, so each connected block needs its variable here.
   */
  variables?: Variable[];
  questions?: Revision['questions'];
  is_submitted?: boolean;
};

export const text = (html: string): BlockDraft => ({type: 'text_block', content: {html}});

export const textPage = (title: string, words: string, picture?: string): PageDraft => ({
  title,
  pieces: [
    ...(picture ? [{type: 'image_block', content: {cloudinary_public_id: picture}}] : []),
    text(`<h1>${title}</h1><p>${words}</p>`),
  ],
});

/**
 * Each signature gets a signature block with the same `signee_id`, which is the link between a
 * signer and their place on the page. The page counts as submitted once everybody has signed. The
 * check of the length is needed because `every` is true for an empty list.
 */
export const contractPage = (
  signatures: Signature[],
  first_line = 'This contract is made between us.',
  terms = '<p>We will photograph your event. You agree to make each payment by its due date.</p>',
  fields?: object[],
): PageDraft => ({
  title: 'Contract',
  pieces: [
    {
      type: 'contract_block',
      signatures,
      children: [
        {
          type: 'contract_html_block',
          content: {html: `<p>${first_line}</p>${terms}`, fields},
        },
        ...signatures.map(({signee_id}): BlockDraft => ({type: 'signature_block', content: {signee_id}})),
      ],
    },
  ],
  is_submitted: signatures.length > 0 && signatures.every(({signed_on}) => signed_on),
});

/**
 * The id is derived from the payment's, so `paymentPiece` can refer to the variable without seeing
 * it. If one of the two forms changes, the other has to follow, or the page loses its payments.
 */
export const variableOf = (payment: Payment): Variable => ({
  variable_id: `payment-${payment._id}`,
  type: 'payment_variable',
  value: payment,
});

/**
 * Without a rule, the present amount is written down as a fixed one, so a payment of 50 gets a
 * `fixed_amount` of 50.
 */
export const paymentPiece = (payment: Payment, rule?: PaymentRule): BlockDraft => ({
  type: 'payment_block',
  connected_variable_id: `payment-${payment._id}`,
  content: rule ?? {amount_calc_type: 'fixed', fixed_amount: payment.amount, date_calc_type: 'fixed'},
});

/** A payment without a rule of its own keeps its amount and its day. */
export const invoicePage = (items: Item[], payments: Payment[], rules: PaymentRule[] = []): PageDraft => ({
  title: 'Invoice',
  pieces: [
    {
      type: 'invoice_container_block',
      content: {invoice_type: 'scheduled'},
      children: [
        {type: 'invoice_header_block', content: {title: 'Invoice'}},
        {type: 'services_block', content: {items: items.map((item, index) => ({...item, order: index + 1}))}},
        {type: 'invoice_summary_block', content: {sub_total: totalOf(items), grand_total: totalOf(items)}},
        {
          type: 'payment_schedule_block',
          children: payments.map((payment, index) => paymentPiece(payment, rules[index])),
        },
      ],
    },
  ],
  variables: payments.map(variableOf),
  is_submitted: payments.length > 0 && payments.every(({is_paid}) => is_paid),
});

/** A page with a recurring invoice. Its payments are stored in the file's `recurring_payments`. */
export const recurringPage = (items: Item[], times: number, unit: 'monthly' | 'weekly' = 'monthly'): PageDraft => ({
  title: unit === 'monthly' ? 'Monthly payments' : 'Weekly payments',
  pieces: [
    {type: 'services_block', content: {items}},
    {
      type: 'recurring_schedule_block',
      content: {invoice_type: 'recurring', repetition_unit_type: unit},
      recurring_schedule: {repetition_unit_type: unit, repetition_count: times, is_canceled: false},
      children: Array.from({length: times}, () => ({type: 'payment_block'})),
    },
  ],
});

/**
 * The payment block inside the container is what makes this page a task of its own in `actionsOf`.
 */
export const paymentPage = (payment: Payment): PageDraft => ({
  title: 'Payment',
  pieces: [{type: 'charge_container_block', children: [paymentPiece(payment)]}],
  variables: [variableOf(payment)],
  is_submitted: payment.is_paid,
});

/**
 * A date in `chosen_on` means that the first item was chosen, so `items` mustn't be empty then.
 * Without a date nothing is chosen and the page is still open.
 */
export const servicesPage = (items: Item[], chosen_on: string | null = null): PageDraft => ({
  title: 'Services',
  pieces: [{type: 'services_selection_block', chosen_on, content: {items, chosen: chosen_on ? [items[0]._id] : []}}],
  is_submitted: chosen_on !== null,
});

export const schedulerPage = (session_name: string, chosen_on: string | null = null): PageDraft => ({
  title: 'Pick a time',
  pieces: [{type: 'schedule_container_block', chosen_on, content: {session_name}}],
  is_submitted: chosen_on !== null,
});

/**
 * The keys of `answers` are the questions. A null value is kept as it is, and `is_submitted` isn't
 * derived from the answers, so the caller decides it.
 */
export function questionsPage(title: string, answers: Record<string, string | null>, is_submitted = false): PageDraft {
  // The ids consist of the title and the position, such as `answer-Details-0` for the first
  // question of a page called Details. Two such pages in one file therefore need different titles.
  const rows = Object.entries(answers).map(([question, value], index) => ({
    question,
    variable: {variable_id: `answer-${title}-${index}`, type: 'text_variable', value},
  }));
  // Each question appears as a block, as a variable and in the list of questions, and all three
  // share the variable's id.
  return {
    title,
    pieces: rows.map(({question, variable}) => ({
      type: 'question_block',
      connected_variable_id: variable.variable_id,
      content: {question},
    })),
    variables: rows.map(({variable}) => variable),
    questions: rows.map(({question, variable}) => ({connected_variable_id: variable.variable_id, title: question})),
    is_submitted,
  };
}

/** Builds a revision from pages, and gives each block an id that is unique in the file. */
export function makeRevision(drafts: PageDraft[]): Revision {
  // One list for all pages. Its length serves as the counter, which is why ids are unique in the
  // whole file and not just on a page.
  const blocks: Block[] = [];
  // Adds a block and everything inside it, parents before children, and returns the id for the
  // parent's list.
  const place = (page_id: string, {children = [], ...piece}: BlockDraft): string => {
    const block: Block = {block_id: `block-${blocks.length + 1}`, page_id, children: [], ...piece};
    // The block has to be in the list before its children are placed, or the first child would get
    // the same id. A contract with a text and one signature becomes block-1 with the children
    // block-2 and block-3.
    blocks.push(block);
    block.children = children.map(child => place(page_id, child));
    return block.block_id;
  };
  const pages = drafts.map(({title, pieces, is_submitted = false}, index) => {
    const page_id = `page-${index + 1}`;
    // The ids returned for the outermost blocks aren't needed, since `page_id` already ties them
    // to the page.
    for (const piece of pieces) place(page_id, piece);
    return {page_id, title, order: index + 1, is_submitted};
  });
  // Variables and questions of all pages end up in common lists without a page, so their ids must
  // differ across the whole file.
  return {
    pages,
    blocks,
    variables: drafts.flatMap(({variables = []}) => variables),
    questions: drafts.flatMap(({questions = []}) => questions),
  };
}
