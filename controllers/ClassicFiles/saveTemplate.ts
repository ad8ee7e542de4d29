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

/** Creates a template. If the response gets lost, looks for the template on the server before reporting a failure. */
async function createTemplateOnce(fileType: string, title: string, create: () => Promise<RawRecord>) {
  const {updateCurrentCompany} = CompanyController;
  // The templates have to be loaded first. Otherwise an older one could be taken for the new one.
  if (!CompanyController.files[fileType]) await updateCurrentCompany();
  const templates = () => CompanyController.files[fileType] ?? [];

  return createOnce({
    name: `classic template ${Uuid.generateJobId()}`, // the file may have changed before the next call
    place: `classic templates ${fileType} ${title}`,
    create,
    knownIds: () => templates().map(({_id}) => String(_id)),
    idsOf: () => [], // the response is the whole company, not the template
    async find(known) {
      await updateCurrentCompany();
      return templates().find(({_id, file_title}) => file_title === title && !known.has(String(_id)));
    },
  });
}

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
