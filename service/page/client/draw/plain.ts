/*
 * Draws the simpler kinds of block and gathers these drawings in a record by block type. Each is a
 * function of a block and the drawing around it, and keeps nothing between calls. What was written
 * comes from the block's own content, what belongs to a block's settings or state from
 * view.reports under its block_id, and the sender from view.file.
 */
import type {Draw} from './Drawing';
import {element} from './element';
import {icon} from './icons';
import {typedHtml, typedLine} from './typed';

/**
 * Missing content becomes an empty text, so a new block can still be typed in.
 */
const text: Draw = ({block_id, content = {}}, drawing) =>
  element('div', {}, typedHtml({blockId: block_id, field: 'html', value: String(content.html ?? '')}, drawing, 'Text'));

const spacer: Draw = ({block_id}, {view}) => {
  // Taking styles out of a missing report throws, so a spacer needs its report in the view before
  // it is drawn.
  const {styles} = view.reports[block_id] as {styles: Record<string, string | number | boolean>};
  // With a width of 50 and the alignment left, the line fills half the block, with no margin
  // before it and the rest after it. An alignment other than left or right falls back to auto on
  // both sides, which centres it.
  const line = element('hr', {
    style: {
      'border-top': `${styles.line_thickness}px ${styles.line_style} ${styles.line_color}`,
      width: `${styles.line_width}%`,
      'margin-inline': {left: '0 auto', right: 'auto 0'}[String(styles.line_alignment)] ?? 'auto',
    },
  });
  // The box keeps its height and colour even where no line is shown.
  const style = {height: `${styles.height}px`, 'background-color': String(styles.background_color)};
  return element('div', {style}, styles.show_line === true && line);
};

/** Who has sent the file. */
const companyInfo: Draw = (_, {view: {file}}) => {
  // Icon, email and website may be null and are then left out; the name has no such condition.
  const {company_name, icon: address, email, website_url} = file.company as Record<string, string | null>;
  return element(
    'div',
    {className: 'company-info'},
    address && element('img', {src: address, alt: ''}),
    element('strong', {}, company_name),
    email && element('span', {}, email),
    website_url && element('span', {}, website_url.replace(/^https?:\/\//, '')),
  );
};

const question: Draw = ({block_id, content = {}, connected_variable_id = ''}, drawing) => {
  // Answers are filed under the variable that the question is connected to, not under its
  // block_id.
  const answer = drawing.view.answers[connected_variable_id];
  return element(
    'div',
    {className: 'question'},
    typedLine({blockId: block_id, field: 'question', value: String(content.question ?? '')}, drawing, {
      ariaLabel: 'Question',
    }),
    element('div', {className: answer ? 'answer' : 'answer empty'}, String(answer ?? 'No answer yet')),
  );
};

const scheduler: Draw = ({block_id}, {view}) => {
  // The report has to exist, though its session name may be empty: then the title is 'Session'.
  const report = view.reports[block_id];
  return element(
    'div',
    {className: 'panel scheduler'},
    icon('calendar'),
    element('strong', {}, String(report.scheduleSessionName || 'Session')),
    element('span', {className: 'quiet'}, report.isSchedulePageIsDefault ? 'Clients pick a time here' : 'Booked'),
  );
};

/** Nothing that a member could change on a phone, but it has its place. */
const elsewhere =
  (words: string): Draw =>
  (_, {mode}) =>
    mode === 'edit' ? element('div', {className: 'panel quiet'}, words) : element('div', {hidden: true});

export const plainDrawings: Record<string, Draw> = {
  text_block: text,
  spacer_block: spacer,
  company_info_block: companyInfo,
  question_block: question,
  schedule_container_block: scheduler,
  video_block: elsewhere('Video'),
  social_block: elsewhere('Social links'),
};
