import type {LibraryAttachment} from '@/controllers/Emails/AttachmentsObject';

export interface LibrarySelection {
  /** Returns the position of an item among the chosen ones, or -1. Missing if nothing can be chosen. */
  getIndexOfAttachedItem?(item: LibraryAttachment['item']): number;
}

export interface LibraryTabProps extends LibrarySelection {
  onTapItem(item: LibraryAttachment): void;
  emptyNoteText: string;
}

/** The space below the last row. Without it, the button would cover this row. */
export const ROOM_FOR_BUTTON = 105;
