import {useEffect} from 'react';
import {InquiryDataController} from '@/controllers/Inquiries/InquiryDataController';
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import type {ProjectScreenData, ShownProject} from './ShownProject';

/** Where a client begins a project by answering questions. */
const FORMS = ['widget', 'direct_link'];

/** Has the client's answers ready, and shows them over the project when a notification told of them. */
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
