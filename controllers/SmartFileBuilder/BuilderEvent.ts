import type {PageMessage} from '@/bridge/handlePageMessage';
import type {FlowAnalyticsParams} from '@/controllers/SmartFiles/SmartFileScreenData';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

/** The builder's screen, as the handlers of the page's events know it. */
export interface BuilderEventContext {
  /** Empty while a new file has none. */
  flowId: string | null;
  componentId: string;
  flowAnalyticsParams: FlowAnalyticsParams;
  /** The file is shown to be edited. */
  isEdit: boolean;
  /** A new member looks at the sample before changing it. */
  isOnboardingPreCustomizing: boolean;
  /** Missing until it has loaded. */
  workspace?: NonRealmWorkspace;
  /** Hands the file on: to the open letter, or to whoever it is shared with. */
  attachToEmail(): void;
  /** Leaves edit mode for what clients have done; with the flag for their payments. */
  closeWithoutPublish(showResponses?: boolean): void;
  informParticipantsByEmail(): void;
  closeSmartFile(): void;
}

type BuilderEventHandler = (eventData: PageMessage['eventData'], context: BuilderEventContext) => unknown;

/** From the name of a page's event to what the builder does about it. */
export type BuilderEvents = Readonly<Record<string, BuilderEventHandler>>;
