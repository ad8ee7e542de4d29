/*
 * Lists a contact's projects in groups on a screen of its own. The groups passed in fill the first
 * render, and each update of the contact replaces them with groups built from its workspaces.
 * Closing pops the screen, whichever way it is asked for.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {ClientProjectsSection} from './ClientProjectsSection';
import {type ProjectGroup, projectGroups} from './projectGroups';
import {useContactUpdates} from './useContactUpdates';

interface AllProjectsScreenProps {
  componentId: string;
  contactId: string;
  groups: ProjectGroup[];
}

const PAGE = 'client_workspace_all_projects';

export function AllProjectsScreen({componentId, contactId, ...props}: AllProjectsScreenProps) {
  // The prop is only the starting value; later changes to it are ignored, and updates come through
  // the hook below.
  const [groups, setGroups] = useState(props.groups);
  useContactUpdates(contactId, ({workspaces}) => setGroups(projectGroups(workspaces)));

  const close = () => NavigationAdapter.pop(componentId);
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, pageName: PAGE},
    close,
    buttonId => {
      // Other buttons are ignored. The tracking belongs to this branch, so leaving through the
      // close function given to the hook above isn't counted as a press of the button.
      if (buttonId !== Screens.CLIENT_WORKSPACE_All_PROJECTS._CLOSE) return;
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'close', {page: PAGE});
      close();
    },
  );

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <ClientProjectsSection groups={groups} source={PAGE} contactId={contactId} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {padding: 16},
});
