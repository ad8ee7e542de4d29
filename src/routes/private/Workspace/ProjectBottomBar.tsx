/*
 * Chooses what the footer of a project offers: a button to restore an archived workspace, or the
 * view for event decisions. The workspace is looked up by ID on each render, and the observer
 * wrapper renders again when observable data read here changes.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {FooterBar} from '@/src/app/Components/screens/FooterBar';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {EventDecisionView} from './EventDecisionView';
import {isGuestIn} from './isGuestIn';

interface ProjectBottomBarProps {
  componentId: string;
  workspaceId: string;
  onUnArchive(): void;
}

export const ProjectBottomBar = observer(function ProjectBottomBar({
  componentId,
  workspaceId,
  onUnArchive,
}: ProjectBottomBarProps) {
  const workspace = WorkspaceController.getWorkspaceById(workspaceId);
  // An ID that the controller doesn't know yields no footer at all, not an empty bar.
  if (!workspace) return null;

  // Both conditions are needed for the button: a guest in an archived workspace gets the decision
  // view, like everyone in a workspace that isn't archived.
  return (
    <FooterBar>
      {workspace.getIsArchived() && !isGuestIn(workspaceId) ? (
        <Pressable
          accessibilityRole="button"
          onPress={onUnArchive}
          style={({pressed}) => [styles.unArchive, pressed && styles.pressed]}
        >
          <PaperText style={styles.label}>UN-ARCHIVE WORKSPACE</PaperText>
        </Pressable>
      ) : (
        <EventDecisionView componentId={componentId} workspace={workspace} />
      )}
    </FooterBar>
  );
});

const styles = StyleSheet.create({
  unArchive: {
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: Colors.GREEN._ONE,
    boxShadow: `0 2px 4px ${Colors._BLACK_OPACITY}`,
  },
  pressed: {opacity: 0.6},
  label: {fontFamily: FONTS.PROXIMA_NOVA._BOLD, fontSize: 17, lineHeight: 20, color: Colors.WHITE._ONE},
});
