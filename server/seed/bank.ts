/*
 * Seeds one bank account with its cards, a few pending card payments and a posted history. Compact
 * rows for purchases and other movements are turned into entries of one common shape, with days
 * counted back from today. The posted entries are then merged, sorted from the newest to the
 * oldest, and given a running balance that is worked out backwards from the available amount.
 * Entries refer to the account by `ACCOUNT`.
 */
import {past} from '../days';
import {bankAccounts, bankEntries} from '../records/bankAccounts';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {eventId, ids} from './ids';

const ACCOUNT = idOf('bank account of Mara Lind');
/**
 * Purchases show these digits, and the active virtual card has them, so both must change together.
 */
const CARD = '4417';
/**
 * Also the balance after the newest posted entry, from which the older balances are derived.
 */
const AVAILABLE = 1_284_635;

type Merchant = [name: string, location: string, category: string];

/**
 * `satisfies` checks each tuple but keeps the exact keys, so a misspelled merchant in a purchase
 * is a type error.
 */
const merchants = {
  lenses: ['Bright & Sons Camera', 'Oakland, CA', 'Equipment'],
  fuel: ['Halfway Fuel', 'Sonoma, CA', 'Travel'],
  prints: ['Fine Print Lab', 'Portland, OR', 'Prints and albums'],
  lunch: ['The Long Table', 'Napa, CA', 'Meals'],
  flowers: ['Wild Stem Flowers', 'Berkeley, CA', 'Props'],
  storage: ['Attic Cloud Storage', 'Online', 'Software'],
  hotel: ['Vineyard Inn', 'Sonoma, CA', 'Travel'],
  parking: ['City Parking 12', 'San Francisco, CA', 'Travel'],
  paper: ['Harbor Paper', 'Oakland, CA', 'Office'],
} satisfies Record<string, Merchant>;

/**
 * The fields go by position: a purchase with a method but no project needs `undefined` in between.
 */
type Purchase = [
  daysAgo: number,
  time: string,
  amount: number,
  merchant: keyof typeof merchants,
  project?: string,
  method?: string,
];

const pending: Purchase[] = [
  [0, '08:12', 1_850, 'parking'],
  [0, '07:40', 6_420, 'fuel'],
  [1, '13:05', 4_375, 'lunch', 'Whitaker & Cole Wedding'],
  [1, '09:30', 12_900, 'flowers'],
];

const purchases: Purchase[] = [
  [2, '16:20', 38_900, 'prints', 'Hollis & June', 'STORED'],
  [4, '11:02', 5_215, 'fuel'],
  [6, '19:45', 21_400, 'hotel', 'Whitaker & Cole Wedding', 'CHIP_AND_PIN'],
  [9, '10:15', 129_900, 'lenses', undefined, 'CHIP_AND_PIN'],
  [12, '06:00', 1_999, 'storage', undefined, 'STORED'],
  [15, '12:40', 3_860, 'lunch'],
  [19, '15:10', 8_450, 'paper', 'Sato Wedding', 'SWIPE'],
  [27, '17:30', 24_600, 'prints', 'Moreau Wedding', 'STORED'],
  [33, '08:55', 2_400, 'parking'],
];

/**
 * Apart from `daysAgo`, `type`, `counterparty` and `project`, the fields are copied into the
 * entry's attributes as they are, so a new field here would appear there too.
 */
type Movement = {
  daysAgo: number;
  type: string;
  direction: 'Credit' | 'Debit';
  amount: number;
  summary: string;
  category?: string;
  /** Only transfers between banks have one. */
  counterparty?: string;
  project?: string;
};

const movements: Movement[] = [
  {
    daysAgo: 1,
    type: 'receivedAchTransaction',
    direction: 'Credit',
    amount: 240_000,
    summary: 'Client payments',
    counterparty: 'Quillnest Payments',
  },
  {
    daysAgo: 3,
    type: 'feeTransaction',
    direction: 'Debit',
    amount: 1_500,
    summary: 'Instant transfer fee',
    category: 'Bank fees',
  },
  {
    daysAgo: 5,
    type: 'originatedAchTransaction',
    direction: 'Debit',
    amount: 185_000,
    summary: 'Studio rent',
    category: 'Rent',
    counterparty: 'Pier 7 Properties',
  },
  {
    daysAgo: 8,
    type: 'cardReversalTransaction',
    direction: 'Credit',
    amount: 4_900,
    summary: 'Refund from Wild Stem Flowers',
  },
  {
    daysAgo: 11,
    type: 'checkDepositTransaction',
    direction: 'Credit',
    amount: 65_000,
    summary: 'Check from Greta Brandt',
    project: 'Brandt Family Spring Session',
  },
  {
    daysAgo: 14,
    type: 'receivedAchTransaction',
    direction: 'Credit',
    amount: 520_000,
    summary: 'Client payments',
    counterparty: 'Quillnest Payments',
  },
  {daysAgo: 22, type: 'interestTransaction', direction: 'Credit', amount: 312, summary: 'Interest'},
  {daysAgo: 24, type: 'atmTransaction', direction: 'Debit', amount: 10_000, summary: 'ATM withdrawal, Oakland'},
  {
    daysAgo: 35,
    type: 'originatedAchTransaction',
    direction: 'Debit',
    amount: 185_000,
    summary: 'Studio rent',
    category: 'Rent',
    counterparty: 'Pier 7 Properties',
  },
];

/**
 * A purchase without a method counts as contactless, and only those name a digital wallet. The
 * project's name becomes the id of its event, so it must be spelled as it is where the projects
 * are seeded.
 */
function purchase([daysAgo, time, amount, merchant, project, paymentMethod = 'CONTACTLESS']: Purchase) {
  const [name, location, category] = merchants[merchant];
  return {
    created_at: past(-daysAgo, time),
    type: 'purchaseTransaction',
    event_id: project ? eventId(project) : null,
    attributes: {
      amount,
      direction: 'Debit',
      summary: `${name} | Card **${CARD}`,
      merchant: {name, type: '5999', location, category},
      category,
      digitalWallet: paymentMethod === 'CONTACTLESS' ? 'Phone' : null,
      paymentMethod,
      cardLast4Digits: CARD,
    },
  };
}

function movement({daysAgo, type, counterparty, project, ...attributes}: Movement) {
  // Without a counterparty this is undefined, and spreading it below adds nothing. The trace
  // number keeps up to 15 digits of an id made from the day alone, so two transfers on the same
  // day would share it.
  const transfer = counterparty && {
    traceNumber: idOf(`trace ${daysAgo}`).replace(/\D/g, '').slice(0, 15),
    description: attributes.summary,
    counterparty: {
      name: counterparty,
      accountNumber: '000123456789',
      accountType: 'Checking',
      routingNumber: '011000015',
    },
  };
  // Only transfers get a completion date, one day after their creation: for `daysAgo` 5 it is day
  // -4.
  return {
    created_at: past(-daysAgo, '05:00'),
    type,
    event_id: project ? eventId(project) : null,
    ...(transfer && {expected_completion_date: past(-daysAgo + 1, '05:00')}),
    attributes: {...attributes, ...transfer},
  };
}

/** The owner's bank account. Her colleagues have none. */
export function seedBank(records: Records) {
  records.put(bankAccounts, {
    _id: idOf('bank customer Mara Lind'),
    user_id: ids.owner,
    account_id: ACCOUNT,
    available: AVAILABLE,
    cards: [
      {id: idOf('bank card'), type: 'businessDebitCard', last4Digits: '9025', status: 'Inactive'},
      {id: idOf('virtual bank card'), type: 'businessVirtualDebitCard', last4Digits: CARD, status: 'Active'},
    ],
  });

  // Pending payments carry no balance and don't lower the available amount.
  pending.map(purchase).forEach((entry, index) => {
    records.put(bankEntries, {_id: idOf(`pending payment ${index}`), account_id: ACCOUNT, is_pending: true, ...entry});
  });

  let balance = AVAILABLE;
  const posted = [...purchases.map(purchase), ...movements.map(movement)];
  // The newest entry has to come first, because both the balances and the ids depend on the
  // position. An entry added in the middle shifts the ids of all older ones.
  posted.sort((a, b) => b.created_at.localeCompare(a.created_at));
  posted.forEach(({attributes, ...entry}, index) => {
    const {amount, direction} = attributes;
    records.put(bankEntries, {
      _id: idOf(`posted payment ${index}`),
      account_id: ACCOUNT,
      is_pending: false,
      ...entry,
      attributes: {...attributes, balance},
    });
    // Going back in time undoes the entry: a credit is subtracted and a debit added. The newest
    // entry, a credit of 240,000, shows 1,284,635, so the one before it shows 1,044,635. That one
    // is a debit of 38,900, so the next older entry shows 1,083,535.
    balance -= direction === 'Credit' ? amount : -amount;
  });
}
