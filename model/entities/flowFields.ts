/*
 * Describes the shape of a smart file and how its fields are filled from a server record. The
 * types cover the content, meaning variables, blocks, pages and theme, and the table below them
 * covers the record itself. Most content types leave their keys optional, so readers have to
 * expect gaps.
 */
import type {FlowStatus} from '@/constants/FlowStatus';
import {parseDate} from '@/core/date/parseDate';
import {always, derived, parts, whenPresent} from './base/fields';
import type {KeyValue} from './KeyValueString';
import type {NonRealmAction} from './NonRealmAction';
import {NonRealmActionManager} from './NonRealmActionManager';

/**
 * Further keys are allowed but typed as unknown, so they have to be narrowed before use. A
 * `paymentIndex` of 1 means the first payment, which is at position 0 in an array.
 */
export type FlowPayment = {
  invoiceId: string;
  /** Counted from 1. */
  paymentIndex?: number;
  paymentPayerName?: string;
  recurringPaymentNumber?: number;
  [name: string]: unknown;
};

/**
 * `value` can be missing, and its type isn't tied to `type` by the compiler.
 */
export type FlowVariable = {variableId: string; type: string; value?: unknown};
/**
 * `connectedVariableId` is optional, so not every block leads to a variable.
 */
export type FlowBlock = {
  type: string;
  connectedVariableId?: string;
  children?: unknown[];
  recurringSchedule?: unknown;
  [name: string]: unknown;
};
/**
 * Blocks can be a list or an object of blocks by key. `Object.values` works for both, but array
 * methods such as `map` don't.
 */
type Blocks = FlowBlock[] | Record<string, FlowBlock>;
type Content = {variables?: FlowVariable[]; blocks?: Blocks; pages?: unknown[]; theme?: unknown};
/** A payment of a recurring invoice, with the copy of the file that the client got for it. */
export type SentInvoice = Content & {invoiceId: string; [name: string]: unknown};

/**
 * Each key can be missing or null, so a check for undefined alone isn't enough.
 */
type Thumbnail = {
  cloudinaryPublicId?: string | null;
  url?: string | null;
  originalUrl?: string | null;
  positionH?: number | null;
  positionW?: number | null;
  positionX?: number | null;
  positionY?: number | null;
};

type FlowConfiguration = {
  requireAuthentication?: boolean;
  defaultEmailTemplateId?: string | null;
  autoExpiration?: Record<string, unknown> | null;
  [name: string]: unknown;
};

/**
 * `isPublished` goes through `Boolean`, so a missing value counts as false. `scheduledToBeSent`
 * becomes undefined for a null, missing or empty text.
 */
export const flowFields = {
  id: always<string>(),
  title: always<string>(),
  status: always<FlowStatus>(),
  companyId: always<string>(),
  expired: always<boolean>(),
  isPublished: always({as: Boolean}),
  flowUrl: always<string>(),
  project: always<{eventName?: string}>(),
  variables: always<FlowVariable[]>(),
  scheduledToBeSent: always({as: (text?: string | null) => (text ? parseDate(text) : undefined)}),
  /** Set if the file has expired. */
  canceled: whenPresent<{canceledOn?: string} | null>(),
  firstPublishedAt: whenPresent<string | null>(),
  /** When the file was sent again after it had expired. */
  reopenedAt: whenPresent<string | null>(),
  configuration: whenPresent<FlowConfiguration | null>(),
  actionBlockTypes: whenPresent<string[]>(),
  flowType: whenPresent<string>(),
  smartFields: whenPresent<KeyValue<unknown>[]>(),
  thumbnailImage: whenPresent<Thumbnail | null>(),
  actions: parts<NonRealmAction>(() => NonRealmActionManager.instance),

  questionsTotal: derived<number>(),
  questionsFilled: derived<number>(),
  pagesTotal: derived<number>(),
  pagesFilled: derived<number>(),

  // Only the record in the flow store has these.
  workspaceId: derived<string>(),
  members: derived<{id: string}[]>(),
  blocks: derived<Blocks>(),
  pages: derived<unknown[]>(),
  theme: derived<unknown>(),
  invalid: derived<boolean>(),
};
