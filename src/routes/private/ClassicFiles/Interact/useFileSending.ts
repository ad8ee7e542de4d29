/*
 * Decides which send button a file gets and what must be true before the file goes out. `button`
 * picks the text and the action from the file's state, and each action passes through `go`, which
 * makes its checks in a fixed order. After them, `attach` hands the file to the email being
 * written, or `write` opens the composer with it. A contract may have to wait for the web page's
 * answer first.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {addSignature, discardDraft} from '@/controllers/ClassicFiles/fileSideScreens';
import type {FileScreenData} from '@/controllers/ClassicFiles/openFile';
import {pushFileToMessageComposerScreen} from '@/controllers/ClassicFiles/pushFileToMessageComposerScreen';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {InAppNotificationController2} from '@/navigation/InAppNotificationController2';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlertViewSheet} from '@/navigation/showAlertViewSheet';
import type {FileButton} from './FileButtons';
import type {useContractCheck} from './useContractCheck';

const {_AGREEMENT, _PROPOSAL, INTERACTION} = WORKSPACE_FILES;

interface Sending {
  file?: NonRealmWorkspaceFile;
  workspace?: NonRealmWorkspace;
  contract: ReturnType<typeof useContractCheck>;
  canSend?(): boolean;
}

/** The version that the client has can't be sent again while there is a newer draft. */
function askToDiscardDraft(file: NonRealmWorkspaceFile) {
  // The draft is taken to be the version after the active one: with version 2 active, the sheet
  // offers to discard version 3.
  const active = Number(file.activeFileVersion);
  const decide = (decision: string) =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'resend_active_version_not_draft', {
      page: 'file_recap',
      decision,
    });
  void showAlertViewSheet({
    title: 'Can’t resend this version until new draft is discarded',
    subtitle: `In order to resend version ${active} of this ${file.type} you need to first discard your unsent draft version for this file, version ${active + 1}`,
    actions: [
      {
        label: `DISCARD DRAFT VERSION ${active + 1}`,
        theme: 'primary destructive',
        onPress() {
          decide('Discard draft');
          void discardDraft(file);
        },
      },
      {label: "DON'T DISCARD DRAFT", theme: 'secondary', onPress: () => decide("Don't discard draft")},
    ],
  });
}

/** Sends a file to the client. Attaches it to the email that is being written, or starts a new email with it. */
export function useFileSending(componentId: string, data: FileScreenData, sending: Sending) {
  const {file, workspace, contract, canSend} = sending;
  const {fileType, type, isOpeningStandaloneFile} = data;

  const attach = () => {
    InAppNotificationController2.hideNavBar();
    // Announces the file before the modal is dismissed, and doesn't wait for the listeners.
    void AppEventBus.asyncEmit(EVENT.COMPOSER._FILE_CHOSEN, {type: fileType, data: {file}});
    NavigationAdapter.dismissModal(componentId, 'AA10');
  };
  const write = () => {
    // The id given to the screen comes before that of the loaded project. Without either, nothing
    // opens.
    const workspaceId = data.workspaceId ?? workspace?.id;
    if (file && workspaceId) {
      void pushFileToMessageComposerScreen(file, {componentId, workspaceId, type, isOpeningStandaloneFile});
    }
  };

  const go = (send: () => void, action: string) => {
    // Only an explicit false stops the sending, so a screen without `canSend` goes on. Nothing is
    // tracked in that case.
    if (!file || canSend?.() === false) return;
    const track = (checked?: {successful_attachment: 'yes' | 'no'}) =>
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {
        page: 'file_recap',
        type,
        source: 'message',
        file_type: fileType,
        status: file.getFileStatus(),
        ...checked,
      });
    // Reports the tap itself. A checked contract sends a second event with the same action once
    // the answer is known.
    track();
    if (!file.isFileAttachable()) return askToDiscardDraft(file);
    // A project that isn't loaded also counts as having no clients, so a contract is never sent
    // without one.
    const hasNobodyToSign = fileType === _AGREEMENT && !workspace?.getClients().length;
    if (hasNobodyToSign) return void (workspace && addSignature(workspace.id, file.id));
    // A locked contract isn't checked, because the member couldn't fill in a missing field.
    const hasContract = fileType === _AGREEMENT || fileType === _PROPOSAL;
    // Other kinds of files, and locked contracts, go out at once.
    if (!hasContract || !file.canEdit()) return send();
    // If the answer is negative, the file isn't sent, and `useContractCheck` tells the member. If
    // no answer comes in time, this callback doesn't run at all.
    contract.check(isValid => {
      track({successful_attachment: isValid ? 'yes' : 'no'});
      if (isValid) send();
    });
  };

  const resend = () => go(write, 'resend_file');

  const button = (): FileButton | undefined => {
    // Members who don't own the file get no send button, and neither do files in a state that the
    // switch doesn't list.
    if (!file?.isOwner()) return undefined;
    const isRevised = file.isFileAlreadySentAndInDraft();
    switch (file.getBL()) {
      case INTERACTION._NEW:
        // A revised file that was opened on its own already went to the client once, so it gets
        // 'SEND' and is tracked as a resend.
        if (isRevised && isOpeningStandaloneFile) return {text: 'SEND', onPress: resend};
        // A file opened on its own has no email waiting for it, so `write` starts one. Otherwise
        // `attach` returns the file to the email underneath.
        return {text: 'ATTACH', onPress: () => go(isOpeningStandaloneFile ? write : attach, 'attach_to_email')};
      case INTERACTION._SENT:
      case INTERACTION._SUBMITTED:
        // 'SEND' means that the client doesn't have these changes yet, and 'RESEND' that the same
        // version goes out again.
        return {text: isRevised ? 'SEND' : 'RESEND', onPress: resend};
    }
  };

  return {button, resend};
}
