import {CompanyStoreController} from './CompanyStoreController';
import {connectedCompany} from './company/connectedCompany';

/** Whether the member may do everything in the business. Answers from the last time until its record has arrived. */
export const isSuperAdmin = () => connectedCompany()?.getIsSuperAdmin() ?? CompanyStoreController.getIsSuperAdmin();
