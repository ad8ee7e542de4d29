import {openModal} from './openModal';
import {PrivateRoutes} from './RouteNames';

/** A test for the type checker, never called: opening a screen with a misspelled or missing prop must not compile. */
export const refused = () => {
  const form = {name: PrivateRoutes.EditProject, closeId: 'close'} as const;
  void openModal({...form, passProps: {eventId: 'e', workspaceId: 'w'}});
  // @ts-expect-error
  void openModal({...form, passProps: {evntId: 'e', workspaceId: 'w'}});
  // @ts-expect-error
  void openModal(form);
};
