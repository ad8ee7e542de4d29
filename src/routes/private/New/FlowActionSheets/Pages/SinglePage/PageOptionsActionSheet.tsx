/*
 * Shows a titled sheet with one row per option, its icon and label drawn in the option's own
 * color. The caller supplies the options with their actions, and a tap runs the action and then
 * closes the sheet. onClose is handed to the sheet, so the rows don't call it themselves.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface PageOption {
  label: string;
  icon: string;
  color: string;
  onPress(): void;
}

interface PageOptionsProps {
  title: string;
  options: readonly PageOption[];
  onClose(): void;
}

export function PageOptionsActionSheet({title, options, onClose}: PageOptionsProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  return (
    <PagesActionSheet
      actionSheetRef={actionSheetRef}
      title={title}
      onClose={onClose}
      flatListProps={{
        data: options,
        // Labels double as list keys, so they must be unique within one set of options.
        keyExtractor: ({label}: PageOption) => label,
        // onPress is split off so that the row receives the wrapped version below instead of the
        // bare action.
        renderItem: ({item: {onPress, ...option}}: {item: PageOption}) => (
          <RowItem
            {...option}
            onPress={() => {
              // The action goes first: one that leads to another sheet has already asked for it
              // when this sheet starts to close.
              onPress();
              close();
            }}
          />
        ),
      }}
    />
  );
}

const RowItem = ({label, icon, color, onPress}: PageOption) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <Icon name={icon} color={color} />
    <PaperText style={[Typography.body18, {color}]}>{label}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, height: 50, paddingHorizontal: 14},
  pressed: {backgroundColor: Colors.GREY._FIVE},
});
