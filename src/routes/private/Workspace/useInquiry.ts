import {useEffect} from 'react';
import {InquiryDataController} from '@/controllers/Inquiries/InquiryDataController';
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import type {ProjectScreenData, ShownProject} from './ShownProject';

/** The sources of projects that a client has started by filling in a form. */
const FORMS = ['widget', 'direct_link'];

/** If the member came from a notification about a new inquiry, shows the client's answers at once. */
export function useInquiry({extra: {workspaceId}, stageId, isNewInquiry}: ProjectScreenData, project?: ShownProject) {
  const source = project && 'workspaceSource' in project ? project.workspaceSource : undefined;
  const hasAnswers = isNewInquiry || FORMS.includes(source ?? '');

  useEffect(() => {
    if (hasAnswers) void InquiryDataController.getProjectInquiryData(workspaceId);
  }, [hasAnswers, workspaceId]);

  useOnMount(() => {
    if (isNewInquiry) void InquiryNavigator.showInquiry({workspaceId, stageId, source: 'notification'});
  });
}
