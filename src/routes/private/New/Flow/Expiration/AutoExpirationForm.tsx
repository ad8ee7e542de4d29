/*
 * Draws the settings for automatic expiration: a count with its unit, the condition it depends on,
 * the message and whether the date is displayed in the file. Values and handlers come from the
 * form object that the caller gets from useAutoExpiration, so changes go back there and nothing is
 * saved here. The one piece of local state is the error mark on an empty count.
 */
import {type ReactNode, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {SmartFileConfigurationNavigator} from '@/controllers/SmartFiles/SmartFileConfigurationNavigator';
import {dismissKeyboard} from '@/platform/keyboard';
import {PaperCheckbox} from '@/src/app/Components/fields/PaperCheckbox';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {CONDITIONS, type useAutoExpiration} from './useAutoExpiration';

const ids = TestIds.FLOW.CONFIGURE.EXPIRATION.MAIN;

/**
 * The prop's type is taken from the hook's result, so the two can't drift apart. The caller must
 * pass the very object it saves from, since a second call of the hook would have a state of its
 * own.
 */
export function AutoExpirationForm({form}: {form: ReturnType<typeof useAutoExpiration>}) {
  // Starts as false, so an empty count isn't marked before the user has been in the field. Leaving
  // it empty sets the mark, and focusing it again clears it. The check is for emptiness and not
  // for the number: leaving the field with "0" in it sets no mark.
  const [isLeftEmpty, setLeftEmpty] = useState(false);
  const onInfo = () => {
    // The count field may still have the focus, and its keyboard would otherwise stay up while the
    // sheet opens.
    dismissKeyboard();
    void SmartFileConfigurationNavigator.openDisplayExpirationDateInfoActionSheet();
  };
  return (
    <>
      <View style={styles.section}>
        <View style={styles.row}>
          <PaperTextInput
            mode="outlined"
            accessibilityLabel="How many"
            placeholder="E.g. 3"
            keyboardType="number-pad"
            maxLength={4}
            value={form.count}
            onChangeText={form.onChangeCount}
            error={isLeftEmpty}
            onFocus={() => setLeftEmpty(false)}
            onBlur={() => setLeftEmpty(!form.count)}
            style={styles.count}
          />
          <Choice text={form.unit} onPress={form.onPressUnit} testID={ids._UNIT_TYPES_BUTTONS} />
        </View>
        <Choice text={CONDITIONS[form.condition]} onPress={form.onPressCondition} testID={ids._TRIGGERS_BUTTONS} />
        <PaperText style={[Typography.body14, styles.quiet]}>
          Once a client books this file, it will no longer expire.
        </PaperText>
      </View>
      <View style={styles.section}>
        <View style={styles.row}>
          <PaperText style={[Typography.subtitle16, styles.grow]}>Expiration message</PaperText>
          <Pressable
            accessibilityRole="button"
            onPress={form.onPressMessage}
            style={({pressed}) => [styles.edit, pressed && styles.pressed]}
            testID={ids._EDIT_MESSAGE_BUTTON}
          >
            <PaperText style={[Typography.subtitle16, styles.link]}>Edit</PaperText>
          </Pressable>
        </View>
        <PaperText style={[Typography.body14, styles.quiet]}>
          Personalize the message that's displayed when your file expires.
        </PaperText>
      </View>
      <View style={[styles.section, styles.row]}>
        <PaperCheckbox
          accessibilityLabel="Display expiration date in file"
          style={styles.checkbox}
          status={form.isShown ? 'checked' : 'unchecked'}
          onPress={form.onPressShown}
        />
        <PaperText style={[Typography.body16, styles.grow]}>Display expiration date in file</PaperText>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="About the expiration date"
          onPress={onInfo}
          style={({pressed}) => [styles.edit, pressed && styles.pressed]}
        >
          <Icon name="info" color={Colors.GREY._TWO} />
        </Pressable>
      </View>
    </>
  );
}

/**
 * Looks like a select field but holds no options: it shows the current choice, and onPress has to
 * open whatever lets the user pick another. The form uses it for the unit, beside the count, and
 * for the condition, on a line of its own.
 */
const Choice = ({text, onPress, testID}: {text: ReactNode; onPress(): void; testID: string}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.choice, pressed && styles.pressed]}
    testID={testID}
  >
    <PaperText style={[Typography.body16, styles.grow]}>{text}</PaperText>
    <Icon name="chevron-down-16" color={Colors.GREY._TWO} />
  </Pressable>
);

/**
 * The count keeps a fixed width of 120 and the unit takes the rest of that row. With edit, small
 * contents such as "Edit" or the info icon still get a touch area of at least 44 by 44, and
 * flex-end keeps them in line with the right edge.
 */
const styles = StyleSheet.create({
  section: {paddingVertical: 16, gap: 12, borderBottomWidth: 1, borderBottomColor: Colors.GREY._ONE},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  grow: {flex: 1},
  count: {width: 120},
  choice: {
    flexGrow: 1,
    flexShrink: 1, // otherwise it takes the whole width on phones, next to the count
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.GREY._THREE,
    borderRadius: 4,
  },
  checkbox: {marginLeft: -12},
  quiet: {color: Colors.GREY._TWO},
  edit: {minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center'},
  link: {color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
});
