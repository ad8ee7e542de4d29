/*
 * Draws one project of a list with its name, date, cover image and, on request, its stage. The
 * name, date and image come from the project's event, which may be missing, while the stage is
 * looked up by its id. The row's own data is not changed here: a tap only hands the project back
 * to the parent.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {PIPELINE_STAGE_STATUS} from '@/constants/AppConstants/PIPELINE_STAGE_STATUS';
import {Colors} from '@/constants/Colors';
import {DateFormats} from '@/core/DateFormats';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import {ProjectThumbnail} from '@/src/app/Components/domain/ProjectThumbnail';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * The least that a project needs for a row. Callers can pass a richer type, and because the row is
 * generic, `onPress` gets the project back with that type.
 */
export interface ListedProject {
  id: string;
  stageId?: string | null;
  isArchived?: boolean | null;
  event?: {name?: string | null; date?: string | Date | null; cloudinaryPublicId?: string | null} | null;
}

interface PipelineWorkspaceItemProps<Project extends ListedProject> {
  workspace: Project;
  isShowStageName?: boolean;
  onPress(workspace: Project): void;
}

// Created only once, so that React doesn't update the icons when the list reuses a row for another project.
const archived = <Icon name="archived-16" size={13} color={Colors._QUILLNEST_RED} />;
/**
 * Used only for a stage of the booked category, and only if the project isn't archived.
 */
const booked = <Icon name="booked-16" size={13} color={Colors._HOSPITAL_GREEN_ICONS} />;

export const PipelineWorkspaceItem = observer(function PipelineWorkspaceItem<Project extends ListedProject>({
  workspace,
  isShowStageName,
  onPress,
}: PipelineWorkspaceItemProps<Project>) {
  const {event, isArchived, stageId} = workspace;
  // Undefined if the business doesn't have the project's stage.
  const stage = isShowStageName && PipelineStagesController.getStageById(stageId);

  // The stage line needs a stage that was found, even for an archived project. That project's line
  // then reads "ARCHIVED" with the red icon, in place of the stage's name.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(workspace)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={texts.name}>
          {event?.name}
        </PaperText>
        <PaperText style={texts.date}>{DateFormats.formatDate2(event?.date)}</PaperText>
        {stage && (
          <View style={styles.stage}>
            {isArchived ? archived : stage.category === PIPELINE_STAGE_STATUS.BOOKED && booked}
            <PaperText numberOfLines={1} style={texts.stage}>
              {isArchived ? 'ARCHIVED' : stage.nameCaps}
            </PaperText>
          </View>
        )}
      </View>
      <ProjectThumbnail publicId={event?.cloudinaryPublicId} />
    </Pressable>
  );
});

/**
 * `as const` keeps '500' a literal type. As a plain string it wouldn't fit the `fontWeight` of a
 * text style.
 */
const texts = {
  name: {...Typography.title18, fontWeight: '500', color: '#333'},
  date: {...Typography.body16, color: Colors.GREY._TWO},
  stage: {...Typography.emphasis12, flexShrink: 1, fontWeight: '500', letterSpacing: 0.3, color: Colors.GREY._TWO},
} as const;

/**
 * The fixed height keeps rows equal with and without a stage line, and the 80% width makes long
 * names end before the thumbnail.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 82,
    paddingHorizontal: 14,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors._BLACK_OPACITY,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {backgroundColor: Colors.WHITE._THREE},
  texts: {width: '80%'},
  stage: {flexDirection: 'row', alignItems: 'center', marginTop: 4, gap: 5},
});
