import {UserController} from '@/model/controllers/UserController';
import {rootStore} from '@/stores/rootStore';

/** Whether the tabs remind the owner of a new business of the next step. */
export const isWidgetShown = () =>
  rootStore.setupGuideStore.isWidgetShown && !!UserController.getConnectedUser().isCompanyOwner;
