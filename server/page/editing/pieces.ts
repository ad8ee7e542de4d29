/*
 * Supplies the drafts of new blocks, with their children, for the builder to insert. A type is
 * looked up with pieceMaker, and the maker it returns builds the draft from the current edit; only
 * the contract uses the edit, to name its signers. Layout containers get their columns from a
 * separate table, which columnsOf also opens to other code. Drafts in both tables come from
 * functions, so each insertion gets new objects and editing one block can't change the next.
 */
import {firstClientOf} from '../../records/clients';
import type {BlockDraft} from './blockTree';
import type {Edit} from './Edit';

type PieceMaker = (edit: Edit) => BlockDraft;

const text = (html: string): BlockDraft => ({type: 'text_block', content: {html}});
const image = (): BlockDraft => ({type: 'image_block', content: {image: null}});
/**
 * Takes its children in order from top to bottom.
 */
export const column = (...children: BlockDraft[]): BlockDraft => ({type: 'column_block', children});

const titled = () => text('<h2></h2><p></p>');
const plain = () => text('<p></p>');

/** The columns of each layout. Their texts are empty, and only the builder shows placeholders in them. */
const layouts: Record<string, () => BlockDraft[]> = {
  TitleAndText: () => [column(titled())],
  IconAndText: () => [column({...image(), styles: {width: 48, alignment: 'center'}}, titled())],
  TwoColumnText: () => [column(titled()), column(titled())],
  TwoImages: () => [column(image()), column(image())],
  ImageAndText: () => [column(titled()), column(image())],
  LeftImageAndText: () => [column(image()), column(titled())],
  ImagesAndText: () => [column(image(), titled()), column(image(), titled())],
  ImageGrid: () => [column(image(), image()), column(image(), image())],
  ImageAndTextGrid: () => [column(image(), plain()), column(plain(), image())],
  Splash: () => [column(text('<h1 style="text-align: center"></h1>'))],
};

/**
 * The own-property check matters because the name comes in as plain text: a name such as toString
 * would otherwise be found on the object's prototype. Unknown layouts give undefined.
 */
export const columnsOf = (layoutType: string) =>
  Object.hasOwn(layouts, layoutType) ? layouts[layoutType]() : undefined;

/**
 * Has no check for unknown layouts, unlike columnsOf, so the name has to be a key of the table.
 * The false is_finished keeps other layouts on offer until recalculate finds content in the block.
 */
const layoutPiece = (layout_type: string): BlockDraft => ({
  type: 'container_block',
  content: {layout_type, composition_type: 'default', is_finished: false},
  children: layouts[layout_type](),
});

/**
 * Also used inside a new invoice, so a schedule starts with one payment either way.
 */
const schedulePiece = (): BlockDraft => ({
  type: 'payment_schedule_block',
  children: [{type: 'payment_block', content: {amount_calc_type: 'divide_equally', date_calc_type: 'date_sent'}}],
});

const makers: Record<string, PieceMaker> = {
  payment_schedule_block: schedulePiece,
  // The overlay offers templates. It is turned off in recalculate once the invoice has content.
  invoice_container_block: () => ({
    type: 'invoice_container_block',
    content: {invoice_type: 'scheduled', is_overlay_on: true},
    children: [
      {type: 'invoice_header_block', content: {title: 'Invoice'}},
      {type: 'services_block', content: {items: []}},
      {type: 'invoice_summary_block', content: {}},
      schedulePiece(),
    ],
  }),
  text_block: plain,
  image_block: image,
  spacer_block: () => ({type: 'spacer_block'}),
  container_block: () => layoutPiece('IconAndText'),
  contract_block: ({records, file, call: {caller}}) => {
    // A file may have no client yet. The signer then gets the placeholder id and name, and both
    // the signature entry and its block use that same id.
    const client = firstClientOf(records, file);
    const signers = [
      {signee_id: client?._id ?? 'client', full_name: client?.full_name ?? 'Client', is_client: true, signed_on: null},
      {signee_id: caller._id, full_name: caller.full_name, is_client: false, signed_on: null},
    ];
    return {
      type: 'contract_block',
      signatures: signers,
      content: {is_overlay_on: true},
      children: [
        {type: 'contract_html_block', content: {html: '', fields: []}},
        ...signers.map(({signee_id}) => ({type: 'signature_block', content: {signee_id}})),
      ],
    };
  },
};

/** The block in which clients pay an invoice. It is on a page of its own. */
export const payPiece: BlockDraft = {
  type: 'charge_container_block',
  content: {payment_method_types: ['credit_card', 'bank_account'], allow_gratuity: false, allow_autopay: false},
};

/**
 * Types without a maker give undefined. That includes the block of payPiece, which has no entry in
 * the table.
 */
export const pieceMaker = (type: string): PieceMaker | undefined =>
  Object.hasOwn(makers, type) ? makers[type] : undefined;
