/*
 * Lets the member pick a contact, either as the client of a new project or as a participant of an
 * existing one. Both ways open the same picker, and differ in what its `selectItem` does. For a
 * new project, the hit goes to the caller's `onSuccess`. For an existing one, the members are
 * checked first, and then the person is added directly or through a form, depending on how much is
 * known about them.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {type ContactFields, createContact} from '@/controllers/Contacts/contactForm';
import type {EventOf} from '@/core/AppEvents';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ScreenLayout} from '@/navigation/ScreenProps';

/** A person whom the search for contacts has found, or only the text that was typed for a new one. */
export interface ContactHit {
  /**
   * Decides the path: a hit without an address always leads to the form.
   */
  email?: string | null;
  term?: string;
  orig?: ContactFields & {userId?: string; clientId?: string; vendorId?: string; systemUserType?: string};
}

type ParticipantKind = 'Client' | 'Collaborator';

export interface AttachUserData {
  selectItem(hit: ContactHit, componentId: string): unknown;
  onSkip?(): void;
  type?: ParticipantKind;
}

const track = (action: string, properties: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, properties);

/**
 * Also tracks the opening, so it should be called once for each time the screen is shown, not just
 * to build a layout.
 */
function attachScreen(title: string, data: AttachUserData, isPushed: boolean): ScreenLayout {
  track('add_ws_participant', {page: 'in_app_mixpanel_msg'});
  return {
    name: PrivateRoutes.AttachUser,
    passProps: {data},
    options: {
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {
        visible: true,
        noBorder: true,
        elevation: 0,
        title: {text: title, ...DESIGN._TITLE},
        leftButtons: [{...leaveButton(isPushed, Screens.NEW.USER.ATTACH), testID: 'e2e_rules'}],
        rightButtons: data.onSkip
          ? [{id: Screens.NEW.USER.ATTACH._SKIP, text: 'SKIP', testID: 'e2e_rules', color: Colors.BLUE._THREE}]
          : [],
      },
    },
  };
}

interface ChosenClient {
  componentId: string;
  title: string;
  /** Resolves with undefined if it fails. Then the member can choose or save again. */
  onSuccess(client: ContactHit | ContactFields): Promise<unknown>;
  onSkip?(): void;
}

/** Asks for the client of a new project. */
export const pushAttachUserTo = ({componentId, title, onSuccess, onSkip}: ChosenClient) =>
  NavigationAdapter.push(componentId, {
    component: attachScreen(
      title,
      {
        onSkip,
        selectItem(hit, pickerId) {
          track('select client for new project', {page: 'add_event'});
          // The address is enough to identify the client, so the form is skipped.
          if (hit.email) return onSuccess(hit);
          return createContact({
            source: 'add to project',
            preset: hit,
            componentId: pickerId,
            preventDismissOnSubmit: true,
            // The form gets an empty object for success and undefined for failure, because the
            // result of `onSuccess` itself is of no use to it.
            create: async contact => ((await onSuccess(contact)) ? {} : undefined),
          });
        },
      },
      true,
    ),
  });

interface NewParticipant {
  workspaceId: string;
  /** The screen's title. */
  text: string;
  /**
   * Without it, the contact's own kind of account decides the role.
   */
  type?: ParticipantKind;
  onSkip?(): void;
  /** Replaces the notices: sent with true when the request starts, and with false when it ends. */
  eventToSendOnAddId?: EventOf<boolean>;
  onAdded?(userId: string): unknown;
}

/** Lets the member choose a contact, and adds them to the project. */
export const showAttachUserTo = ({text, onSkip, ...participant}: NewParticipant) =>
  NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: attachScreen(
            text,
            {
              type: participant.type,
              onSkip,
              // The picker's id is known only when a contact is chosen, so it is added here to
              // what the caller has given.
              selectItem: (hit, pickerId) => addParticipant({...participant, hit, pickerId}),
            },
            false,
          ),
        },
      ],
    },
  });

type Chosen = Omit<NewParticipant, 'text' | 'onSkip'> & {hit: ContactHit; pickerId: string};

/** Somebody with a client's account can't become a collaborator. */
function changesRole(project: NonRealmWorkspace, person: NonRealmUser, type?: ParticipantKind) {
  // Without a wanted role there is nothing to change, and people of the company that created the
  // project keep theirs.
  if (!type || person.company?.id === project.creatorCompanyId) return false;
  // A collaborator who is chosen as a client gives true, and is then added again in the new role.
  // A member with a client's account who is chosen as a collaborator gives false, and counts as
  // already present.
  return type === 'Client' ? !project.serves(person) : project.serves(person) && !person.isClient();
}

/** Returns the person with this email address if they are already in the project. A notice says so. */
async function presentMember(workspaceId: string, email?: string | null, type?: ParticipantKind) {
  const sought = email?.trim().toLowerCase();
  // A blank address can't identify anybody, so the project isn't even loaded.
  if (!sought) return undefined;
  // If the project can't be loaded, the person counts as not present, and adding them goes on.
  const project = await WorkspaceController.getWorkspaceWrapper(workspaceId).catch(() => undefined);
  const present = project?.members?.find(member => member.email?.toLowerCase() === sought);
  if (!project || !present || changesRole(project, present, type)) return undefined;
  notices.success(`${present.fullName || email} is already in this project`);
  return present;
}

/**
 * Checks the members first, so that nobody is added twice in the same role. After that, `request`
 * holds what the direct way and the form have in common.
 */
async function addParticipant({workspaceId, type, hit, pickerId, eventToSendOnAddId, onAdded}: Chosen) {
  const {email, orig} = hit;
  const closePicker = () => NavigationAdapter.dismissModal(pickerId, 'participant added');
  const present = await presentMember(workspaceId, email, type);
  if (present) {
    void closePicker();
    // Nobody was added, but the caller still gets the id, as it wanted this person in the project
    // and they are.
    return onAdded?.(present.id);
  }
  const kind = type ?? 'participant';
  const notificationsText = {
    ongoing: `Adding ${kind} to project...`,
    done: `${type ?? 'Participant'} added`,
  };
  const request = {workspaceId, notificationsText, eventToSendOnAddId, applyOnFinish: onAdded};

  // The chosen type wins over the contact's own. A collaborator is a "vendor" to the server, and
  // anybody who isn't one is treated as a client below, even if the kind is unknown.
  const systemUserType = type ? (type === 'Client' ? 'client' : 'vendor') : orig?.systemUserType;
  const {companyName, companyType} = orig?.company ?? {};
  const isClient = systemUserType !== 'vendor';
  // A collaborator needs a company, so the form opens if its name or type is missing.
  const isKnown = !!email && (isClient || (companyName && companyType));

  // Depends on the address and not on `isKnown`: a collaborator without a company counts as
  // selected, although the form opens.
  track(email ? 'contact_selected' : 'create_new_contact', {page: 'contacts_search', type});
  if (!isKnown) {
    return createContact({
      source: 'add to project',
      preset: hit,
      componentId: pickerId,
      type,
      // Checks again, because the address in the form may differ from the one in the hit. If that
      // person is already in the project, nothing is sent and the result is undefined.
      create: async user =>
        (await presentMember(workspaceId, user.email, type))
          ? undefined
          : WorkspaceController.addMemberToWorkspace({...request, user, hasForm: true}),
    });
  }
  // The id must fit the role: a client is sent with `clientId`, a collaborator with `vendorId`. If
  // that one is missing, `userId` takes its place, and without any of them `_id` is undefined.
  const user = {
    email,
    system_user_type: systemUserType,
    _id: (isClient ? orig?.clientId : orig?.vendorId) ?? orig?.userId,
    company: {company_name: companyName, company_type: companyType},
  };
  // Closing the picker is handed over as a callback, while the form gets the picker's id instead.
  return WorkspaceController.addMemberToWorkspace({...request, user}, closePicker);
}
