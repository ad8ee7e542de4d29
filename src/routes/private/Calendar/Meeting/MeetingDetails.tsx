/*
 * Shows a meeting's details as rows, leaving out those without a value, and opens the matching
 * target on a tap. Meetings come in two shapes: those with a `calendarId` hold their details
 * directly and have attendees, while the others keep them in `fields`, along with project, flow
 * and phone number. The details are read into common variables first, so the rows for video,
 * description and location serve both shapes. The handlers are made with `on`, which tracks an
 * action before running it.
 */
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import type {AnyCalendarEvent} from '@/controllers/Calendar/entries/AnyCalendarEvent';
import {UserViewController} from '@/controllers/Contacts/UserViewController';
import {WorkspaceViewController} from '@/controllers/Projects/WorkspaceViewController';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {formatPhoneNumber} from '@/core/common/phoneNumber';
import {openExternalUrl} from '@/core/openExternalUrl';
import {FlowController} from '@/model/controllers/FlowController';
import {MeetingRow} from './MeetingRow';
import {ParticipantRow} from './ParticipantRow';

const page = ANALYTICS_PAGES.CALENDAR.MEETING._VIEW;

interface MeetingDetailsProps {
  meeting: AnyCalendarEvent;
  track(action: string): void;
}

/** A long press on a row copies its text. */
export function MeetingDetails({meeting, track}: MeetingDetailsProps) {
  const {location} = meeting;
  const isOutside = 'calendarId' in meeting;
  // An event with neither `calendarId` nor `fields` has no details to read, so nothing is
  // rendered. The check also lets TypeScript accept `meeting.fields` below.
  if (!isOutside && !('fields' in meeting)) return null;
  const {description, videoMeetingLink} = isOutside ? meeting : meeting.fields;
  // For a meeting with a `calendarId`, the empty object leaves these five undefined, so the rows
  // for project, flow and phone don't appear.
  const {workspaceId, eventId, eventName, flowId, phoneCallNumber} = isOutside ? {} : meeting.fields;
  // The row needs the flow itself for its title. If none is found, the row is left out although
  // the meeting has a `flowId`.
  const flow = flowId ? FlowController.getFlowWithId(flowId, false) : undefined;

  // Returns a handler and runs nothing yet. Tracking comes first, so an action is reported even if
  // it then fails. `void` discards the result, so nobody waits for a promise.
  const on = (action: string, act: () => unknown) => () => {
    track(action);
    void act();
  };
  // The text to copy is passed separately because it can differ from what the row shows: the phone
  // row displays a formatted number but copies `phoneCallNumber` as it is.
  const copy = (action: string, text: string, notice: string) =>
    on(action, () => ShareController.copyTextToClipboard(text, notice));

  // In the participant row, the handler from `on` is called at once, because the attendee is known
  // only at the time of the tap.
  return (
    <>
      {eventName ? (
        <MeetingRow
          icon="projects"
          text={eventName}
          isEmphasized
          onPress={on('project', () =>
            WorkspaceViewController.showWorkspaceWithJsonData({workspaceId, eventName, eventId}, page),
          )}
        />
      ) : null}
      {flowId && flow ? (
        <MeetingRow
          icon="templates"
          text={flow.title ?? ''}
          isEmphasized={!!eventName}
          onPress={on('smart_file', () =>
            showFlow({flowId, workspaceId: workspaceId ?? undefined, isOpeningStandaloneFile: true}),
          )}
        />
      ) : null}
      {videoMeetingLink ? (
        <MeetingRow
          icon="link"
          text="Join the video call"
          isEmphasized
          detail={videoMeetingLink}
          onPress={on('video', () => openExternalUrl(videoMeetingLink))}
          onLongPress={copy('video_copy', videoMeetingLink, 'Link copied')}
        />
      ) : null}
      {phoneCallNumber ? (
        <MeetingRow
          icon="phone"
          title="Dial in to join the meeting"
          text={formatPhoneNumber(phoneCallNumber) ?? phoneCallNumber}
          isEmphasized
          onPress={on('phone', () =>
            UserViewController.interactWithPhone({analyticsPage: page, phoneNumber: phoneCallNumber}),
          )}
          onLongPress={copy('phone_copy', phoneCallNumber, 'Phone copied')}
        />
      ) : null}
      {description ? (
        <MeetingRow icon="note" text={description} onLongPress={copy('description', description, 'Notes copied')} />
      ) : null}
      {isOutside && meeting.attendees.length ? (
        <ParticipantRow
          attendees={meeting.attendees}
          onUserPressed={attendee =>
            on('participant', () => UserViewController.openUserModalWithPresetUserEdited(attendee))()
          }
        />
      ) : null}
      {location ? (
        <MeetingRow
          icon="pin"
          title="Meeting location"
          text={location}
          isEmphasized
          onPress={on('location', () => DeepLinkingController.openLocationInMap(location))}
          onLongPress={copy('location_copy', location, 'Location copied')}
        />
      ) : null}
    </>
  );
}
