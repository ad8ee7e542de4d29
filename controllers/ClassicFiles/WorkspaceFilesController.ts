/*
 * Gathers the actions on classic files from their modules into one object, so that screens and
 * tests have a single entry point. The actions keep their behaviour in those modules, and a change
 * to one belongs there. Just the example proposal is written out here, because it needs the
 * connected user's id before it can call the service.
 */
import {withInstance} from '@/core/withInstance';
import {UserController} from '@/model/controllers/UserController';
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
import {WorkspaceFileService} from './WorkspaceFileService';

/** The actions for all types of classic files. `PayableController` has those for prices and payments. */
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

  // Needs a connected user. Being async, it rejects without one instead of throwing at the call,
  // and no request is sent.
  async createExampleProposal() {
    const userId = UserController.getConnectedUserID();
    if (!userId) throw new Error('no connected user');
    return WorkspaceFileService.createExampleProposal(userId);
  },

  saveTemplate,
  exportFile,
  sendFileEmailPreview,

  refund,
  refundMAPPayment,
  sendPaymentReminder,
  claimInstantDeposit,
});
