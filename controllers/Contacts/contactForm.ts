/*
 * Opens the form for a contact and saves what the member enters, for new and existing people.
 * `createContact` and `editContact` each describe the form and its `onSubmit`, and
 * `interactWithUser` shows it. A new contact goes through `save`, which reports the result once
 * the form has closed. An edit sends only the fields that `changesOf` finds, so that it doesn't
 * undo what colleagues have changed meanwhile. When a request fails, both show a notice and throw
 * the error on to the form.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {Crashes} from '@/constants/Crashes';
import {Screens} from '@/constants/Screens';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {changedFields} from '@/core/changedFields';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {errorDetails} from '@/core/RequestError';
import {wait} from '@/core/wait';
import {UserController} from '@/model/controllers/UserController';
import {InAppNotification} from '@/navigation/InAppNotification';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ScreenLayout} from '@/navigation/ScreenProps';
import {openUserModal} from './userSheets';

export interface ContactFields {
  id?: string;
  fullName?: string | null;
  email?: string | null;
  phoneNumber?: string | null;
  address?: string | null;
  notes?: string | null;
  company?: {
    companyName?: string | null;
    companyType?: string | null;
    companyTypeName?: string | null;
    websiteUrl?: string | null;
  } | null;
  systemUserType?: string;
  isClient?(): boolean;
}

type Order = typeof NavigationAdapter.ORDER._MODAL | typeof NavigationAdapter.ORDER._PUSH;

export interface ContactFormData {
  getUserFields(): ContactFields;
  /** Rejects if the contact was not saved, after showing an error. */
  onSubmit(contact: ContactFields): Promise<{contactId?: string} | undefined>;
  isCreate: boolean;
  order: Order;
  /** Keeps the form open after saving, because the caller continues from there. */
  preventDismissOnSubmit: boolean;
  type?: 'Client' | 'Collaborator';
  /** Opens the form with the cursor in the notes. */
  isForNotes?: boolean;
}

interface ContactForm extends Omit<ContactFormData, 'getUserFields'> {
  title: string;
  contact: ContactFields;
  componentId?: string;
}

const {_SAVE} = Screens.NEW.PROJECT.USER.EDIT;
const {_MODAL, _PUSH} = NavigationAdapter.ORDER;

/**
 * `componentId` matters only for a pushed form, where it names the screen whose stack receives it.
 * A modal gets a stack of its own.
 */
export function interactWithUser({title, contact, componentId = '', ...data}: ContactForm) {
  const isModal = data.order === _MODAL;
  // Each call of `getUserFields` copies the contact, but `company` is still the caller's object.
  // The form must replace it rather than change it, or `changesOf` would compare the company with
  // itself and find no change.
  const component: ScreenLayout = {
    name: PrivateRoutes.InteractWithUser,
    passProps: {data: {...data, getUserFields: () => ({...contact, company: contact.company ?? {}})}},
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {
        visible: true,
        drawBehind: false,
        animate: true,
        elevation: 0,
        noBorder: true,
        title: {text: title},
        leftButtons: [leaveButton(!isModal, Screens.NEW.PROJECT.USER.EDIT)],
        rightButtons: [{id: _SAVE, text: 'SAVE', color: Colors.BLUE._THREE, fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD}],
      },
    },
  };
  return isModal
    ? NavigationAdapter.showModal({stack: {children: [{component}]}})
    : NavigationAdapter.push(componentId, {component});
}

type Created = {id?: string; contactId?: string};

interface NewContact {
  source: string;
  /** Fills in the form: with the text that the member has searched for, or with a person from the results. */
  preset?: {term?: string; orig?: ContactFields};
  create(contact: ContactFields): Promise<Created | undefined>;
  /** The notices during and after the request. Without them, the caller shows its own. */
  messages?: {ongoing: string; done: string};
  componentId?: string;
  order?: Order;
  preventDismissOnSubmit?: boolean;
  type?: ContactFormData['type'];
}

const NO_COMPANY = {companyName: '', companyTypeName: '', companyType: '', websiteUrl: ''};

function prefilled({preset}: NewContact): ContactFields {
  const {term, orig} = preset ?? {};
  if (term) return term.includes('@') ? {email: term} : {fullName: term};
  if (!orig) return {};
  const {fullName, email, address, phoneNumber} = orig;
  return {fullName, email, address, phoneNumber};
}

/**
 * `company` comes after the prefilled fields, so a new contact starts with an empty company
 * whatever the preset holds.
 */
export const createContact = (request: NewContact) =>
  interactWithUser({
    title: `Add new ${request.type ?? 'contact'}`,
    contact: {...prefilled(request), company: NO_COMPANY},
    onSubmit: contact => save(request, contact),
    isCreate: true,
    order: request.order ?? _PUSH,
    preventDismissOnSubmit: request.preventDismissOnSubmit ?? false,
    type: request.type,
    componentId: request.componentId,
  });

async function save({source, messages, create}: NewContact, contact: ContactFields) {
  if (messages) notices.ongoing(messages.ongoing);
  let created: Created | undefined;
  try {
    created = await create(contact);
  } catch (error) {
    // Shown even without `messages`: leaving them out silences only the notices for progress and
    // success.
    notices.error(isKnown(error) ? ALREADY_EXISTS : 'There was an error creating the contact');
    throw error;
  }
  if (!created) {
    Log.log(Crashes.JIRA_ISSUES._MOBILE_3907, 'nobody was created', {source});
    throw new Error('nobody was created');
  }

  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'contact_created', {source});
  // Not awaited, so the form gets its result at once and can close while the notice waits.
  if (messages) void tellCreated(messages.done, contact, created);
  return created;
}

/**
 * A guess at how long the form takes to close, not a signal that it has. A notice shown earlier
 * could appear while the form is still open.
 */
const MS_UNTIL_FORM_IS_GONE = 1500;

async function tellCreated(done: string, {fullName}: ContactFields, {id = '', contactId}: Created) {
  await wait(MS_UNTIL_FORM_IS_GONE);
  // With the client workspace enabled, the notice is plain text. Otherwise, pressing it opens the
  // new contact.
  if (ClientWorkspaceController.getIsClientWorkspaceEnabled()) {
    notices.success(`New contact was added: ${fullName}`);
    return;
  }
  const open = () => void openUserModal({appPath: 'Creation', userId: id, contactId, removeVisible: false});
  new InAppNotification().text(done).success().thickBarIOS().duration(3.5).onPress(open).onView(open).show();
}

const ALREADY_EXISTS = 'The contact already exists';
const CONFLICT = 409;

/**
 * The message in an error is either a string or an object: `'Taken'` and `{error_message:
 * 'Taken'}` both give `Taken`. With neither, the result is an empty string, so callers can search
 * it without a check.
 */
function reasonIn(failure: unknown) {
  const {message} = errorDetails(failure);
  return (typeof message === 'string' ? message : message?.error_message) ?? '';
}

/**
 * Recognises the case by the server's wording, including the spelling `can not`. If that text
 * changes, the member gets a more general message instead.
 */
const isKnown = (failure: unknown) => reasonIn(failure).includes('is already your contact and can not');

/**
 * The order matters: a known contact is recognised by its text whatever the code is. After that,
 * codes other than 409 get the general message. A 409 that speaks of `their name` is shown in the
 * server's own words, and the remaining ones are taken to be about the email address.
 */
function editFailure(failure: unknown) {
  if (isKnown(failure)) return ALREADY_EXISTS;
  if (errorDetails(failure).code !== CONFLICT) return 'There was an error saving the contact';
  const reason = reasonIn(failure);
  return reason.includes('their name')
    ? reason
    : 'Can’t change email address. This email is used to log into Quillnest';
}

export const createStandaloneContact = (source: string, onCreated?: () => void) =>
  createContact({
    source,
    async create(contact) {
      const created = await UserController.createOrUpdateUser({...contact});
      // Runs as soon as the request has succeeded, before the success notice. It is skipped if the
      // request fails.
      onCreated?.();
      return created;
    },
    messages: {ongoing: 'Creating contact...', done: 'Contact created'},
    order: _MODAL,
  });

type SavedContact = Awaited<ReturnType<typeof UserController.createOrUpdateUser>>;

/** Leaves out `systemUserType`, which the form can't change. */
function changesOf({company, systemUserType, ...contact}: ContactFields, found: readonly ContactFields[]) {
  // The company is compared field by field, so a new website is sent without the company's name.
  // If nothing in it has changed, the `company` key is left out entirely.
  const ofCompany = changedFields(
    company ?? {},
    found.map(before => before.company ?? {}),
  );
  return {...changedFields(contact, found), ...(Object.keys(ofCompany).length > 0 && {company: ofCompany})};
}

/** After saving, the new values are copied into `user`. */
export function editContact(
  user: ContactFields,
  onSaved?: (contact: SavedContact) => unknown,
  options?: Pick<ContactFormData, 'isForNotes'>,
) {
  // Holds every version submitted from this form, including those whose request failed, because
  // the server may have saved one although no answer came.
  const sent: ContactFields[] = [];
  return interactWithUser({
    title: 'Edit contact',
    contact: user,
    isCreate: false,
    order: _MODAL,
    preventDismissOnSubmit: false,
    ...options,
    async onSubmit(contact) {
      notices.ongoing('Saving contact...');
      try {
        // A field is sent if it differs from the loaded contact or from an earlier attempt. If
        // 0100 was changed to 0177, the answer was lost, and the member goes back to 0100, then
        // 0100 equals `user` but not the attempt, so it is sent.
        const changes = changesOf(contact, [user, ...sent]);
        // Must come before the request: if it came after, a failed attempt would not be
        // remembered.
        sent.push(contact);
        const saved = await UserController.createOrUpdateUser({id: user.id, ...changes});
        // Happens only after a successful save, so a failed one leaves the caller's contact as it
        // was.
        Object.assign(user, contact);
        onSaved?.(saved);
      } catch (error) {
        notices.failure(editFailure(error));
        throw error;
      }
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'contact_edits_saved', {
        source: 'edit',
      });
      // The wait is not awaited, so `onSubmit` resolves first and lets the form close.
      void wait(MS_UNTIL_FORM_IS_GONE).then(() =>
        notices.success(`${contact.fullName || 'Contact'} saved successfully`),
      );
      return undefined;
    },
  });
}
