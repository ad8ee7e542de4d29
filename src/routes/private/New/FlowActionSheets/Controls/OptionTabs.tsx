import {StyleSheet, View} from 'react-native';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface OptionTabsProps {
  label: string;
  /** The text of each tab, and the value that it sets. */
  options: readonly (readonly [text: string, value: string])[];
  /** If this isn't the value of an option, no tab is selected. */
  value?: string;
  onChange(value: string): void;
}

export const OptionTabs = ({label, options, value, onChange}: OptionTabsProps) => (
  <View style={styles.row}>
    <PaperText style={Typography.body16}>{label}</PaperText>
    <ControlTabs
      values={options.map(([text]) => text)}
      selectedIndex={options.findIndex(([, option]) => option === value)}
      onTabPress={index => onChange(options[index][1])}
    />
  </View>
);

const styles = StyleSheet.create({row: {gap: 10, paddingVertical: 10}});
