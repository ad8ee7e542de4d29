import type {LibraryAttachment} from '@/controllers/Emails/AttachmentsObject';

export interface LibrarySelection {
  /** The place among what is chosen, -1 for everything else. Absent where nothing can be chosen. */
  getIndexOfAttachedItem?(item: LibraryAttachment['item']): number;
}

export interface LibraryTabProps extends LibrarySelection {
  onTapItem(item: LibraryAttachment): void;
  emptyNoteText: string;
}

/** Below the last row, so that it scrolls clear of the button. */
export const ROOM_FOR_BUTTON = 105;
