import {UserController} from '@/model/controllers/UserController';
import {getIsNewSetupGuideVariant} from './getIsNewSetupGuideVariant';

/** Only owners of a company can have the newer setup guide. Their colleagues have the older one. */
export const hasNewSetupGuide = () => getIsNewSetupGuideVariant() && !!UserController.getConnectedUser().isCompanyOwner;
