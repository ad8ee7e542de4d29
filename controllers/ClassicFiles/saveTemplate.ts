import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {attempt} from '@/core/attempt';
import {Log} from '@/core/Log';
import {CompanyController} from '@/model/controllers/CompanyController';
import {tellFailure} from '@/model/controllers/tellFailure';
import {notices} from '@/navigation/notices';
import {getFileById} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

/** Keeps a file as a template of the business. Resolves with whether it is kept; the member has been told. */
export async function saveTemplate(fileType: string, fileId: string, title: string) {
  notices.ongoing('Saving template...');
  const isNewBrochure = fileType === WORKSPACE_FILES._BROCHURE && getFileById(fileId)?.isNewBrochure;
  const {saveBrochureTemplate, saveQNFileTemplate} = WorkspaceFileService;
  try {
    const companyId = CompanyController.getConnectedCompanyId() ?? '';
    await (isNewBrochure ? saveBrochureTemplate : saveQNFileTemplate)(companyId, fileType, fileId, title);
  } catch (error) {
    Log.log('saveTemplate', error);
    tellFailure(error, 'Error saving template');
    return false;
  }
  await attempt('The templates after a new one', CompanyController.updateCurrentCompany);
  notices.success('Template has been saved');
  return true;
}
