import type {PageMessage} from '@/bridge/handlePageMessage';
import type {FlowAnalyticsParams} from '@/controllers/SmartFiles/SmartFileScreenData';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

/** What the handlers of the web page's events can use of the builder's screen. */
export interface BuilderEventContext {
  /** Null until a new file has its id. */
  flowId: string | null;
  componentId: string;
  flowAnalyticsParams: FlowAnalyticsParams;
  /** Whether the file was opened for editing. */
  isEdit: boolean;
  /** Whether a new member is looking at the sample file and hasn't started to change it. */
  isOnboardingPreCustomizing: boolean;
  /** The file's project. Undefined until it is loaded. */
  workspace?: NonRealmWorkspace;
  /**
   * Attaches the file to the email for which it was opened. If there is none, lets the member choose how to share the
   * file.
   */
  attachToEmail(): void;
  /** Ends the edit mode and shows the clients' responses. With `showResponses`, scrolls to their payments. */
  closeWithoutPublish(showResponses?: boolean): void;
  informParticipantsByEmail(): void;
  closeSmartFile(): void;
}

type BuilderEventHandler = (eventData: PageMessage['eventData'], context: BuilderEventContext) => unknown;

/** The builder's handlers, by the name of the web page's event. */
export type BuilderEvents = Readonly<Record<string, BuilderEventHandler>>;
