/*
 * Explains in a sheet how to tell an individual from a business with an employer ID number. It is
 * for reading only: the entries have no press handler and no choice is reported back. Opening and
 * closing are left to the shared sheet hook, whose wrapperProps connect it to the sheet component.
 */
import {StyleSheet, View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * The headings double as React keys and must differ. Both rows get the same test id, so a test
 * that looks it up finds two matches.
 */
const TYPES = [
  {
    heading: 'Individual',
    text: 'You use your SSN for tax purposes. You do not have a 9-digit employer ID number (EIN).',
  },
  {
    heading: 'Sole proprietor, LLC, partnership, and corporation',
    text: 'You applied to the IRS and were issued a 9-digit employer ID number (EIN) to use tax purposes.',
  },
];

export function IdentifyBusinessTypeActionSheet({componentId, data}: {componentId: string; data?: object}) {
  // The id and the optional data go to the hook unchanged. The accessibility label follows the
  // spread of wrapperProps in the markup, so it wins over a label the hook might supply.
  const {wrapperProps} = useActionsUltraActionSheet({componentId, data});
  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel="Check your business type">
      <View style={styles.content}>
        <PaperText accessibilityRole="header" style={styles.title}>
          Check your business type
        </PaperText>
        {TYPES.map(({heading, text}) => (
          <View
            key={heading}
            style={styles.type}
            testID={TestIds.SETTINGS.BANK_ACCOUNT.CHOOSE_BUSINESS_TYPE._LIST_ITEM}
          >
            <PaperText style={Typography.emphasis16}>{heading}</PaperText>
            <PaperText style={Typography.body16}>{text}</PaperText>
          </View>
        ))}
      </View>
    </ActionsUltraActionSheet>
  );
}

/**
 * In the title, lineHeight comes after the spread typography so that 26 replaces any value from
 * there.
 */
const styles = StyleSheet.create({
  content: {paddingTop: 16, paddingHorizontal: 18, paddingBottom: 32},
  title: {...Typography.title20, lineHeight: 26, marginBottom: 6},
  type: {gap: 8, marginTop: 24},
});
