/*
 * Shows the name of the project that a task belongs to, on one line, or nothing. The name held by
 * the workspace manager takes precedence over the one stored in the task.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const ItemProject = observer(function ItemProject({task: {workspaceId, projectName}}: {task: NonRealmTask}) {
  // Without a workspace id the result is empty, even if the task has a project name. An unknown
  // workspace or an empty `eventName` falls back to `projectName`.
  const name = workspaceId && (NonRealmWorkspaceManager.instance.getById(workspaceId)?.eventName || projectName);
  return name ? (
    <PaperText numberOfLines={1} style={[Typography.body14, styles.name]}>
      {name}
    </PaperText>
  ) : null;
});

const styles = StyleSheet.create({name: {marginTop: 3, color: Colors.GREY._TWO}});
