/*
 * Lays out the contact form used to add or edit a person. The view controller owns the form state,
 * the saving and the pickers for address and company type, and the fields here read and write that
 * state. Whether a company is needed and whether the form was opened for the notes decide the
 * order of the fields and which one gets the focus.
 */
import {useRef} from 'react';
import type {TextInput} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {BusinessDetails} from './BusinessDetails';
import {ContactInput} from './ContactInput';
import {type ContactFormProps, useContactFormViewController} from './useContactFormViewController';

const ids = TestIds.PROJECT.CREATE;

/** SAVE calls `data.onSubmit`, so the caller decides how the contact is saved. */
export function InteractWithUser(props: ContactFormProps) {
  const {form, scrollView, isSaving, isCompanyNeeded, isForNotes, onLocationPress, onBusinessTypePress} =
    useContactFormViewController(props);
  const {values, setFieldValue} = form;
  // Spread into the inputs and the business section, so that they share one form and are disabled
  // together during saving.
  const field = {form, disabled: isSaving};
  // With the ref below, it lets the name lead on to the email, and the email to the phone number.
  const email = useRef<TextInput>(null);
  const phoneNumber = useRef<TextInput>(null);

  // Built once and placed in one of two spots: below the business details if a company is needed,
  // otherwise above them, so that a required section isn't pushed down by optional notes.
  const notes = (
    <ContactInput
      {...field}
      name="notes"
      testID={ids._PRIVATE_NOTES_INPUT_FEILD}
      label="Private notes"
      placeholder="Type any notes about this contact. They will only be visible to you & team members."
      multiline
      autoFocusLater={isForNotes}
    />
  );

  // One field should take the focus at the start. Opened for notes, it is the notes; otherwise it
  // is the company name if a company is needed, and the full name if not. `takesFocus` is also
  // true for an optional company, but that section starts closed, so its name field takes the
  // focus only once it is opened.
  return (
    <FormScrollView ref={scrollView} style={{gap: 8}}>
      <ContactInput
        {...field}
        name="fullName"
        testID={ids._FULL_NAME_INPUT_FEILD}
        label="Full name*"
        placeholder="e.g. Olivia Hart"
        autoCapitalize="words"
        autoComplete="off"
        autoFocusLater={!isCompanyNeeded && !isForNotes}
        next={email}
      />
      <ContactInput
        {...field}
        name="email"
        testID={ids._EMAIL_INPUT_FEILD}
        label="Email*"
        placeholder="e.g. olivia@example.com"
        keyboardType="email-address"
        inputMode="email"
        autoCapitalize="none"
        isTrimmed
        ref={email}
        next={phoneNumber}
      />
      <ContactInput
        {...field}
        name="phoneNumber"
        testID={ids._PHONE_NUMBER_INPUT_FEILD}
        label="Phone number"
        placeholder="e.g. (212) 555-0123"
        keyboardType="phone-pad"
        inputMode="tel"
        ref={phoneNumber}
      />
      <ClickableTextInput
        label="Address"
        testID={ids._ADDRESS_INPUT_FEILD}
        value={values.address}
        icon="pin"
        disabled={isSaving}
        showPlaceholderWhenDisabled={false}
        onPress={onLocationPress}
        onClear={() => setFieldValue('address', '')}
      />
      {isCompanyNeeded ? null : notes}
      <BusinessDetails
        {...field}
        isNeeded={isCompanyNeeded}
        takesFocus={!isCompanyNeeded || !isForNotes}
        onTypePress={onBusinessTypePress}
      />
      {isCompanyNeeded ? notes : null}
    </FormScrollView>
  );
}
