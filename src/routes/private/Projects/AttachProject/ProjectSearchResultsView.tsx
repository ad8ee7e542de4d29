/*
 * Lists the projects that a paged search has found, handing the search's own fields to LoadedList
 * and choosing the text for an empty list.
 */
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {PipelineWorkspaceItem} from '@/src/app/Components/domain/PipelineWorkspaceItem';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import type {usePagedSearch} from '@/src/app/Components/lists/usePagedSearch';

interface ProjectSearchResultsViewProps {
  /**
   * The term and its setter are left out because the whole object is spread into the list.
   */
  results: Omit<ReturnType<typeof usePagedSearch<NonRealmWorkspace>>, 'term' | 'setTerm'>;
  /** Without a term, all projects are listed. */
  term: string;
  onPress(workspace: NonRealmWorkspace): void;
}

/**
 * The term is trimmed for the empty text: two spaces become '', which is falsy, so the member
 * doesn't read that nothing matched.
 */
export const ProjectSearchResultsView = ({results, term, onPress}: ProjectSearchResultsViewProps) => (
  <LoadedList
    {...results}
    renderItem={({item}) => <PipelineWorkspaceItem isShowStageName workspace={item} onPress={onPress} />}
    failureText="Projects could not be loaded"
    empty={<EmptyState text={term.trim() ? "We couldn't find any matches." : 'Your projects will show up here.'} />}
  />
);
