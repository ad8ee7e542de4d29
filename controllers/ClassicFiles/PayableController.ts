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

type Change = Parameters<typeof storeChange>[1];
type IsHeld = (file: NonRealmWorkspaceFile) => boolean;

/** `isHeld` tells whether a file has what the member wants. */
const changeFile = (fileId: string, change: Change, isHeld: IsHeld) =>
  enqueue(fileId, () => storeChange(fileId, async () => ({...(await change()), _id: fileId}), isHeld));

/** Any pricing fields. When the answer gets lost, only `isHeld` can tell whether the file has them. */
async function updateProposal(fileId: string, fields: object, isHeld: IsHeld = () => false) {
  const file = await changeFile(fileId, () => WorkspaceFileService.updateProposal(fileId, fields), isHeld);
  return file.vendorProposal;
}

async function updateProposalAndSave(fileId: string, fields: object, isHeld?: IsHeld) {
  const proposal = await updateProposal(fileId, fields, isHeld);
  void AppEventBus.asyncEmit(EVENT.PAYABLE._ITEM_UPDATED, 'All changes autosaved');
  return proposal;
}

const updateAmount = (fileId: string, name: 'discount' | 'tax', amount: Amount | null, type: AmountType) =>
  updateProposalAndSave(
    fileId,
    {[name]: amount, [`${name}_type`]: type},
    ({vendorProposal: held}) =>
      Number(held?.[name] ?? 0) === Number(amount) && (!Number(amount) || held?.[`${name}Type`] === type),
  );

/** Named by older files where newer ones name none. */
const ALL_METHODS = 'all';

/** What proposals and invoices cost, and how they are paid. */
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

  updatePaymentMethodSettings: (fileId: string, method: string | null) =>
    changeFile(
      fileId,
      () => WorkspaceFileService.updateFilePaymentMethod(fileId, method),
      ({acceptedPaymentMethod}) => (acceptedPaymentMethod ?? ALL_METHODS) === (method ?? ALL_METHODS),
    ),
  updateGratuitySettings: (fileId: string, isAllowed: boolean) =>
    changeFile(
      fileId,
      () => WorkspaceFileService.updateGratuitySettings(fileId, isAllowed),
      ({allowGratuity}) => Boolean(allowGratuity) === isAllowed,
    ),
  /** Clients who have agreed already are not asked again. */
  updateAutoPaymentSettings: (fileId: string, isEnabled: boolean) =>
    enqueue(fileId, async () => {
      const isHeld = (file?: NonRealmWorkspaceFile) => file?.isAutoPaymentEnabled() === isEnabled;
      if (isHeld(await knownFile(fileId))) return;
      const status = isEnabled ? 'pending_approval' : 'inactive';
      await storeChange(fileId, () => WorkspaceFileService.updateAutoPaymentSetting(fileId, status), isHeld);
    }),

  getRefundDataDetails: async (companyId: string, fileId: string, paymentId: string) =>
    toCamelCaseKeys(await CompanyService.getRefundDate(companyId, fileId, paymentId)),

  updateProposal,
  updateProposalAndSave,

  /** What the tax would come to. Only the server knows which items are taxed. */
  calculateTax: async (fileId: string, tax: Amount, type: AmountType) =>
    (await WorkspaceFileService.calculateTax(fileId, tax, type)).result,
  updateTax: (fileId: string, {tax, taxType}: {tax: Amount; taxType: AmountType}) =>
    updateAmount(fileId, 'tax', tax, taxType),
  updateDiscount: (fileId: string, {discount, discountType}: {discount: Amount | null; discountType: AmountType}) =>
    updateAmount(fileId, 'discount', discount, discountType),
};
