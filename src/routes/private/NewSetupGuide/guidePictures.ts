import type {Shape} from '@/platform/svg/types';
import computerDesktop from '@/src/assets/illustrations/guide-computer-desktop.svg';
import creditCard from '@/src/assets/illustrations/guide-credit-card.svg';
import filePencil from '@/src/assets/illustrations/guide-file-pencil.svg';
import invoiceInbox from '@/src/assets/illustrations/guide-invoice-inbox.svg';
import pipeline from '@/src/assets/illustrations/guide-pipeline.svg';
import searchContact from '@/src/assets/illustrations/guide-search-contact.svg';
import toDoList from '@/src/assets/illustrations/guide-to-do-list.svg';

/** The small images of the list and the widget. The keys are the `picture` names of the steps. */
export const guidePictures: Record<string, Shape> = {
  'file-pencil': filePencil,
  'invoice-inbox': invoiceInbox,
  'search-contact': searchContact,
  pipeline,
  'credit-card': creditCard,
  'computer-desktop': computerDesktop,
  'to-do-list': toDoList,
};
