/*
 * Draws one project as a pressable row: name and date on the left, the thumbnail on the right and,
 * on request, a label with its stage. The row hands the whole project back to `onPress`. The stage
 * is looked up by id in a component of its own, which decides between the archived, the booked and
 * the plain look.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DateFormats} from '@/core/DateFormats';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import {Icon} from '@/src/app/Components/Icon';
import {PaperText} from '@/src/app/Components/PaperText';
import {ProjectThumbnail} from '@/src/app/Components/ProjectThumbnail';
import {Typography} from '@/src/app/Components/Typography';

/** A row of the pipeline, or a project of the model. */
export interface ListedProject {
  /**
   * Everything but the id may be missing, so the row reads the event through optional chaining and
   * still draws without one.
   */
  id: string;
  stageId?: string | null;
  isArchived?: boolean | null;
  event?: {name?: string | null; date?: string | Date | null; cloudinaryPublicId?: string | null} | null;
}

/**
 * Generic so that `onPress` returns the caller's own type, not just the fields that the row needs.
 */
interface PipelineWorkspaceItemProps<Project extends ListedProject> {
  workspace: Project;
  isShowStageName?: boolean;
  onPress(workspace: Project): void;
}

export const PipelineWorkspaceItem = observer(function PipelineWorkspaceItem<Project extends ListedProject>({
  workspace,
  isShowStageName,
  onPress,
}: PipelineWorkspaceItemProps<Project>) {
  const {event} = workspace;

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(workspace)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={[Typography.title18, styles.name]}>
          {event?.name}
        </PaperText>
        <PaperText style={[Typography.body16, styles.date]}>{DateFormats.formatDate2(event?.date)}</PaperText>
        {isShowStageName && <StageLabel workspace={workspace} />}
      </View>
      <ProjectThumbnail publicId={event?.cloudinaryPublicId} />
    </Pressable>
  );
});

/** Nothing for a project whose stage the business does not have. */
const StageLabel = observer(function StageLabel({workspace}: {workspace: ListedProject}) {
  // Looked up in here and not in the row, so a row without `isShowStageName` never asks for the
  // stage.
  const stage = PipelineStagesController.getStageById(workspace.stageId);
  // This comes before the archived check, so an archived project with an unknown stage gets no
  // label either.
  if (!stage) return null;

  // Archived outranks booked: an archived project in a booked stage shows the archived icon and
  // "ARCHIVED", not the stage's name. Other stages show their name without an icon.
  return (
    <View style={styles.stage}>
      {workspace.isArchived ? (
        <Icon name="archived-16" size={13} color={Colors._QUILLNEST_RED} />
      ) : (
        stage.category === 'booked' && <Icon name="booked-16" size={13} color={Colors._HOSPITAL_GREEN_ICONS} />
      )}
      <PaperText numberOfLines={1} style={[Typography.emphasis12, styles.stageName]}>
        {workspace.isArchived ? 'ARCHIVED' : stage.nameCaps}
      </PaperText>
    </View>
  );
});

/**
 * The row's height is fixed, whether or not the stage is shown. The texts take 80% of the width
 * and leave the rest to the thumbnail.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 81.5,
    paddingHorizontal: 14,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {backgroundColor: Colors.WHITE._THREE},
  texts: {width: '80%'},
  name: {fontWeight: '500', color: '#333'},
  date: {color: Colors.GREY._TWO},
  stage: {flexDirection: 'row', alignItems: 'center', marginTop: 4, gap: 5},
  stageName: {flexShrink: 1, fontWeight: '500', letterSpacing: 0.3, color: Colors.GREY._TWO},
});
