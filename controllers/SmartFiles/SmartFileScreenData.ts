import type {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {WebViewAction} from '@/bridge/WebViewActionGenerators';

/** A file as the server described it last. */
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

/** Tells how long it takes to open an existing file, a blank one and a copy. */
export interface FlowAnalyticsParams {
  smart_file_load_type: 'exists' | 'blank_new' | 'template_or_recent_new';
  workspace_load_type: 'exists' | 'new';
}

/** What the screen of a smart file is given. */
export interface SmartFileScreenData {
  /** Null until the file has been created. */
  originalFlowId: string | null;
  /** Loads or creates the file. Called once an opening. */
  getEntity(): Promise<LoadedFlow>;
  createType?: 'draft' | 'template';
  workspaceId?: string;
  /** Opened for itself, not to be attached to a letter. */
  isOpeningStandaloneFile?: boolean;
  /** Closes as a modal; otherwise it goes back to the screen below. */
  isModal: boolean;
  isPreview?: boolean;
  hideAttachButton?: boolean;
  /** The command that shows the file in the page. */
  webviewAction(opened: Opened): WebViewAction;
  flowAnalyticsParams: FlowAnalyticsParams;
  /** The sample on which a new member tries the builder. */
  isOnboarding?: boolean;
  /** Opens the file anew when it turns out to belong to another company of the member. */
  openAgain?(): unknown;
}
