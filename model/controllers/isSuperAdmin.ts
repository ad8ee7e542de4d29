import {CompanyStoreController} from './CompanyStoreController';
import {connectedCompany} from './company/connectedCompany';

/** Until the company is loaded, returns the value of the last start. */
export const isSuperAdmin = () => connectedCompany()?.getIsSuperAdmin() ?? CompanyStoreController.getIsSuperAdmin();
