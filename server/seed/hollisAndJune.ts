/*
 * Fills one existing project with members, attachments, sessions, notes and a feed that shows many
 * kinds of messages. The project is read first and changed, then the activities, the letters and
 * the inquiry are put into its feed. Letters are described in a short form in a list, and
 * seedHollisAndJune adds the fields they have in common. Ids are made from names, so a letter and
 * an activity can point to the same smart file, and a repeated name would mean a repeated id.
 */
import {day, instant, past} from '../days';
import {OWN_ORIGIN} from '../http/ownOrigin';
import {emailBodyFields} from '../records/emailBodyFields';
import {feedItems, newFeedItem} from '../records/feedItems';
import type {Attachment} from '../records/images';
import {type Project, projects} from '../records/projects';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {allActivities} from './activities';
import {personId} from './contacts';
import {ids} from './ids';
import {imageOf} from './imageOf';
import {projectId} from './projects';

const PROJECT = projectId('Hollis & June');
/**
 * Given to the activities and to the letter named "flow", so both speak of the same file with the
 * same title and status.
 */
const flow = {_id: idOf('smart file Wedding collection'), title: 'Wedding collection', status: 'in_progress'};
/**
 * Used only by the letter named "deleted flow".
 */
const deletedFlow = {_id: idOf('smart file First draft'), title: 'First draft', status: 'sent'};

/**
 * The id is made from the day alone, so two notes need two different days.
 */
const note = (days: number, text: string) => ({
  _id: idOf(`note ${days}`),
  company_id: ids.studio,
  text,
  created_at: instant(days, '11:40'),
});

/**
 * The identifier is the name in lower case, with each run of other characters turned into one
 * underscore: "Song for the first dance" becomes "song_for_the_first_dance". Order is given by
 * hand and starts at 1.
 */
const field = (order: number, name: string, value: string) => ({
  _id: idOf(`field ${name}`),
  name,
  value,
  type: 'text',
  order,
  identifier: name.toLowerCase().replace(/\W+/g, '_'),
});

const picture = (name: string): Attachment => ({
  _id: idOf(`attachment ${name}`),
  url: `${OWN_ORIGIN}/quillnest/image/upload/hollis/${name}.jpg`,
  cloudinary_public_id: `hollis/${name}`,
  asset_name: `${name}.jpg`,
  asset_type: 'image',
  file_type: 'jpg',
  size: 2.4,
});

/**
 * The copy number goes into the id but not into the address or the name. This gives two
 * attachments called "Shot list.pdf" that differ only by id. The name is encoded for the address,
 * where a space becomes %20.
 */
const paper = (asset_name: string, copy = 1): Attachment => ({
  _id: idOf(`attachment ${asset_name} ${copy}`),
  url: `${OWN_ORIGIN}/quillnest/raw/upload/${encodeURIComponent(asset_name)}`,
  asset_name,
  asset_type: 'document',
  file_type: 'pdf',
  size: 0.6,
});

/** In UTC, so that the times are during the day in California and New York, whatever the server's zone is. */
const session = (title: string, start: string, end: string) => ({
  title,
  date_time_start: `${day(45)}T${start}:00.000Z`,
  date_time_end: `${day(45)}T${end}:00.000Z`,
});

/**
 * Returns only the fields to change. The existing event is spread into the new one first, so what
 * is not named here, such as its date, is kept. The last field and the last note have empty text,
 * which gives the page an empty value to deal with.
 */
const details = ({event}: Project): Partial<Project> => ({
  member_ids: [ids.owner, ids.member, ids.birthday, ...['Hollis Grant', 'June Abara', 'Ruth Grant'].map(personId)],
  deleted_member_ids: [personId('Wren Alder')],
  collaborator_ids: [ids.birthday],
  related_ids: [projectId('Abara Engagement Walk'), projectId('Abara Portraits')],
  attachments: {
    images: ['vineyard', 'roses', 'table'].map(picture),
    files: [paper('Floor plan.pdf'), paper('Shot list.pdf', 1), paper('Shot list.pdf', 2)],
  },
  scheduled_sessions: [
    session('Getting ready', '18:00', '20:00'),
    session('Ceremony', '21:00', '22:00'),
    session('First dance', '23:00', '23:30'),
  ],
  event: {
    ...event,
    event_details: 'Sixty guests, long tables under the trees. If it rains, everything moves into the barn.',
    lead_source: 'Other',
    lead_source_open_text: 'Met at the farmers market',
    custom_project_fields: [
      field(1, 'Guests', '60'),
      field(2, 'Planner', 'Copper Beech Events'),
      field(3, 'Song for the first dance', 'Harvest Moon'),
      field(4, 'Allergies', ''),
    ],
    private_notes: [
      note(-50, 'Met them at the market. Warm, a little camera-shy.'),
      note(-31, 'June prefers her left side.'),
      note(-12, 'Grandmother needs a chair close to the aisle.'),
      note(-1, ''),
    ],
  },
});

/**
 * Wraps the text in as many div elements as depth says: a depth of 2 gives two around the text,
 * and 0 gives the text alone. The depth has to be a whole number of at least 0, since the
 * recursion only ends at exactly 0.
 */
const nested = (depth: number, inside: string): string => (depth ? `<div>${nested(depth - 1, inside)}</div>` : inside);

/**
 * The short form of a letter. Without from it was sent by the owner, and without subject the
 * subject is empty. The fields in item replace those of the feed item, while data is merged into
 * its body. The body therefore belongs in data: one given in item would be replaced.
 */
type SeedEmail = {
  name: string;
  days: number;
  html: string;
  from?: string;
  subject?: string;
  item?: Partial<Parameters<typeof newFeedItem>[1]>;
  data?: object;
};

const hollis = personId('Hollis Grant');
const june = personId('June Abara');

/**
 * Has Hollis as the recipient; a letter that June viewed replaces the name afterwards. The error
 * is left undefined where nothing went wrong. The hour of 18:00 is half an hour after a letter of
 * an earlier day is sent.
 */
const tracked = (status: 'viewed' | 'bounced' | 'failed', days: number, error?: string) => ({
  recipient_name: 'Hollis Grant',
  status,
  error,
  date: instant(days, '18:00'),
});

/**
 * Created on day -20, the day of the one letter that carries these files. The type is passed
 * separately and not read from the name, so a file without an ending can have an empty type.
 */
const attachedFile = (name: string, file_type: string) => ({
  _id: idOf(`sent file ${name}`),
  url: `${OWN_ORIGIN}/quillnest/raw/upload/${encodeURIComponent(name)}`,
  name,
  file_type,
  creator_id: ids.owner,
  created_at: instant(-20),
});

/**
 * An older kind of file, sent as the only entry in the workspace_files of its letter. The
 * file_type also serves as the name of that letter, so each type can appear only once.
 */
const classic = (file_type: string, file_title: string) => ({
  _id: idOf(`classic file ${file_title}`),
  workspace_id: PROJECT,
  file_type,
  file_title,
});

/**
 * The order matters for letters of day 0, as their time is worked out from their place in the
 * list. The first five set seen_at to null and stay unread. The six classic files are spread over
 * the days -40 to -45, one for each.
 */
const emails: SeedEmail[] = [
  {
    name: 'rain',
    days: 0,
    from: hollis,
    subject: 'Rain plan for the ceremony',
    html: '<p>The vineyard can open the barn if it rains. Could we see it this week?</p>',
    item: {seen_at: null},
  },
  {
    name: 'dress',
    days: 0,
    from: june,
    subject: 'The dress is here',
    html: '<p>It fits! Can we do a few pictures in the orchard first?</p>',
    item: {seen_at: null},
  },
  {
    name: 'dog',
    days: -1,
    from: hollis,
    subject: 'The dog',
    html: '<p>May the dog carry the rings?</p>',
    item: {seen_at: null},
  },
  {
    name: 'list',
    days: -1,
    from: june,
    subject: 'Family pictures',
    html: '<p>These we need:</p><ul><li>Both grandmothers</li><li>The cousins</li></ul>',
    item: {seen_at: null},
  },
  {
    name: 'invoice question',
    days: -2,
    from: personId('Ruth Grant'),
    subject: 'Second payment',
    html: '<p>May I send a check?</p>',
    item: {seen_at: null},
  },
  {
    name: 'viewed twice',
    days: -3,
    subject: 'Timeline',
    html: '<p>Here is the timeline of the day.</p>',
    item: {
      email_tracking: [tracked('viewed', -3), {...tracked('viewed', -2), recipient_name: 'June Abara'}],
      feed_tracking: [
        {to_user_id: hollis, viewed: instant(-3, '18:00')},
        {to_user_id: june, viewed: instant(-2, '08:00')},
      ],
    },
  },
  {
    name: 'bounced',
    days: -5,
    subject: 'Music',
    html: '<p>Which song do you want to walk in to?</p>',
    item: {
      email_tracking: [tracked('bounced', -5, 'The mailbox is full')],
      feed_tracking: [{to_user_id: hollis, bounced_on: instant(-5, '18:00')}],
    },
  },
  {
    name: 'failed',
    days: -6,
    subject: 'Parking',
    html: '<p>You can park behind the barn.</p>',
    item: {email_tracking: [tracked('failed', -6, 'The address does not exist')]},
  },
  {
    name: 'outside',
    days: -8,
    subject: 'Re: Parking',
    html: '<p>Written from my own mailbox.</p>',
    item: {item_origin: 'gmail'},
  },
  {
    name: 'service',
    days: -9,
    subject: 'Your payment is due soon',
    html: '<p>The second payment is due in a week.</p>',
    data: {system_generated: true, email_type_cd: 2},
  },
  {
    name: 'bulk',
    days: -10,
    subject: 'The studio is closed in August',
    html: '<p>Dear all, we are away for two weeks.</p>',
    data: {is_bulk_email: true},
  },
  {
    name: 'deep',
    days: -11,
    from: june,
    subject: 'Fwd: Fwd: Fwd: Caterer',
    html: nested(32, '<p>The caterer needs a table for twelve.</p>'),
  },
  {
    name: 'link',
    days: -13,
    subject: 'Ideas',
    html: '<p>Have a look at <a href="https://juniperlane.example/ideas">these pictures</a>:</p><ul><li>Lanterns</li><li>A long table</li></ul><script>document.title = "changed"</script>',
  },
  {
    name: 'attachments',
    days: -20,
    subject: 'Pictures and papers',
    html: '<p>Everything in one place.</p>',
    data: {
      images: [imageOf('hollis/vineyard', 'Vineyard'), imageOf('hollis/roses', 'Roses')],
      files: [
        attachedFile('Floor plan.pdf', 'pdf'),
        attachedFile('Guests.xlsx', 'xlsx'),
        attachedFile('Speech.docx', 'docx'),
        attachedFile('Notes', ''),
      ],
    },
  },
  {
    name: 'scheduled',
    days: 0,
    subject: 'Two days to go',
    html: '<p>See you soon!</p>',
    item: {
      scheduled_for: instant(2, '09:00'),
      feed_email_recipients: [{recipient_id: hollis, recipient_email: 'hollis.grant@mail.example'}],
    },
  },
  {
    name: 'scheduled flow',
    days: 0,
    subject: 'See you soon',
    html: '<p>A few words before the day.</p>',
    item: {
      type: 'workspace_flow_email',
      scheduled_for: instant(1, '09:00'),
      feed_email_recipients: [{recipient_id: hollis, recipient_email: 'hollis.grant@mail.example'}],
    },
    data: {_id: idOf('smart file See you soon'), title: 'See you soon', status: 'draft'},
  },
  {
    name: 'flow',
    days: -21,
    subject: 'Your wedding collection',
    html: '<p>Please choose, sign and pay here.</p>',
    item: {type: 'workspace_flow_email'},
    data: flow,
  },
  {
    name: 'deleted flow',
    days: -30,
    subject: 'A first draft',
    html: '<p>To give you an idea.</p>',
    item: {type: 'workspace_flow_email'},
    data: deletedFlow,
  },
  ...[
    classic('proposal', 'Wedding proposal'),
    classic('invoice', 'Wedding invoice'),
    classic('agreement', 'Wedding contract'),
    classic('questionnaire', 'Your day'),
    classic('brochure', 'Wedding brochure'),
    classic('timeline', 'Timeline of the day'),
  ].map(
    (file, index): SeedEmail => ({
      name: file.file_type,
      days: -40 - index,
      subject: file.file_title,
      html: `<p>Here is your ${file.file_type}.</p>`,
      item: {type: 'workspace_file_email'},
      data: {workspace_files: [file]},
    }),
  ),
  {name: 'message', days: -25, from: hollis, html: '<p>Thank you!</p>', item: {type: 'workspace_message'}},
  {name: 'feed message', days: -26, html: '<p>Let us keep everything here.</p>', item: {type: 'feed_message'}},
  {
    name: 'moved',
    days: -28,
    subject: 'Your project has a new date',
    html: '<p>The day has moved by a week.</p>',
    item: {type: 'reschedule_project_email'},
  },
  {name: 'lead', days: -60, html: '<p>Only for the service itself.</p>', item: {type: 'lead'}},
];

/** Fills the demo project that has one of everything that a project can contain. */
export function seedHollisAndJune(records: Records) {
  // The project has to be in the records before this runs.
  const project = records.get(projects, PROJECT);
  // Without the project nothing is written at all, so no letters are left in the feed of a project
  // that does not exist.
  if (!project) return;
  // Built from the project just read, because the new event has to contain the old one.
  records.change(projects, PROJECT, details(project));

  for (const activity of allActivities(PROJECT, flow)) records.put(feedItems, activity);
  // The defaults for sender and subject are filled in here, which is why the list can leave them
  // out.
  emails.forEach(({name, days, html, from = ids.owner, subject = '', item, data}, index) => {
    // Letters of today are dated by minutes before now: the first is one minute old, the second
    // two, and the scheduled one at index 14 is fifteen. A fixed hour could still lie ahead when
    // the seed runs early in the day. After the common fields come those of item, so a null in
    // seen_at replaces the usual time. In data the given fields come last too, so they replace the
    // empty lists of images and files.
    records.put(
      feedItems,
      newFeedItem(PROJECT, {
        _id: idOf(`letter ${name}`),
        type: 'workspace_email',
        sender_id: from,
        created_at: days === 0 ? new Date(Date.now() - (index + 1) * 60_000).toISOString() : instant(days, '17:30'),
        seen_at: past(days, '18:00'),
        item_origin: 'quillnest',
        ...item,
        data: {subject, html_body: html, ...emailBodyFields(html), images: [], files: [], ...data},
      }),
    );
  });
  // Put separately because its data has no subject or html. The date is turned from year-month-day
  // into month/day/year, and it is day 45, the same day as the sessions of the project.
  records.put(
    feedItems,
    newFeedItem(PROJECT, {
      _id: idOf('inquiry in the feed of Hollis & June'),
      type: 'new_inquiry',
      sender_id: hollis,
      created_at: instant(-60, '08:00'),
      data: {full_name: 'Hollis Grant', project_date: day(45).replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1')},
    }),
  );
}
