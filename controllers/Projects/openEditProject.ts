/*
 * Opens the form for a project's details as a full-screen modal with a cancel button on the left
 * and a save button on the right. The save button comes from an exported builder, so the form can
 * replace it with one that has the same id and look but another enabled state.
 */
import {FONTS} from '@/constants/AppConstants/FONTS';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {IS_IPHONE} from '@/platform/device';
import type {ButtonOptions} from '@/platform/navigation/types';

const {_CANCEL, _SAVE} = Screens.PIPELINE.EDIT_PROJECT;

/** The edit screen sets this button again whenever its form becomes valid or invalid. */
export const getEditRightButton = (enabled: boolean): ButtonOptions => ({
  id: _SAVE,
  text: 'SAVE',
  testID: 'e2e_rules',
  color: Colors.BLUE._THREE,
  fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
  enabled,
});

/**
 * Without an event there is nothing to edit, so no modal opens and the result is undefined.
 */
export function openEditProject(event: {id: string} | null | undefined, workspaceId: string) {
  if (!event) return;
  // Only the icon depends on the platform; the button keeps the id that is also passed as
  // `closeId`.
  const icon = IS_IPHONE ? ICON_IMAGE.NAV_BAR._CANCEL : ICON_IMAGE.NAV_BAR._BACK;
  return openModal({
    name: PrivateRoutes.EditProject,
    passProps: {eventId: event.id, workspaceId},
    title: 'Edit project details',
    closeId: _CANCEL,
    options: {
      modalPresentationStyle: 'fullScreen',
      topBar: {
        leftButtons: [{id: _CANCEL, testID: 'e2e_rules', icon, color: Colors.GREY._TWO}],
        rightButtons: [getEditRightButton(true)],
      },
    },
  });
}
