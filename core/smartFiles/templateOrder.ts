/*
 * Sorts templates by title or creation date and names the sort options for analytics. The key of
 * an option selects a comparison function, and a key without one leaves the order as it is.
 */
import {SortTemplatePropertiesObj} from '@/constants/SortTemplateProperties';

interface Template {
  title?: string | null;
  created_at?: string | null;
}

const {_MOST_USED, _FLOW_NAME_ASC, _FLOW_NAME_DESC, _CREATED_AT_NEWEST, _CREATED_AT_OLDEST} = SortTemplatePropertiesObj;

const compare = (a: string, b: string) => (a === b ? 0 : a < b ? -1 : 1);
const byTitle = (a: Template, b: Template) => compare((a.title ?? '').toLowerCase(), (b.title ?? '').toLowerCase());
/**
 * The dates are compared as texts, which works while they share a format like "2024-01-02". A
 * missing date sorts as the oldest.
 */
const byAge = (a: Template, b: Template) => compare(a.created_at ?? '', b.created_at ?? '');

const orders: Record<string, (a: Template, b: Template) => number> = {
  [_FLOW_NAME_ASC.key]: byTitle,
  // Swapping the arguments, rather than reversing the sorted list, keeps equal titles in their
  // original order.
  [_FLOW_NAME_DESC.key]: (a, b) => byTitle(b, a),
  [_CREATED_AT_OLDEST.key]: byAge,
  [_CREATED_AT_NEWEST.key]: (a, b) => byAge(b, a),
};

/** Returns a sorted copy. "Most used" keeps the order of the server. */
export const sortData = <Row extends Template>(list: Row[] | null | undefined, sortKey: string): Row[] =>
  [...(list ?? [])].sort(orders[sortKey] ?? (() => 0));

export const getAnalyticsSortingTypes = (): Record<string, string> => ({
  [_MOST_USED.selectorName]: 'most used',
  [_FLOW_NAME_ASC.selectorName]: 'az',
  [_FLOW_NAME_DESC.selectorName]: 'za',
  [_CREATED_AT_NEWEST.selectorName]: 'newest',
  [_CREATED_AT_OLDEST.selectorName]: 'oldest',
});
