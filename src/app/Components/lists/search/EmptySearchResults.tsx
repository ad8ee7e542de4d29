/*
 * Explains an empty list in one of two ways: with a `term`, that nothing matches it, and with an
 * empty one, that nothing has been added yet.
 */
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import nothingFound from '@/src/assets/illustrations/empty-search.svg';

interface EmptySearchResultsProps {
  term: string;
  /**
   * Passed without its final period, which is added below. It isn't shown if `term` is empty.
   */
  lastSentence?: string;
}

export const EmptySearchResults = ({
  term,
  lastSentence = 'Try searching for a different term',
}: EmptySearchResultsProps) =>
  term ? (
    <EmptyState
      picture={nothingFound}
      title={`No results found for "${term}"`}
      text={`We couldn't find any matches. ${lastSentence}.`}
    />
  ) : (
    <EmptyState picture={nothingFound} title="Nothing here yet" text="What you add will show up here." />
  );
