import type {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {WebViewAction} from '@/bridge/WebViewActionGenerators';

export interface LoadedFlow {
  readonly id: string;
  readonly companyId?: string;
  readonly workspaceId?: string;
  readonly status?: string;
  readonly flowUrl?: string;
  readonly flowType?: string;
  readonly scheduledToBeSent?: unknown;
}

type Opened = Parameters<typeof FlowBuilderCommands.goToFlowPreview>[0];

export interface FlowAnalyticsParams {
  smart_file_load_type: 'exists' | 'blank_new' | 'template_or_recent_new';
  workspace_load_type: 'exists' | 'new';
}

export interface SmartFileScreenData {
  /** Null until the file has been created. */
  originalFlowId: string | null;
  /** Loads or creates the file. Called once each time the screen opens. */
  getEntity(): Promise<LoadedFlow>;
  createType?: 'draft' | 'template';
  workspaceId?: string;
  /** The file was opened on its own, and not to attach it to an email. */
  isOpeningStandaloneFile?: boolean;
  /** The screen is a modal. Otherwise it was pushed, and closing it shows the screen below. */
  isModal: boolean;
  isPreview?: boolean;
  hideAttachButton?: boolean;
  webviewAction(opened: Opened): WebViewAction;
  flowAnalyticsParams: FlowAnalyticsParams;
  /** The file is the sample on which a new member tries out the builder. */
  isOnboarding?: boolean;
  /** Called after the screen has closed because the file belongs to another company of the member. */
  openAgain?(): unknown;
}
