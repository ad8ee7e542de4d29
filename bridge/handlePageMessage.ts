/*
 * Receives the raw messages of the web page and decides what the bridge does with them. A message
 * has to come from the app's own domain and be readable. Then a failed login may start a new
 * session, which ends the handling. Otherwise the data confirms pending changes, a handler for the
 * event runs if there is one, and the message goes back to the caller for the screen.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {API_ERROR_UNAUTHORIZED_CALL} from '@/constants/AppConstants/API_ERROR_UNAUTHORIZED_CALL';
import {Crashes} from '@/constants/Crashes';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {DatadogLogger} from '@/core/DatadogLogger';
import {FullStoryHelper} from '@/core/FullStoryHelper';
import {isRecord} from '@/core/isRecord';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ViewUtils} from '@/core/ViewUtils';
import {clearPendingChanges, confirmPendingChanges} from './pendingChanges';
import {WebViewController} from './WebViewController';

export interface PageMessage {
  eventName: string;
  // biome-ignore lint/suspicious/noExplicitAny: each event has data of its own, as the page sends it
  eventData?: any;
  url?: string;
}

const {INBOUND} = WEBVIEW_API;

function read(data: string, url: string): PageMessage | undefined {
  try {
    const message = ViewUtils.parseMessage({nativeEvent: {data, url}});
    // Only `eventName` is checked. `eventData` may be missing or have another shape, which is why
    // the code below reads it with defaults and `?.`.
    return isRecord(message) && typeof message.eventName === 'string' ? (message as unknown as PageMessage) : undefined;
  } catch {
    return undefined;
  }
}

/** Whether a new session is being started. The member needs no error message then. */
function renewsSession({eventName, eventData = {}}: PageMessage) {
  if (eventName !== INBOUND._SERVER_ERROR) return false;
  const type = 'auth_login_error';
  // Either sign is enough: the login error type, or the reason for an unauthorized call under
  // another type.
  if (eventData.type !== type && eventData.reason !== API_ERROR_UNAUTHORIZED_CALL) return false;
  const properties = {type, reason: type, message: eventData.message};
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ERROR, 'server_error', properties);
  // If this is false, the error continues to the handlers and to the screen like any other.
  return WebViewController.renewSession();
}

/** What the bridge itself does with a message, before the screen gets it. */
const handlers: Record<string, ((message: PageMessage) => void) | undefined> = {
  [INBOUND._KEEP_ALIVE]: WebViewController.onEcho,
  [INBOUND._QN_LOG_EVENT]: ({eventData}) => FullStoryHelper.onFullStoryEvent(INBOUND._QN_LOG_EVENT, eventData),
  [INBOUND._NATIVE_CONTROLLER_LOADED]() {
    DatadogLogger.log('native_controller_loaded');
    WebViewController.onEcho();
    WebViewController.setViewLoaded('qancl');
  },
  [INBOUND._NATIVE_CONTROLLER_HEALTH_CHECK]({eventData}) {
    DatadogLogger.log('webview_health_check', 'Info', {type: eventData?.type});
    WebViewController.setViewLoaded('health_check');
  },
  // The address is logged only after a success. Any other result logs just its type.
  [INBOUND._TOKEN_LOGIN]: ({eventData: {type, url} = {}}) =>
    DatadogLogger.log('token_login', 'Info', type === 'success' ? {type, url} : {type}),
  [INBOUND._SERVER_ERROR]({eventData}) {
    // After an error the unconfirmed values can't be relied on. Clearing them makes observing
    // components show the reported values again.
    clearPendingChanges();
    if (eventData?.type === 'page_load_error') WebViewController.onLoadFailure(eventData.message);
  },
};

/** Returns the message to the screen that shows the page. Messages from other sites are ignored. */
export function handlePageMessage(data: string, address: string, name?: string) {
  // The domain is checked before the text is parsed, so a message from another site isn't even
  // read.
  const message = NetworkController.isSameDomain(address) ? read(data, address) : undefined;
  if (!message) {
    const place = 'usePersistentWebViewWrapper_digested_message';
    Log.log(Crashes.JIRA_ISSUES._MOBILE_3054, {place, success: false});
    return undefined;
  }
  const {eventName, eventData} = message;
  const {block_id, type} = eventData?.block ?? {}; // never log the other fields: personal data, signatures
  Log.log(Crashes.JIRA_ISSUES._MOBILE_3054, '>>> digestedEvent', name, {eventName, block_id, type});
  // Returning here also skips the `_SERVER_ERROR` handler, so that handler doesn't clear the
  // pending changes.
  if (renewsSession(message)) return undefined;
  confirmPendingChanges(eventData);
  // `eventName` comes from the page. Without the own-property check, a name such as 'toString'
  // would find an inherited function.
  if (Object.hasOwn(handlers, eventName)) handlers[eventName]?.(message);
  else DatadogLogger.log(eventName, 'Info', {type: eventData?.type});
  return message;
}
