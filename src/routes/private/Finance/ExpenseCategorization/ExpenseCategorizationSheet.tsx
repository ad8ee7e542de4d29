/*
 * Shows one expense with its category and lets the member attach it to a project. The hook turns
 * the expense into display details and holds the chosen project; this component reads just the
 * project's name. That name drives the lower half: it fills the selection button and unlocks the
 * button that saves. Choosing a project therefore saves nothing yet, and the link is sent after
 * the second button is pressed.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {TestIds} from '@/constants/TestIds';
import type {Expense} from '@/controllers/Finance/showExpenseCategorizationSheet';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TransactionDetails} from '../TransactionDetails/TransactionDetails';
import {useExpenseCategorizationViewController} from './useExpenseCategorizationViewController';

const testIds = TestIds.EXPENSE_CATEGORIZATION;

interface ExpenseCategorizationSheetProps {
  componentId: string;
  expenseData: Expense;
}

/** Opens after a payment with the debit card, and asks for which project it was. */
export const ExpenseCategorizationSheet = observer(({componentId, expenseData}: ExpenseCategorizationSheetProps) => {
  // The hook reads the customer from a store during render, so the observer wrapper is needed for
  // it to notice a customer who is loaded later.
  const {details, selectedProjectName, onSelectProjectPress, onAddProjectPress} =
    useExpenseCategorizationViewController(componentId, expenseData);

  // A missing name and an empty one are handled alike: the prompt 'Select a project' appears, and
  // the save button is both disabled and faded. Capitalization is off so that a project name keeps
  // its own spelling, and it is held to one line.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View>
        <TransactionDetails
          {...details}
          captions="Expense was auto-categorized. To update, go to desktop."
          containerStyle={styles.details}
        />
        <View style={styles.question}>
          <PaperText style={[Typography.title16, {color: Colors.BLACK._ONE}]}>What project is this for?</PaperText>
          <QNActionButton
            text={selectedProjectName || 'Select a project'}
            theme="tertiary"
            size="large"
            isCapitalized={false}
            numberOfLines={1}
            testID={testIds._SELECT_PROJECT_BUTTON}
            customContainerStyle={styles.project}
            customTextStyle={styles.name}
            CustomRightElement={<Icon name="chevron-down-16" size={16} color={Colors.GREY._EIGHT} />}
            onPress={onSelectProjectPress}
          />
        </View>
      </View>
      <View style={styles.bottom}>
        <QNActionButton
          text="ADD TO PROJECT"
          size="large"
          disabled={!selectedProjectName}
          testID={testIds._ADD_PROJECT_BUTTON}
          customContainerStyle={!selectedProjectName && styles.faded}
          onPress={onAddProjectPress}
        />
      </View>
    </ScrollView>
  );
});

/**
 * The shrinking in name lets a long project name give way to the chevron beside it instead of
 * pushing it out. In page, space-between keeps the save button at the bottom when the content is
 * short.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1, justifyContent: 'space-between'},
  details: {paddingTop: 20, paddingBottom: 16, paddingHorizontal: 16},
  question: {gap: 16, marginTop: 20, marginHorizontal: 16},
  project: {
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: Colors.GREY._FOUR,
    borderRadius: 5,
  },
  name: {...Typography.body16, flexShrink: 1, textAlign: 'left', color: NewBrandColors._OFF_BLACK._ONE},
  bottom: {padding: 16},
  faded: {opacity: 0.3},
});
