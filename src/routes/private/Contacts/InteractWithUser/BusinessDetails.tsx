/*
 * Shows the company part of the contact form as a section that can be folded. The entries and
 * errors live in the form state passed in, and only the folding is kept here, so closing the
 * section loses no input. The company name and website are typed, while the type is picked
 * elsewhere through `onTypePress`. Fields exist only while the section is open.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type ContactFormState, ContactInput} from './ContactInput';

interface BusinessDetailsProps {
  form: ContactFormState;
  disabled: boolean;
  /**
   * Adds the stars, drops "(optional)" and opens the section at first. Whether the company is
   * really required is decided by `validate`.
   */
  isNeeded: boolean;
  /**
   * Has no effect while the section is closed, because the name field isn't rendered then. An
   * optional section can therefore have it set without taking the focus from another field.
   */
  takesFocus: boolean;
  /**
   * Called by a press on the type field and also on submitting the company name, so the keyboard's
   * "next" leads on to the type.
   */
  onTypePress(): void;
}

const ids = TestIds.PROJECT.CREATE;

/** An optional section is closed at first, but opens if one of its fields has an error. */
export function BusinessDetails({form, disabled, isNeeded, takesFocus, onTypePress}: BusinessDetailsProps) {
  // `isNeeded` only sets the starting state. A later change to it doesn't fold or unfold the
  // section.
  const [isUnfolded, setUnfolded] = useState(isNeeded);
  const {values, errors, isTouched, setFieldValue} = form;
  // Errors count only once the form is touched, as they do in the fields. While one of these two
  // stands, a press on the header cannot hide it. The website isn't listed because `validate` sets
  // no error for it.
  const isOpen = isUnfolded || (isTouched && !!(errors.companyName || errors.companyTypeName));
  const star = isNeeded ? '*' : '';
  const field = {form, disabled};

  return (
    <View style={styles.group}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        testID={ids._ADD_COMPANY_INFO_DROP_DOWN}
        onPress={() => setUnfolded(!isOpen)}
        style={({pressed}) => [styles.header, pressed && styles.pressed]}
      >
        <PaperText style={Typography.emphasis16}>
          {isNeeded ? 'Business details' : 'Business details (optional)'}
        </PaperText>
        <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} color={Colors.GREY._TWO} />
      </Pressable>
      {isOpen ? (
        <>
          <ContactInput
            {...field}
            name="companyName"
            label={`Company name${star}`}
            placeholder="e.g. Hart Florals"
            autoCapitalize="words"
            autoFocusLater={takesFocus}
            returnKeyType="next"
            onSubmitEditing={onTypePress}
          />
          <ClickableTextInput
            label={`Company type${star}`}
            testID={ids._COMPANY_TYPE_INPUT_FEILD}
            value={values.companyTypeName}
            icon="chevron-down"
            iconColor={Colors.GREY._TWO}
            disabled={disabled}
            showPlaceholderWhenDisabled={false}
            error={isTouched ? errors.companyTypeName : undefined}
            onPress={onTypePress}
            onClear={() => {
              // Both entries describe one choice and must change together. `validate` looks only
              // at the name, so a type left behind would go unnoticed and be saved.
              setFieldValue('companyType', '');
              setFieldValue('companyTypeName', '');
            }}
          />
          <ContactInput
            {...field}
            name="websiteUrl"
            testID={ids._COMPANY_WEBSITE_INPUT_FEILD}
            label="Website"
            placeholder="e.g. www.hartflorals.example"
            autoCapitalize="none"
            inputMode="url"
            returnKeyType="done"
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  group: {gap: 8},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 52},
  pressed: {opacity: 0.6},
});
