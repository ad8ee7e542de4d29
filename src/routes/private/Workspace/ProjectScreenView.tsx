/*
 * Composes the project screen from a collapsing header, three pages with tabs and a bottom bar.
 * The controller hook supplies the project, the loading state and the pager's props, and the view
 * decides from them between pages and error view.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import {EntityUINames} from '@/constants/EntityUINames';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {FeedListView} from './Feed/FeedListView';
import {ProjectDetailsListView, WorkspaceFilesListView} from './laterPages';
import {ScrollableContainer} from './Pager/ScrollableContainer';
import {ProjectBottomBar} from './ProjectBottomBar';
import {ProjectErrorView} from './ProjectErrorView';
import {projectSubtitle} from './projectSubtitle';
import type {ProjectScreenData} from './ShownProject';
import {useProjectScreenViewController} from './useProjectScreenViewController';

export const ProjectScreenView = observer(function ProjectScreenView({
  componentId,
  data,
}: {
  componentId: string;
  data: ProjectScreenData;
}) {
  const {project, page, isInquiry, reload, unArchive, pager} = useProjectScreenViewController(componentId, data);
  // A missing project counts as a failure even when the loading state reports no error.
  const hasFailed = !project || page.isLoadingCompleted === SCREEN_STATES._ERROR;

  // On failure the children are null, so the container finds no pages and leaves out the tabs.
  // Otherwise errorView is undefined and the pages show. Their order defines the tab indexes, and
  // their titles, set after the spread of `page`, become the labels. The full cover is held back
  // while the screen is loading, and the bottom bar waits for the idle state.
  return (
    <View style={styles.screen}>
      <ScrollableContainer
        title={project?.eventName ?? undefined}
        subtitle={project && projectSubtitle(project)}
        backgroundImageDynamic={WorkspaceController.getSmallImage(project)}
        backgroundImageDynamicFull={page.isScreenLoading ? undefined : WorkspaceController.getHighDefImage(project)}
        backgroundColor={data.backgroundColor}
        errorView={hasFailed ? <ProjectErrorView onReload={reload} /> : undefined}
        {...pager}
      >
        {hasFailed
          ? null
          : [
              <FeedListView key="1" {...page} title="ACTIVITY" />,
              <WorkspaceFilesListView key="2" {...page} title={EntityUINames.FILES_MANY_ALL_CAPITAL} />,
              <ProjectDetailsListView key="3" {...page} title="DETAILS" isInquiry={isInquiry} />,
            ]}
      </ScrollableContainer>
      {page.isLoadingCompleted === SCREEN_STATES._IDLE ? (
        <ProjectBottomBar componentId={componentId} workspaceId={page.workspace.id} onUnArchive={unArchive} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({screen: {flex: 1}});
