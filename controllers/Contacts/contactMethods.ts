/*
 * Turns the details of a person into a list of ways to reach them, with a text and an icon to show
 * and a function that starts the action. Empty or missing details give no entry, and the order
 * stays email, phone, address, website. Nothing is opened until the caller runs reach.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {formatPhoneNumber} from '@/core/common/phoneNumber';
import {Log} from '@/core/Log';
import {openExternalUrl} from '@/core/openExternalUrl';
import {interactWithPhone, onUserInteraction} from './contactActions';

interface Reachable {
  name?: string | null;
  email?: string | null;
  phoneNumber?: string | null;
  address?: string | null;
  websiteUrl?: string | null;
}

export interface Way {
  type: 'Email' | 'Phone' | 'Address' | 'Website';
  text: string;
  icon: string;
  reach(): unknown;
}

async function openWebsite(address: string) {
  const whole = /^https?:\/\//i.test(address) ? address : `https://${address}`;
  if (!(await openExternalUrl(whole.replace(/\/$/, '')))) Log.log('An error occurred while opening the link:', whole);
}

export function contactMethods({name, email, phoneNumber, address, websiteUrl}: Reachable, page: string): Way[] {
  // The formatted number is for display, while reach passes on the number as it was given. A
  // number that formats to nothing gives no entry.
  const phone = formatPhoneNumber(phoneNumber);
  const ways: (Way | false)[] = [
    !!email && {
      type: 'Email',
      text: email,
      icon: 'mail',
      reach: () => onUserInteraction({email}, {type: EVENT.USER_CLICK._SEND_EMAIL}),
    },
    !!phoneNumber &&
      !!phone && {
        type: 'Phone',
        text: phone,
        icon: 'phone',
        reach: () => interactWithPhone({name, phoneNumber, analyticsPage: page}),
      },
    !!address && {
      type: 'Address',
      text: address,
      icon: 'pin',
      reach: () => DeepLinkingController.openLocationInMap(address),
    },
    !!websiteUrl && {
      type: 'Website',
      text: websiteUrl,
      icon: 'link',
      reach: () => openWebsite(websiteUrl),
    },
  ];
  return ways.filter(way => way !== false);
}
