/*
 * Draws the blocks that need little logic and offers them as a table from block type to renderer.
 * Text and the wording of questions go through `typed`, which makes them editable in the edit tab.
 * The others are read-only and take their data from the block's report or the file's company.
 */
import {element} from './element';
import {icon} from './icons';
import type {BlockRenderer} from './RenderContext';
import {typedHtml, typedLine} from './typed';

/**
 * Missing content becomes an empty text, so a new block can still be typed in.
 */
const text: BlockRenderer = ({block_id, content = {}}, context) =>
  element('div', {}, typedHtml({blockId: block_id, field: 'html', value: String(content.html ?? '')}, context, 'Text'));

/** A line that looks drawn by hand, whatever its length and thickness. */
const BY_HAND =
  '<svg viewBox="0 0 300 8" preserveAspectRatio="none" fill="none" stroke="currentColor" stroke-linecap="round">' +
  '<path vector-effect="non-scaling-stroke" d="M1 5C22 2 41 3 63 4S104 7 129 5S171 2 196 3S238 6 259 5S287 3 299 4"/></svg>';

type SpacerStyles = Record<string, string | number | boolean>;

function divider({line_style, line_thickness, line_color, line_width, line_alignment}: SpacerStyles) {
  // "left" leaves the free space after the line and "right" puts it before. Any other alignment
  // centers the line.
  const place = {
    width: `${line_width}%`,
    'margin-inline': {left: '0 auto', right: 'auto 0'}[String(line_alignment)] ?? 'auto',
  };
  // CSS has no such border style, so the line is an SVG. It inherits its color and thickness from
  // this style: the path is drawn in `currentColor`, and its stroke keeps its width however far
  // the drawing is stretched.
  if (line_style === 'hand') {
    const style = {...place, color: String(line_color), 'stroke-width': `${line_thickness}px`};
    return element('div', {className: 'by-hand', innerHTML: BY_HAND, style});
  }
  // The remaining styles go into CSS unchanged, for example "2px dashed gray", so they must be
  // names of border styles.
  return element('hr', {style: {...place, 'border-top': `${line_thickness}px ${line_style} ${line_color}`}});
}

const spacer: BlockRenderer = ({block_id}, {view}) => {
  // The measurements come from the report and not from the block, so a spacer needs a report with
  // `styles`.
  const {styles} = view.reports[block_id] as {styles: SpacerStyles};
  const style = {height: `${styles.height}px`, 'background-color': String(styles.background_color)};
  return element('div', {style}, styles.show_line === true && divider(styles));
};

/**
 * The details belong to the file, so the block itself is ignored. Missing ones are left out, and
 * the website is shown as text without its protocol.
 */
const companyInfo: BlockRenderer = (_, {view: {file}}) => {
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

const question: BlockRenderer = ({block_id, content = {}, connected_variable_id = ''}, context) => {
  // Answers are stored by variable and not by block. Only the question can be edited here; the
  // answer is plain text.
  const answer = context.view.answers[connected_variable_id];
  return element(
    'div',
    {className: 'question'},
    typedLine({blockId: block_id, field: 'question', value: String(content.question ?? '')}, context, {
      ariaLabel: 'Question',
    }),
    element('div', {className: answer ? 'answer' : 'answer empty'}, String(answer ?? 'No answer yet')),
  );
};

/**
 * An empty session name is replaced as well as a missing one.
 */
const scheduler: BlockRenderer = ({block_id}, {view}) => {
  const report = view.reports[block_id];
  return element(
    'div',
    {className: 'panel scheduler'},
    icon('calendar'),
    element('strong', {}, String(report.scheduleSessionName || 'Session')),
    element('span', {className: 'quiet'}, report.isSchedulePageIsDefault ? 'Clients pick a time here' : 'Booked'),
  );
};

/** Members can't change these blocks on a phone, so only their position is shown. */
const elsewhere =
  (words: string): BlockRenderer =>
  (_, {mode}) =>
    mode === 'edit' ? element('div', {className: 'panel quiet'}, words) : element('div', {hidden: true});

/**
 * Keys are the block types that `renderBlock` looks up.
 */
export const plainRenderers: Record<string, BlockRenderer> = {
  text_block: text,
  spacer_block: spacer,
  company_info_block: companyInfo,
  question_block: question,
  schedule_container_block: scheduler,
  video_block: elsewhere('Video'),
  social_block: elsewhere('Social links'),
};
