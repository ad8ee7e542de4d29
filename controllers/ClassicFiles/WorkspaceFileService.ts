/*
 * Turns ids and values into REST calls for classic files and hands back what `api` returns,
 * without catching errors or keeping state. The small path builders encode the ids they are given
 * with `pathSegment`, and the methods append the rest of the path, so a changed route is mostly a
 * change in one builder. Storing the returned file is left to the caller. The print view goes
 * through `NetworkController` instead of `api`, and therefore writes out the `/api/v2/` prefix
 * itself.
 */
import {HTTPMethods} from '@/constants/HTTPMethods';
import {api} from '@/core/api';
import {NetworkController} from '@/core/NetworkController';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';

type FileResponse = RawRecord & {_id: string};
type InFile = {fileId: string};
export type PaymentPlace = InFile & {paymentId: string};
export type PackagePlace = InFile & {packageId: string};
/** An item without `packageId` doesn't belong to a package. */
export type ItemPlace = InFile & {packageId?: string; serviceId: string};

/**
 * Relative on purpose, with neither a leading slash nor the API prefix, because `api` takes it in
 * this form while the print view puts `/api/v2/` in front.
 */
const file = (id: string) => `workspace_files/${pathSegment(id)}`;
const payment = ({fileId, paymentId}: PaymentPlace) => `${file(fileId)}/payments/${pathSegment(paymentId)}`;
const packageOf = ({fileId, packageId}: PackagePlace) => `${file(fileId)}/proposal/packages/${pathSegment(packageId)}`;
/**
 * With file `f1` and item `s1` this gives `workspace_files/f1/proposal/services/s1`. With package
 * `p1` as well it gives `workspace_files/f1/proposal/packages/p1/services/s1`. An item that moves
 * into a package is thus reached by another path, so the place must match where the item is now.
 */
const item = ({fileId, packageId, serviceId}: ItemPlace) =>
  `${packageId ? packageOf({fileId, packageId}) : `${file(fileId)}/proposal`}/services/${pathSegment(serviceId)}`;
const templates = (companyId: string) => `companies/${pathSegment(companyId)}/templates`;

/** Most requests return the whole file. All are async, so that an invalid id rejects instead of throwing. */
export const WorkspaceFileService = {
  createFileInWorkspace: async (workspaceId: string, params: object) =>
    api.post<FileResponse>(`workspaces/${pathSegment(workspaceId)}/workspace_files`, params),
  // The response has no declared type here, so callers can't rely on getting a file back.
  createExampleProposal: async (userId: string) =>
    api.post(`users/${pathSegment(userId)}/create_example_proposal`, {on_creation: false}),
  getWorkspaceFile: async (fileId: string) => api.get<FileResponse>(file(fileId)),
  getWorkspaceFilePrintView: async (fileId: string, version = 'all') =>
    NetworkController.authenticatedRequest(`/api/v2/${file(fileId)}/print/${pathSegment(version)}`, HTTPMethods._GET),
  updateFileDetails: async (fileId: string, changes: object) => api.put<FileResponse>(file(fileId), changes),
  updateClientNotes: async (fileId: string, enable_client_notes: boolean) =>
    api.put<FileResponse>(`${file(fileId)}/client_notes`, {enable_client_notes}),
  updateClientSignatorie: async (fileId: string, signee_id: string) =>
    api.post<FileResponse>(`${file(fileId)}/agreement/signature`, {signee_id}),
  sendFileEmailPreview: async (fileId: string) => api.post(`${file(fileId)}/email_preview`),

  createDraft: async (fileId: string) => api.post<FileResponse>(`${file(fileId)}/draft`),
  discardDraft: async (fileId: string) => api.delete<FileResponse>(`${file(fileId)}/draft`),
  // The version is a number, and is turned into a string because `pathSegment` is given strings
  // throughout.
  getWorkspaceFileVersion: async (fileId: string, version: number) =>
    api.get<FileResponse>(`${file(fileId)}/versions/${pathSegment(String(version))}`),

  // Expiring is a route of its own, separate from the automatic expiration below: `block` sets the
  // state and `unblock` takes it back.
  setFileAsExpired: async (fileId: string) => api.put<FileResponse>(`${file(fileId)}/block`),
  setFileAsNotExpired: async (fileId: string) => api.put<FileResponse>(`${file(fileId)}/unblock`),
  // The period is nested in the body: 'two_weeks' is sent as `{auto_expiration: {period:
  // 'two_weeks'}}`. Turning the setting off is a DELETE on the same path, not a special period.
  updateAutoExpirationSetting: async (fileId: string, period: string) =>
    api.put<FileResponse>(`${file(fileId)}/auto_expiration`, {auto_expiration: {period}}),
  removeAutoExpirationSetting: async (fileId: string) => api.delete<FileResponse>(`${file(fileId)}/auto_expiration`),

  // The file's id travels as `workspace_id` in this body, and the type is part of the path.
  // `saveBrochureTemplate` differs in both: it posts to the bare collection, with the id in
  // `origin_model_id` and the type in the body.
  saveQNFileTemplate: async (companyId: string, fileType: string, fileId: string, title: string) =>
    api.post<FileResponse>(`${templates(companyId)}/${pathSegment(fileType)}`, {workspace_id: fileId, title}),
  saveBrochureTemplate: async (companyId: string, template_type: string, fileId: string, title: string) =>
    api.post<FileResponse>(templates(companyId), {
      origin_model_id: fileId,
      origin_model_type: 'file',
      template_type,
      title,
    }),

  // The image is the whole body here and for the icon, whereas `updatePackageServiceImage` wraps
  // it in `{image}`. The two shapes can't be swapped.
  updateFileCoverImage: async (fileId: string, image: object) => api.put<FileResponse>(`${file(fileId)}/image`, image),
  saveIcon: async (fileId: string, image: object) => api.put<FileResponse>(`${file(fileId)}/icon`, image),
  deleteIcon: async (fileId: string, iconId?: string) =>
    api.delete<FileResponse>(`${file(fileId)}/icon`, {_id: iconId}),

  // The path already contains `packageId`, so the caller must have chosen the new package's id
  // before this request.
  createPackage: async (place: PackagePlace) => api.post<FileResponse>(packageOf(place)),
  updatePackage: async (place: PackagePlace, changes: object) => api.put<FileResponse>(packageOf(place), changes),
  // Deleting uses `package/` directly under the file, not `proposal/packages/`, which is why
  // `packageOf` isn't used here.
  deletePackage: async ({fileId, packageId}: PackagePlace) =>
    api.delete<FileResponse>(`${file(fileId)}/package/${pathSegment(packageId)}`),

  // Name and price go in the query string, and no body is sent. The path names no package, so the
  // new item starts outside of them.
  createPackageService: async (fileId: string) =>
    api.post<FileResponse>(`${file(fileId)}/proposal/services?name=&price=0`),
  updatePackageService: async (place: ItemPlace, changes: object) => api.put<FileResponse>(item(place), changes),
  deleteService: async (place: ItemPlace) => api.delete<FileResponse>(item(place)),
  updatePackageServiceImage: async (place: ItemPlace, image: object) =>
    api.put<FileResponse>(`${item(place)}/image`, {image}),
  deletePackageServiceImage: async (place: ItemPlace) => api.delete<FileResponse>(`${item(place)}/image`),

  // Answers with a number in `result`, not with a file, so there is nothing to store from this
  // response.
  calculateTax: async (fileId: string, tax: number | string, tax_type: string) =>
    api.get<{result: number}>(`${file(fileId)}/proposal/tax`, {tax_type, tax, tax_or_svc: 'tax'}),
  updateProposal: async (fileId: string, changes: object) => api.put<FileResponse>(`${file(fileId)}/proposal`, changes),

  createPayment: async (fileId: string) => api.post<FileResponse>(`${file(fileId)}/payments`),
  updatePayment: async (place: PaymentPlace, changes: object) => api.put<FileResponse>(payment(place), changes),
  updateRefundForMarkAsPaid: async (place: PaymentPlace, refunded_amount: number) =>
    api.put<FileResponse>(`${payment(place)}/refund`, {refunded_amount}),
  deletePayment: async (place: PaymentPlace) => api.delete<FileResponse>(payment(place)),
  sendPaymentReminder: async (place: PaymentPlace) => api.post<FileResponse>(`${payment(place)}/reminders`),
  claimInstantDeposit: async (place: PaymentPlace, use_instant_payout: boolean, source: string) =>
    api.put<FileResponse>(`${payment(place)}/instant_payout`, {
      use_instant_payout,
      use_instant_payout_set_source: source,
    }),

  // Null is a legal value and is passed on as it is.
  updateFilePaymentMethod: async (fileId: string, accepted_payment_method: string | null) =>
    api.put<FileResponse>(`${file(fileId)}/accepted_payment_method`, {accepted_payment_method}),
  updateGratuitySettings: async (fileId: string, allow_gratuity: boolean) =>
    api.put<FileResponse>(`${file(fileId)}/allow_gratuity`, {allow_gratuity}),
  updateAutoPaymentSetting: async (fileId: string, status: string) =>
    api.put<FileResponse>(`${file(fileId)}/update_auto_payment`, {status}),
};

/**
 * Images are addressed by their own id, outside the path of a file. The response is typed as a
 * list of files, so a caller must be ready to store several.
 */
export const ImageService = {
  // `_id` comes after the spread so that it wins: an image that carries `_id` 'a', sent for
  // `imageId` 'b', goes out with 'b', the same id as in the path.
  updateImage: async (imageId: string, image: object) =>
    api.put<FileResponse[]>(`images/${pathSegment(imageId)}`, {...image, _id: imageId}),
};
