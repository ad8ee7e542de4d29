/*
 * Holds the reporters of blocks that need little or no work, keyed by block type. Each returns
 * what the page needs beyond the stored block, and an empty object if that is nothing.
 */
import type {Image} from '../../records/images';
import type {Reporter} from './blockReport';
import {isBegun} from './isBegun';
import {imageOfBlock, pictureReport} from './pictures';
import {bookedSession, scheduleFacts} from './scheduleFacts';

const none: Reporter = () => ({});

export const plainReports: Record<string, Reporter> = {
  text_block: none,
  question_block: none,
  video_block: none,
  social_block: none,
  /** The app knows this block by the type of a single service. */
  services_selection_block: () => ({type: 'service_selection_item_block'}),
  // Stored styles are spread last, so they replace the defaults one by one.
  image_block: block => ({
    image: pictureReport(imageOfBlock(block)),
    styles: {border_radius: 1, opacity: 100, alignment: 'center', ...block.styles},
  }),
  spacer_block: ({styles}) => ({
    styles: {
      height: 40,
      show_line: false,
      line_style: 'solid',
      line_alignment: 'center',
      line_color: '#131416',
      line_width: 100,
      line_thickness: 2,
      background_color: '#FFFFFF',
      ...styles,
    },
  }),
  // Content is taken out of the block, so isBegun receives the block without it. A container
  // counts as finished unless is_finished is exactly false, which includes those that don't store
  // it, and also once it has begun.
  container_block: ({content = {}, ...block}, {revision}) => ({
    composition_type: content.composition_type ?? 'default',
    layout_type: content.layout_type,
    isMultiStageFinished: content.is_finished !== false || isBegun(revision, block),
    background_image: pictureReport(content.background_image as Image | undefined),
    children: block.children,
    styles: {
      padding_y: 'm',
      custom_padding_y: 40,
      content_width: 'm',
      background_color: '#FFFFFF',
      background_color_opacity: 100,
      opacity: 100,
      ...block.styles,
    },
  }),
  schedule_container_block: (block, shown) => ({
    ...scheduleFacts(shown.revision, block),
    session: bookedSession(shown, block),
  }),
};
