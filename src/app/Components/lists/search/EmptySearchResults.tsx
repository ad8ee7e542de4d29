import {EmptyPlace} from '@/src/app/Components/lists/EmptyPlace';
import nothingFound from '@/src/assets/illustrations/empty-search.svg';

interface EmptySearchResultsProps {
  term: string;
  lastSentence?: string;
}

export const EmptySearchResults = ({
  term,
  lastSentence = 'Try searching for a different term',
}: EmptySearchResultsProps) =>
  term ? (
    <EmptyPlace
      picture={nothingFound}
      title={`No results found for "${term}"`}
      text={`We couldn't find any matches. ${lastSentence}.`}
    />
  ) : (
    <EmptyPlace picture={nothingFound} title="Nothing here yet" text="What you add will show up here." />
  );
