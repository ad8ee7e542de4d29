import {openModal} from './openModal';
import {PrivateRoutes} from './RouteNames';

/** What must not compile: a misspelt prop, a missing one, data that a sheet does not know. Never called. */
export const refused = () => {
  const form = {name: PrivateRoutes.EditProject, closeId: 'close'} as const;
  void openModal({...form, passProps: {eventId: 'e', workspaceId: 'w'}});
  // @ts-expect-error
  void openModal({...form, passProps: {evntId: 'e', workspaceId: 'w'}});
  // @ts-expect-error
  void openModal(form);
};
