/*
 * Describes what a search screen is opened with, including the event and button ids that link it
 * to the top bar.
 */
import type {SelectItem} from '@/controllers/Search/SearchStore';
import type {EventOf} from '@/core/AppEvents';

export interface SearchData {
  selectItem: SelectItem;
  /** Values of `SEARCH_RESULTS.CATEGORIES`. */
  types: readonly string[];
  searchTextChangedEventId: EventOf<{text: string}>;
  backButtonId: string;
}

export interface SearchScreenProps {
  componentId: string;
  data: SearchData;
}
