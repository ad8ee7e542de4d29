/*
 * Draws one choice of a list as a pressable row: an optional picture, a title, and the caller's
 * own content below the title. The row keeps no state of its own. `isSelected` comes from the
 * caller and drives the tint, the check mark and the props from `selectedState`, so these change
 * together.
 */
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface SelectedRowProps {
  title: string;
  isSelected: boolean;
  picture?: ReactNode;
  onPress(): void;
  testID?: string;
  children: ReactNode;
}

/**
 * The title takes all the free width, which keeps the check mark at the right edge and cuts a long
 * title to one line. `onPress`, `style` and `testID` stand after the spread of `selectedState`, so
 * its result can't replace them.
 */
export const SelectedRow = ({title, isSelected, picture, onPress, testID, children}: SelectedRowProps) => (
  <Pressable
    accessibilityRole="button"
    {...selectedState(isSelected)}
    onPress={onPress}
    style={({pressed}) => [styles.row, isSelected && styles.selected, pressed && styles.pressed]}
    testID={testID}
  >
    {picture}
    <View style={styles.texts}>
      <View style={styles.line}>
        <PaperText numberOfLines={1} style={[Typography.emphasis16, styles.title]}>
          {title}
        </PaperText>
        {isSelected ? <Icon name="check-16" color={Colors.BLUE._THREE} /> : null}
      </View>
      {children}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: 14, paddingVertical: 12},
  selected: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  pressed: {opacity: 0.6},
  texts: {flex: 1, gap: 2},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  title: {flex: 1},
});
