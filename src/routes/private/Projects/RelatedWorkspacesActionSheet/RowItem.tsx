/*
 * Draws one workspace row: a title of at most two lines above the name of its stage, inside a
 * `ChoiceRow` that gets the selection, the test id and the press handler. It holds no state and
 * does not run the row's own action. The caller binds that action in `onPress`.
 */
import {StyleSheet, View} from 'react-native';
import {PIPELINE_STAGE_STATUS} from '@/constants/AppConstants/PIPELINE_STAGE_STATUS';
import {Colors} from '@/constants/Colors';
import type {RelatedWorkspaceRow} from '@/controllers/Projects/relatedWorkspaces';
import {Icon} from '@/src/app/Components/images/Icon';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface RowItemProps {
  item: RelatedWorkspaceRow;
  onPress(): void;
}

/**
 * The icon depends on `category` and not on `stageName`, so a stage shows it under whatever name
 * it has.
 */
export const RowItem = ({item: {title, isSelected, stageName, category, testID}, onPress}: RowItemProps) => (
  <ChoiceRow isSelected={isSelected} testID={testID} onPress={onPress}>
    <View style={styles.texts}>
      <PaperText numberOfLines={2} style={Typography.body20}>
        {title}
      </PaperText>
      <View style={styles.stage}>
        {category === PIPELINE_STAGE_STATUS.BOOKED ? (
          <Icon name="booked-16" size={14} color={Colors.GREEN._TWO} />
        ) : null}
        <PaperText style={[Typography.emphasis14, styles.stageName]}>{stageName}</PaperText>
      </View>
    </View>
  </ChoiceRow>
);

const styles = StyleSheet.create({
  texts: {flex: 1, gap: 10, paddingVertical: 6},
  stage: {flexDirection: 'row', alignItems: 'center', gap: 7},
  stageName: {letterSpacing: 0.3, color: Colors.GREY._TWO},
});
