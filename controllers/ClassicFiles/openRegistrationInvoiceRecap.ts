/*
 * Opens a new invoice from the first onboarding template on the recap screen, without asking for a
 * project.
 */
import {CompanyController} from '@/model/controllers/CompanyController';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {openNewFile} from './openFile';
import {requestWithLoadingOverlay} from './requestWithLoadingOverlay';

export const openRegistrationInvoiceRecap = (componentId: string) =>
  requestWithLoadingOverlay('openRegistrationInvoiceRecap', async () => {
    // An empty list leaves `template` undefined, and `openNewFile` then starts a blank invoice
    // instead of failing.
    const [template] = await CompanyController.getOnboardingTemplates('invoice');
    await openNewFile({
      componentId,
      fileType: 'invoice',
      template: template && {id: String((template as {id?: string}).id)},
      skipChooser: true,
      extraParams: {eventName: 'Test drive', isOnboarding: false, screenName: PrivateRoutes.InvoiceOnboardingRecap},
    });
  });
