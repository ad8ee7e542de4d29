import {InquiryDataController} from '@/controllers/Inquiries/InquiryDataController';
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {attempt} from '@/core/attempt';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {ProjectScreenData} from './ShownProject';

/** From a form that the client filled in. */
const FROM_FORMS = ['widget', 'direct_link'];

/** Has the client's answers ready, and shows them over the project when a notification told of them. */
export async function prepareInquiry({extra: {workspaceId}, stageId, isNewInquiry}: ProjectScreenData) {
  const fetchInquiry = () => InquiryDataController.getProjectInquiryData(workspaceId);
  if (isNewInquiry) {
    void fetchInquiry();
    await InquiryNavigator.showInquiry({workspaceId, stageId, source: 'notification'});
    return;
  }
  await attempt('The inquiry of a project', async () => {
    const workspace = await WorkspaceController.instance.getWorkspaceWrapper(workspaceId);
    if (FROM_FORMS.includes(workspace.workspaceSource ?? '')) await fetchInquiry();
  });
}
