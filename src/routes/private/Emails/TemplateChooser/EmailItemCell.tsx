/*
 * Draws one email template as a row with its title and, on the right, the number of attachments.
 * The cell keeps no state: the list tells it whether it is the current choice and whether it is
 * loading, and gets the template's id back on a tap.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmEmailTemplate} from '@/model/entities/NonRealmEmailTemplate';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {Icon} from '@/src/app/Components/images/Icon';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface EmailItemCellProps {
  template: NonRealmEmailTemplate;
  /**
   * Marks the template that was chosen earlier. It keeps the tint that other rows have only while
   * pressed.
   */
  isChosen: boolean;
  /**
   * Shows a spinner in place of the attachment count.
   */
  isLoading: boolean;
  onPress(id: string): void;
}

export const EmailItemCell = ({template, isChosen, isLoading, onPress}: EmailItemCellProps) => {
  // A count of 0 is treated like a missing one, so neither the number nor the clip appears.
  const {id, title, numberOfAttachments: count} = template;
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isLoading}
      {...selectedState(isChosen)}
      onPress={() => onPress(id)}
      style={({pressed}) => [styles.row, (pressed || isChosen) && styles.tinted]}
    >
      <PaperText numberOfLines={2} style={[Typography.body18, styles.title]}>
        {title}
      </PaperText>
      <View style={styles.attachments}>
        {isLoading ? <Spinner size={20} color={Colors._QUILLNEST} /> : null}
        {!isLoading && count ? (
          <>
            <PaperText style={[Typography.body16, styles.count]}>{count}</PaperText>
            <Icon name="clip" size={16} color={Colors.GREY._TWO} />
          </>
        ) : null}
      </View>
    </Pressable>
  );
};

/**
 * `attachments` has a fixed width, so the title doesn't wrap anew when the spinner replaces the
 * count. The fixed height leaves room for two lines of title.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 68,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
  },
  tinted: {backgroundColor: Colors.WHITE._THREE},
  title: {flex: 1},
  attachments: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4, width: 40},
  count: {color: Colors.GREY._TWO},
});
