/*
 * Carries out what a member taps on a contact: call, text, copy, send an email or open the
 * profile. `onUserInteraction` looks up the tapped type in `ACTIONS` and runs the entry.
 * `interactWithPhone` first asks which way to reach a number, then takes the same path.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {openDeepLink} from '@/controllers/App/openDeepLink';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {formatPhoneNumber, numberIn} from '@/core/common/phoneNumber';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {IS_IPHONE} from '@/platform/device';

const {_PROFILE, _PHONE, _SMS, _FACETIME, _COPY_PHONE, _COPY_EMAIL, _SEND_EMAIL} = EVENT.USER_CLICK;

interface Interaction {
  /** A value of `EVENT.USER_CLICK`. */
  type: string;
  value?: string;
  path?: string;
}

/** Keeps only characters that are safe in a `tel:` or `sms:` link. */
const digitsOf = (phone = '') => numberIn(phone).replace(/[^\d+*#]/g, '');

/**
 * Returns the handler for one scheme. The number comes from the interaction and not from the
 * person, so it also works where no person is known.
 */
function reachByPhone(scheme: string, action: string) {
  return ({value, path}: Interaction) => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {
      page: 'event_details',
      app_path: path,
    });
    return openExternalUrl(`${scheme}:${digitsOf(value)}`);
  };
}

type Person = {id?: string; email?: string | null};

/** Escapes the email address, so that it can't add a subject or more recipients to a `mailto:` link. */
const addressOf = (person?: Person) => encodeURIComponent(person?.email ?? '').replace('%40', '@');

const ACTIONS: Record<string, (interaction: Interaction, person?: Person) => unknown> = {
  [_PHONE]: reachByPhone('tel', 'phone_number'),
  [_SMS]: reachByPhone('sms', 'sms_number'),
  [_FACETIME]: reachByPhone('facetime', 'facetime_number'),
  [_COPY_PHONE]: ({value = ''}) => ShareController.copyTextToClipboard(value, 'Phone copied'),
  [_COPY_EMAIL]: (_, person) => ShareController.copyTextToClipboard(person?.email ?? '', 'Email copied'),
  [_SEND_EMAIL]: (_, person) => openExternalUrl(`mailto:${addressOf(person)}`),
  [_PROFILE]: (_, person) => openDeepLink({networkProfileId: person?.id}),
};

/**
 * A type without an entry in `ACTIONS` does nothing and returns undefined.
 */
export const onUserInteraction = (person: Person | undefined, interaction: Interaction) =>
  ACTIONS[interaction.type]?.(interaction, person);

interface PhoneContact {
  name?: string | null;
  phoneNumber: string;
  analyticsPage: string;
}

export function interactWithPhone({name, phoneNumber, analyticsPage}: PhoneContact) {
  const options = [
    {title: 'Call', icon: 'phone', type: _PHONE},
    {title: 'Text/SMS', icon: 'chat', type: _SMS},
    ...(IS_IPHONE ? [{title: 'FaceTime', icon: 'person', type: _FACETIME}] : []),
  ];
  // The person can be undefined here because the three types offered need only `value`. An option
  // that reads the person, such as copying the email address, would get nothing from this sheet.
  return ActionSheetPresenter.showActionSheetWithOptions(
    {title: name ? `${name} - ${formatPhoneNumber(phoneNumber)}` : '', options},
    ({type}) => onUserInteraction(undefined, {value: phoneNumber, type, path: analyticsPage}),
  );
}
