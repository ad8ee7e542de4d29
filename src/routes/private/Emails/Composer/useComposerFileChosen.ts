/*
 * Turns the files chosen for an email into entries of its attachments object. Choices come from
 * the composer's data at mount, and later from an app-wide event that only the last opened
 * composer handles. A flow and a file replace each other, and both can lead to the offer of an
 * email template. Photos from the device are uploaded first; until they're attached they stay in
 * state, so that they can be shown and their upload retried.
 */
import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Crashes} from '@/constants/Crashes';
import {WorkspaceFilesController} from '@/controllers/ClassicFiles/WorkspaceFilesController';
import type {AttachmentsObject, LibraryAttachment} from '@/controllers/Emails/AttachmentsObject';
import type {ChosenFiles, ComposerData, EmailFile, InitialEmail} from '@/controllers/Emails/ComposerData';
import {EmailTemplateController} from '@/controllers/Emails/EmailTemplateController';
import {PhotosController} from '@/controllers/Photos/PhotosController';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {FlowController} from '@/model/controllers/FlowController';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {NonRealmEmailTemplate} from '@/model/entities/NonRealmEmailTemplate';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import type {Photo} from '@/platform/photos/types';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {openComposers} from './openComposers';

interface FileChoice {
  componentId: string;
  data: ComposerData;
  attachments: AttachmentsObject;
  /** True if the email already has a text when it opens. */
  isBegun: boolean;
  offerTemplate(template: InitialEmail, fileKind?: string): unknown;
  /** Schedules the email for the same time as its smart file. */
  onFlowScheduled(date: Date): void;
}

/**
 * Photos that aren't attached yet, with the ID under which the photos controller knows their
 * upload.
 */
export interface PendingPhotos {
  images: Photo[];
  uploadTaskID: string;
}

const {_IMAGE, _FILE, _FLOW, _FILE_OR_PHOTOS} = WORKSPACE_FILES;

/** Attaches the files that the member chooses on any screen to the email. */
export function useComposerFileChosen({
  componentId,
  data,
  attachments,
  isBegun,
  offerTemplate,
  onFlowScheduled,
}: FileChoice) {
  const [tempUploading, setTempUploading] = useState<PendingPhotos>();

  // `isOffered` is only false at mount, for an email that already has a text, so that opening it
  // doesn't offer to replace that text.
  const onQNFlowChosen = async ({flowId}: {flowId: string}, isOffered = true) => {
    const flow = FlowController.getExistingFlowWithId(flowId) ?? undefined;
    attachments.setQNFlow(flow);
    // An unknown ID leaves the email without a flow. The file is kept in this case, because it's
    // cleared only after this check.
    if (!flow) return;
    attachments.clearQNFile();
    if (flow.scheduledToBeSent) onFlowScheduled(flow.scheduledToBeSent);
    const templateId = flow.configuration?.defaultEmailTemplateId;
    if (!templateId || !isOffered) return;
    try {
      const template = await EmailTemplateController.getEmail(templateId);
      // The member may have chosen another flow, or a file, while the template was loading. Its
      // template is then out of date and isn't offered.
      if (template && attachments.QNFlow?.id === flowId) offerTemplate(template);
    } catch (error) {
      Log.log('Error in get default email template', error);
    }
  };

  const onQNFileChosen = ({file}: {file?: NonRealmWorkspaceFile}) => {
    if (!file) return;
    // Has to be read before the next line replaces it, because the types are compared below.
    const previous = attachments.QNFile;
    attachments.setQNFile(file);
    attachments.clearQNFlow();
    // Replacing a file with another of the same type doesn't offer a template again. Without a
    // previous file the type is `undefined`, so the first file does lead to an offer.
    if (previous?.type !== file.type && file.lastSentEmail) offerTemplate(file.lastSentEmail, file.type);
  };

  /** If the upload has failed, the photos stay in `tempUploading` until the member retries it. */
  const followUpload = async ({images, uploadTaskID}: PendingPhotos) => {
    // Set before waiting, so that the photos are visible during the upload.
    setTempUploading({images, uploadTaskID});
    try {
      const uploaded = await PhotosController.getMainPromise(uploadTaskID);
      const entries = (uploaded ?? []).map(photo => new NonRealmCoverImage().specialUpdate({...photo}));
      attachments.addToAttachmentList(entries.map(item => ({type: _IMAGE, item})));
      // Reached only when the photos are in the attachment list, so they go from the pending state
      // to the list without a gap.
      setTempUploading(undefined);
    } catch (error) {
      Log.log('Photos were not added to the email', error);
    }
  };

  const onFileOrImageChosen = (chosen: ChosenFiles) => {
    // Files from the library are passed on directly. Only photos from the device have an upload to
    // wait for.
    if (chosen.type !== 'device_photos') return attachments.takeFromLibrary(chosen.item);
    void followUpload({images: chosen.item, uploadTaskID: chosen.uploadTaskID});
  };

  const onComposerFileChosen = useLatestCallback((chosen: EmailFile) => {
    // Each mounted composer listens to the event. Without this check, a file would also be
    // attached to the composers underneath.
    if (!openComposers.isLast(componentId)) return;
    Log.log(Crashes.JIRA_ISSUES._COMPOSER_ATTACHMENTS, chosen.type);
    if (chosen.type === _FLOW) void onQNFlowChosen(chosen.data);
    else if (chosen.type === _FILE_OR_PHOTOS) onFileOrImageChosen(chosen.data);
    else onQNFileChosen(chosen.data);
  });

  useOnMount(() => {
    const {qnFileWrapper, qnFlowWrapper, fileWrapper} = data;
    // The file is set directly, not through `onQNFileChosen`, so opening the composer with a file
    // doesn't offer its last email as a template. If the data has both a file and a flow, the file
    // wins.
    if (qnFileWrapper) attachments.setQNFile(WorkspaceFilesController.getFileById(qnFileWrapper.fileId));
    else if (qnFlowWrapper) void onQNFlowChosen(qnFlowWrapper, !isBegun);
    if (fileWrapper) onFileOrImageChosen(fileWrapper);

    const subscription = AppEventBus.instance.addListener(EVENT.COMPOSER._FILE_CHOSEN, onComposerFileChosen);
    return () => subscription.remove();
  });

  return {
    tempUploading,
    retryUpload() {
      // Only a failed upload can be retried, so pressing again while it runs doesn't add a second
      // wait for the same photos, which would attach them twice.
      if (!tempUploading || !PhotosController.isTaskFailed(tempUploading.uploadTaskID)) return;
      PhotosController.retryTask(tempUploading.uploadTaskID);
      // Comes after the restart, so that the promise it waits for is requested from the restarted
      // task.
      void followUpload(tempUploading);
    },

    handleEmailAttachments({fileAttachments = [], imageAttachments = []}: NonRealmEmailTemplate) {
      const isFromCompanyLibrary = true;
      const all: LibraryAttachment[] = [
        ...fileAttachments.map(item => ({type: _FILE, item, isFromCompanyLibrary})),
        ...imageAttachments.map(item => ({type: _IMAGE, item, isFromCompanyLibrary})),
      ];
      // Skips what the email already has, so applying the same template twice doesn't attach its
      // files twice. The type is compared along with the ID.
      attachments.addToAttachmentList(all.filter(({type, item}) => !attachments.inList(item.id, type)));
    },
  };
}
