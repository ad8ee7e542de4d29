/*
 * Opens the screens for adding people to a project. The colleagues are loaded behind a loading
 * view, then an action sheet gets those who can still be added. Choosing among them is a separate
 * step, which needs the list as an argument.
 */
import {Screens} from '@/constants/Screens';
import {Log} from '@/core/Log';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {TeamMembersHelper} from './TeamMembersHelper';

export async function addParticipant({workspaceId}: {workspaceId: string}) {
  LoadingViewController.showLoading();
  try {
    // Not awaited here: the same promise is used twice below, so the company is loaded once.
    const team = TeamMembersHelper.getCompanyTeamMembers();
    const teamMembersWithoutParticipants = await TeamMembersHelper.getTeamMembersWithoutParticipants(workspaceId, team);
    await ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.AddParticipantByType},
      {workspaceId, hasTeamMembers: (await team).length > 0, teamMembersWithoutParticipants},
    );
  } catch (error) {
    Log.error('The team members did not load', error);
    // Trying again runs the whole function, including the loading view.
    notifyFailure(error, 'An error occurred, please try again later.', () => addParticipant({workspaceId}));
  } finally {
    // Runs after a failure too, otherwise the loading view would keep covering the screen.
    LoadingViewController.dismissLoading();
  }
}

/**
 * With nobody to choose from, a sheet takes the place of the empty selection.
 */
export const openTeamMembersSelection = (workspaceId: string, teamMembers: NonRealmUser[]) =>
  teamMembers.length
    ? openModal({
        name: PrivateRoutes.AddTeamMember,
        passProps: {workspaceId, teamMembers},
        title: 'Add team members',
        closeId: Screens.PIPELINE.WORKSPACE.ADD_PARTICIPANTS.TEAM_MEMBERS._BACK,
      })
    : ActionSheetPresenter.showActionSheetOverlay(
        {screen: PrivateRoutes.NoTeamMembersActionSheet},
        {workspaceId, teamMembers},
      );
