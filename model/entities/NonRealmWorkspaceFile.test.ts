/*
 * Feeds raw records with the server's key names through the file manager and checks the entities
 * that come out. The helper `upsert` is the way in, and a second call in the same test updates the
 * same file, so many tests compare what a later record changes with what it leaves alone. The
 * managers are shared singletons, so the registry is emptied and the signed-in user is set before
 * each test.
 */
import {beforeEach, describe, expect, test} from 'vitest';
import {WorkspaceFileStatusTexts} from '@/core/WorkspaceFileStatusTexts';
import {rootStore} from '@/stores/rootStore';
import {NonRealmModelRegistry} from './base/NonRealmModelRegistry';
import type {RawRecord} from './base/RawRecord';
import {NonRealmOfflineFileManager} from './NonRealmOfflineFileManager';
import {NonRealmPaymentManager} from './NonRealmPaymentManager';
import {NonRealmUserManager} from './NonRealmUserManager';
import type {NonRealmWorkspaceFile} from './NonRealmWorkspaceFile';
import {NonRealmWorkspaceFileManager} from './NonRealmWorkspaceFileManager';

/**
 * The spread comes after `_id`, so a record without an id goes to `f1`, while a test can pass its
 * own `_id` to get another file.
 */
const upsert = (raw: RawRecord) =>
  NonRealmWorkspaceFileManager.instance.createOrUpdateEntityNew(undefined, {
    _id: 'f1',
    ...raw,
  }) as NonRealmWorkspaceFile;
/**
 * Numbers the payments `pay0`, `pay1` and so on, unless a payment brings its own `_id`. Records in
 * one test that repeat such an id mean the same payment.
 */
const plan = (...payments: object[]) => ({
  payments_container: {_id: 'plan', payments: payments.map((payment, index) => ({_id: `pay${index}`, ...payment}))},
});

beforeEach(() => {
  NonRealmModelRegistry.instance.clearAll();
  rootStore.userStore.setUserId('mara');
});

// The first title that isn't empty wins. If both are null the title becomes empty, but a record
// with neither key leaves the old one.
test.each([
  {sent: {file_title: '', title: 'Offer'}, title: 'Offer'},
  {sent: {file_title: null, title: null}, title: ''},
  {sent: {}, title: 'Before'},
])('with $sent, the title is "$title"', ({sent, title}) => {
  upsert({file_title: 'Before'});
  expect(upsert(sent).title).toBe(title);
});

// A 0 for `file_version` doesn't replace the 2 held before, while a null for `active_file_version`
// is stored as null.
test('fields that are missing in a full record get their default values', () => {
  upsert({enable_client_notes: true, is_new_brochure: false, file_version: 2, active_file_version: 1});
  const file = upsert({file_version: 0, active_file_version: null});
  expect(file).toMatchObject({enableClientNotes: false, isNewBrochure: true, fileVersion: 2, activeFileVersion: null});
  expect(file.isOnLastDraftFileVersion()).toBe(true);
});

describe('the status badge', () => {
  const refunded = (amount: number, refunded_amount: number) => ({
    amount,
    refund_data: {is_refunded: true, refunded_amount},
  });

  // A refund is shown as full when the whole plan is refunded, as with 100 of 100. It is partial
  // for 40 of 100, and also for 9 of 9 beside a second payment without a refund. An empty text and
  // undefined are different results.
  test.each([
    {type: 'invoice', status_type: 'agreement_signed', more: {}, text: 'Viewed'},
    {type: 'proposal', status_type: 'agreement_signed', more: {}, text: 'Signed'},
    {type: 'agreement', status_type: 'payment_done', more: {}, text: 'Signed'},
    {type: 'questionnaire', status_type: 'payment_done', more: {}, text: 'Submitted'},
    {type: 'proposal', status_type: 'welcome_email_sent', more: {}, text: ''},
    {type: 'invoice', status_type: 'proposal_sent', more: {has_pending_payment: true}, text: 'Pending'},
    {type: 'questionnaire', status_type: 'proposal_sent', more: {has_pending_payment: true}, text: undefined},
    {type: 'invoice', status_type: 'proposal_sent', more: {payment_type: 'recurring'}, text: 'recurring'},
    {type: 'invoice', status_type: 'payment_done', more: plan(refunded(100, 100)), text: 'refunded'},
    {type: 'invoice', status_type: 'payment_done', more: plan(refunded(100, 40)), text: 'partially_refunded'},
    {type: 'invoice', status_type: 'payment_done', more: plan(refunded(9, 9), {}), text: 'partially_refunded'},
    {type: 'invoice_smart_file', status_type: 'proposal_sent', more: {}, text: undefined},
    {type: 'invoice', status_type: 'unheard_of', more: {}, text: undefined},
    {type: 'invoice', status_type: null, more: {}, text: undefined},
  ])('of a $type with the status "$status_type" and $more shows "$text"', ({type, status_type, more, text}) => {
    expect(upsert({file_type: type, status_type, ...more}).getFileStatus()).toBe(text);
  });

  test('finds a text by its path', () => {
    expect(WorkspaceFileStatusTexts.translate('WORKSPACE_FILE.FILE_STATUS.TIMELINE._PAYMENT_DONE_')).toBe('Complete');
  });
});

test.each([
  {status_cd: 5, type: 'proposal', state: 'new', canEdit: true, canInteract: true},
  {status_cd: 6, type: 'proposal', state: 'sent', canEdit: false, canInteract: true},
  {status_cd: 13, type: 'proposal', state: 'submitted', canEdit: false, canInteract: false},
  {status_cd: 13, type: 'timeline', state: 'submitted', canEdit: false, canInteract: true},
  {status_cd: null, type: 'invoice', state: 'new', canEdit: true, canInteract: true},
  {status_cd: undefined, type: 'invoice', state: 'submitted', canEdit: false, canInteract: false},
])('a $type with the status $status_cd is $state', ({status_cd, type, state, canEdit, canInteract}) => {
  // Leaves the key out when the table says undefined, because the two cases differ: an invoice
  // with a null status is new, and one without the key is submitted.
  const file = upsert({file_type: type, ...(status_cd !== undefined && {status_cd})});
  expect([file.getBL(), file.canEdit(), file.canInteract()]).toEqual([
    `workspace.files.interaction.${state}`,
    canEdit,
    canInteract,
  ]);
  expect(upsert({is_canceled: true}).canInteract()).toBe(false);
});

// Where versions 2 and 1 exist, a file at version 1 gives no rights, whether or not there is an
// editable draft. The rights belong to version 2.
test.each([
  {name: 'first draft', version: 1, active: null, versions: [1], draft: true, can: 'edit attach'},
  {name: 'sent once', version: 1, active: 1, versions: [1], draft: false, can: 'revise attach'},
  {name: 'new draft', version: 2, active: 1, versions: [2, 1], draft: true, can: 'edit discard attach resend'},
  {name: 'the sent version beside a draft', version: 1, active: 1, versions: [2, 1], draft: true, can: ''},
  {name: 'sent twice', version: 2, active: 2, versions: [2, 1], draft: false, can: 'revise attach'},
  {name: 'an old version', version: 1, active: 2, versions: [2, 1], draft: false, can: ''},
])('with "$name", the owner can $can', ({version, active, versions, draft, can}) => {
  const file = upsert({
    file_type: 'agreement',
    owner: {_id: 'mara'},
    status_cd: active === null ? 5 : 8,
    sent_on: active && '2030-01-01T10:00:00Z',
    file_version: version,
    active_file_version: active,
    file_version_container: {draft_editable: draft, versions: versions.map(file_version => ({file_version}))},
  });
  // The order of these keys matters, since the names are compared as a list with the words in
  // `can`.
  const rights = {
    edit: file.canEdit(),
    revise: file.canCreateDraft(),
    discard: file.canDiscardDraft(),
    attach: file.isFileAttachable(),
    resend: file.isShowingUnsentVersion(),
  };
  expect(Object.entries(rights).flatMap(([name, isGiven]) => (isGiven ? name : []))).toEqual(
    can.split(' ').filter(Boolean),
  );
  expect(file.getFileVersions()?.[0].fileVersion).toBe(1);
});

test('a member can manage the files of a colleague, but not those of a client', () => {
  const company = {_id: 'studio'};
  // The signed-in member needs a stored company first, as the rights of a colleague depend on both
  // having the same company.
  NonRealmUserManager.instance.createOrUpdateEntityNew(undefined, {_id: 'mara', system_user_type: 'vendor', company});
  const file = upsert({owner: {_id: 'theo', company}});
  expect([file.isOwner(), file.isOwnerMode()]).toEqual([false, true]);
  expect(upsert({owner: {_id: 'wren', company: {_id: 'planners'}}}).isOwnerMode()).toBe(false);
});

describe('the payments of a file', () => {
  test('are found by the id of their invoice, in the draft or in the version that the client sees', () => {
    const file = upsert({
      ...plan({invoice: 'a'}, {invoice: 'b', payment_method: {_id: 'm', user_id: 'ada'}}),
      event: {event_name: 'Ada & Lin'},
      users: [{_id: 'ada', full_name: 'Ada Moss'}],
      file_version_container: {
        active_content: {payments_container: {_id: 'old', payments: [{_id: 'p', invoice: 'c'}]}},
      },
    });
    // Positions count from 1, and -1 means not found. Invoice `c` is only in the active content,
    // so the search in the draft misses it and the one in the active version finds it at 1.
    expect([file.getPaymentIndex('b'), file.getPaymentIndex('c'), file.getActivePaymentIndex('c')]).toEqual([2, -1, 1]);
    expect(file.getPaymentAndExtraDataById('b', 'credit_card')).toMatchObject({
      paymentContainer: {payment: {invoice: 'b', paymentMethodType: 'credit_card'}, paymentIndex: 2, totalPayments: 2},
      eventName: 'Ada & Lin',
      username: 'Ada Moss',
    });
    // For an invoice that isn't in the draft, position and total come from the active plan, so it
    // is 1 of 1 and not 1 of 2.
    expect(file.getPaymentAndExtraDataById('c')?.paymentContainer).toMatchObject({paymentIndex: 1, totalPayments: 1});
    expect(file.getPaymentAndExtraDataById('x')).toBeUndefined();
  });

  test('stay in the plan of the file if the server sends it without an id', () => {
    const {paymentsContainer} = upsert(plan({amount: 1}));
    // `toBe` checks that the plan is still the same object, updated in place. The file `f2` below
    // has no plan that could be updated, so its plan is null.
    expect(upsert({payments_container: {payments: []}}).paymentsContainer).toBe(paymentsContainer);
    expect(paymentsContainer?.getNumberOfPayments()).toBe(0);
    expect(upsert({_id: 'f2', payments_container: {payments: []}}).paymentsContainer).toBeNull();
    expect(upsert({_id: 'f3'}).getNumberOfPayments()).toBe(-1);
  });

  // The payments add up to 100 + 50 - 10 = 140, since the tip isn't part of the price. With a
  // total of 130 they are 10 more, given as the text `10.00`, and with 150 they are 10 less, given
  // as a number.
  test.each([
    {total: 140, difference: {subtraction: 0}},
    {total: 130, difference: {describingText: 'more', subtraction: '10.00'}},
    {total: 150, difference: {describingText: 'less', subtraction: 10}},
  ])('differ from a total of $total by $difference', ({total, difference}) => {
    const file = upsert({
      ...plan({grand_total: 100}, {grand_total: '50', tip_paid: 10}),
      vendor_proposal: {_id: 's', total_price: String(total)},
    });
    expect(file.getPricingSubtractObject()).toEqual(difference);
  });
});

test('lists packages with their items, then the single items', () => {
  const {vendorProposal: sheet} = upsert({
    vendor_proposal: {
      _id: 's',
      total_price: '1250.50',
      vendor_packages: [
        {
          _id: 'P',
          order: 2,
          base_services: [
            {_id: 'b', order: 2},
            {_id: 'a', order: 1},
          ],
        },
        {_id: 'Q', order: 1},
      ],
      package_services: [
        {_id: 's2', order: 2},
        {_id: 's1', order: 1},
      ],
    },
  });
  expect(sheet?.totalPrice).toBe(1250.5);
  expect(sheet?.getTotalNumberOfItems()).toBe(4);
  const list = sheet?.getServicesForUi();
  // Packages and items are both sorted by `order`, so `Q` precedes `P` and `a` precedes `b`. An
  // empty package still gets its start and end keys.
  expect(list?.arrayObj.join(' ')).toBe(
    'package.Q package.end.Q package.P item.a item.b package.end.P item.s1 item.s2',
  );
  expect(list?.hierarchyObj).toEqual({singleItems: {s1: true, s2: true}, packages: {Q: {}, P: {a: true, b: true}}});
  expect(list?.keyObj['item.a'].packageId).toBe('P');
  expect(sheet?.getServiceAtPosition(0)?.id).toBe('s1');

  // `sheet` was read before this update, so the values show that the same object was changed, and
  // that missing lists and prices fall back to empty and 0.
  upsert({vendor_proposal: {_id: 's'}});
  expect([sheet?.getNumberOfItems(), sheet?.totalPrice, sheet?.hasDiscount()]).toEqual([0, 0, 'none']);
});

test('stores the HTML of a file under the id of the file', () => {
  const file = upsert({offline_file: '<p>Page</p>'});
  expect(NonRealmOfflineFileManager.instance.getById('f1-offline')).toBe(file.offlineFile);
  upsert({offline_file: ''});
  expect(file.hasOfflineFile()).toBe(true);
});

test.each([
  {sent: {auto_expiration: {period: 'two_weeks'}}, shown: '2 weeks after send date'},
  {sent: {auto_expiration: {period: 'custom_period'}}, shown: 'Custom Period'},
  {sent: {auto_expiration: null}, shown: 'Never'},
  {sent: {auto_expiration: {period: 'two_weeks'}, is_canceled: true}, shown: 'Expired'},
])('with $sent, the expiration is shown as "$shown"', ({sent, shown}) => {
  // Gives each row an expiration with a start date to update. The later records have no
  // `started_on`, so the last check shows that the date is kept.
  upsert({auto_expiration: {period: 'one_week', started_on: '2030-01-01T10:00:00Z'}});
  const file = upsert(sent);
  expect(file.getAutoExpirationPeriod()).toBe(shown);
  if (file.autoExpiration) expect(file.autoExpiration.startedOn).toBeInstanceOf(Date);
});

// Without a count from the server, the count is the number of listed versions plus one, so two
// give 3. After that, a sent 3 empties the list of two, a sent 2 keeps it, and a 0 is ignored.
test.each([
  {steps: [{versions: []}], count: 1, listed: 0},
  {steps: [{versions: [{}, {}]}], count: 3, listed: 2},
  {steps: [{versions: [{}, {}]}, {n_versions: 3}], count: 3, listed: 0},
  {steps: [{versions: [{}, {}]}, {n_versions: 2}], count: 2, listed: 2},
  {steps: [{versions: [{}, {}]}, {n_versions: 0}], count: 3, listed: 2},
])('$steps have $count versions', ({steps, count, listed}) => {
  const [container] = steps.map(step => upsert({file_version_container: step}).fileVersionContainer).slice(-1);
  expect([container?.nVersions, container?.versions?.length]).toEqual([count, listed]);
});

test('a payment in two versions of a file is one entity, with the values of the draft', () => {
  const sent = [{_id: 'pay0', amount: 300}];
  const file = upsert({
    ...plan({amount: 450}, {amount: 20}),
    file_version_container: {active_content: {payments_container: {_id: 'old', payments: sent}}},
  });
  // `pay0` arrives with 300 in the active content and 450 in the plan. The plan is stored last, so
  // 450 stays, and the three payment records make two entities.
  expect(file.getPayments().map(({amount}) => amount)).toEqual([450, 20]);
  expect(file.getActivePayments()).toEqual([file.getPayments()[0]]);
  expect(NonRealmPaymentManager.instance.getAllEntities()).toHaveLength(2);
});
