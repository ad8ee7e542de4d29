/*
 * Packs invoice edits into event names with data, and returns what `command` makes of them. Texts
 * of service items are Base64-encoded on the way. If encoding throws, the plain text goes out
 * instead, so an unusual character doesn't stop the command.
 */
import {TBlockType} from '@/constants/BlockEnums';
import {InvoiceHiddenTypes} from '@/constants/InvoiceEnums';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {Log} from '@/core/Log';
import {StringUtil} from '@/core/StringUtil';
import type {PageRecord} from '../pendingChanges';
import {command} from './command';

const {ACTIONS_NAME, OUTBOUND} = WEBVIEW_API.FLOW;

/**
 * The index signature lets fields that aren't named here travel along unchanged. Only the three
 * named texts get encoded.
 */
export type ServiceItem = {
  readonly name?: string;
  readonly project_name?: string;
  readonly description?: string;
  readonly [key: string]: unknown;
};

/**
 * Percent-encoding comes first because it leaves only ASCII, which `btoa` accepts: 'é' becomes
 * '%C3%A9' and then 'JUMzJUE5'. A lone surrogate makes `encodeURIComponent` throw.
 */
const encoded = (text = '') => btoa(encodeURIComponent(text));

/** An item whose texts aren't valid Unicode is sent unencoded. */
function encodedItem(item: ServiceItem): ServiceItem {
  const {description, project_name, name} = item;
  try {
    // The spread has to come first, so that the encoded texts replace the plain ones. A missing
    // `name` or `project_name` is sent as an empty string.
    return {
      ...item,
      description: encoded(StringUtil.addEscapeCharToNewLine(description)),
      project_name: encoded(project_name),
      name: encoded(name),
    };
  } catch {
    const texts = {description, project_name, name};
    Log.log('invoiceServicesCreateFromExiting unable to encode base64 - invalid string', texts);
    // One invalid text leaves all three unencoded, so an item never mixes both forms.
    return item;
  }
}

/** `btoa` only accepts Latin characters, so all other names are sent unencoded. */
function encodedName(name: string) {
  try {
    // There is no percent-encoding here, unlike in `encoded`. 'é' has code 233 and passes, while
    // '€' has code 8364, above the limit of 255, and throws.
    return btoa(name);
  } catch {
    Log.log('invoiceServicesCreateNew  unable to encode base64 - invalid string', name);
    return name;
  }
}

export const invoiceCommands = {
  // Can serve as the `command` of `sendChange`, which passes the whole block including unconfirmed
  // changes.
  updateInvoiceHeaderBlock: (block: PageRecord) => command(ACTIONS_NAME._UPDATE_INVOICE_HEADER_BLOCK, {block}),
  updateInvoiceAppearanceColumnsBlock: (block: PageRecord) =>
    command(ACTIONS_NAME._UPDATE_INVOICE_APPEARANCE_COLUMNS_BLOCK, {block}),
  /** Only the fields in `places` are saved, because a colleague may have changed the others. */
  updateInvoiceAppearanceSummaryBlock: (
    block: PageRecord,
    places: string[],
    origin?: string,
    serviceItemBlockId?: string,
  ) => command(ACTIONS_NAME._UPDATE_INVOICE_APPEARANCE_SUMMARY_BLOCK, {block, places, origin, serviceItemBlockId}),
  updateChargeBlock: (
    key: 'allow_autopay' | 'allow_gratuity' | 'payment_method_types',
    value: boolean | readonly string[],
    origin: string = TBlockType.PaymentBlock,
  ) => command(ACTIONS_NAME._UPDATE_CHARGE_BLOCK, {key, value, origin}),
  updateInvoiceServiceTaxes: (blockId: string, taxId: string, value: boolean) =>
    command(OUTBOUND.INVOICE._ON_UPDATE_TAX, {blockId, taxId, value}),
  // The page gets a boolean instead of the type: every value except `ServiceQuantityAndPrice`
  // gives `false`.
  goToInvoiceDisplay: (hiddenType: string) =>
    command(OUTBOUND.INVOICE._GO_TO_INVOICE_DISPLAY, {
      isInput: hiddenType === InvoiceHiddenTypes.ServiceQuantityAndPrice,
    }),

  onInvoiceReorderItem: ({block_id, order}: {block_id: string; order: number}) =>
    command(ACTIONS_NAME._ON_REORDER_ITEM, {blockId: block_id, order}),
  deleteServiceItemClicked: (blockId: string) => command(ACTIONS_NAME._DELETE_BLOCK, {blockId}),
  invoiceServicesCreateNew: (name: string, blockId: string) =>
    command(OUTBOUND.INVOICE._INVOICE_SERVICES_CREATE_NEW, {name: encodedName(name), blockId}),
  invoiceServicesCreateFromExiting: (item: ServiceItem, blockId: string) =>
    command(OUTBOUND.INVOICE._INVOICE_SERVICES_CREATE_FROM_EXISTING, {item: encodedItem(item), blockId}),
  /** The page chose `eventName` when it opened the selection. */
  updateSmartFileSelect: (eventName: string, blockId: string, unit: object) => command(eventName, {blockId, unit}),
};
