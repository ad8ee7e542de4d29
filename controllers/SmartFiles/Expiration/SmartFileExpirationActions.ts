import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EntityUINames} from '@/constants/EntityUINames';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {errorStatus} from '@/core/RequestError';
import {wait} from '@/core/wait';
import {FlowController} from '@/model/controllers/FlowController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {notices} from '@/navigation/notices';
import {reloadProject} from '../reloadProject';
import {type AutoExpiration, ExpirationStatusOptions, expirationStatusOf} from './expiration';

type ExpirationStatus = ReturnType<typeof expirationStatusOf>;
type Changes = AutoExpiration & {isForcedExpired?: boolean; reactivate?: boolean};

interface Saving {
  /** The event's name in the analytics. If `hasStatus` is set, the event also contains the file's status. */
  event: string;
  hasStatus?: boolean;
  /** The changes that this action always makes. The member's values are added to them. */
  changes?: Changes;
  problemOf?(changes: Changes): string | false;
  /** Whether the file's status shows that the action has worked. Used if the response was lost. */
  isDone(status: ExpirationStatus): boolean;
  /** The file's status changes, so the open project has to be loaded again. */
  isStateChange?: boolean;
  ongoing: string;
  success(title: string): string;
  failure(title: string): string;
  seconds?: number;
}

const {_EXPIRED, _NO_EXPIRATION} = ExpirationStatusOptions;
const {FILE_SINGLE: FILE, FILE_SINGLE_FIRST_CAPITAL: File, SMART_FILE_SINGLE: SMART_FILE} = EntityUINames;

const settings = {
  event: 'save_expiration',
  hasStatus: true,
  success: () => `${File} expiration settings saved and published`,
  failure: () => `${File} expiration settings could not be saved`,
};
const reactivation = {
  changes: {reactivate: true},
  isStateChange: true,
  ongoing: `Reactivating ${SMART_FILE}...`,
};

const savings = {
  saveAutoExpiration: {
    ...settings,
    changes: {state: 'active'},
    problemOf: ({unitCount}) => !unitCount && 'Enter a number of 1 or more.',
    isDone: status => status !== _NO_EXPIRATION, // a short time may already be over, and the file expired
    ongoing: 'Updating auto expiration settings...',
  },
  switchOff: {...settings, ...reactivation, isDone: status => status === _NO_EXPIRATION},
  expireNow: {
    event: 'expire_now',
    changes: {isForcedExpired: true, reactivate: false, state: 'active'},
    isDone: status => status === _EXPIRED,
    isStateChange: true,
    ongoing: `Expiring ${SMART_FILE}...`,
    success: () =>
      `\nYour ${FILE} is now expired. Participants will be able to view it but not interact with it. ` +
      'Automated payment reminders have been cancelled.',
    failure: () => `Expiration failed - ${File} did not expire.`,
    seconds: 5.5,
  },
  reactivate: {
    ...reactivation,
    event: 'reactivate',
    isDone: status => status !== _EXPIRED,
    success: title => `${title} has been reactivated`,
    failure: title => `${title} could not be reactivated`,
  },
  saveMessage: {
    event: 'save_expiration_message',
    hasStatus: true,
    isDone: () => true,
    ongoing: `Saving ${SMART_FILE} message...`,
    success: () => 'Expiration message saved',
    failure: () => 'Failed to save expiration message',
  },
} satisfies Record<string, Saving>;

/** Enough time for the sheet to close, so that the member can read the notice. */
const BEFORE_REQUEST_MS = 800;

/** A client has signed or paid in the meantime. Such a file can't expire automatically, so there is no retry. */
const CONFLICT = 409;

/** Whether the file has the values that the member wanted. Values that are undefined don't matter. */
function isAsWanted({isDone}: Saving, flowId: string, values: AutoExpiration) {
  const file = FlowController.getFlowWithId(flowId);
  const held: Record<string, unknown> = {...file?.configuration?.autoExpiration};
  const isHeld = ([name, value]: [string, unknown]) => value === undefined || held[name] === value;
  return isDone(expirationStatusOf(file)) && Object.entries(values).every(isHeld);
}

async function save(saving: Saving, flowId: string, values: Changes = {}, leave?: () => void) {
  const problem = saving.problemOf?.(values);
  if (problem) return void notices.error(problem);

  const {title = '', status} = FlowController.getFlowWithId(flowId) ?? {};
  const properties = saving.hasStatus ? {status} : {};
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, saving.event, properties);
  leave?.();
  notices.ongoing(saving.ongoing);
  await wait(BEFORE_REQUEST_MS);

  const autoExpiration = {...saving.changes, ...values};
  try {
    await FlowController.updateFlowConfiguration(flowId, {autoExpiration}, () => isAsWanted(saving, flowId, values));
  } catch (error) {
    Log.log('The expiration of a smart file was not saved', error);
    const retry = errorStatus(error) === CONFLICT ? undefined : () => save(saving, flowId, values);
    return void notifyFailure(error, saving.failure(title), retry);
  }
  if (saving.isStateChange) void reloadProject();
  notices.success(saving.success(title), saving.seconds);
}

/** Each action checks the values, calls `leave` to close the sheet or screen, and shows a notice with the result. */
export const SmartFileExpirationActions = {
  saveAutoExpiration: (flowId: string, expiration: AutoExpiration, leave?: () => void) =>
    save(savings.saveAutoExpiration, flowId, expiration, leave),
  switchOffAutoExpiration: (flowId: string, leave?: () => void) => save(savings.switchOff, flowId, {}, leave),
  expireSmartFile: (flowId: string, leave?: () => void) => save(savings.expireNow, flowId, {}, leave),
  reactivateSmartFile: (flowId: string, leave?: () => void) => save(savings.reactivate, flowId, {}, leave),
  saveMessage: (flowId: string, message: string, leave?: () => void) =>
    save(savings.saveMessage, flowId, {message}, leave),
};
