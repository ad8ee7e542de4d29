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
  /** Announced with every change of a field in the top bar. */
  searchTextChangedEventId?: EventOf<{text: string}>;
}

/** The search of a screen. It begins with everything there is, and ends when the screen goes. */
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
