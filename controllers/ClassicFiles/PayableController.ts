/*
 * Gathers the calls that change the pricing of a classic file. Those for items, images and
 * payments are passed on as they are, while those for file-wide settings are built here. Most of
 * the latter go through `changeFile`, which queues the request under the file's id and gives it to
 * `storeChange` with a check for a lost response. Tax and discount take a longer path:
 * `updateAmount`, `updateProposalAndSave`, `updateProposal` and then `changeFile`.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {enqueue} from '@/core/enqueue';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {CompanyService} from '@/model/services/CompanyService';
import type {Amount, AmountType} from '@/stores/payables';
import {deleteServiceImage, selectServiceImage} from './itemImages';
import {
  createNewCustomItem,
  createNewPackage,
  deleteItem,
  getFileItems,
  updatePackage,
  updateService,
} from './payableItems';
import {createPayment, deletePayment, markAsPaid, updatePayment, updatePaymentDate} from './payablePlan';
import {knownFile, storeChange} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

/**
 * A change is a function, not a running request, so nothing is sent before its turn in the queue.
 * `changeFile` sets `_id` after spreading the response, so the given file id wins over one in the
 * response.
 */
type Change = Parameters<typeof storeChange>[1];
type IsHeld = (file: NonRealmWorkspaceFile) => boolean;

/** `isHeld` returns whether the file already has this change, in case the response got lost. */
const changeFile = (fileId: string, change: Change, isHeld: IsHeld) =>
  enqueue(fileId, () => storeChange(fileId, async () => ({...(await change()), _id: fileId}), isHeld));

/** Changes any pricing fields. Without `isHeld`, a lost response counts as a failure. */
async function updateProposal(fileId: string, fields: object, isHeld: IsHeld = () => false) {
  const file = await changeFile(fileId, () => WorkspaceFileService.updateProposal(fileId, fields), isHeld);
  return file.vendorProposal;
}

/**
 * If the save rejects, the `await` leaves this function and no "autosaved" message is emitted.
 */
async function updateProposalAndSave(fileId: string, fields: object, isHeld?: IsHeld) {
  const proposal = await updateProposal(fileId, fields, isHeld);
  // The caller gets the proposal without waiting for the listeners of this event.
  void AppEventBus.asyncEmit(EVENT.PAYABLE._ITEM_UPDATED, 'All changes autosaved');
  return proposal;
}

/**
 * The check compares numbers, so a discount of `null` matches a file that has none: both become 0,
 * and the type is then ignored. For a value of 10 the type must match as well, since 10 of one
 * type is not 10 of the other.
 */
const updateAmount = (fileId: string, name: 'discount' | 'tax', amount: Amount | null, type: AmountType) =>
  updateProposalAndSave(
    fileId,
    {[name]: amount, [`${name}_type`]: type},
    ({vendorProposal: held}) =>
      Number(held?.[name] ?? 0) === Number(amount) && (!Number(amount) || held?.[`${name}Type`] === type),
  );

/** Older files store this value if all payment methods are accepted. Newer files store null. */
const ALL_METHODS = 'all';

export const PayableController = {
  getFileItems,
  createNewCustomItem,
  createNewPackage,
  updateService,
  updatePackage,
  deleteItem,
  selectServiceImage,
  deleteServiceImage,

  createPayment,
  updatePayment,
  updatePaymentDate,
  markAsPaid,
  deletePayment,

  // `null` and 'all' mean the same here, so a request for `null` counts as held by an older file
  // that stores 'all'.
  updatePaymentMethodSettings: (fileId: string, method: string | null) =>
    changeFile(
      fileId,
      () => WorkspaceFileService.updateFilePaymentMethod(fileId, method),
      ({acceptedPaymentMethod}) => (acceptedPaymentMethod ?? ALL_METHODS) === (method ?? ALL_METHODS),
    ),
  // A file without this field counts as not allowing gratuity.
  updateGratuitySettings: (fileId: string, isAllowed: boolean) =>
    changeFile(
      fileId,
      () => WorkspaceFileService.updateGratuitySettings(fileId, isAllowed),
      ({allowGratuity}) => Boolean(allowGratuity) === isAllowed,
    ),
  /** Sends no request if nothing changes: the server would ask clients again who have already agreed to auto-pay. */
  updateAutoPaymentSettings: (fileId: string, isEnabled: boolean) =>
    enqueue(fileId, async () => {
      // For an unknown file this compares `undefined` with a boolean, which is false, so the
      // request is sent.
      const isHeld = (file?: NonRealmWorkspaceFile) => file?.isAutoPaymentEnabled() === isEnabled;
      // The check runs inside the queue, after the earlier changes of this file. Before the queue,
      // switching on and quickly off again could compare with the old state and drop the second
      // change.
      if (isHeld(await knownFile(fileId))) return;
      const status = isEnabled ? 'pending_approval' : 'inactive';
      // This code already has its turn in the queue, so it calls `storeChange` directly instead of
      // `changeFile`, which would queue again.
      await storeChange(fileId, () => WorkspaceFileService.updateAutoPaymentSetting(fileId, status), isHeld);
    }),

  getRefundDataDetails: async (companyId: string, fileId: string, paymentId: string) =>
    toCamelCaseKeys(await CompanyService.getRefundDate(companyId, fileId, paymentId)),

  updateProposal,
  updateProposalAndSave,

  /** Returns the amount of a tax before it is saved. Only the server knows which items are taxed. */
  calculateTax: async (fileId: string, tax: Amount, type: AmountType) =>
    (await WorkspaceFileService.calculateTax(fileId, tax, type)).result,
  updateTax: (fileId: string, {tax, taxType}: {tax: Amount; taxType: AmountType}) =>
    updateAmount(fileId, 'tax', tax, taxType),
  updateDiscount: (fileId: string, {discount, discountType}: {discount: Amount | null; discountType: AmountType}) =>
    updateAmount(fileId, 'discount', discount, discountType),
};
