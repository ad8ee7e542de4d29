import {HTTPMethods} from '@/constants/HTTPMethods';
import {api} from '@/core/api';
import {NetworkController} from '@/core/NetworkController';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';

type FileAnswer = RawRecord & {_id: string};
type InFile = {fileId: string};
export type PaymentPlace = InFile & {paymentId: string};
export type PackagePlace = InFile & {packageId: string};
/** Without a package: an item that stands by itself. */
export type ItemPlace = InFile & {packageId?: string; serviceId: string};

const file = (id: string) => `workspace_files/${pathSegment(id)}`;
const payment = ({fileId, paymentId}: PaymentPlace) => `${file(fileId)}/payments/${pathSegment(paymentId)}`;
const packageOf = ({fileId, packageId}: PackagePlace) => `${file(fileId)}/proposal/packages/${pathSegment(packageId)}`;
const item = ({fileId, packageId, serviceId}: ItemPlace) =>
  `${packageId ? packageOf({fileId, packageId}) : `${file(fileId)}/proposal`}/services/${pathSegment(serviceId)}`;
const templates = (companyId: string) => `companies/${pathSegment(companyId)}/templates`;

/** The calls about classic files. Most answer with the whole file. Every method is async, so that a wrong id rejects. */
export const WorkspaceFileService = {
  createFileInWorkspace: async (workspaceId: string, params: object) =>
    api.post<FileAnswer>(`workspaces/${pathSegment(workspaceId)}/workspace_files`, params),
  createExampleProposal: async (userId: string) =>
    api.post(`users/${pathSegment(userId)}/create_example_proposal`, {on_creation: false}),
  getWorkspaceFile: async (fileId: string) => api.get<FileAnswer>(file(fileId)),
  /** A page in HTML. */
  getWorkspaceFilePrintView: async (fileId: string, version = 'all') =>
    NetworkController.authenticatedRequest(`/api/v2/${file(fileId)}/print/${pathSegment(version)}`, HTTPMethods._GET),
  updateFileDetails: async (fileId: string, changes: object) => api.put<FileAnswer>(file(fileId), changes),
  updateClientNotes: async (fileId: string, enable_client_notes: boolean) =>
    api.put<FileAnswer>(`${file(fileId)}/client_notes`, {enable_client_notes}),
  updateClientSignatorie: async (fileId: string, signee_id: string) =>
    api.post<FileAnswer>(`${file(fileId)}/agreement/signature`, {signee_id}),
  sendFileEmailPreview: async (fileId: string) => api.post(`${file(fileId)}/email_preview`),

  createDraft: async (fileId: string) => api.post<FileAnswer>(`${file(fileId)}/draft`),
  discardDraft: async (fileId: string) => api.delete<FileAnswer>(`${file(fileId)}/draft`),
  getWorkspaceFileVersion: async (fileId: string, version: number) =>
    api.get<FileAnswer>(`${file(fileId)}/versions/${pathSegment(String(version))}`),

  setFileAsExpired: async (fileId: string) => api.put<FileAnswer>(`${file(fileId)}/block`),
  setFileAsNotExpired: async (fileId: string) => api.put<FileAnswer>(`${file(fileId)}/unblock`),
  updateAutoExpirationSetting: async (fileId: string, period: string) =>
    api.put<FileAnswer>(`${file(fileId)}/auto_expiration`, {auto_expiration: {period}}),
  removeAutoExpirationSetting: async (fileId: string) => api.delete<FileAnswer>(`${file(fileId)}/auto_expiration`),

  saveQNFileTemplate: async (companyId: string, fileType: string, fileId: string, title: string) =>
    api.post<FileAnswer>(`${templates(companyId)}/${pathSegment(fileType)}`, {workspace_id: fileId, title}),
  saveBrochureTemplate: async (companyId: string, template_type: string, fileId: string, title: string) =>
    api.post<FileAnswer>(templates(companyId), {
      origin_model_id: fileId,
      origin_model_type: 'file',
      template_type,
      title,
    }),

  updateFileCoverImage: async (fileId: string, image: object) => api.put<FileAnswer>(`${file(fileId)}/image`, image),
  saveIcon: async (fileId: string, image: object) => api.put<FileAnswer>(`${file(fileId)}/icon`, image),
  deleteIcon: async (fileId: string, iconId?: string) => api.delete<FileAnswer>(`${file(fileId)}/icon`, {_id: iconId}),

  createPackage: async (place: PackagePlace) => api.post<FileAnswer>(packageOf(place)),
  updatePackage: async (place: PackagePlace, changes: object) => api.put<FileAnswer>(packageOf(place), changes),
  deletePackage: async ({fileId, packageId}: PackagePlace) =>
    api.delete<FileAnswer>(`${file(fileId)}/package/${pathSegment(packageId)}`),

  createPackageService: async (fileId: string) =>
    api.post<FileAnswer>(`${file(fileId)}/proposal/services?name=&price=0`),
  updatePackageService: async (place: ItemPlace, changes: object) => api.put<FileAnswer>(item(place), changes),
  deleteService: async (place: ItemPlace) => api.delete<FileAnswer>(item(place)),
  updatePackageServiceImage: async (place: ItemPlace, image: object) =>
    api.put<FileAnswer>(`${item(place)}/image`, {image}),
  deletePackageServiceImage: async (place: ItemPlace) => api.delete<FileAnswer>(`${item(place)}/image`),

  calculateTax: async (fileId: string, tax: number | string, tax_type: string) =>
    api.get<{result: number}>(`${file(fileId)}/proposal/tax`, {tax_type, tax, tax_or_svc: 'tax'}),
  updateProposal: async (fileId: string, changes: object) => api.put<FileAnswer>(`${file(fileId)}/proposal`, changes),

  createPayment: async (fileId: string) => api.post<FileAnswer>(`${file(fileId)}/payments`),
  updatePayment: async (place: PaymentPlace, changes: object) => api.put<FileAnswer>(payment(place), changes),
  updateRefundForMarkAsPaid: async (place: PaymentPlace, refunded_amount: number) =>
    api.put<FileAnswer>(`${payment(place)}/refund`, {refunded_amount}),
  deletePayment: async (place: PaymentPlace) => api.delete<FileAnswer>(payment(place)),
  sendPaymentReminder: async (place: PaymentPlace) => api.post<FileAnswer>(`${payment(place)}/reminders`),
  claimInstantDeposit: async (place: PaymentPlace, use_instant_payout: boolean, source: string) =>
    api.put<FileAnswer>(`${payment(place)}/instant_payout`, {
      use_instant_payout,
      use_instant_payout_set_source: source,
    }),

  updateFilePaymentMethod: async (fileId: string, accepted_payment_method: string | null) =>
    api.put<FileAnswer>(`${file(fileId)}/accepted_payment_method`, {accepted_payment_method}),
  updateGratuitySettings: async (fileId: string, allow_gratuity: boolean) =>
    api.put<FileAnswer>(`${file(fileId)}/allow_gratuity`, {allow_gratuity}),
  updateAutoPaymentSetting: async (fileId: string, status: string) =>
    api.put<FileAnswer>(`${file(fileId)}/update_auto_payment`, {status}),
};

export const ImageService = {
  updateImage: async (imageId: string, image: object) =>
    api.put<FileAnswer[]>(`images/${pathSegment(imageId)}`, {...image, _id: imageId}),
};
