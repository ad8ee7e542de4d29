/*
 * Supplies the contact page with its data and handlers. The contact comes from the store at first
 * if it is the right one, then from the load, and later from updates, which go into the same state
 * as the load. The name, the groups and the contact rows are derived from it again on each render,
 * so they cannot drift apart. Handlers report the action to the analytics before they carry it
 * out.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {openClientWorkspaceAllProjects} from '@/controllers/ClientWorkspace/ClientWorkspaceOpeners';
import {contactMethods} from '@/controllers/Contacts/contactMethods';
import {UserViewController} from '@/controllers/Contacts/UserViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {nameOf, personOf} from './personOf';
import {projectGroups} from './projectGroups';
import {useContactUpdates} from './useContactUpdates';

export interface ClientWorkspaceProps {
  componentId: string;
  contactId: string;
  /** From where it was opened, for the analytics. */
  source: string;
}

export const PAGE = 'client_view_page';

const track = (action: string, properties: Record<string, string> = {page: PAGE}) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, properties);

export function useClientWorkspaceViewController({componentId, contactId, source}: ClientWorkspaceProps) {
  // The store holds one contact, which may belong to another page, so the id is compared first. A
  // match lets the page show something before its own load is done.
  const [held] = useState(() => {
    const latest = ClientWorkspaceController.getContactDetails();
    return latest.id === contactId ? latest : undefined;
  });
  // The default applies only while `data` is undefined, so loaded data takes over from the held
  // contact.
  const {
    data: contact = held,
    status,
    reload,
    setData,
  } = useLoaded(async () => {
    // An empty result becomes an error, so that it is not passed on as a loaded contact.
    const loaded = await ClientWorkspaceController.fetchData(contactId);
    if (!loaded) throw new Error('The contact did not load');
    return loaded;
  });
  useContactUpdates(contactId, setData);

  // `dismiss` is wrapped in a function because it has no value until this call returns. Passing it
  // directly would throw.
  const [dismiss] = useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, pageName: PAGE, props: {source}},
    () => dismiss(),
    buttonId => {
      if (buttonId !== Screens.CLIENT_WORKSPACE._CLOSE) return;
      track('close');
      dismiss();
    },
  );

  // Both accept undefined, and give an empty name and no groups until there is a contact.
  const name = nameOf(contact);
  const groups = projectGroups(contact?.workspaces);

  return {
    hasFailed: status === 'failed',
    contact,
    name,
    groups,
    rows: contactMethods({...contact, name}, PAGE).map(({type, text, icon, reach}) => ({
      // Shows the phone number as it was entered, because it may contain an extension or a note about when to call.
      text: type === 'Phone' ? (contact?.phoneNumber ?? text) : text,
      icon,
      copied: `${type} copied`,
      onPress() {
        track(type.toLowerCase());
        return reach();
      },
      onCopyPress: type === 'Email' ? () => track('copy_email') : undefined,
    })),
    onReloadPress() {
      track('reload_data');
      void reload();
    },
    // Without a contact, the press is tracked but opens nothing. `onSaved` reads the notes from
    // the same `person` object that the form was given, and does so only when it is called.
    onEditNotesPress() {
      track('edit_notes');
      if (!contact) return;
      const person = personOf(contact);
      const onSaved = () => {
        // Otherwise the sheet below this page would edit the old notes until the contact is loaded again.
        ClientWorkspaceController.setContactDetails({...contact, notes: person.notes ?? undefined});
        // Returned so that the caller can wait for the reload.
        return reload();
      };
      void UserViewController.editContact(person, onSaved, {isForNotes: true});
    },
    // Hands over the complete groups, not just the rows that fit on this page.
    viewAllProjects(page: string) {
      track('client_workspace_all_projects', {page, source: page});
      void openClientWorkspaceAllProjects({componentId, name, groups, contactId});
    },
  };
}
