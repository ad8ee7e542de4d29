/*
 * Holds the state and handlers of a form that creates or edits a contact. The contact's fields
 * become form entries, validate checks them, and save turns them back into a contact for the
 * onSubmit it was given. A ref shared by save and close marks a running save: a second save is
 * then ignored, and closing skips the question about discarding. Address and company type are
 * picked on other screens, whose callbacks write into the form.
 */
import {useRef, useState} from 'react';
import type {ScrollView} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {openClientWorkspace} from '@/controllers/ClientWorkspace/ClientWorkspaceOpeners';
import {BusinessTypeViewController} from '@/controllers/Community/postingScreens';
import type {ContactFormData} from '@/controllers/Contacts/contactForm';
import {LocationViewController} from '@/controllers/Projects/LocationViewController';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {askToDiscard} from '@/navigation/askToDiscard';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {type ContactEntries, contactOf, entriesOf, validate} from './contactEntries';

export interface ContactFormProps {
  componentId: string;
  data: ContactFormData;
}

const {_BACK, _CLOSE, _SAVE} = Screens.NEW.PROJECT.USER.EDIT;

export function useContactFormViewController({componentId, data}: ContactFormProps) {
  const {type, isForNotes = false} = data;
  // React calls getUserFields only for the first render and without a receiver, so it can't depend
  // on this. Later renders keep working with the same contact.
  const [contact] = useState(data.getUserFields);
  // Computed from the contact as it was loaded, not from the entries, so choosing or clearing a
  // company type in the form doesn't change the flag.
  const isCompanyNeeded = type === 'Collaborator' || !!contact.company?.companyType;
  const ownEmail = UserController.getConnectedUser().email;
  // New contacts share one draft key, while an existing contact with id 7 uses contact.7, so
  // drafts of different contacts don't mix.
  const form = useFormState({
    initialValues: entriesOf(contact),
    validate: entries => validate(entries, {ownEmail, isCompanyNeeded}),
    draft: data.isCreate ? 'contact.new' : `contact.${contact.id}`,
  });
  const [isSaving, setSaving] = useState(false);
  // A ref, because a second press can arrive before React has rendered again, when isSaving would
  // still read false. The state is there for the view.
  const isSubmitted = useRef(false);

  const save = async (entries: ContactEntries) => {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    setSaving(true);
    dismissKeyboard();
    try {
      const result = await data.onSubmit(contactOf(entries, contact, type));
      // Reached only when onSubmit has resolved. A rejection jumps to the catch and leaves the
      // draft in place.
      form.forgetDraft();
      const {getIsClientWorkspaceEnabled} = ClientWorkspaceController;
      if (result?.contactId && getIsClientWorkspaceEnabled()) {
        await openClientWorkspace(result.contactId, 'add_new_contact');
      }
      // This return skips the reset below, so a form that is being dismissed can't be submitted
      // again. With preventDismissOnSubmit the reset runs and the form can be used once more.
      if (!data.preventDismissOnSubmit) return NavigationAdapter.dismissModal(componentId, 'contact saved');
    } catch (error) {
      // `onSubmit` has already told the member. The form stays open with the entries.
      Log.log('The contact was not saved', error);
    }
    isSubmitted.current = false;
    setSaving(false);
  };

  const scrollView = useRef<ScrollView>(null);
  // Errors of the name or email win: if the email and a company field are both wrong, the view
  // goes to the top.
  const showFirstError = () => {
    const {fullName, email} = form.errors;
    if (fullName || email) scrollView.current?.scrollTo({y: 0});
    // after the section with the company's fields has opened
    else requestAnimationFrame(() => scrollView.current?.scrollToEnd());
  };

  const {close: leave} = useCloseScreen(componentId);
  const close = () => {
    if (isSubmitted.current) return leave?.(); // the draft is kept until the server has saved the contact
    // Forgetting the draft is part of the callback, so it stays as long as the member hasn't
    // agreed to leave.
    askToDiscard(form.isChanged, () => {
      form.forgetDraft();
      leave?.();
    });
  };
  useNavigationScreen(
    componentId,
    {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: 'user interact',
      pageName: 'Interact With User',
      props: {page: 'user_interact', type},
    },
    close,
    buttonId => {
      // A falsy result of submit is taken to mean that the entries failed the check, and only then
      // does the view scroll.
      if (buttonId === _SAVE && !form.submit(save)) showFirstError();
      if (buttonId === _BACK || buttonId === _CLOSE) close();
    },
  );
  useOnMount(() => {
    const page = 'add_new_contact_form';
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, page, {page});
  });

  const onLocationPress = () =>
    LocationViewController.openLocationChooserScreen(
      componentId,
      {
        placeholderText: 'Enter an address',
        initialText: form.values.address,
        emptyStateText: 'Can’t find a matching address.\nTry again',
        onAddressChosen: address => form.setFieldValue('address', address),
      },
      'Contact address',
    );

  const onBusinessTypePress = () => {
    const {companyType, companyTypeName} = form.values;
    return BusinessTypeViewController.push(componentId, 'Select company type', {
      enumType: 'COMPANY_TYPES',
      placeholderText: 'Search company types',
      data: [{type: companyType, displayName: companyTypeName}],
      // Both fields have to change together, because the next opening of the list passes them on
      // as one pair.
      specialFunction({type: chosen, displayName}) {
        form.setFieldValue('companyType', chosen);
        form.setFieldValue('companyTypeName', displayName);
      },
    });
  };

  return {
    form,
    scrollView,
    isSaving,
    isCompanyNeeded,
    isForNotes,
    onLocationPress,
    onBusinessTypePress,
  };
}
