/*
 * Builds the behaviour of a file's screen out of smaller hooks. `useFileLoad` supplies the file
 * and its project, which the hooks for the page, sending, signing and the top bar work on;
 * messages from the page come back through `useFileMessages`. Signing takes precedence while it is
 * on, for the back action as well as for the bottom buttons. Until the file is loaded, these hooks
 * get undefined and the only thing the member can do is leave.
 */
import {useEffect} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FILE_KINDS} from '@/controllers/ClassicFiles/fileKinds';
import {showThreeDotsActionSheet} from '@/controllers/ClassicFiles/fileMenu';
import {showClientView, startDraft} from '@/controllers/ClassicFiles/fileSideScreens';
import {fileBarColor, getFileTitleComponent} from '@/controllers/ClassicFiles/fileTopBar';
import type {FileScreenData} from '@/controllers/ClassicFiles/openFile';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notices} from '@/navigation/notices';
import {showAlertViewSheet} from '@/navigation/showAlertViewSheet';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useIsScreenVisible} from '@/src/app/Components/screens/useIsScreenVisible';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useContractCheck} from './useContractCheck';
import {useFileLoad} from './useFileLoad';
import {useFileMessages} from './useFileMessages';
import {useFilePage} from './useFilePage';
import {useFileSending} from './useFileSending';
import {useFileTopBar} from './useFileTopBar';
import {useSignature} from './useSignature';

const {_TAPPED, _LOAD, _SUCCESS} = ANALYTICS_EVENT_NAMES;

interface FileScreenOptions {
  screenName: string;
  analyticsPage?: string;
  /** False if the screen doesn't need the web page, neither to show the file nor to check its contract. */
  hasPage?: boolean;
  /** Returns false if the file can't be sent. It has then already told the member why. */
  canSend?(): boolean;
  /**
   * Replaces the standard notice about empty fields when the contract turns out to be invalid.
   */
  onInvalidContract?(): void;
}

/** The logic of a classic file's screen, for all types of files. */
export function useFileScreen(componentId: string, data: FileScreenData, options: FileScreenOptions) {
  const {fileType, leftButtons} = data;
  const {isPayable} = FILE_KINDS[fileType];
  const {screenName, analyticsPage: page = 'file_recap', hasPage = true, canSend, onInvalidContract} = options;
  const {close} = useCloseScreen(componentId);
  const isVisible = useIsScreenVisible(componentId);
  const {file, workspace} = useFileLoad(data, close);
  // A screen without a page is passed on as not visible, so it never opens its file in the shared
  // web page. Payable files are loaded again each time the screen reappears.
  const filePage = useFilePage(file, {isVisible: isVisible && hasPage, reopens: isPayable});
  // Sending and the message handler must get this same object: one starts the check, and the other
  // delivers the page's answer to it.
  const contract = useContractCheck(onInvalidContract);
  const sending = useFileSending(componentId, data, {file, workspace, contract, canSend});
  const color = fileBarColor(fileType);

  // `properties` are spread last, so a caller can replace the defaults, as the countersigning
  // event does with `page`.
  const track = (event: string, action: string, properties?: object) =>
    QNAnalyticsController.newTrackWithProperties(event, action, {
      page,
      file_type: fileType,
      file_id: file?.id,
      status: file?.getFileStatus(),
      ...(isPayable && {payments: file?.getNumberOfPayments()}),
      ...properties,
    });

  const signature = useSignature(componentId, {
    file,
    screen: `screens.workspace.file.${fileType}.select`,
    getBar: () => ({title: file && getFileTitleComponent(file), leftButtons}),
    onSaved: source => track(_SUCCESS, 'countersign', {source, page: 'counter_sign'}),
  });
  useFileTopBar(componentId, file, {color, isVisible, isSigning: signature.isSigning});
  const onMessage = useFileMessages({
    fileId: file?.id,
    workspaceId: workspace?.id,
    fileType,
    analyticsPage: page,
    page: filePage,
    contract,
    onSign: signature.open,
  });

  const leave = () => {
    // Only an owner whose latest changes weren't sent is asked. Everyone else leaves at once, and
    // so does a member whose file isn't loaded.
    if (!file?.isOwner() || !file.isShowingUnsentVersion()) return close?.();
    void showAlertViewSheet({
      title: 'Send changes to client?',
      subtitle: `You've made changes to this ${file.getTypeName()} without resending it to your client. You can resend it now or save it as a draft for later.`,
      actions: [
        {label: 'KEEP DRAFT', theme: 'secondary', onPress: close},
        {label: 'RESEND', onPress: sending.resend},
      ],
    });
  };
  // While signing, going back only cancels the signature, and it takes a second step to leave the
  // screen.
  const onBack = () => (signature.isSigning ? signature.cancel() : leave());

  useNavigationScreen(componentId, {}, onBack, id => {
    const {SELECT} = FILE_KINDS[fileType].screens;
    // Signing sees each button first, and a press that it handles goes no further.
    if (signature.onButton(id)) return;
    // This comes before the check for a file, so the member can also leave a screen whose file
    // never loaded.
    if (id === SELECT._BACK || id === SELECT._CLOSE) return leave();
    if (!file) return;
    if (id === SELECT._THREE_DOTS) void showThreeDotsActionSheet(file, page, componentId);
    // The `in` test covers kinds of files whose `SELECT` has no draft button.
    if ('_DRAFT' in SELECT && id === SELECT._DRAFT) {
      track(_TAPPED, 'edit_new_version');
      void startDraft(file);
    }
  });

  const onDiscarded = useLatestCallback(({fileId}: {fileId: string}) => {
    // The event reaches every open file screen, so the id is compared. The draft is one above the
    // active version: with version 2 active, the notice names V3. `Number` keeps a version held as
    // text from turning into '21'.
    if (fileId === file?.id) notices.success(`The V${Number(file.activeFileVersion) + 1} draft has been discarded`);
  });
  useOnMount(() => {
    QNAnalyticsController.startScreen(screenName);
    const subscription = AppEventBus.instance.addListener(EVENT.WORKSPACE_FILE._DISCARD, onDiscarded);
    return () => subscription.remove();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports each file only once
  useEffect(() => {
    // Waits for the file, so that the event carries its id and status.
    if (file) track(_LOAD, page);
  }, [file]);

  const viewAsClient = () => {
    track(_TAPPED, 'show_client_view');
    void showClientView(fileType);
  };
  const canInteract = Boolean(file?.canInteract());

  // Signing shows just its own button. Otherwise a file open to interaction gets the client view
  // on the left and the send button on the right, which may be undefined. In all other cases the
  // object is empty and the strip disappears.
  return {
    file,
    workspace,
    isLoading: filePage.isLoading,
    onMessage,
    track,
    close,
    buttons: signature.isSigning
      ? {right: signature.button}
      : canInteract
        ? {left: {text: 'VIEW AS CLIENT', onPress: viewAsClient}, right: sending.button()}
        : {},
  };
}
