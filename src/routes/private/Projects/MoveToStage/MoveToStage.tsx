import {observer} from 'mobx-react-lite';
import {FlatList, Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/Icon';
import {PaperDivider} from '@/src/app/Components/PaperDivider';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';
import type {PipelineStage} from '@/stores/PipelineStagesStore';
import {type MoveToStageProps, useMoveToStageViewController} from './useMoveToStageViewController';

/** The stages to which a project can go. Out of the archive every one of them leads. */
export const MoveToStage = observer(function MoveToStage(props: MoveToStageProps) {
  const {stages, selectedId, onStagePress} = useMoveToStageViewController(props);

  return (
    <FlatList
      accessibilityRole="radiogroup"
      data={stages}
      keyExtractor={({id}) => id}
      renderItem={({item}) => (
        <StageRow stage={item} isSelected={item.id === selectedId} onPress={() => onStagePress(item)} />
      )}
      ItemSeparatorComponent={PaperDivider}
      style={styles.list}
    />
  );
});

interface StageRowProps {
  stage: PipelineStage;
  isSelected: boolean;
  onPress(): void;
}

const StageRow = ({stage: {nameCaps, category}, isSelected, onPress}: StageRowProps) => {
  const isBooked = category === 'booked';
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={({pressed}) => [styles.row, (isSelected || pressed) && styles.tinted]}
    >
      {isBooked ? <Icon name="booked-16" color={Colors._HOSPITAL_GREEN_ICONS} /> : null}
      <PaperText numberOfLines={2} style={[Typography.body16, styles.name, !isBooked && styles.indented]}>
        {nameCaps}
      </PaperText>
      {isSelected ? <Icon name="check" color={Colors.BLUE._THREE} /> : null}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 58, paddingHorizontal: 16},
  tinted: {backgroundColor: Colors.BLUE._THREE_OPACITY_05},
  name: {flex: 1},
  indented: {marginLeft: 8},
});
