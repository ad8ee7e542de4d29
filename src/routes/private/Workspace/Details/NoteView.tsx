/*
 * Shows the latest note that has text, with links to open the notes and to add one. Both handlers
 * track the tap and then open the same editor, and they differ in the extra argument for a new
 * note. As an observer, the view renders again when observable note data that it reads here
 * changes.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {TIME_FORMAT} from '@/constants/AppConstants/TIME_FORMAT';
import {Colors} from '@/constants/Colors';
import {openEditNotes} from '@/controllers/Projects/openEditNotes';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {SectionListItemView} from './SectionListItemView';

/**
 * Shared by both handlers so that their taps are reported under the same page.
 */
const track = (action: string) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {
    page: ANALYTICS_PAGES.EVENT_DETAILS,
  });

export const NoteView = observer(function NoteView({event}: {event: NonRealmEvent}) {
  // The event may have no list of notes, and an empty one lets the length checks below work
  // without a null check.
  const notes = event.getNotes() ?? [];
  // Can be missing even if there are notes, when none of them has text. The preview is then left
  // out, but the link to the notes stays.
  const shown = event.getLatestNoteWithText();

  // Used by the preview and by the link below it, so both count as the same action in the
  // analytics.
  const openNotes = () => {
    track('view_private_notes');
    void openEditNotes(event.id);
  };
  const createNote = () => {
    track('create_private_note');
    // The second argument is what sets this apart from opening the existing notes.
    void openEditNotes(event.id, true);
  };

  // Without notes, an empty View takes the place of the link. The row spreads its children to both
  // ends, so with a single child "Add Note" would move to the left edge.
  return (
    <View style={styles.block}>
      <SectionListItemView titleObj={{text: 'NOTES', icon: 'note'}}>
        {shown ? (
          <Pressable
            accessibilityRole="button"
            accessibilityHint="Opens the notes"
            onPress={openNotes}
            style={({pressed}) => [styles.note, pressed && styles.pressed]}
          >
            <PaperText style={[Typography.caption12, styles.date]}>
              {formatWithPattern(shown.createdAt, TIME_FORMAT._NOTES).toUpperCase()}
            </PaperText>
            <PaperText numberOfLines={4} style={Typography.body16}>
              {shown.text}
            </PaperText>
          </Pressable>
        ) : null}
        <View style={styles.actions}>
          {notes.length ? (
            <Pressable accessibilityRole="link" onPress={openNotes} style={styles.button}>
              <PaperText style={[styles.action, styles.underlined]}>
                {shown && notes.length > 1 ? `See ${notes.length} more` : 'See more'}
              </PaperText>
            </Pressable>
          ) : (
            <View />
          )}
          <Pressable accessibilityRole="button" onPress={createNote} style={styles.button}>
            <Icon name="plus-16" color={Colors.BLUE._THREE} />
            <PaperText style={styles.action}>Add Note</PaperText>
          </Pressable>
        </View>
      </SectionListItemView>
    </View>
  );
});

/**
 * The space at the bottom lets the last button scroll well above the lower edge. The links are at
 * least 44 high, which makes the small text easier to hit.
 */
const styles = StyleSheet.create({
  block: {paddingBottom: 100, backgroundColor: Colors.WHITE._ONE},
  note: {marginTop: 4, paddingVertical: 6, gap: 4},
  pressed: {opacity: 0.6},
  date: {color: Colors.GREY._TWO},
  actions: {flexDirection: 'row', justifyContent: 'space-between', marginTop: 4},
  button: {flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 6},
  action: {fontSize: 16, lineHeight: 20, fontWeight: 'bold', color: Colors.BLUE._THREE},
  underlined: {textDecorationLine: 'underline'},
});
