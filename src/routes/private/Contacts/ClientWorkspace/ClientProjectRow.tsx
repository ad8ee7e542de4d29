/*
 * Draws one project of a contact as a row with its picture, name and state, and opens the project
 * when pressed. The state line is worked out from the workspace on each render: an archived
 * project shows its reason, any other its pipeline stage. The source passed in by the list goes
 * into the analytics, while the contact's id travels along to the opened project.
 */
import {Image} from 'expo-image';
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {ARCHIVE_REASONS} from '@/constants/DomainConstants/ARCHIVE_REASONS';
import {PIPELINE_STAGES_NAMES_MAP} from '@/constants/DomainConstants/PIPELINE_STAGES_NAMES_MAP';
import {WorkspaceViewController} from '@/controllers/Projects/WorkspaceViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {ContactProject} from '@/stores/ClientWorkspaceStore';

interface ClientProjectRowProps {
  workspace: ContactProject;
  source: string;
  contactId: string;
}

export function ClientProjectRow({workspace, source, contactId}: ClientProjectRowProps) {
  // The default covers only a missing stage, so that the lookup below has a string to work with; a
  // null would pass through.
  const {event, isArchived, isBooked, archivedReason, pipelineStage = ''} = workspace;
  // A stage the map doesn't know is shown under its raw name instead of leaving the line blank.
  const stage = PIPELINE_STAGES_NAMES_MAP[pipelineStage]?.displayName ?? pipelineStage;
  // Falls back in steps: the text of the matching reason, then the raw reason, then an empty
  // string, so that a project without a reason never reads "Archived: undefined".
  const reason = ARCHIVE_REASONS.find(({type}) => type === archivedReason)?.text ?? archivedReason ?? '';
  // Archived wins over booked: a project that is both gets the archive icon, in line with the grey
  // colour and the text below. One that is neither gets no icon.
  const mark = isArchived ? 'archived-16' : isBooked ? 'booked-16' : undefined;

  const open = () => {
    // The source is sent twice, as the page and as the source, because the row has no page name of
    // its own.
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'select_workspace', {
      page: source,
      source,
    });
    void WorkspaceViewController.showWorkspaceWithJsonData(workspace, 'client_workspace', {contactId});
  };

  return (
    <Pressable accessibilityRole="button" onPress={open} style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      <View aria-hidden>
        <Image source={event?.eventImage?.url} contentFit="cover" style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={Typography.emphasis16}>
          {event?.eventName}
        </PaperText>
        <View style={styles.line}>
          {mark ? <Icon name={mark} color={isArchived ? Colors.GREY._TWO : Colors.GREEN._TWO} /> : null}
          <PaperText numberOfLines={1} style={[Typography.body14, styles.stage]}>
            {isArchived ? `Archived: ${reason}` : stage}
          </PaperText>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The picture has a fixed size and a background of its own, so a project without an image shows a
 * plain square and its text stays in line with the other rows.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 12,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {opacity: 0.6},
  picture: {width: 40, height: 40, borderRadius: 3, backgroundColor: Colors.WHITE._THREE},
  texts: {flex: 1, gap: 2},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  stage: {flexShrink: 1, color: Colors.GREY._TWO},
});
