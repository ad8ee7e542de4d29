import {UserController} from '@/model/controllers/UserController';
import {getIsNewSetupGuideVariant} from './getIsNewSetupGuideVariant';

/** The steps of the newer guide are for who owns the business. Their colleagues have the older one. */
export const hasNewSetupGuide = () => getIsNewSetupGuideVariant() && !!UserController.getConnectedUser().isCompanyOwner;
