/*
 * Lists the stages of the pipeline as a group of radio buttons, from which the member picks the
 * one a project moves to. The view controller supplies the stages, the loading state and the tap
 * handler, and `useListFrame` turns the first two into props for the list, with a text for a
 * failed load. As an observer, the component renders again when observable data that it reads
 * while rendering changes.
 */
import {observer} from 'mobx-react-lite';
import {FlatList, StyleSheet, View} from 'react-native';
import {PIPELINE_STAGE_STATUS} from '@/constants/AppConstants/PIPELINE_STAGE_STATUS';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {PaperDivider} from '@/src/app/Components/lists/PaperDivider';
import {useListFrame} from '@/src/app/Components/lists/useListFrame';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {PipelineStage} from '@/stores/PipelineStagesStore';
import {type MoveToStageProps, useMoveToStageViewController} from './useMoveToStageViewController';

/** Choosing a stage also takes a project out of the archive. */
export const MoveToStage = observer(function MoveToStage(props: MoveToStageProps) {
  const {stages, status, reload, selectedId, onStagePress} = useMoveToStageViewController(props);
  const list = useListFrame({data: stages, status, reload, failureText: 'Your stages could not be loaded'});

  return (
    <FlatList
      {...list}
      accessibilityRole="radiogroup"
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

/**
 * The box for the mark keeps its width of 16 even when it is empty, so the names of booked and
 * other stages line up. Long names wrap to two lines at most.
 */
const StageRow = ({stage: {nameCaps, category}, isSelected, onPress}: StageRowProps) => (
  <ChoiceRow isSelected={isSelected} onPress={onPress}>
    <View style={styles.mark}>
      {category === PIPELINE_STAGE_STATUS.BOOKED ? (
        <Icon name="booked-16" color={Colors._HOSPITAL_GREEN_ICONS} />
      ) : null}
    </View>
    <PaperText numberOfLines={2} style={[Typography.body16, styles.name]}>
      {nameCaps}
    </PaperText>
  </ChoiceRow>
);

const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  mark: {width: 16},
  name: {flex: 1, paddingVertical: 6},
});
