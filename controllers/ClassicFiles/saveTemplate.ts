import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {createOnce} from '@/core/createOnce';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {Uuid} from '@/core/Uuid';
import {CompanyController} from '@/model/controllers/CompanyController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {notices} from '@/navigation/notices';
import {getFileById} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

/** There after one request, also when its answer gets lost. */
async function createTemplateOnce(fileType: string, title: string, create: () => Promise<RawRecord>) {
  const {updateCurrentCompany} = CompanyController;
  // Only who knows the templates can tell a new one from them.
  if (!CompanyController.files[fileType]) await updateCurrentCompany();
  const templates = () => CompanyController.files[fileType] ?? [];

  return createOnce({
    name: `classic template ${Uuid.generateJobId()}`, // the file may say something else by the next one
    place: `classic templates ${fileType} ${title}`,
    create,
    knownIds: () => templates().map(({_id}) => String(_id)),
    idsOf: () => [], // the whole business answers
    async find(known) {
      await updateCurrentCompany();
      return templates().find(({_id, file_title}) => file_title === title && !known.has(String(_id)));
    },
  });
}

/** Keeps a file as a template of the business. Resolves with whether it is kept; the member has been told. */
export async function saveTemplate(fileType: string, fileId: string, title: string) {
  notices.ongoing('Saving template...');
  const isNewBrochure = fileType === WORKSPACE_FILES._BROCHURE && getFileById(fileId)?.isNewBrochure;
  const {saveBrochureTemplate, saveQNFileTemplate} = WorkspaceFileService;
  try {
    const companyId = CompanyController.getConnectedCompanyId() ?? '';
    const save = isNewBrochure ? saveBrochureTemplate : saveQNFileTemplate;
    await createTemplateOnce(fileType, title, () => save(companyId, fileType, fileId, title));
  } catch (error) {
    Log.log('saveTemplate', error);
    notifyFailure(error, 'Error saving template');
    return false;
  }
  await tryAndLog('The templates after a new one', CompanyController.updateCurrentCompany);
  notices.success('Template has been saved');
  return true;
}
