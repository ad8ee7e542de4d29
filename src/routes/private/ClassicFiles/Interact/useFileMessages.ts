/*
 * Connects the web page with the native side of a file's screen. Messages are sorted by event
 * name: answers about loading and validation go back to the `page` and `contract` hooks, while
 * taps on fields, signatures and printing open something native. In the other direction, an update
 * event with signatories becomes a command to the page.
 */
import {FileInteractionCommands} from '@/bridge/FileInteractionCommands';
import type {PageMessage} from '@/bridge/handlePageMessage';
import {openFromPage} from '@/bridge/openFromPage';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FirebaseErrors} from '@/constants/FirebaseErrors';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {addSignature, editSmartField} from '@/controllers/ClassicFiles/fileSideScreens';
import {refreshWorkspaceFile} from '@/controllers/ClassicFiles/storedFiles';
import {AppEventBus} from '@/core/AppEventBus';
import {FirebaseController} from '@/core/FirebaseController';
import {IntercomController} from '@/core/IntercomController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {notices} from '@/navigation/notices';
import {showAlert} from '@/platform/dialogs';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import type {useContractCheck} from './useContractCheck';
import type {useFilePage} from './useFilePage';

const {INBOUND, SMART_FIELD} = EVENT.WORKSPACE_FILE;
const {_PRINT_FILE, _PRINT_PDF, _SERVER_ERROR} = WEBVIEW_API.INBOUND;

/** The editor of a contract field opens later, because the web page is still handling the tap on the field. */
const FIELD_OPENS_AFTER_MS = 500;

interface FileTalk {
  fileId?: string;
  workspaceId?: string;
  fileType?: string;
  analyticsPage: string;
  page: ReturnType<typeof useFilePage>;
  contract: ReturnType<typeof useContractCheck>;
  /**
   * If it is left out, the page's message about an opened signature is ignored.
   */
  onSign?(): void;
}

/**
 * The editor needs both ids. If one is missing, the error is recorded and the member can report it
 * in the chat.
 */
function openField(smartField: object, {fileId, workspaceId}: FileTalk) {
  if (fileId && workspaceId) return editSmartField({smartFieldData: () => smartField, fileId, workspaceId});
  FirebaseController.firebaseRecordError('smart field error', FirebaseErrors._SMART_FIELD_ERROR);
  showAlert('Oopsies', '\nAn error has occurred, please report it:', [
    {text: 'Report', onPress: () => IntercomController.instance.openIntercomChat()},
    {text: 'Cancel'},
  ]);
}

/** Returns the handler for messages from the web page. Also sends new signers to the page. */
export function useFileMessages(talk: FileTalk) {
  const {fileId, workspaceId, fileType, analyticsPage, page, contract, onSign} = talk;

  // The listener is added once, on mount, when the file usually isn't loaded yet.
  // `useLatestCallback` lets it use the `page` of the latest render instead of the first.
  const onFileUpdated = useLatestCallback((news?: {signatories?: boolean; shouldRefreshWorkspace?: boolean}) => {
    // Screens share the web page, so the command is sent only while this file is open in it.
    // Otherwise it would reach another file.
    if (news?.signatories && page.isOpen()) injectJavaScript(FileInteractionCommands.updateAgreement(news));
  });
  useOnMount(() => {
    const subscription = AppEventBus.instance.addListener(EVENT.WORKSPACE_FILE._UPDATED, onFileUpdated);
    return () => subscription.remove();
  });

  return ({eventName, eventData, url}: PageMessage) => {
    switch (eventName) {
      case INBOUND._FILE_LOADED:
        // The page may report a file of another screen, which must not end the loading state of
        // this one.
        if (eventData?.file_id === fileId) page.onLoaded();
        return;
      case INBOUND._VALIDATE_AGREEMENT:
        // A message without a result counts as an invalid contract.
        return contract.onResult(Boolean(eventData?.result), eventData?.missing);
      case INBOUND._SIGNATURE_OPENED:
        return onSign?.();
      case SMART_FIELD._EDIT:
        setTimeout(() => void openField(eventData, talk), FIELD_OPENS_AFTER_MS);
        return;
      case INBOUND._ADD_SIGNATURE:
        // Until the file and its project are loaded, the tap does nothing and isn't tracked
        // either.
        if (!fileId || !workspaceId) return;
        QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'add_signature', {
          file_type: fileType,
          page: analyticsPage,
        });
        return void addSignature(workspaceId, fileId);
      case INBOUND._FILE_UPDATED:
        // Fetches the file again after the page has changed it, so that the stored copy follows.
        // The page doesn't wait for this.
        if (fileId) void tryAndLog('Reloading a file', () => refreshWorkspaceFile(fileId));
        return;
      case _PRINT_FILE:
      case _PRINT_PDF:
        // Print messages carry their address in `url`, not in `eventData`.
        return void openFromPage(url);
      case _SERVER_ERROR:
        // Only a failed save is shown to the member. Other server errors, like unknown event
        // names, are ignored here.
        if (eventData?.type === 'file_save_error') notices.error(eventData.message);
    }
  };
}
