import {Log} from '@/core/Log';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {type LoadOptions, type LoadStatus, useLoaded} from './useLoaded';

export interface Page<Item, Place> {
  items: readonly Item[];
  /** Where the next page starts: an offset, a page number or a cursor. Undefined if there is no next page. */
  next?: Place;
}

interface Pages<Item, Place> extends Page<Item, Place> {
  /** Identifies the first page. After the list has loaded again, `next` may be the same, but `mark` is different. */
  mark: object;
  more: LoadStatus;
}

/** `useLoaded` for data that loads page by page. `from` is undefined for the first page. */
export function usePages<Item, Place>(
  loadPage: (from?: Place) => Promise<Page<Item, Place>>,
  keys: readonly unknown[] = [],
  options?: LoadOptions,
) {
  const {
    data: pages,
    setData: setPages,
    ...first
  } = useLoaded<Pages<Item, Place>>(async () => ({...(await loadPage()), mark: {}, more: 'ready'}), keys, options);

  const loadMore = useLatestCallback(async () => {
    if (pages?.next === undefined || pages.more === 'loading' || first.status === 'loading') return;
    const {mark, next: from} = pages;
    /** Changes the pages, unless the list has been loaded again in the meantime. */
    const change = (next: (held: Pages<Item, Place>) => Pages<Item, Place>) =>
      setPages(held => (held?.mark === mark && held.next === from ? next(held) : held));

    change(held => ({...held, more: 'loading'}));
    try {
      const {items, next} = await loadPage(from);
      change(held => ({mark, items: [...held.items, ...items], next, more: 'ready'}));
    } catch (error) {
      Log.log('A further page did not load', error);
      change(held => ({...held, more: 'failed'}));
    }
  });

  return {
    ...first,
    data: pages?.items,
    setData: (change: (items: readonly Item[]) => readonly Item[]) =>
      setPages(held => held && {...held, items: change(held.items)}),
    isWhole: !!pages && pages.next === undefined,
    loadMore,
    moreStatus: pages?.more,
  };
}
