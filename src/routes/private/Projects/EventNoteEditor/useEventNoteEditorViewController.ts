/*
 * Manages the notes of one project while their screen is open. `OpenNotes` holds the notes and
 * their savers, and the list in state is read from it again after each addition or removal.
 * Unsaved text is written when the app state changes and when the screen goes away, and empty
 * notes are dropped on leaving.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {OpenNotes} from '@/controllers/Projects/OpenNotes';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmNote} from '@/model/entities/NonRealmNote';
import {notices} from '@/navigation/notices';
import {appState} from '@/platform/appState';
import {showAlert} from '@/platform/dialogs';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

export interface EventNoteEditorProps {
  componentId: string;
  data: {eventId: string; isCreateNewNote?: boolean};
}

const PAGE = 'notes';
/** The time until the sheet has opened. */
const MS_UNTIL_SHOWN = 700;

export function useEventNoteEditorViewController({componentId, data}: EventNoteEditorProps) {
  const [open] = useState(() => new OpenNotes(data.eventId));
  const [notes, setNotes] = useState(open.all);
  const [isUpdating, setUpdating] = useState(false);
  const [focusedId, setFocusedId] = useState<string>();
  // A request for a new note can outlast the screen, and this ref tells it so when it returns.
  const isGone = useRef(false);

  const addNote = async () => {
    setUpdating(true);
    try {
      const note = await open.add();
      // The cleanup on unmount has already run at this point, so a note that arrives late and
      // empty has to be removed here.
      if (isGone.current) return open.removeEmpty();
      setFocusedId(note?.id);
      setNotes(open.all);
    } catch {
      notices.error('Failed to create note');
    }
    setUpdating(false);
  };

  const remove = async ({id}: NonRealmNote) => {
    // The removal is started but not awaited yet, so the list is updated without waiting for the
    // server. If it fails, the list is read once more below.
    const removal = open.remove(id);
    setNotes(open.all);
    try {
      await removal;
    } catch {
      notices.error('Failed to delete note');
      setNotes(open.all);
    }
  };

  const deleteItem = (note: NonRealmNote) => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'delete_note', {page: PAGE});
    const time = formatWithPattern(note.createdAt, 'MMM D [at] h:mm A');
    showAlert('Are you sure?', `\nYour note on ${time} will be deleted. This cannot be undone.`, [
      {text: 'Cancel', style: 'cancel'},
      {text: 'Yes, delete', style: 'destructive', onPress: () => remove(note)},
    ]);
  };

  useOnMount(() => {
    const timer = data.isCreateNewNote ? setTimeout(addNote, MS_UNTIL_SHOWN) : undefined;
    const unsubscribe = appState.subscribe(() => open.saveAll());
    return () => {
      clearTimeout(timer);
      unsubscribe();
      isGone.current = true;
      // Empty notes go first, so that saving deals with the remaining ones.
      open.removeEmpty();
      open.saveAll();
    };
  });

  // The handlers call `leave` through arrow functions because it is declared further down and
  // itself needs the `dismiss` returned here.
  const [dismiss] = useNavigationScreen(
    componentId,
    {pageName: 'Event Field Editor View'},
    () => leave(),
    buttonId => buttonId === Screens.PIPELINE.WORKSPACE.NOTES._CLOSE && leave(),
  );
  /**
   * Empty notes are removed before the screen closes. Otherwise the member would see them when they open the notes
   * again at once.
   */
  const leave = () => {
    open.removeEmpty();
    dismiss();
  };

  return {notes, isUpdating, focusedId, saverOf: (noteId: string) => open.saverOf(noteId), addNote, deleteItem};
}
