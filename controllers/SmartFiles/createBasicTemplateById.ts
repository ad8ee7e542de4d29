/*
 * Gets a company's file for a given template and shows its preview, from which the member can open
 * a new file based on it.
 */
import {Screens} from '@/constants/Screens';
import {Log} from '@/core/Log';
import {CompanyController} from '@/model/controllers/CompanyController';
import {CompanyService} from '@/model/services/CompanyService';
import {openTemplateFileDefault} from './newSmartFile';
import {showTemplatePreview} from './showTemplatePreview';

/** Resolves with false if no company is open. */
export async function createBasicTemplateById({sourceFlowId}: {sourceFlowId: string}) {
  const companyId = CompanyController.getConnectedCompanyId();
  if (!companyId) {
    Log.log('CreateBasicTemplateHandler error: companyId is null');
    return false;
  }
  // A failed request isn't caught here, so the promise rejects and no preview opens.
  const {_id} = await CompanyService.getFlowByTemplate({companyId, sourceFlowId});
  await showTemplatePreview(undefined, {_id}, () =>
    openTemplateFileDefault({
      componentId: Screens.MY_TEMPLATES._SHOW_TEMPLATE_ID,
      template: {id: _id},
      isOpeningStandaloneFile: true,
      page: 'template',
    }),
  );
  // Means that the preview step has finished, not that a file was created.
  return true;
}
