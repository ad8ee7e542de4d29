/*
 * Describes the kinds of community posts: how they are explained, which example is offered, and
 * the title colour. `title` and `pushTitle` are separate because a notification can need other
 * wording, as with 'Promote My Services' and 'Vendor offering his services'. The line breaks
 * inside the texts are part of the layout.
 */
import {SCREEN} from '../AppConstants/SCREEN';
import {Colors} from '../Colors';

/**
 * Chosen once, when the module loads. On an iPhone 5 the example continues on the same line after
 * a space; elsewhere it starts a new line.
 */
const lineBreak = SCREEN._IS_IPHONE_5 ? ' ' : '\n';

/** Kinds of posts in the community. */
export const ISO_TYPES = [
  {
    type: 'paid_opportunity',
    title: 'Paid Opportunity',
    description: "You're paying for services.\nE.g. looking for a second shooter",
    exampleText: 'E.g. Looking for a second \nphotographer on \n04/13/2018',
    titleColor: Colors.GREEN._ONE,
    pushTitle: 'Paid Opportunity',
  },
  {
    type: 'collaboration',
    title: 'Collaboration',
    description: "You're exchanging or trading services.\nE.g. styled shoots, bartering etc...",
    exampleText: 'E.g. styled shoots, or free events.',
    titleColor: Colors._GOLD_TEXT,
    pushTitle: 'Collaboration Opportunity',
  },
  {
    type: 'offer_services',
    title: 'Promote My Services',
    description: `Offer your services to the community.${lineBreak}E.g. availability to take on new clients or a discount`,
    exampleText: 'E.g. availability to take on new clients.',
    titleColor: Colors.BLUE._RUNNING,
    pushTitle: 'Vendor offering his services',
  },
  {
    type: 'other',
    title: 'Other',
    description: 'Anything that is not listed above.\nE.g. events, networking etc...',
    exampleText: 'E.g. Looking to make friends in a new city or someone to grab coffee with',
    titleColor: Colors.GREY._TWO,
    pushTitle: 'Interesting Opportunity',
  },
] as const;
