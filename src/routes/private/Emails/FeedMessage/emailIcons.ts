/*
 * Turns SVG shapes into grey image addresses, which the email page puts into the `src` of its
 * `<img>` tags. The work is done once, when the module loads.
 */
import {Colors} from '@/constants/Colors';
import {svgUrl} from '@/platform/svg/markup';
import type {Shape} from '@/platform/svg/types';
import arrowRight from '@/src/assets/icons/chevron-right-16.svg';
import clock from '@/src/assets/icons/clock-16.svg';
import agreement from '@/src/assets/moreIcons/agreement-16.svg';
import arrowDown from '@/src/assets/moreIcons/arrow-down-16.svg';
import brochure from '@/src/assets/moreIcons/brochure-16.svg';
import flow from '@/src/assets/moreIcons/flow-16.svg';
import invoice from '@/src/assets/moreIcons/invoice-16.svg';
import proposal from '@/src/assets/moreIcons/proposal-16.svg';
import questionnaire from '@/src/assets/moreIcons/questionnaire-16.svg';
import timeline from '@/src/assets/moreIcons/timeline-16.svg';

const address = (source: Shape) => svgUrl(source, Colors.GREY._TWO);

export const emailIcons = {clock: address(clock), arrowDown: address(arrowDown), arrowRight: address(arrowRight)};

/**
 * The keys are compared with an attachment's `data.type`. The value type includes `undefined`
 * because that type can be a kind without an icon here, so a caller has to expect a missing
 * address.
 */
export const fileKindIcons: Record<string, string | undefined> = {
  timeline: address(timeline),
  flow: address(flow),
  invoice: address(invoice),
  proposal: address(proposal),
  questionnaire: address(questionnaire),
  agreement: address(agreement),
  brochure: address(brochure),
};
