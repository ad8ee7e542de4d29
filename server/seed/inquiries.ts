/*
 * Gives some existing projects the inquiry they began with. For each row the project and its
 * client are looked up, and then the same answers are written to three places: an inquiry, the
 * lead data of the project and an item in its feed. Projects and users have to be seeded before.
 */
import {day, formatDay, past} from '../days';
import {feedItems, newFeedItem} from '../records/feedItems';
import {EDITS, type Inquiry, inquiries, type Suggestion} from '../records/inquiries';
import {projects} from '../records/projects';
import {users} from '../records/users';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {projectId} from './projects';

/**
 * The attempts count towards a maximum of 3, so the row with 3 shows a suggestion that has used
 * them all, and the row with 1 has two left.
 */
const draft = (first_name: string, attempts: number): Suggestion => ({
  _id: idOf(`reply to ${first_name}`),
  subject: 'Your photography inquiry',
  body: `Hi ${first_name},\n\nThank you for reaching out! Your plans sound lovely, and your date is still available.\n\nWould you like to talk this week?\n\nMara`,
  reaction: 'initial',
  attempts,
  max_attempts: 3,
  edits: EDITS,
});

/**
 * A row without attempts gets no suggested reply, and one without a budget gets the default range.
 */
const rows = [
  {project: 'Nadia & Owen', days: 0, wish: 'A small wedding by the sea, forty guests.', attempts: 1},
  {project: 'Castellano Family Portraits', days: -1, wish: 'Three generations in one picture.', attempts: 3},
  {project: 'Rosewood Gala', days: -2, wish: 'Photographs of the evening and of all the donors.'},
  {
    project: 'Thank-you Cards for June',
    days: 0,
    wish: 'Sixty cards for the guests of our birthday party, on cotton paper.',
    budget: '$200 to $400',
  },
];

export function seedInquiries(records: Records) {
  for (const {project: name, days, wish, attempts, budget = '$3,000 to $5,000'} of rows) {
    const project = records.get(projects, projectId(name));
    // The client is taken to be the second member of the project, so the order of member_ids
    // matters here.
    const client = records.get(users, project?.member_ids[1]);
    // A row is skipped as a whole if either is not found, so no inquiry is stored halfway.
    if (!project || !client) continue;
    const submission_date = past(days, '08:12');
    const inquiry: Inquiry = {
      _id: idOf(`inquiry ${name}`),
      project_id: project._id,
      questions: [
        {question: 'Your name', answer: client.full_name},
        {question: 'Email', answer: client.email},
        {question: 'What date do you have in mind?', answer: formatDay(project.event.event_date) || 'Not sure yet'},
        {question: 'Tell us about the day', answer: wish},
        {question: 'What do you want to spend?', answer: budget},
      ],
      submission_date,
      auto_suggestion: attempts === undefined ? null : draft(client.first_name, attempts),
    };
    records.put(inquiries, inquiry);
    // The keys are matched to the questions by position. A question that is added or moved above
    // needs the same change in this list, or answers end up under the wrong key.
    records.change(projects, project._id, {
      inquirer_id: client._id,
      new_lead_data: inquiry.questions.map(({question, answer}, index) => ({
        _id: idOf(`answer ${index} of ${name}`),
        data_key: ['full_name', 'email', 'event_date', 'event_details', 'event_budget'][index],
        text: question,
        value: answer,
      })),
    });
    // The stored date is year-month-day, and the feed wants month/day/year. A project without a
    // date gets day 30 here.
    const [year, month, date] = (project.event.event_date ?? day(30)).split('-');
    records.put(
      feedItems,
      newFeedItem(project._id, {
        _id: idOf(`inquiry in the feed of ${name}`),
        type: 'new_inquiry',
        sender_id: client._id,
        created_at: submission_date,
        data: {
          full_name: client.full_name,
          project_date: `${month}/${date}/${year}`,
          auto_suggestion: inquiry.auto_suggestion ? true : undefined,
        },
      }),
    );
  }
}
