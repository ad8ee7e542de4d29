/*
 * Lays out the form for one contract field and leaves the state and actions to its hook. The name
 * is not typed here: its row opens a separate screen, and the choice comes back through the hook
 * as new values. The value and the tabs report each change straight to the hook, which also
 * handles saving and closing, so the form has no buttons for these.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FILLED_BY} from '@/controllers/ClassicFiles/smartFields/InputField';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TapRow} from '../TapRow';
import {TextRow} from '../TextRow';
import {type SmartFieldCustomizeProps, useSmartFieldCustomize} from './useSmartFieldCustomize';

/** Edits a field of a contract: its name, its value, and whether the client fills it in. */
export function SmartFieldCustomize(props: SmartFieldCustomizeProps) {
  // The filledBy value is an index into FILLED_BY. The tabs are built from the same list in the
  // same order, so the pressed tab's index can be handed back unchanged.
  const {name, value, filledBy, onNamePress, onValueChange, onFilledByPress} = useSmartFieldCustomize(props);

  return (
    <FormScrollView style={styles.content}>
      <SettingsGroupTitle text="FIELD NAME" />
      <TapRow text={name} placeholder="E.g. Full name" onPress={onNamePress} />
      <PaperText style={[Typography.body14, styles.note]}>
        FYI, the field name will show as placeholder text for the field if you don’t assign a value.
      </PaperText>
      <SettingsGroupTitle text="FIELD VALUE" />
      <TextRow
        multiline
        accessibilityLabel="Field value"
        placeholder="E.g “Wren Calloway”"
        value={value}
        onChangeText={onValueChange}
      />
      <PaperText style={[Typography.body14, styles.note]}>
        The contract recipient will see this as the default value.
      </PaperText>
      <SettingsGroupTitle text="CLIENT ..." />
      <View style={styles.tabs}>
        <ControlTabs values={FILLED_BY.map(({title}) => title)} selectedIndex={filledBy} onTabPress={onFilledByPress} />
      </View>
    </FormScrollView>
  );
}

/**
 * The specific paddingBottom wins over paddingVertical, giving 0 above and 32 below. Letting the
 * content grow carries the background down to the end of a tall screen.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingHorizontal: 0,
    paddingVertical: 0,
    paddingBottom: 32,
    backgroundColor: Colors.WHITE._THREE,
  },
  note: {paddingHorizontal: 14, paddingTop: 8, color: Colors.GREY._TWO},
  tabs: {paddingHorizontal: 14},
});
