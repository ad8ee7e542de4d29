/*
 * Searches page by page while the member types: each change restarts the timer, and only the
 * trimmed text that outlasts `msOfQuiet` reaches `find`.
 */
import {useEffect, useState} from 'react';
import {type Page, usePages} from './usePages';

export function usePagedSearch<Item>(
  find: (term: string, offset: number) => Promise<Page<Item, number>>,
  msOfQuiet = 0,
) {
  const [term, setTerm] = useState('');
  const [searched, setSearched] = useState('');

  useEffect(() => {
    const text = term.trim();
    // An emptied field doesn't wait for the pause.
    const timer = setTimeout(() => setSearched(text), text ? msOfQuiet : 0);
    return () => clearTimeout(timer);
  }, [term, msOfQuiet]);

  const found = usePages<Item, number>((offset = 0) => find(searched, offset), [searched], {isSearch: true});
  return {term, setTerm, ...found};
}
