/*
 * Lets the member pick one option from a list in a sheet. A tap marks its row at once; after a
 * short delay the sheet is told to close and the caller receives the whole option. The overlay is
 * removed by the sheet's `onClose`, so closing without a choice takes that path too and reports
 * nothing to `onItemSelected`.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface Option {
  value: unknown;
  /** Must be unique among the options. */
  label: string;
}

interface ListPickerProps {
  componentId: string;
  data: {
    title: string;
    options: readonly Option[];
    /**
     * Compared by `===` with each option's `value`, so an object is marked only if it is the same
     * instance.
     */
    selected?: unknown;
    onItemSelected(option: Option): void;
    testID?: string;
  };
}

/** Gives the member time to see the new selection before the sheet closes. */
const CLOSE_AFTER_MS = 350;

export function ListPickerUltraActionSheet({componentId, data}: ListPickerProps) {
  const {title, options, onItemSelected, testID} = data;
  const {actionSheetRef, close} = useUltraActionSheet();
  // `data.selected` is just the starting value. The local copy lets the new mark appear before the
  // caller hears of the choice.
  const [marked, setMarked] = useState(data.selected);
  const [isChosen, setChosen] = useState(false);

  const choose = useLatestCallback((option: Option) => {
    // Drops further taps during the delay; each would otherwise start a timer of its own and
    // report another option.
    if (isChosen) return;
    setChosen(true);
    setMarked(option.value);
    setTimeout(() => {
      close();
      onItemSelected(option);
    }, CLOSE_AFTER_MS);
  });

  return (
    <PagesActionSheet
      actionSheetRef={actionSheetRef}
      title={title}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
    >
      {options.map(option => (
        <ChoiceRow
          key={option.label}
          isSelected={option.value === marked}
          onPress={() => choose(option)}
          style={styles.row}
          testID={testID}
        >
          <PaperText style={[Typography.body18, styles.label]}>{option.label}</PaperText>
        </ChoiceRow>
      ))}
    </PagesActionSheet>
  );
}

const styles = StyleSheet.create({row: {height: 56}, label: {flex: 1}});
