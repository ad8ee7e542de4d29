/*
 * Searches the contacts page by page and turns each raw result into the shape the rows use. The
 * paged search hook calls findContacts with a term and an offset, and gets back the items and the
 * next offset, or undefined at the end.
 */
import {SEARCH} from '@/constants/AppConstants/SEARCH';
import type {ContactHit} from '@/controllers/Projects/attachUser';
import {type SearchAnswer, SearchService} from '@/core/SearchService';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {usePagedSearch} from '@/src/app/Components/usePagedSearch';

export interface ContactResult extends ContactHit {
  id: string;
  orig: NonNullable<ContactHit['orig']> & {profileImage?: string | null};
}

const {CONTACTS} = SEARCH.SEARCH_RESULTS.CATEGORIES;
const MS_OF_QUIET = 300;
const PAGE = 20;

function resultOf({_id, properties}: SearchAnswer['results'][number]): ContactResult {
  const orig = toCamelCaseKeys<ContactResult['orig']>(properties);
  return {id: _id, email: orig.email, orig};
}

async function findContacts(term: string, offset: number) {
  const {results, total_results: total} = await SearchService.search(term, CONTACTS, offset, PAGE);
  const next = offset + results.length;
  // With 25 in total, offset 20 and 5 results, next is 25 and the search ends. An empty page ends
  // it too, whatever the total says, since the same offset would otherwise be asked for again.
  return {items: results.map(resultOf), next: results.length && next < total ? next : undefined};
}

/** The member's contacts that fit the typed text. */
export const useContactSearch = () => usePagedSearch(findContacts, MS_OF_QUIET);
