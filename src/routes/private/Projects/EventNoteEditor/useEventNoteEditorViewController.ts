import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {EventController} from '@/controllers/Projects/EventController';
import {NoteSaver} from '@/controllers/Projects/NoteSaver';
import {attempt} from '@/core/attempt';
import {printDate} from '@/core/date/printDate';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmNote} from '@/model/entities/NonRealmNote';
import {notices} from '@/navigation/notices';
import {appState} from '@/platform/appState';
import {showAlert} from '@/platform/dialogs';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/useOnMount';

export interface EventNoteEditorProps {
  componentId: string;
  data: {eventId: string; isCreateNewNote?: boolean};
}

const PAGE = 'notes';
/** Until the sheet has come to rest. */
const MS_UNTIL_SHOWN = 700;

export function useEventNoteEditorViewController({componentId, data}: EventNoteEditorProps) {
  const {eventId, isCreateNewNote} = data;
  const read = () => [...(EventController.getEventById(eventId)?.getNotes() ?? [])];
  const [notes, setNotes] = useState(read);
  const [isUpdating, setUpdating] = useState(false);
  const [focusedId, setFocusedId] = useState<string>();
  const savers = useRef(new Map<string, NoteSaver>());
  const madeIds = useRef<string[]>([]);
  const isOpen = useRef(true);

  const saverOf = (noteId: string) => {
    const saver = savers.current.get(noteId) ?? new NoteSaver(eventId, noteId);
    savers.current.set(noteId, saver);
    return saver;
  };
  const saveAll = () => {
    for (const saver of savers.current.values()) void saver.flush();
  };

  /** A note made in this visit and left without a word goes again. */
  const removeEmptyNotes = () => {
    for (const id of madeIds.current.splice(0)) {
      const saver = saverOf(id);
      const text = saver.unsavedText ?? read().find(note => note.id === id)?.text;
      if (text?.trim()) continue;
      saver.drop();
      void attempt('Removing an empty note', () => EventController.deleteNote(eventId, id));
    }
  };

  const addNote = async () => {
    setUpdating(true);
    try {
      const note = await EventController.createNote(eventId);
      if (note) madeIds.current.push(note.id);
      if (!isOpen.current) return removeEmptyNotes();
      setFocusedId(note?.id);
      setNotes(read());
    } catch {
      notices.error('Failed to create note');
    }
    setUpdating(false);
  };

  const remove = async ({id}: NonRealmNote) => {
    savers.current.get(id)?.drop();
    const removal = EventController.deleteNote(eventId, id);
    setNotes(read());
    try {
      await removal;
    } catch {
      notices.error('Failed to delete note');
      setNotes(read());
    }
  };

  const deleteItem = (note: NonRealmNote) => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'delete_note', {page: PAGE});
    const time = printDate(note.createdAt, 'MMM D [at] h:mm A');
    showAlert('Are you sure?', `\nYour note on ${time} will be deleted. This cannot be undone.`, [
      {text: 'Cancel', style: 'cancel'},
      {text: 'Yes, delete', style: 'destructive', onPress: () => remove(note)},
    ]);
  };

  useOnMount(() => {
    const timer = isCreateNewNote ? setTimeout(addNote, MS_UNTIL_SHOWN) : undefined;
    const unsubscribe = appState.subscribe(saveAll);
    return () => {
      clearTimeout(timer);
      unsubscribe();
      isOpen.current = false;
      removeEmptyNotes();
      saveAll();
    };
  });

  const [dismiss] = useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, pageName: 'Event Field Editor View', props: {page: PAGE}},
    () => leave(),
    buttonId => buttonId === Screens.PIPELINE.WORKSPACE.NOTES._CLOSE && leave(),
  );
  /** Whoever opens the notes again at once finds none of the empty ones. */
  const leave = () => {
    removeEmptyNotes();
    dismiss();
  };

  return {notes, isUpdating, focusedId, saverOf, addNote, deleteItem};
}
