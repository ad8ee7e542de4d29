/*
 * A form row that offers to connect a project or names the connected one. `workspaceId` alone
 * decides which of the two is drawn, while the workspace found by that id only supplies a fallback
 * name and the person icon. Taps on the row and on the remove button go to separate callbacks, and
 * nothing is changed here.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {formRow} from '@/src/app/Components/fields/formRow';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ConnectToProjectProps {
  workspaceId?: string | null;
  /**
   * Takes precedence over the `eventName` of the workspace. An empty string counts as missing.
   */
  projectName?: string | null;
  /**
   * Blocks the row and the remove button alike.
   */
  disabled?: boolean;
  onPress(): void;
  onDismiss(): void;
}

/** The form decides what a tap does. */
export const ConnectToProject = observer(function ConnectToProject({
  workspaceId,
  projectName,
  disabled,
  onPress,
  onDismiss,
}: ConnectToProjectProps) {
  // An id is enough for the connected look, even if the lookup below finds no workspace.
  // `projectName` can then still supply the name.
  const isConnected = !!workspaceId;
  const workspace = WorkspaceController.getWorkspaceById(workspaceId);

  return (
    <View>
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        onPress={onPress}
        style={({pressed}) => [styles.row, isConnected && styles.connected, pressed && styles.pressed]}
      >
        <PaperText numberOfLines={1} style={[Typography.body16, isConnected ? styles.text : styles.grey]}>
          {isConnected ? 'Connected to ' : 'Connect to a project'}
          {isConnected ? (
            <PaperText style={Typography.emphasis16}>{projectName || workspace?.eventName}</PaperText>
          ) : null}
        </PaperText>
        {workspace && !workspace.isWorkspaceEmpty() ? (
          <Icon name="person" size={18} color={Colors.BLUE._THREE} />
        ) : null}
        {isConnected ? <View style={styles.room} /> : <Icon name="chevron-right-16" color={Colors.GREY._TWO} />}
      </Pressable>
      {isConnected ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Remove the project"
          disabled={disabled}
          onPress={onDismiss}
          style={({pressed}) => [styles.remove, pressed && styles.pressed]}
        >
          <Icon name="close" size={18} color={Colors.BLUE._THREE} />
        </Pressable>
      ) : null}
    </View>
  );
});

/**
 * The remove button is a sibling laid over the row and not a child of it, so each has its own
 * press area. `room` keeps 24 points free at the end of the row, so that the name doesn't run
 * under the close icon.
 */
const styles = StyleSheet.create({
  row: formRow,
  connected: {backgroundColor: Colors.BLUE._THREE_OPACITY_08, borderColor: Colors.BLUE._THREE_OPACITY_10},
  pressed: {opacity: 0.6},
  text: {flex: 1},
  grey: {flex: 1, color: Colors.GREY._TWO},
  room: {width: 24},
  remove: {
    position: 'absolute',
    right: 3,
    top: 14,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
