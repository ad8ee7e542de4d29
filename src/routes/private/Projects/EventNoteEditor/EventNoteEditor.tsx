/*
 * Shows the notes of a project as a scrolling list of editable fields, below a button that adds
 * another one. The view controller owns the list and the savers, and this component hands each row
 * its note, its saver and the shared delete handler. While a note is being created, the button is
 * disabled and shows a spinner, so that repeated taps can't create several notes.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {PrivateProjectNoteView} from './PrivateProjectNoteView';
import {type EventNoteEditorProps, useEventNoteEditorViewController} from './useEventNoteEditorViewController';

/** Each note is saved automatically. */
export function EventNoteEditor(props: EventNoteEditorProps) {
  // `focusedId` is the id of the note added last, and the row with this id takes the focus when it
  // mounts.
  const {notes, isUpdating, focusedId, saverOf, addNote, deleteItem} = useEventNoteEditorViewController(props);

  return (
    <FormScrollView style={styles.list}>
      <Pressable
        accessibilityRole="button"
        aria-busy={isUpdating}
        disabled={isUpdating}
        onPress={addNote}
        style={({pressed}) => [styles.add, pressed && styles.pressed]}
      >
        <PaperText style={Typography.emphasis16}>Add new note</PaperText>
        {isUpdating ? <Spinner size={14} color={Colors.BLUE._THREE} /> : null}
      </Pressable>
      {notes.map(note => (
        <PrivateProjectNoteView
          key={note.id}
          note={note}
          saver={saverOf(note.id)}
          isNew={note.id === focusedId}
          deleteItem={deleteItem}
        />
      ))}
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  list: {paddingHorizontal: 0, paddingTop: 16},
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    height: 44,
    marginBottom: 8,
    paddingHorizontal: 15,
  },
  pressed: {opacity: 0.6},
});
