import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {WorkspaceFileService} from './WorkspaceFileService';

/** Sends the client's email about this file to the member, as a preview. */
export async function sendFileEmailPreview(fileId: string) {
  await WorkspaceFileService.sendFileEmailPreview(fileId);
  await showEmailSentNotification();
}

const showEmailSentNotification = () =>
  NavigationAdapter.showLightBox(
    {screen: PrivateRoutes.InvoiceSent, style: {tapBackgroundToDismiss: true}},
    {animateIn: 'fadeIn', animateOut: 'fadeOut'},
  );
