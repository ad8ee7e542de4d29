import {CompanyStoreController} from './CompanyStoreController';
import {connectedCompany} from './company/connectedCompany';

/**
 * Whether the member has all rights in the company. Until the company is loaded, returns the value of the last start.
 */
export const isSuperAdmin = () => connectedCompany()?.getIsSuperAdmin() ?? CompanyStoreController.getIsSuperAdmin();
