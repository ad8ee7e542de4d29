import {UserController} from '@/model/controllers/UserController';
import {rootStore} from '@/stores/rootStore';

/** Whether the tabs show the widget with the next step of the setup guide. Only owners of a company see it. */
export const isWidgetShown = () =>
  rootStore.setupGuideStore.isWidgetShown && !!UserController.getConnectedUser().isCompanyOwner;
