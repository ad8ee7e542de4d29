import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {AppEventBus} from '@/core/AppEventBus';
import {IntercomController} from '@/core/IntercomController';
import {errorDetails} from '@/core/RequestError';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {pushOrShow} from '@/navigation/pushOrShow';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ScreenLayout} from '@/navigation/ScreenProps';
import {showAlert} from '@/platform/dialogs';
import {createDraft, discardDraft as discardDraftVersion, GENERIC_ERROR, getWorkspaceFileVersion} from './fileDetails';
import {FILE_KINDS, type FileType, routeOf} from './fileKinds';
import {requestWithLoadingOverlay} from './requestWithLoadingOverlay';
import type {FieldChoice, FieldRecord, InputField} from './smartFields/InputField';
import {getFileById} from './storedFiles';

const {SELECT_VERSION, EXPIRATION, CLIENT, SMART_FIELD} = Screens.WORKSPACE_FILE;
const kindOf = (file: NonRealmWorkspaceFile) => FILE_KINDS[file.type as FileType];

const flatBar = {elevation: 0, noBorder: true, background: {color: Colors.WHITE._THREE}};
const onGrey = {layout: {componentBackgroundColor: Colors.WHITE._THREE}};

const CONFLICT = 409;

/** A 409 response says why the draft can't be discarded, so its message is shown to the member. */
function discardFailure(failure: unknown) {
  const {code, message} = errorDetails(failure);
  return code === CONFLICT && typeof message === 'string' ? message : GENERIC_ERROR;
}

export const discardDraft = (file: NonRealmWorkspaceFile) =>
  requestWithLoadingOverlay('discardDraft', () => discardDraftVersion(file.id), discardFailure);

export const startDraft = (file: NonRealmWorkspaceFile) =>
  requestWithLoadingOverlay('createDraft', () => createDraft(file.id));

export const openSelectVersionScreen = (file: NonRealmWorkspaceFile) =>
  openModal({
    name: PrivateRoutes.SelectFileVersion,
    passProps: {data: {getFile: () => file}},
    title: 'Switch version to..',
    closeId: SELECT_VERSION._CLOSE,
    options: {layout: {componentBackgroundColor: Colors.WHITE._ONE}, topBar: {elevation: 1}},
  });

export async function selectVersion(file: NonRealmWorkspaceFile, version?: number) {
  if (!version) return;
  await requestWithLoadingOverlay('selectVersion', async () => {
    const shown = await getWorkspaceFileVersion(file.id, version);
    await AppEventBus.asyncEmit(EVENT.WORKSPACE_FILE._MINIMAL_UPDATED, shown);
  });
}

/** For contracts and questionnaires, the cover image is behind the top bar. */
export function openCoverSettings(file: NonRealmWorkspaceFile, componentId: string) {
  const {screens, settingsLabel: text, coversBar} = kindOf(file);
  const {_CLOSE} = screens.SETTINGS;
  const leave = leaveButton(true, {_BACK: _CLOSE, _CLOSE});
  const topBar = coversBar
    ? {
        ...flatBar,
        drawBehind: true,
        background: {color: Colors._TRANSPARENT},
        title: {text, ...DESIGN._WHITE_TITLE},
        leftButtons: [{...leave, color: Colors.WHITE._ONE}],
      }
    : {...flatBar, title: {text, ...DESIGN._TITLE}, leftButtons: [leave]};
  const component = {
    name: routeOf(file.type as FileType, 'Settings'),
    passProps: {data: {getFile: () => file}},
    options: {
      ...onGrey,
      statusBar: coversBar ? DESIGN.STATUS_BAR._DARK : DESIGN.STATUS_BAR._LIGHT,
      topBar: {visible: true, ...topBar},
    },
  } as ScreenLayout;
  return NavigationAdapter.push(componentId, {component});
}

export const openSaveAsNewTemplateScreen = (file: NonRealmWorkspaceFile) =>
  openModal({
    name: routeOf(file.type as FileType, 'SaveTemplate'),
    passProps: {data: {fileId: file.id}},
    title: 'Save as new template',
    closeId: kindOf(file).screens.TEMPLATE._CLOSE,
    options: {modalPresentationStyle: 'fullScreen', topBar: flatBar},
  });

/** Opens as a modal, or on top of the screen `componentId` if given. */
export function openFileExpiration(file: NonRealmWorkspaceFile, componentId?: string) {
  const component = {
    name: PrivateRoutes.FileExpiration,
    passProps: {data: {fileId: file.id, isModal: !componentId}},
    options: {
      modalPresentationStyle: 'fullScreen',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {
        visible: true,
        elevation: 1,
        title: {text: `Edit ${kindOf(file).name} expiration`, ...DESIGN._TITLE},
        leftButtons: [{...leaveButton(Boolean(componentId), EXPIRATION), testID: 'e2e_rules'}],
      },
    },
  } as ScreenLayout;
  return pushOrShow(componentId, component);
}

export function addSignature(workspaceId: string, fileId: string) {
  const file = getFileById(fileId);
  if (!file?.agreement) {
    showAlert(
      "There's an issue with your file",
      '\nPlease contact our support team to resolve this issue. We apologize for the inconvenience.',
      [{text: 'Contact support', onPress: () => IntercomController.instance.openIntercomChat()}, {text: 'Not now'}],
    );
    return;
  }
  const signees = file.agreement.getContractSignatures().map(({signeeId}) => signeeId);
  const members = WorkspaceController.getWorkspaceById(workspaceId)?.members ?? [];
  const getPotentialSignees = () => members.filter(({id}) => !signees.includes(id));
  return NavigationAdapter.showLightBox(
    {
      screen: PrivateRoutes.AddParticipantSignature,
      passProps: {data: {workspaceId, fileId, type: file.type, getPotentialSignees}},
      style: {tapBackgroundToDismiss: true},
    },
    {animateIn: 'fadeInUp', animateOut: 'fadeOutDown'},
  );
}

export const showClientView = (type: FileType) =>
  openModal({
    name: PrivateRoutes.ClientView,
    passProps: {type},
    title: 'Preview',
    closeId: CLIENT._CLOSE,
    options: {
      modalPresentationStyle: 'fullScreen',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      statusBar: DESIGN.STATUS_BAR._LIGHT,
      topBar: {elevation: 0, noBorder: true},
    },
  });

interface SmartField {
  workspaceId: string;
  fileId: string;
}

/** Opens the editor of a smart field: a part of a contract that fills itself in, such as the client's name. */
export const editSmartField = (data: SmartField & {smartFieldData(): FieldRecord}) =>
  openModal({
    name: PrivateRoutes.SmartFieldEdit,
    passProps: {data},
    title: 'Customize contract field',
    closeId: SMART_FIELD.CUSTOMIZE._CLOSE,
    options: {
      ...onGrey,
      modalPresentationStyle: 'fullScreen',
      topBar: {
        elevation: 1,
        rightButtons: [
          {
            id: SMART_FIELD.CUSTOMIZE._SAVE,
            text: 'SAVE',
            color: Colors.BLUE._THREE,
            fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
          },
        ],
      },
    },
  });

interface SmartFieldName extends SmartField {
  fieldName(): InputField;
  onSmartFieldSelect(field: FieldChoice): void;
}

export const smartFieldName = (data: SmartFieldName, componentId: string) =>
  NavigationAdapter.push(componentId, {
    component: {
      name: PrivateRoutes.SmartFieldName,
      passProps: {data},
      options: {
        ...onGrey,
        topBar: {
          visible: true,
          elevation: 1,
          title: {text: 'Field name', ...DESIGN._TITLE},
          leftButtons: [{id: SMART_FIELD.NAME._BACK, icon: ICON_IMAGE.NAV_BAR._BACK, color: Colors.BLACK._TWO}],
        },
      },
    },
  });
