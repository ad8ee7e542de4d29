import type {PageMessage} from '@/bridge/handlePageMessage';
import type {FlowAnalyticsParams} from '@/controllers/SmartFiles/SmartFileScreenData';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

export interface BuilderEventContext {
  /** Null until a new file has its id. */
  flowId: string | null;
  componentId: string;
  flowAnalyticsParams: FlowAnalyticsParams;
  isEdit: boolean;
  /** Whether a new member is looking at the sample file and hasn't started to change it. */
  isOnboardingPreCustomizing: boolean;
  /** The file's project. Undefined until it is loaded. */
  workspace?: NonRealmWorkspace;
  /** If the file wasn't opened for an email, lets the member choose how to share it. */
  attachToEmail(): void;
  /** Ends the edit mode and shows the clients' responses. With `showResponses`, scrolls to their payments. */
  closeWithoutPublish(showResponses?: boolean): void;
  informParticipantsByEmail(): void;
  closeSmartFile(): void;
}

type BuilderEventHandler = (eventData: PageMessage['eventData'], context: BuilderEventContext) => unknown;

/** The builder's handlers, by the name of the web page's event. */
export type BuilderEvents = Readonly<Record<string, BuilderEventHandler>>;
