import type {LibraryAttachment} from '@/controllers/Composer/AttachmentsObject';

/** A picture or a file of the business. */
export type LibraryItem = LibraryAttachment;

export interface LibrarySelection {
  /** The place among what is chosen, -1 for everything else. Absent where nothing can be chosen. */
  getIndexOfAttachedItem?(item: LibraryItem['item']): number;
}

export interface LibraryTabProps extends LibrarySelection {
  onTapItem(item: LibraryItem): void;
  emptyNoteText: string;
}

/** Below the last row, so that it scrolls clear of the button. */
export const ROOM_FOR_BUTTON = 105;
