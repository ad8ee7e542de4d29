import type {Shape} from '@/platform/svg/types';
import computerDesktop from '@/src/assets/illustrations/guide-card-computer-desktop.svg';
import creditCard from '@/src/assets/illustrations/guide-card-credit-card.svg';
import filePencil from '@/src/assets/illustrations/guide-card-file-pencil.svg';
import invoiceInbox from '@/src/assets/illustrations/guide-card-invoice-inbox.svg';
import pipeline from '@/src/assets/illustrations/guide-card-pipeline.svg';
import searchContact from '@/src/assets/illustrations/guide-card-search-contact.svg';
import toDoList from '@/src/assets/illustrations/guide-card-to-do-list.svg';

/** The images of the large card. The keys are the `picture` names of the steps. */
export const guideCardPictures: Record<string, Shape> = {
  'file-pencil': filePencil,
  'invoice-inbox': invoiceInbox,
  'search-contact': searchContact,
  pipeline,
  'credit-card': creditCard,
  'computer-desktop': computerDesktop,
  'to-do-list': toDoList,
};
