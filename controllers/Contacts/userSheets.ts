import {formatPhoneNumber} from '@/core/common/phoneNumber';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ContactFields} from './contactForm';

/** A person who may not be in the app's contacts. */
export interface PresetUser extends ContactFields {
  name?: string | null;
  isExternal?: boolean;
  /** False if the person has no profile in the community. Older servers don't return this field. */
  hasNetworkUser?: boolean;
  isClient(): boolean;
  getPhoneNumber(): string | undefined;
}

export interface UserSheet {
  appPath: string;
  /** Set for a person whose record is loaded. */
  userId?: string;
  presetUser?: PresetUser;
  workspaceId?: string;
  removeVisible: boolean;
  viewCreativeProfileHidden?: boolean;
  onSave?(): unknown;
  contactId?: string;
}

export const openUserModal = (data: UserSheet) =>
  ActionSheetPresenter.showActionSheetModal({screen: PrivateRoutes.UserActionSheet}, data);

/** Guests in an external calendar have a `displayName` and no `id`. */
type PlainUser = {id?: string; displayName?: string; systemUserType?: string; phoneNumber?: string | null};

/** A person without an id isn't a contact, and can't be edited. */
export const openUserModalWithPresetUserEdited = (user: PlainUser, appPath = 'meeting') =>
  openUserModal({
    appPath,
    removeVisible: false,
    viewCreativeProfileHidden: true,
    presetUser: {
      name: user.displayName,
      isExternal: !user.id,
      ...user,
      isClient: () => user.systemUserType === 'client',
      getPhoneNumber: () => formatPhoneNumber(user.phoneNumber),
    },
  });

export interface RemoveUserSheet {
  appPath: string;
  userId: string;
  workspaceId: string;
  /** Closes the person's sheet, which is open below this one. */
  onFinish(): void;
}

export const openRemoveUserFromWorkspaceModal = (data: RemoveUserSheet) =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.ProjectUserRemoveActionSheet}, data);
