import {formatPhoneNumber} from '@/core/common/phoneNumber';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ContactFields} from './contactForm';

/** A person who need not be in the model. */
export interface PresetUser extends ContactFields {
  name?: string | null;
  isExternal?: boolean;
  /** False for whoever has no profile in the community; older servers do not tell. */
  hasNetworkUser?: boolean;
  isClient(): boolean;
  getPhoneNumber(): string | undefined;
}

export interface UserSheet {
  /** From where, for the analytics. */
  appPath: string;
  /** Of a person in the model. */
  userId?: string;
  presetUser?: PresetUser;
  workspaceId?: string;
  /** Whether the person can be removed from the project here. */
  removeVisible: boolean;
  viewCreativeProfileHidden?: boolean;
  onSave?(): unknown;
  contactId?: string;
}

/** One person, with the ways to reach them. */
export const openUserModal = (data: UserSheet) =>
  ActionSheetPresenter.showActionSheetModal({screen: PrivateRoutes.UserActionSheet}, data);

/** An outside calendar calls the name `displayName`, and knows no id. */
type PlainUser = {id?: string; displayName?: string; systemUserType?: string; phoneNumber?: string | null};

/** Somebody as a search or a meeting names them. Whom the business does not know, it cannot change. */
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
  /** Closes the sheet below. */
  onFinish(): void;
}

export const openRemoveUserFromWorkspaceModal = (data: RemoveUserSheet) =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.ProjectUserRemoveActionSheet}, data);
