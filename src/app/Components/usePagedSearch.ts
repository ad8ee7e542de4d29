import {useEffect, useRef, useState} from 'react';
import {AnswerGuard} from '@/core/AnswerGuard';
import {Log} from '@/core/Log';

interface FoundPage<Item> {
  items: Item[];
  /** Where the next page begins. */
  next: number;
  /** How much fits in all. */
  total: number;
}

/** `find` rejects when a page does not come. */
type Find<Item> = (term: string, offset: number) => Promise<FoundPage<Item>>;

const START = {next: 0, total: 0};

/** What fits the typed text, page by page. What comes late for an earlier text is dropped. */
export function usePagedSearch<Item>(find: Find<Item>, msOfQuiet = 0) {
  const [term, setTerm] = useState('');
  const [items, setItems] = useState<Item[]>([]);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [answers] = useState(() => new AnswerGuard());
  const progress = useRef(START);
  const searched = term.trim();

  const load = async () => {
    const isCurrent = answers.askAnew();
    const {next: offset} = progress.current;
    setStatus('loading');
    try {
      const page = await find(searched, offset);
      if (!isCurrent()) return;
      progress.current = page;
      setItems(held => (offset ? [...held, ...page.items] : page.items));
      setStatus('ready');
    } catch (error) {
      Log.log('A page of a search did not load', error);
      if (isCurrent()) setStatus('failed');
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new text begins a new search
  useEffect(() => {
    progress.current = START;
    const timer = setTimeout(load, searched ? msOfQuiet : 0);
    return () => {
      clearTimeout(timer);
      answers.renew();
    };
  }, [searched]);

  const {next, total} = progress.current;
  return {
    term,
    setTerm,
    items,
    status,
    loadMore: () => void (status === 'ready' && next < total && load()),
    retry: () => void load(),
  };
}
