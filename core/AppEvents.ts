/*
 * Maps the name of each app event to the type of its payload. `AppEventBus` takes its types from
 * this map: a listener receives the payload listed here, and an emitter has to supply it, or may
 * leave it out where `undefined` is allowed. Everything here is a type, so it is checked only at
 * compile time and nothing tests a payload at run time. `EventName` and `EventOf` are derived from
 * the map and follow each change to it.
 */
import type {EVENT} from '@/constants/AppConstants/EVENT';
import type {HANDLE_WORKSPACE} from '@/constants/AppConstants/HANDLE_WORKSPACE';
import type {LOG_IN_ROOT} from '@/constants/AppConstants/LOG_IN_ROOT';
import type {LOG_OUT_ROOT} from '@/constants/AppConstants/LOG_OUT_ROOT';
import type {WORKSPACE_FILES_VIEW} from '@/constants/AppConstants/WORKSPACE_FILES_VIEW';
import type {Screens} from '@/constants/Screens';
import type {START_FAILED} from '@/constants/START_FAILED';
import type {SignedInRoot} from '@/controllers/App/signedInRoot';
import type {PictureUpdate} from '@/controllers/ClassicFiles/savePicture';
import type {CreativeTag} from '@/controllers/Community/creativeTags';
import type {CommunityEvent, FeedItem} from '@/controllers/Community/OpportunitiesController';
import type {EmailFile} from '@/controllers/Emails/ComposerData';
import type {UploadProgress} from '@/controllers/Photos/startUpload';
import type {TaskCounts} from '@/controllers/Tasks/TaskCounts';
import type {WorkspaceRequest} from '@/model/controllers/workspace/WorkspaceRequest';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import type {KeyboardChange, KeyboardEventName} from '@/platform/keyboard/types';
import type {PostPlace} from '@/src/routes/private/Community/Posting/postDraft';
import type {FileFacts} from '@/src/routes/public/TopBar/FileTitleView';

/** An event name that is built at run time: the event and the id of the record that it's about. */
type About<Event extends string> = `${Event}_${string}`;

/** `undefined` means no payload. A new event needs a line here, in the same order as in `EVENT`. */
export interface AppEvents extends Record<KeyboardEventName, Pick<KeyboardChange, 'endCoordinates'>> {
  [LOG_OUT_ROOT]: boolean; // whether the server has ended the session
  [LOG_IN_ROOT]: SignedInRoot;
  /**
   * The payload brings a function, so a listener can offer another attempt without knowing how the
   * start works.
   */
  [START_FAILED]: {tryAgain(): void};
  [HANDLE_WORKSPACE]: WorkspaceRequest;
  /**
   * Partial, so a sender can pass just the facts that changed. A listener must keep its old value
   * for a missing one.
   */
  [WORKSPACE_FILES_VIEW._TITLE_UPDATED]: Partial<FileFacts>;
  [Screens.NEW.SEARCH.ALL._TEXT_CHANGED]: {text: string};
  [Screens.NEW.SEARCH.CONTACT._TEXT_CHANGED]: {text: string};
  screen_logger: string;
  'task.due.date': string;
  /**
   * A pattern, not a single name: "createProject." followed by any text is accepted. The compiler
   * therefore can't catch a typo after the dot, and such an event would simply find no listener.
   */
  [dateOfNewProject: `createProject.${string}`]: string;
  /**
   * Matches names such as "scroll_12"; plain "scroll" without an id is not an event.
   */
  [projectScrolled: About<'scroll'>]: number;

  [EVENT.WEBVIEW._WEBVIEW_NOT_RESPONDING]: undefined;
  [EVENT.WEBVIEW._WEBVIEW_DESTROYED]: undefined;
  [EVENT.WEBVIEW._REVIVE_COMPLETED]: undefined;

  [EVENT.FLOW._GENERATE_OR_UPDATE_URL]: undefined;
  [EVENT.FLOW._SEND_TEST_FLOW_BUTTON]: {componentId: string};
  [EVENT.FLOW._PAYMENT_ACTIONS_ERROR]: undefined;
  [EVENT.FLOW._SERVER_ERROR]: undefined;
  [EVENT.FLOW._CHANGE_TAKEN]: undefined; // the builder's web page has accepted a change

  [EVENT.PROJECT.EDIT.FIELD._SELECT_TYPE]: string;
  [EVENT.PROJECT.EDIT.FIELD._SELECT_LEAD_SOURCE]: string;
  [EVENT.PROJECT.EDIT.FIELD._SELECT_TIMEZONE]: string;
  /**
   * Date and time of the start and the end are four separate events. The type is a plain string
   * and fixes no format, so sender and listener have to agree on one.
   */
  [EVENT.PROJECT.EDIT.FIELD.SELECT_DATE.START._DATE]: string;
  [EVENT.PROJECT.EDIT.FIELD.SELECT_DATE.START._TIME]: string;
  [EVENT.PROJECT.EDIT.FIELD.SELECT_DATE.END._DATE]: string;
  [EVENT.PROJECT.EDIT.FIELD.SELECT_DATE.END._TIME]: string;
  [EVENT.PROJECT.EDIT._CLOSE_SCREEN]: undefined;
  [EVENT.PROJECT.EDIT._UPDATE_STATE]: {submitted: boolean};
  [EVENT.PROJECT.EDIT._CHANGE_ERROR_STATE]: {id: string; newStatus: boolean};
  [EVENT.PROJECT.EDIT.IMAGE_SAVING._UPDATED_EVENT]: {newImageUri: string};

  [EVENT.LOADING._DISMISS]: undefined;

  [EVENT.ONBOARDING._SCALE_DOWN_IMAGE]: undefined;
  [EVENT.ONBOARDING._SCALE_UP_IMAGE]: undefined;
  [EVENT.ONBOARDING._SHOW_NUMBER]: number;
  [EVENT.ONBOARDING._HIDE_NUMBER]: undefined;
  [EVENT.ONBOARDING._SCALE_UP_AND_EXPAND]: undefined;
  [EVENT.ONBOARDING._SCALE_DOWN_AND_SHRINK]: undefined;

  [EVENT.IN_APP_NOTIFICATION._STATUS_BAR]: undefined;
  [EVENT.IN_APP_NOTIFICATION._DISMISS_CHEAT_OVERLAY]: undefined;

  [EVENT.COMPANY._SWITCH]: {companyId: string};

  [EVENT.PAYABLE._ITEM_UPDATED]: string;
  [EVENT.PAYABLE._ITEM_CREATED]: string;
  [EVENT.PAYABLE._SCROLLING]: boolean;
  [EVENT.PAYABLE._ADD_BILL_TO]: boolean; // whether the person is still being added

  [EVENT.PROGRESS._NEW_PROGRESS_HAS_BEEN_MADE]: number;

  [EVENT.SETUP_GUIDE._PLAY_VIDEO]: undefined;
  [EVENT.SETUP_GUIDE._UPDATE]: undefined;
  [EVENT.SETUP_GUIDE._BUSY]: {busy: boolean};

  /**
   * The project can be missing even on success, so a listener must check before it reads it.
   */
  [EVENT.WORKFLOW.PROJECT.CREATION._SUCCESS]: NonRealmWorkspace | undefined;
  [EVENT.WORKFLOW.PROJECT.CREATION._FAILURE]: undefined;

  /**
   * The id is part of the name, so only listeners of that one record are called. Sender and
   * listener must build the name in the same way.
   */
  [titlePressed: About<typeof EVENT.WORKSPACE._TITLE_PRESSED>]: undefined;
  [stageChanged: About<typeof EVENT.WORKSPACE._STAGE_UPDATED_REFRESH>]: string;
  [EVENT.WORKSPACE._LAST_ACTIVITY_DATE_UPDATED]: string;
  [EVENT.WORKSPACE._DELETED]: undefined;

  /**
   * The payload is optional. Test for the payload itself and not for a truthy `goTo`, since 0 is a
   * number that the type allows.
   */
  [EVENT.PIPELINE._UPDATED]: {goTo: number} | undefined;
  [EVENT.PIPELINE._SCROLL_TO_TOP_AND_REFRESH]: undefined;

  [EVENT.PUSH._REGISTERED_DEVICE_TOKEN]: undefined;

  [EVENT.SETTINGS._CHECK_TOS]: undefined;
  [EVENT.SETTINGS._USER_NOTIFICATIONS_HAVE_BEEN_REFRESHED]: undefined;
  [EVENT.SETTINGS._USER_FEED_FILTER_REFRESH]: undefined;

  [EVENT.LOGIN._START_ANIMATION]: undefined;
  [EVENT.LOGIN._LOGOUT]: undefined;
  [EVENT.LOGIN._ADD_SECURITY_NUMBER_SESSION]: undefined;

  [EVENT.APPSTATE._ACTIVE]: undefined;
  [EVENT.APPSTATE._INACTIVE]: undefined;

  [EVENT.KEYBOARD._HIDE_ICON]: undefined;

  [EVENT.NOTES._FOCUS]: {id: string};

  [EVENT.MODAL._REFRESH_FEED]: undefined;
  [EVENT.MODAL._REFRESH_FEED_VIEW]: undefined;
  [EVENT.MODAL._REFRESH_FILE_LIST_]: undefined;
  /** `isInModel`: the app already has the new data, so nothing is loaded. `isQuiet`: a failed reload shows no error. */
  [EVENT.MODAL._REFRESH_WORKSPACE]: {isInModel: true} | {isQuiet: true} | undefined;
  [EVENT.MODAL._REFRESH_TASKS_COUNT]: undefined;

  [EVENT.MESSAGE_BAR._HIDE]: undefined;
  [EVENT.NAVIGATION_BAR_MESSAGE._HIDE]: undefined;
  /**
   * A sender may omit `uuid`, so a listener can't count on it to tell which text is meant.
   */
  [EVENT.STATUS_BAR._REPLACE_TEXT]: {uuid?: string; text: string};

  [EVENT.PROFILE._CONNECTED_USER_UPDATED]: undefined;

  [EVENT.WEB_VIEW._SHOW]: {requestURL: string};
  [EVENT.WEB_VIEW._CLOSE_WEBVIEW]: undefined;

  [EVENT.CALENDAR._AUTHORIZATION_UPDATE]: undefined;

  /**
   * Can arrive without counts, so a listener needs a way to go on when there are none.
   */
  [EVENT.TASKS._COUNTS_UPDATED]: TaskCounts | undefined;
  [EVENT.TASKS._FILTER_SELECTED]: string;
  /**
   * Joined with a dot, unlike the `About` names, which use an underscore. A name built with the
   * wrong one doesn't match this entry.
   */
  [taskUpdated: `${typeof EVENT.TASKS._TASK_ITEM_UPDATED}.${string}`]: undefined;

  /**
   * Read-only because the bus hands the same array to each listener, and a change by one would be
   * seen by the others.
   */
  [EVENT.CREATE_OPPORTUNITY.VENDOR_TYPE._REFRESH]: readonly CreativeTag[];

  [EVENT.COMMUNITY._TELEPORT]: undefined;
  [EVENT.COMMUNITY._CREATE_ISO_TEXT_CHANGED]: number;
  [EVENT.COMMUNITY._TYPE_COMMENT_ISO_FULL_VIEW]: undefined;
  [EVENT.COMMUNITY._USER_LOCATION_IS_BEING_CHANGED]: undefined;
  /** `rawLocation` is the member's own location. Without it, the event is about the location of a new post. */
  [EVENT.COMMUNITY._USER_LOCATION_HAS_BEEN_CHANGED]:
    | (PostPlace & {rawLocation?: {city: string; lat: number; long: number}; isRefresh?: boolean})
    | undefined;
  [EVENT.COMMUNITY._ISO_HAS_BEEN_CREATED]: FeedItem | undefined; // undefined if a post was changed
  [EVENT._COMMUNITY]: CommunityEvent;

  [EVENT.PREFERENCES._NAME]: {type: string; data: {coordinates: number[]}};

  [EVENT.COMPOSER._UPLOAD_DEVICE_PHOTOS_PROGRESS]: UploadProgress;
  [EVENT.COMPOSER.TEMPLATES._PRESSED]: undefined;
  [EVENT.COMPOSER._FILE_CHOSEN]: EmailFile;

  /**
   * `object` reveals no properties, so a listener has to narrow the payload before it can read
   * anything from it.
   */
  [EVENT.WORKSPACE_FILE._UPDATED]: object | undefined;
  /**
   * Adds the item's id to the picture's progress, because listeners of this name hear about every
   * item and must pick out their own.
   */
  [EVENT.WORKSPACE_FILE._PAYABLE_SERVICE_IMAGE_SAVE_PROGRESS]: PictureUpdate & {itemId: string};
  [EVENT.WORKSPACE_FILE._MINIMAL_UPDATED]: NonRealmWorkspaceFile; // the version that the file's screen must show
  /**
   * The id is in the payload here, so each listener is called for every discarded file and has to
   * compare `fileId`.
   */
  [EVENT.WORKSPACE_FILE._DISCARD]: {fileId: string};
  [EVENT.WORKSPACE_FILE.SMART_FIELD._NAME]: string;
  [EVENT.WORKSPACE_FILE.SMART_FIELD._VALUE]: string;

  [EVENT.NAVIGATOR._DISABLE_BUTTONS]: undefined;
  [EVENT.NAVIGATOR._ENABLE_BUTTONS]: undefined;

  /**
   * `type` decides which fields exist: `progress` and `isMultiImages` can be read only after a
   * check for "progress", as "start" and "done" carry nothing else.
   */
  [EVENT.COMPANY_LIBRARY._UPLOAD]:
    | {type: 'start' | 'done'}
    | {type: 'progress'; progress: number; isMultiImages: boolean};

  [EVENT.BANK_ACCOUNT.SECURITY_PHONE_NUMBER._CONTINUE_WITH_ADD_SECURITY_NUMBER]: undefined;
}

/**
 * Includes the fixed names, the patterns and the keyboard events that `AppEvents` inherits.
 */
export type EventName = keyof AppEvents;

/** The names of all events with exactly this payload, for code that gets the name of an event as a parameter. */
export type EventOf<Payload> = {
  /**
   * Comparing the pairs crosswise requires each type to be assignable to the other.
   * `EventOf<undefined>` therefore leaves out an event whose payload is merely optional, such as
   * `EVENT.PIPELINE._UPDATED`. The tuples also keep a union together, so it is compared as a whole
   * and not member by member. Names that don't match become `never` and vanish from the resulting
   * union.
   */
  [Name in EventName]: [AppEvents[Name], Payload] extends [Payload, AppEvents[Name]] ? Name : never;
}[EventName];
