/*
 * Opens the message composer for a file, with the file attached by its id and type.
 */
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {ComposerViewController} from '@/controllers/Emails/ComposerViewController';
import {EmailTemplateController} from '@/controllers/Emails/EmailTemplateController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

interface FileEmail {
  componentId: string;
  workspaceId: string;
  type: string;
  isOpeningStandaloneFile?: boolean;
}

/** The email starts with the last sent text or the company's template. */
export const pushFileToMessageComposerScreen = (
  file: NonRealmWorkspaceFile,
  {componentId, workspaceId, type, isOpeningStandaloneFile}: FileEmail,
) =>
  ComposerViewController.pushMessageComposerScreen(componentId, {
    isOpeningStandaloneFile,
    type,
    workspaceId,
    qnFileWrapper: {fileId: file.id, type: file.type ?? ''},
    // Runs when the composer asks for the text, so it sees the file's last email as of then. The
    // template is looked up only if there is none.
    getEmailTemplate: () => file.lastSentEmail ?? EmailTemplateController.getEmailTemplateByType(file.type ?? ''),
    decisionType: IM_INTERESTED,
  });
