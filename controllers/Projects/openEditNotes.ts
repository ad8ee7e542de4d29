/*
 * Opens the editor for a project's internal notes as a page sheet.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Screens} from '@/constants/Screens';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

/**
 * The id is that of the event, not of the workspace. Unless the caller passes true for
 * `isCreateNewNote`, the editor isn't asked to start a new note.
 */
export const openEditNotes = (eventId: string, isCreateNewNote = false) =>
  openModal({
    name: PrivateRoutes.EventNoteEditor,
    passProps: {data: {eventId, isCreateNewNote}},
    closeId: Screens.PIPELINE.WORKSPACE.NOTES._CLOSE,
    options: {
      modalPresentationStyle: 'pageSheet',
      topBar: {
        noBorder: true,
        elevation: 0,
        title: {text: 'Company Project Notes', subtitle: 'Not visible to clients', ...DESIGN._TITLE},
      },
    },
  });
