import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SearchStore, type SelectItem} from '@/controllers/Search/SearchStore';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface SearchOptions {
  /** Categories of `SEARCH_RESULTS`. */
  types: readonly string[];
  selectItem: SelectItem;
  /** Emitted when the member changes the text of a search field in the top bar. */
  searchTextChangedEventId?: EventOf<{text: string}>;
}

/** Starts without a search term and finds everything. Ends when the screen unmounts. */
export function useSearchStoreInitialise({types, selectItem, searchTextChangedEventId}: SearchOptions) {
  const [store] = useState(() => new SearchStore(types, selectItem));

  useOnMount(() => {
    store.newSearch();
    const {addListener} = AppEventBus.instance;
    const subscriptions = [
      addListener(EVENT.WORKSPACE._DELETED, () => store.updateSearchResults()),
      searchTextChangedEventId && addListener(searchTextChangedEventId, ({text}) => store.searchTermChanged(text)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription?.remove();
      store.close();
    };
  });
  return store;
}
