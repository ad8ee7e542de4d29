import type {SelectItem} from '@/controllers/Search/SearchStore';
import type {EventOf} from '@/core/AppEvents';

/** What the openers of the searches pass. */
export interface SearchData {
  selectItem: SelectItem;
  /** Categories of `SEARCH_RESULTS`. */
  types: readonly string[];
  searchTextChangedEventId: EventOf<{text: string}>;
  backButtonId: string;
}

export interface SearchScreenProps {
  componentId: string;
  data: SearchData;
}
