/*
 * Holds the texts and drawings of the tour in the order they are shown. A page's index is the
 * tour's step, so it also selects the invoice offset and veil in `InvoiceAndHeader`.
 */
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import type {Shape} from '@/platform/svg/types';
import anyTime from '@/src/assets/illustrations/invoice-tour-any-time.svg';
import clientSide from '@/src/assets/illustrations/invoice-tour-client-side.svg';
import paymentPage from '@/src/assets/illustrations/invoice-tour-payment-page.svg';
import waysToPay from '@/src/assets/illustrations/invoice-tour-ways-to-pay.svg';

interface TourPage {
  title: string;
  /**
   * Fragments are joined without a separator, so the spaces around a bold part belong in the texts
   * next to it.
   */
  description: {text: string; bold?: boolean}[];
  image?: {svg: Shape; height: number};
}

/**
 * The 32 is the page's horizontal padding, 16 on each side. For a screen width of 390 this gives
 * 358, and a drawing with the factor 0.432 is about 155 high.
 */
const DRAWING_WIDTH = SCREEN._WIDTH - 32;

/**
 * Adding, removing or moving a page also calls for a matching change to `OFFSETS`, to `VEILS` and
 * to the counter in the sheet. Titles are used as React keys and must differ.
 */
export const PAGES: readonly TourPage[] = [
  {
    title: 'Start with who gets the invoice',
    description: [
      {text: 'The '},
      {text: 'Bill to', bold: true},
      {text: ' section is where you’ll add or edit client details.'},
    ],
  },
  {
    title: 'Showcase your offerings',
    description: [
      {
        text: 'Detail all clients need to know about your services—from description to pricing.\n\nAnytime you add or update a service/item, it’ll be ready to be added to a new invoice.',
      },
    ],
  },
  {
    title: "Everyone's on the same page",
    description: [
      {
        text: 'You can coordinate with your clients so payment dates fit their schedule too.\n\nAnd, with automatic payment reminders, there won’t be any awkward conversations.',
      },
    ],
  },
  {
    title: 'Get paid online, all the time',
    description: [
      {
        text: 'A payment page is auto-added along with your invoice—everyone saves time!\n\nTip! Invoice & payment page content mirror each other, so double-check your invoice.',
      },
    ],
    image: {svg: paymentPage, height: DRAWING_WIDTH * 0.432},
  },
  {
    title: 'Offer several ways to pay',
    description: [
      {
        text: 'Every client has their preferred way to pay, so let them choose how to manage their payments—credit card or bank transfer.',
      },
    ],
    image: {svg: waysToPay, height: DRAWING_WIDTH * 0.872},
  },
  {
    title: 'Take a look at the client side',
    description: [{text: 'Preview how your clients view your files and make tweaks to get them just right.'}],
    image: {svg: clientSide, height: DRAWING_WIDTH * 0.432},
  },
  {
    title: 'Take the tour any time',
    description: [{text: "It's always here when you need it."}],
    image: {svg: anyTime, height: DRAWING_WIDTH * 0.432},
  },
];
