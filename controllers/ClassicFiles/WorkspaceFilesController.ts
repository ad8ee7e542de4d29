import {withInstance} from '@/core/withInstance';
import {exportFile} from './exportFile';
import {
  createDraft,
  discardDraft,
  getWorkspaceFileVersion,
  updateClientNotes,
  updateClientSignee,
  updateFileDetails,
  updateFileTitle,
} from './fileDetails';
import {updateFileExpirationSetting, updateFileExpirationSettingAndUpdate} from './fileExpiration';
import {changeCover, changeIcon, deleteIcon} from './fileImages';
import {claimInstantDeposit, refund, refundMAPPayment, sendPaymentReminder} from './filePayments';
import {saveTemplate} from './saveTemplate';
import {sendFileEmailPreview} from './sendFileEmailPreview';
import {getFileById, refreshWorkspaceFile} from './storedFiles';

/** What members do with a classic file of any kind. Prices and payment plans: `PayableController`. */
export const WorkspaceFilesController = withInstance({
  getFileById,
  refreshWorkspaceFile,

  createDraft,
  discardDraft,
  getWorkspaceFileVersion,
  updateFileDetails,
  updateFileTitle,
  updateClientNotes,
  updateClientSignee,
  updateFileExpirationSetting,
  updateFileExpirationSettingAndUpdate,

  changeCover,
  changeIcon,
  deleteIcon,

  saveTemplate,
  exportFile,
  sendFileEmailPreview,

  refund,
  refundMAPPayment,
  sendPaymentReminder,
  claimInstantDeposit,
});
