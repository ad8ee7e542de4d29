/*
 * Searches contacts while the member types and adds pages on request. A new `term` starts from an
 * empty list, while `loadMore` and `retry` call the same `load` with the contacts already held,
 * whose count tells the service where to continue.
 */
import {useEffect, useRef, useState} from 'react';
import {SEARCH} from '@/constants/AppConstants/SEARCH';
import type {ContactHit} from '@/controllers/Projects/attachUser';
import {AnswerGuard} from '@/core/AnswerGuard';
import {Log} from '@/core/Log';
import {type SearchAnswer, SearchService} from '@/core/SearchService';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';

export interface ContactResult extends ContactHit {
  id: string;
  orig: NonNullable<ContactHit['orig']> & {profileImage?: string | null};
}

function resultOf({_id, properties}: SearchAnswer['results'][number]): ContactResult {
  const orig = toCamelCaseKeys<ContactResult['orig']>(properties);
  return {id: _id, email: orig.email, orig};
}

const MS_OF_QUIET = 300;
const PAGE = 20;

/** The member's contacts that fit the typed text, page by page. What comes late for an earlier text is dropped. */
export function useContactSearch() {
  const [term, setTerm] = useState('');
  const [contacts, setContacts] = useState<ContactResult[]>([]);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [answers] = useState(() => new AnswerGuard());
  const isComplete = useRef(false);

  const load = async (held: ContactResult[]) => {
    const isCurrent = answers.askAnew();
    setStatus('loading');
    try {
      const {CONTACTS} = SEARCH.SEARCH_RESULTS.CATEGORIES;
      const {results, total_results} = await SearchService.search(term, CONTACTS, held.length, PAGE);
      if (!isCurrent()) return;
      const all = [...held, ...results.map(resultOf)];
      // With 45 matches the list grows to 20, 40 and 45, and the third page ends the paging. An
      // empty page ends it too, even if the reported total was never reached.
      isComplete.current = !results.length || all.length >= total_results;
      setContacts(all);
      setStatus('ready');
    } catch (error) {
      Log.log('The contacts did not load', error);
      // The held contacts stay in place, so `retry` asks for the same page again.
      if (isCurrent()) setStatus('failed');
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new text begins a new search
  useEffect(() => {
    // Each keystroke restarts the wait, so fast typing sends one request. An empty text has no
    // typing to wait for.
    const timer = setTimeout(() => load([]), term ? MS_OF_QUIET : 0);
    return () => {
      clearTimeout(timer);
      // Also drops an answer that arrives during the quiet time, before the next `load` has asked
      // anew, or after unmounting.
      answers.renew();
    };
  }, [term]);

  return {
    term,
    setTerm,
    contacts,
    status,
    loadMore: () => void (status === 'ready' && !isComplete.current && load(contacts)),
    retry: () => void load(contacts),
  };
}
