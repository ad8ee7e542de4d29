/*
 * Supplies a person's sheet with its user, rows and permitted actions. The user starts from the
 * data at hand and is later updated from two sources: the contact details that
 * ClientWorkspaceController publishes, picked up by a MobX reaction, and the result of an edit.
 * Rows and permissions are derived from that user on each render. An action that isn't permitted
 * is returned as undefined.
 */
import {reaction} from 'mobx';
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {openClientWorkspace} from '@/controllers/ClientWorkspace/ClientWorkspaceOpeners';
import {contactMethods, type Way} from '@/controllers/Contacts/contactMethods';
import {UserViewController} from '@/controllers/Contacts/UserViewController';
import type {PresetUser} from '@/controllers/Contacts/userSheets';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {IS_IPHONE} from '@/platform/device';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {isGuestIn} from '../../Workspace/isGuestIn';
import {withDetails} from '../ClientWorkspace/personOf';
import type {UserActionSheetProps} from './UserActionSheetScreen';

const PAGE = 'user_view';
/**
 * The Record type demands an action for each kind of contact method, so a new kind doesn't compile
 * until it is named here.
 */
const ACTIONS: Record<Way['type'], string> = {
  Email: 'send_email',
  Phone: 'call_user',
  Address: 'view_in_maps_app',
  Website: 'website',
};
/**
 * Used if there is neither a preset nor a cached user. It has the functions of a user, so isClient
 * can be called without a check.
 */
const NOBODY: PresetUser = {isClient: () => false, getPhoneNumber: () => undefined};

function openDetails(contactId: string) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'see_more_details', {page: PAGE});
  void openClientWorkspace(contactId, 'project_participant_info');
}

export function useUserActionSheetViewController({componentId, data}: UserActionSheetProps) {
  const {userId, workspaceId, appPath, contactId, removeVisible} = data;
  // Evaluated for the first render only, and a preset user wins over the cached one.
  const [user, setUser] = useState<PresetUser>(
    () => data.presetUser ?? UserController.getNonRealmCachedUser(userId) ?? NOBODY,
  );
  // Without this, EDIT would overwrite changes made on the contact's page, which can be opened from this sheet.
  useOnMount(() =>
    reaction(ClientWorkspaceController.getContactDetails, latest => {
      // The controller's details may belong to another contact, hence the comparison of ids. The
      // updater form merges into the user held now, not the one from the time of mounting.
      if (contactId && latest.id === contactId) setUser(held => withDetails(held, latest));
    }),
  );
  // Loads the contact, because only it contains the company of people who don't use Quillnest.
  useOnMount(() => {
    if (contactId) void ClientWorkspaceController.fetchData(contactId);
  });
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
  // Builds a handler that reports first and then returns the result of run, so a promise reaches
  // the caller. A given told replaces the default properties as a whole, which is how EDIT reports
  // only the page.
  const tapped =
    (action: string, run: () => unknown, told: {page: string} = properties) =>
    () => {
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, told);
      return run();
    };

  const {name, email, phoneNumber, address, isExternal, hasNetworkUser} = user;
  // An undefined hasNetworkUser still shows the profile. Only an explicit false hides it.
  const canSeeProfile = IS_IPHONE && !user.isClient() && hasNetworkUser !== false && !data.viewCreativeProfileHidden;
  const rows = [
    ...(canSeeProfile
      ? [
          {
            text: 'View creative profile',
            icon: 'person',
            onPress: tapped('view_profile_user_info', () =>
              UserViewController.onUserInteraction({id: userId}, {type: EVENT.USER_CLICK._PROFILE}),
            ),
          },
        ]
      : []),
    ...contactMethods({name, email, phoneNumber, address}, appPath).map(({type, text, icon, reach}) => ({
      text,
      icon,
      copied: `${type} copied`,
      onPress: tapped(ACTIONS[type], reach),
    })),
  ];

  // This holds the id or a falsy value. TypeScript narrows contactId through it, so openDetails
  // gets a string below.
  const canOpenDetails = contactId && ClientWorkspaceController.getIsClientWorkspaceEnabled();
  const edit = () => {
    // The copy is shallow: replacing a field of it leaves the state alone, but company is still
    // the same object as in the state.
    const edited = {...user};
    return UserViewController.editContact(edited, saved => {
      // The response only contains a company for people who use Quillnest, and in another form than the contact. So the
      // edited company is kept.
      const company = edited.company?.companyName ? {company: edited.company} : {};
      // Later spreads win. An edited company with a name replaces the saved one, while one without
      // a name only remains if the saved fields contain no company. If nothing was saved the state
      // stays, but the reload and onSave still follow.
      if (saved) setUser({company: edited.company, ...saved.toJsonForm(), ...company});
      // Loads the contact again, so that the response to an earlier request is ignored.
      if (contactId) void ClientWorkspaceController.fetchData(contactId);
      data.onSave?.();
    });
  };

  // With a contactId the guest check isn't made at all. It only decides for people without a
  // contact.
  const canEdit = !isExternal && (contactId || !isGuestIn(workspaceId));
  // Falls back to the id of the user if the sheet was opened without a userId.
  const isMe = (userId ?? user.id) === UserController.getConnectedUserID();
  // Both ids are required, because the confirmation sheet passes them to the removal.
  const canRemove = removeVisible && !isMe && !isExternal && userId && workspaceId;

  return {
    wrapperProps,
    user,
    rows,
    onEditPress: canEdit && !isMe ? tapped('edit_contact', edit, {page: PAGE}) : undefined,
    onDetailsPress: canOpenDetails ? () => openDetails(contactId) : undefined,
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
