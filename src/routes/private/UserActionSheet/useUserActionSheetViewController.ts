/*
 * Turns a user into the rows and button handlers of an action sheet. The user is picked once, when
 * the sheet first renders, and is replaced only when an edit returns a saved contact. Rows and
 * handlers are built again on each render, so they follow that state. A handler that comes back
 * undefined means the action isn't available for this user.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {openClientWorkspace} from '@/controllers/ClientWorkspace/ClientWorkspaceOpeners';
import {UserViewController} from '@/controllers/Contacts/UserViewController';
import type {PresetUser} from '@/controllers/Contacts/userSheets';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {IS_IPHONE} from '@/platform/device';
import {useActionsUltraActionSheet} from '@/src/app/Components/useActionsUltraActionSheet';
import type {UserRow} from './ListItemView';
import type {UserActionSheetProps} from './UserActionSheetScreen';

const PAGE = 'user_view';
/**
 * Stands in when no user is found. It has no email, phone or address, so the profile row is the
 * only one it can produce.
 */
const NOBODY: PresetUser = {isClient: () => false, getPhoneNumber: () => undefined};

export function useUserActionSheetViewController({componentId, data}: UserActionSheetProps) {
  const {userId, workspaceId, appPath, contactId, removeVisible} = data;
  // The initializer runs on the first render only, so later changes to the sheet's data don't
  // replace the user. A preset user wins over the cached one.
  const [user, setUser] = useState<PresetUser>(
    () => data.presetUser ?? UserController.getNonRealmCachedUser(userId) ?? NOBODY,
  );
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: 'user view',
      pageName: 'User Info Screen',
      props: {page: PAGE},
    },
    modalType: data.type,
  });

  const properties = {page: PAGE, type: user.isClient() ? 'client' : 'vendor', app_path: appPath};
  // Wraps an action so that the tap is tracked before the action runs. The result of the action is
  // passed on to the caller.
  const tapped = (action: string, run: () => unknown) => () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, properties);
    return run();
  };
  const interact = (type: string) => UserViewController.onUserInteraction({id: userId, email: user.email}, {type});

  const phone = user.getPhoneNumber();
  const {email, address, isExternal} = user;
  // Each entry is a row or exactly false, and the filter below removes only false. That is why the
  // values are turned into booleans with !!: an empty email would otherwise leave an empty string
  // in the list.
  const rows: (UserRow | false)[] = [
    !user.isClient() &&
      IS_IPHONE &&
      !data.viewCreativeProfileHidden && {
        type: 'profile',
        text: 'View creative profile',
        icon: 'person',
        action: tapped('view_profile_user_info', () => interact(EVENT.USER_CLICK._PROFILE)),
      },
    !!email && {
      type: 'Email',
      text: email,
      icon: 'send',
      action: tapped('send_email', () => interact(EVENT.USER_CLICK._SEND_EMAIL)),
    },
    !!phone && {
      type: 'Phone',
      text: phone,
      icon: 'phone',
      action: tapped('call_user', () =>
        UserViewController.interactWithPhone({name: user.name, phoneNumber: phone, analyticsPage: appPath}),
      ),
    },
    !!address && {
      type: 'Address',
      text: address,
      icon: 'pin',
      action: tapped('view_in_maps_app', () => DeepLinkingController.openLocationInMap(address)),
    },
  ];

  // The editor gets a shallow copy, so setting a field on it doesn't change the user in the state.
  // The onSave callback runs even if no saved contact comes back.
  const edit = () =>
    UserViewController.editContact({...user}, saved => {
      if (saved) setUser(saved.toJsonForm());
      data.onSave?.();
    });

  // Without the first check, a missing userId would equal a missing connected user, and the sheet
  // would take the user for the member.
  const isMe = !!userId && userId === UserController.instance.getConnectedUserID();
  // The ids are part of the condition so that TypeScript knows they are set inside the remove
  // handler.
  const canRemove = removeVisible && !isMe && !isExternal && userId && workspaceId;
  const canOpenDetails = contactId && ClientWorkspaceController.getIsClientWorkspaceEnabled();

  return {
    wrapperProps,
    user,
    rows: rows.filter(row => row !== false),
    onEditPress: isExternal ? undefined : tapped('edit_contact', edit),
    onDetailsPress: canOpenDetails ? () => void openClientWorkspace(contactId, 'project_participant_info') : undefined,
    onRemovePress: canRemove
      ? tapped('remove_participant_pressed', () =>
          UserViewController.openRemoveUserFromWorkspaceModal({
            appPath,
            userId,
            workspaceId,
            onFinish: providerProps.close,
          }),
        )
      : undefined,
  };
}
