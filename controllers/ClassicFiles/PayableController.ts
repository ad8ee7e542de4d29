import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {inTurn} from '@/core/inTurn';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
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
import {getFileById, storeFile} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

type Answer = Parameters<typeof storeFile>[0];

const changeFile = (fileId: string, change: () => Promise<Answer>) =>
  inTurn(fileId, async () => storeFile({...(await change()), _id: fileId}));

async function updateProposalAndSave(fileId: string, changes: object) {
  const {vendorProposal} = await changeFile(fileId, () => WorkspaceFileService.updateProposal(fileId, changes));
  void AppEventBus.asyncEmit(EVENT.PAYABLE._ITEM_UPDATED, 'All changes autosaved');
  return vendorProposal;
}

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
    changeFile(fileId, () => WorkspaceFileService.updateFilePaymentMethod(fileId, method)),
  updateGratuitySettings: (fileId: string, isAllowed: boolean) =>
    changeFile(fileId, () => WorkspaceFileService.updateGratuitySettings(fileId, isAllowed)),
  /** Clients who have agreed already are not asked again. */
  updateAutoPaymentSettings: (fileId: string, isEnabled: boolean) =>
    inTurn(fileId, async () => {
      if (getFileById(fileId)?.isAutoPaymentEnabled() === isEnabled) return;
      const status = isEnabled ? 'pending_approval' : 'inactive';
      storeFile(await WorkspaceFileService.updateAutoPaymentSetting(fileId, status));
    }),

  getRefundDataDetails: async (companyId: string, fileId: string, paymentId: string) =>
    toCamelCaseKeys(await CompanyService.getRefundDate(companyId, fileId, paymentId)),

  /** What the tax would come to. Only the server knows which items are taxed. */
  calculateTax: async (fileId: string, tax: Amount, type: AmountType) =>
    (await WorkspaceFileService.calculateTax(fileId, tax, type)).result,
  updateTax: (fileId: string, {tax, taxType: tax_type}: {tax: Amount; taxType: AmountType}) =>
    updateProposalAndSave(fileId, {tax, tax_type}),
  updateDiscount: (
    fileId: string,
    {discount, discountType: discount_type}: {discount: Amount | null; discountType: AmountType},
  ) => updateProposalAndSave(fileId, {discount, discount_type}),
};
