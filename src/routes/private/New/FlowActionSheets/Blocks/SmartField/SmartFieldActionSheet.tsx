/*
 * Draws the sheet for a contract's smart field; the state and the messages to the web page come
 * from `useSmartField`. Choosing a field opens a picker, typing changes the value, and the tabs
 * change who fills the field in. Each edit goes to the web page as it is made, so Done has nothing
 * to save and only unselects the block and closes the sheet.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {EDIT_POLICY_OPTIONS} from '@/constants/DomainConstants/EDIT_POLICY_OPTIONS';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {OptionTabs} from '../../Controls/OptionTabs';
import {FlowActionSheet} from '../../FlowActionSheet';
import type {SmartField} from './smartFields';
import {useSmartField} from './useSmartField';

/**
 * The constant maps keys to labels, while the tabs take pairs with the label first, so each entry
 * is turned round. The key is the part that reaches the web page as `fill_type`; the label is only
 * shown.
 */
const policies = Object.entries(EDIT_POLICY_OPTIONS).map(([key, label]) => [label, key] as const);

interface SmartFieldActionSheetProps {
  /**
   * `useSmartField` compares this object by reference. A new object counts as another tapped
   * field: the text typed so far is dropped, the changes sent for the old object no longer show,
   * and the keyboard of the web page is dismissed again.
   */
  smartFieldBlock: SmartField;
  onClose(): void;
}

/** Edits a field in the text of a contract: which data it shows, its value, and who fills it in. */
export function SmartFieldActionSheet({smartFieldBlock, onClose}: SmartFieldActionSheetProps) {
  const {actionSheetRef} = useUltraActionSheet();
  // `value` follows the typing at once, but the web page gets it only after a pause of 400 ms.
  // `name` and `fillType` are sent without that delay.
  const {name, value, fillType, chooseField, onChangeValue, onChangeFillType} = useSmartField(smartFieldBlock);
  // Unlike a plain `onClose`, this also clears the selection in the web page, which would
  // otherwise keep the block selected after the sheet has gone.
  const onDone = () => {
    injectJavaScript(FlowBuilderCommands.unselectBlock());
    onClose();
  };
  return (
    <FlowActionSheet actionSheetRef={actionSheetRef} title="Smart field" callbacks={{onDone}} onClose={onClose}>
      <ControlWithSubtitle subtitle="The field name will show as placeholder text for the field if you don’t assign a value.">
        <ClickableTextInput
          label="Field name"
          placeholder="Field name"
          value={name}
          icon="edit"
          iconColor={Colors.GREY._TWO}
          disableErrorView
          onPress={() => void chooseField()}
        />
      </ControlWithSubtitle>
      <ControlWithSubtitle subtitle="The contract recipient will see this as the default value.">
        <PresetTextInput
          label="Field value"
          placeholder="Field value"
          value={value}
          returnKeyType="done"
          disableErrorView
          onChangeText={onChangeValue}
          testID="contract.smart.field.value"
        />
      </ControlWithSubtitle>
      <OptionTabs label="Client..." options={policies} value={fillType} onChange={onChangeFillType} />
      <View style={styles.end} />
    </FlowActionSheet>
  );
}

const ControlWithSubtitle = ({subtitle, children}: {subtitle: string; children: ReactNode}) => (
  <View style={styles.control}>
    {children}
    <PaperText style={[Typography.body14, styles.subtitle]}>{subtitle}</PaperText>
  </View>
);

const styles = StyleSheet.create({
  control: {marginBottom: 12},
  subtitle: {color: Colors.GREY._TWO},
  end: {height: 16},
});
