/*
 * Opens the rename sheet for one file after a short pause, and hands the submitted title to
 * `FlowController.rename` together with `reloadProject`.
 */
import {wait} from '@/core/wait';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {reloadProject} from './reloadProject';

export async function showRename({flow: {id, title}}: {flow: {id: string; title?: string}}) {
  await wait(400); // waits until the menu that has called this is closed
  await ActionSheetPresenter.showActionSheetModal(
    {screen: PrivateRoutes.FlowActionRename},
    {
      id,
      title,
      // Only the title comes from the sheet; the id stays the one given above.
      onSubmit: (changes: {title: string}) => FlowController.rename({id, title: changes.title}, reloadProject),
    },
  );
}
