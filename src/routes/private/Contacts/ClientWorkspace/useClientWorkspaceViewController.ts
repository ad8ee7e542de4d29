import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {openClientWorkspaceAllProjects} from '@/controllers/ClientWorkspace/ClientWorkspaceOpeners';
import {UserViewController} from '@/controllers/Contacts/UserViewController';
import {waysToReach} from '@/controllers/Contacts/waysToReach';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {rootStore} from '@/stores/rootStore';
import {projectGroups} from './projectGroups';

export interface ClientWorkspaceProps {
  componentId: string;
  contactId: string;
  /** From where it was opened, for the analytics. */
  source: string;
}

export const PAGE = 'client_view_page';

const track = (action: string, page = PAGE) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page});

export function useClientWorkspaceViewController({componentId, contactId, source}: ClientWorkspaceProps) {
  const {contactDetails: contact} = rootStore.clientWorkspaceStore;
  const [isLoading, setLoading] = useState(true);

  const load = () => ClientWorkspaceController.fetchData(contactId);
  const loadVisibly = async () => {
    await load();
    setLoading(false);
  };
  useOnMount(() => void loadVisibly());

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

  const name = [contact.firstName, contact.lastName].filter(Boolean).join(' ');
  const groups = projectGroups(contact.workspaces);

  return {
    // What the app knows of the contact stays in sight while it loads anew, and when that fails.
    status: contact.id === contactId ? 'ready' : isLoading ? 'loading' : 'failed',
    contact,
    name,
    groups,
    rows: waysToReach({...contact, name}, PAGE).map(({type, text, icon, reach}) => ({
      text,
      icon,
      copied: `${type} copied`,
      onPress() {
        track(type.toLowerCase());
        return reach();
      },
    })),
    onReloadPress() {
      track('reload_data');
      setLoading(true);
      void loadVisibly();
    },
    onEditNotesPress() {
      track('edit_notes');
      const {clientId: id, email, phoneNumber, address, notes, companyName, companyType, websiteUrl} = contact;
      const company = companyName ? {companyName, companyType, companyTypeName: companyType, websiteUrl} : {};
      void UserViewController.editContact({id, fullName: name, email, phoneNumber, address, notes, company}, load);
    },
    viewAllProjects(page: string) {
      track('client_workspace_all_projects', page);
      void openClientWorkspaceAllProjects({componentId, name, groups, contactId});
    },
  } as const;
}
