import {WebViewScreens} from '@/bridge/WebViewScreens';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Screens} from '@/constants/Screens';
import {Log} from '@/core/Log';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {RouteName} from '@/navigation/ScreenProps';
import {showAlertViewSheet} from '@/navigation/showAlertViewSheet';

const {_PROPOSAL, _INVOICE, _AGREEMENT, _QUESTIONNAIRE, _BROCHURE, _TIMELINE} = WORKSPACE_FILES;

const {PROPOSAL, INVOICE, AGREEMENT, QUESTIONNAIRE, BROCHURE} = Screens.WORKSPACE_FILE;

const SCREENS: Record<string, {name: RouteName; closeId: string} | undefined> = {
  [_PROPOSAL]: {name: PrivateRoutes.ProposalInteract, closeId: PROPOSAL.SELECT._CLOSE},
  [_INVOICE]: {name: PrivateRoutes.InvoiceInteract, closeId: INVOICE.SELECT._CLOSE},
  [_AGREEMENT]: {name: PrivateRoutes.AgreementInteract, closeId: AGREEMENT.SELECT._CLOSE},
  [_QUESTIONNAIRE]: {name: PrivateRoutes.QuestionnaireInteract, closeId: QUESTIONNAIRE.SELECT._CLOSE},
  [_BROCHURE]: {name: PrivateRoutes.BrochureInteract, closeId: BROCHURE.SELECT._CLOSE},
};

/** Opens a classic file of a project, each kind in its own screen. */
export async function showFile(fileId: string, {isOpeningStandaloneFile = true} = {}) {
  const file = NonRealmWorkspaceFileManager.instance.getById(fileId);
  if (!file) {
    return showAlertViewSheet({
      title: 'Sorry',
      subtitle: "We're unable to find the file you're looking for. Perhaps it has been deleted",
      actions: [{label: 'OK'}],
    });
  }
  if (file.type === _TIMELINE) return WebViewScreens.showFileInWebView(fileId);
  const screen = SCREENS[file.type ?? ''];
  if (!screen) return Log.log('No screen shows files of the kind', file.type);
  return openModal({
    ...screen,
    title: file.title,
    passProps: {data: {fileId, workspaceId: file.workspaceId, isOpeningStandaloneFile}},
    options: {modalPresentationStyle: 'fullScreen'},
  });
}
