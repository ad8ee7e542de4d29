/*
 * Checks the discount and tax stores through their shared base class: how typed text becomes
 * money, which calculation wins when several overlap, and what happens after saving or removing.
 * `mockPayables` replaces the controller that the stores send their requests to, and its `answer`
 * lets a test decide when and in which order tax calculations finish. Most store calls don't
 * return the promise of the work they start, so the tests wait for the visible outcome instead.
 */
import {expect, test, vi} from 'vitest';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notices} from '@/navigation/notices';
import {Navigation} from '@/platform/navigation';
import {DiscountStore} from './DiscountStore';
import {configurePayables} from './payables';
import {TaxStore} from './TaxStore';

/**
 * Call this before a store sends anything, because `configurePayables` installs the fake for the
 * stores to use.
 */
function mockPayables() {
  const controller = {
    /** The request stays open until the test calls `answer`. */
    calculateTax: vi.fn(
      (_fileId: string, tax: unknown) =>
        new Promise<number>((resolve, reject) => {
          // Stored under the requested tax, so a second request for the same tax would replace the
          // first one's callback. Leaving out the amount rejects the request, as if the device
          // were offline.
          answers.set(tax, amount => (amount === undefined ? reject(new Error('offline')) : resolve(amount)));
        }),
    ),
    updateDiscount: vi.fn(async () => {}),
    updateTax: vi.fn(async () => {}),
  };
  // Declared after the controller that uses it, which works because `calculateTax` doesn't run
  // before this line.
  const answers = new Map<unknown, (amount?: number) => void>();
  configurePayables(controller);
  // The spread copies references, so the mocks a test takes from the result are the same ones that
  // the store calls.
  return {...controller, answer: (tax: string, amount?: number) => answers.get(tax)?.(amount)};
}

/**
 * Lets all pending promise callbacks run first. It is needed where the amount must stay unchanged,
 * since `vi.waitFor` would pass immediately there, before a late answer had any effect.
 */
const settled = () => new Promise(resolve => setImmediate(resolve));

// The comma depends on the type: "12,5" is 12.5 percent, which gives 25 of 200, but "$1,250" is
// 1250 dollars. An amount is still calculated for an entry that gets an error, and an absolute
// discount equal to the subtotal is accepted.
test.each([
  {type: 'relative', entry: '150', amount: 300, error: 'Must be 100% or lower'},
  {type: 'relative', entry: '12,5', amount: 25, error: false},
  {type: 'relative', entry: '100', amount: 200, error: false},
  {type: 'relative', entry: '9,975%', amount: 19.95, error: false},
  {type: 'absolute', entry: '250', amount: '250', error: 'Must be less than subtotal'},
  {type: 'absolute', entry: 200, amount: 200, error: false},
  {type: 'absolute', entry: '$1,250', amount: '1250', error: 'Must be less than subtotal'},
  {type: 'absolute', entry: '-10', amount: '', error: false},
  {type: 'absolute', entry: '', amount: '', error: false},
] as const)('a $type discount of "$entry" on 200 is $amount', async ({type, entry, amount, error}) => {
  const store = new DiscountStore();
  store.setTotalPrice(200);
  await store.setTypeWrapper(type, true);
  store.setValue(entry);

  await vi.waitFor(() => expect(store.valueAbsolute).toBe(amount));
  expect(store.error).toBe(error);
});

test('the typed text is read as a percentage or as dollars, whichever the member has selected last', async () => {
  const {updateTax} = mockPayables();
  const store = new TaxStore();
  // Drops the first argument, the file id, and returns the rest of the latest request. Saving
  // closes the editor but leaves the entry in place, so it can be read again under another type.
  const saved = () => {
    store.save();
    return updateTax.mock.lastCall?.slice(1);
  };
  void store.setTypeWrapper('absolute');
  store.setValue('1,000');
  void store.setTypeWrapper('relative');
  expect(saved()).toEqual([{tax: '1', taxType: 'relative'}]);
  void store.setTypeWrapper('absolute');
  expect(saved()).toEqual([{tax: '1000', taxType: 'absolute'}]);

  // The default is a number, so it is used as it is and not parsed, which is why the saved tax is
  // 9.975 and not a text.
  void store.setTypeWrapper('relative', true); // opened again for a file with a tax
  store.setDefaultValueWrapper(9.975);
  expect(saved()).toEqual([{tax: 9.975, taxType: 'relative'}]);
});

test('the tax of the latest entry is shown, even if an older response arrives later', async () => {
  const {answer} = mockPayables();
  const store = new TaxStore();
  store.setValue('1');
  store.setValue('10');
  answer('10', 100);
  await vi.waitFor(() => expect(store.valueAbsolute).toBe(100));

  // Two answers must be ignored here: the late one for "1" is outdated, and the one for "20"
  // fails. The amount therefore stays at 100.
  store.setValue('20');
  answer('1', 10);
  answer('20');
  await settled();
  expect(store.valueAbsolute).toBe(100);

  // Closing resets the amount to 0 and invalidates the running calculation, so the 300 that
  // arrives afterwards must not show up.
  store.setValue('30');
  store.dismissWrapper();
  answer('30', 300);
  await settled();
  expect(store.valueAbsolute).toBe(0);
});

// `use` is the name of the method to call. Removing sends null as an absolute discount but 0 as a
// relative tax, even though both stores were set to relative.
test.each([
  {
    use: 'save',
    discount: {discount: 10, discountType: 'relative'},
    tax: {tax: 10, taxType: 'relative'},
    reported: 'relative',
  },
  {
    use: 'remove',
    discount: {discount: null, discountType: 'absolute'},
    tax: {tax: 0, taxType: 'relative'},
    reported: 'empty',
  },
] as const)(
  '$use sends the change, closes the sheet and is reported to analytics',
  async ({use, discount, tax, reported}) => {
    const {updateDiscount, updateTax} = mockPayables();
    const track = vi.spyOn(QNAnalyticsController, 'newTrackWithProperties');

    for (const store of [new DiscountStore(), new TaxStore()]) {
      const componentId = `${store.analyticsPage} ${use}`;
      // The overlay has to be open first, otherwise the check that it was closed would prove
      // nothing.
      await Navigation.showOverlay({component: {name: 'sheet', id: componentId}});
      store.setComponentId(componentId);
      store.setDismissType('dismissOverlay');
      store.setFileId('f1');
      store.setType('relative');
      store.setDefaultValueWrapper(10);
      store[use]();

      await vi.waitFor(() => expect(Navigation.presentationOf(componentId)).toBeUndefined());
      const page = store.analyticsPage;
      await vi.waitFor(() =>
        expect(track).toHaveBeenLastCalledWith('success', `as_grandtotal_changes_${page}`, {page, [page]: reported}),
      );
    }
    expect(updateDiscount.mock.calls).toEqual([['f1', discount]]);
    expect(updateTax.mock.calls).toEqual([['f1', tax]]);
  },
);

test('the member gets an error message when the server rejects a change', async () => {
  const {updateTax} = mockPayables();
  updateTax.mockRejectedValue(new Error('refused'));
  // Cleared because earlier tests track through the same method, and their calls would break the
  // last expectation.
  const track = vi.spyOn(QNAnalyticsController, 'newTrackWithProperties').mockClear();
  const notice = vi.spyOn(notices, 'error');
  new TaxStore().save();

  await vi.waitFor(() => expect(notice).toHaveBeenCalledWith('Oops... failed to save tax'));
  expect(track).not.toHaveBeenCalled();
});
