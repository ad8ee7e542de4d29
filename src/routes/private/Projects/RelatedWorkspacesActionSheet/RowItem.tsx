import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {RelatedWorkspaceRow} from '@/controllers/Projects/relatedWorkspaces';
import {Icon} from '@/src/app/Components/Icon';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

interface RowItemProps {
  item: RelatedWorkspaceRow;
  onPress(): void;
}

export const RowItem = ({item: {title, isSelected, stageName, category, testID}, onPress}: RowItemProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isSelected}
    testID={testID}
    onPress={onPress}
    style={({pressed}) => [styles.row, (pressed || isSelected) && styles.tinted]}
  >
    <View style={styles.texts}>
      <PaperText numberOfLines={2} style={Typography.body20}>
        {title}
      </PaperText>
      <View style={styles.stage}>
        {category === 'booked' ? <Icon name="booked-16" size={14} color={Colors.GREEN._TWO} /> : null}
        <PaperText style={[Typography.emphasis14, styles.stageName]}>{stageName}</PaperText>
      </View>
    </View>
    {isSelected ? <Icon name="check" color={Colors.BLUE._THREE} /> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 18},
  tinted: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  texts: {flex: 1, gap: 10},
  stage: {flexDirection: 'row', alignItems: 'center', gap: 7},
  stageName: {letterSpacing: 0.3, color: Colors.GREY._TWO},
});
