import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {IS_IPHONE} from '@/platform/device';
import {exportFile} from './exportFile';
import {FILE_KINDS, type FileType} from './fileKinds';
import {
  discardDraft,
  openCoverSettings,
  openFileExpiration,
  openSaveAsNewTemplateScreen,
  openSelectVersionScreen,
} from './fileSideScreens';
import {openPaymentAndExpirationSettings} from './payableScreens';

interface Entry {
  title: string;
  icon: string;
  isDestructive?: boolean;
  /** The names of the action and of the setting in the analytics. */
  tracked: [action: string, setting: string];
  run(): unknown;
}

const {_AGREEMENT, _INVOICE, _QUESTIONNAIRE, INTERACTION} = WORKSPACE_FILES;
const SHARED: readonly unknown[] = [_INVOICE, _QUESTIONNAIRE];
const WITH_COVER: readonly unknown[] = [INTERACTION._NEW, INTERACTION._SENT];

export function fileMenu(file: NonRealmWorkspaceFile, componentId: string): Entry[] {
  const {isPayable, settingsLabel} = FILE_KINDS[file.type as FileType];
  const entries: (Entry & {isOffered: boolean})[] = [
    {
      isOffered: isPayable,
      title: 'Payment & expiration settings',
      icon: 'settings',
      tracked: ['payment_and_expiration', 'edit_cover'],
      run: () => openPaymentAndExpirationSettings(file),
    },
    {
      isOffered: file.type === _AGREEMENT && file.isOwner(),
      title: `Edit ${file.getTypeName()} expiration`,
      icon: 'clock',
      tracked: ['expiration_action', 'expire_file'],
      run: () => openFileExpiration(file),
    },
    {
      isOffered: file.isMoreThenOneVersion(),
      title: 'Switch Version',
      icon: 'switch',
      tracked: ['switch_version', 'switch_version'],
      run: () => openSelectVersionScreen(file),
    },
    {
      isOffered: WITH_COVER.includes(file.getBL()),
      title: settingsLabel,
      icon: 'edit',
      tracked: ['more_actions', 'edit_cover'],
      run: () => openCoverSettings(file, componentId),
    },
    {
      isOffered: true,
      title: 'Save as new template',
      icon: 'save-template',
      tracked: ['save_template', 'save_template'],
      run: () => openSaveAsNewTemplateScreen(file),
    },
    {
      isOffered: IS_IPHONE && SHARED.includes(file.type),
      title: 'Share as pdf...',
      icon: 'share',
      tracked: ['more_actions', 'share_pdf'],
      run: () => exportFile(file.id),
    },
    {
      isOffered: file.canDiscardDraft(),
      title: 'Discard draft',
      icon: 'trash',
      isDestructive: true,
      tracked: ['discard', 'discard'],
      run: () => discardDraft(file),
    },
  ];
  return entries.filter(({isOffered}) => isOffered);
}

export const showThreeDotsActionSheet = (file: NonRealmWorkspaceFile, page: string, componentId: string) =>
  ActionSheetPresenter.showActionSheetWithOptions(
    {title: file.title, options: fileMenu(file, componentId)},
    ({tracked: [action, setting_tapped], run}) => {
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {
        file_type: file.type,
        setting_tapped,
        page,
        status: file.getFileStatus(),
      });
      run();
    },
  );
