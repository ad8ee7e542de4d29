/*
 * Builds the commands for signatures and smart fields in a contract. Two helpers take the fixed
 * part of a command first and return the function that the app calls with the rest, so the
 * variants differ only in their constants.
 */
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {command} from './commands/command';

const {ACTIONS_NAME} = WEBVIEW_API.FLOW;

export const SmartFieldNames = {
  _FIELD: 'field',
  _PAYMENTS_RECAP: 'payments_recap',
  _SERVICES_RECAP: 'services_recap',
} as const;

export const SmartFieldTypes = {_INLINE: 'inline', _BLOCK: 'block'} as const;

type SignatureType = 'typed' | 'drawn';

/**
 * Without a `blockId` the command still has that key, with the value undefined.
 */
const updateSignature =
  (updateType: 'draft' | 'active') => (signature: string, signatureType: SignatureType, blockId?: string) =>
    command('update_signature', {signature, signatureType, blockId, updateType});

/**
 * `addPaymentsRecap('b1')` gives the data `{blockId: 'b1', smartFieldType: 'block', name:
 * 'payments_recap'}`.
 */
const addSmartField = (smartFieldType: string, name: string) => (blockId: string) =>
  command(ACTIONS_NAME._ADD_SMART_FIELD, {blockId, smartFieldType, name});

/** Commands for the contract in a smart file. */
export const SmartFieldWebActions = {
  showContract: () => command('open_contract'),
  closeContract: () => command('close_modal'),

  /** The member's signature in a draft of a contract, and in a contract that clients have already received. */
  updateSignatureDraft: updateSignature('draft'),
  updateSignatureActive: updateSignature('active'),

  addInlineSmartField: addSmartField(SmartFieldTypes._INLINE, SmartFieldNames._FIELD),
  addPaymentsRecap: addSmartField(SmartFieldTypes._BLOCK, SmartFieldNames._PAYMENTS_RECAP),
  addServicesRecap: addSmartField(SmartFieldTypes._BLOCK, SmartFieldNames._SERVICES_RECAP),
  // Takes a list, so one command can change several parameters of the same field.
  updateSmartField: (blockId: string, fieldId: string, dataToUpdate: {paramName: string; newValue: unknown}[]) =>
    command(ACTIONS_NAME._UPDATE_SMART_FIELD, {blockId, fieldId, dataToUpdate}),
};
