/*
 * Stores contact form answers together with at most one suggested reply, shapes them for
 * responses, and lists the edits that a reply can get.
 */
import {type Entry, kind} from '../storage/kind';

type Edit = {edit_id: string; text: string; options: {option_id: string; text: string; icon: string}[]};

export type Suggestion = {
  _id: string;
  subject: string;
  body: string;
  reaction: 'initial' | 'like' | 'dislike';
  reaction_text?: string;
  attempts: number;
  max_attempts: number;
  /**
   * Each suggestion carries its own list of edits, so a stored one doesn't follow later changes to
   * `EDITS` by itself.
   */
  edits: Edit[];
};

/** The answers of a lead in a contact form. */
export type Inquiry = Entry & {
  project_id: string;
  questions: {question: string; answer: string}[];
  submission_date: string;
  auto_suggestion: Suggestion | null;
};

export const inquiries = kind<Inquiry>('inquiry', 'project_id', 'auto_suggestion._id');

/**
 * Fields are picked one by one: `_id` goes out as `inquiry_id`, `project_id` is left out, and a
 * new field of the record stays out until it is added here. The suggestion is passed on whole,
 * with its attempts and edits.
 */
export const inquiryResponse = ({_id, questions, submission_date, auto_suggestion}: Inquiry) => ({
  inquiry_id: _id,
  questions,
  submission_date,
  auto_suggestion,
});

const option = (option_id: string, text: string, icon: string) => ({option_id, text, icon});

/** The ways to rewrite a suggested reply. The first one has no options: it only writes another version. */
export const EDITS: Edit[] = [
  {edit_id: 'rewrite', text: 'Rewrite', options: []},
  {
    edit_id: 'tone',
    text: 'Change tone',
    options: [
      option('friendly', 'Friendlier', 'smiley'),
      option('casual', 'More casual', 'sunglasses'),
      option('formal', 'More formal', 'tie'),
    ],
  },
  {
    edit_id: 'length',
    text: 'Change length',
    options: [option('short', 'Shorter', 'message'), option('long', 'Longer', 'arrow-right')],
  },
];
