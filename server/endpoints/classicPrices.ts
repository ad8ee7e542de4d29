/*
 * Edits the price sheet of a workspace file: its tax and discount, its packages and its single
 * services. Each change passes through `changeSheet`, which needs an unsent latest version, merges
 * the changed parts into the sheet and has `priced` work out the totals again. Changes to one line
 * go through `changePackage` or `changeItem` first, which find it by id. Only the tax preview
 * reads a sheet without saving it.
 */
import {type Call, forMembers} from '../http/endpoints';
import {badRequest, notFound} from '../http/HttpError';
import type {Input} from '../http/Input';
import {latestVersion, withContent} from '../records/classicFiles';
import {imageFrom} from '../records/images';
import {type Item, newItem} from '../records/items';
import {type Package, packages} from '../records/packages';
import {type PriceSheet, priced, roundToCents} from '../records/pricing';
import {newId} from '../storage/ids';
import {changeFile, draftFor, ownClassicFileFor} from './classicFiles';

const MEASURES = ['relative', 'absolute'] as const;

function sheetOf(file: ReturnType<typeof draftFor>): PriceSheet {
  const {vendor_proposal} = latestVersion(file).content;
  if (!vendor_proposal) throw badRequest('This file has no prices.');
  return vendor_proposal;
}

/**
 * The callback returns only the parts of the sheet that change; the rest is kept.
 */
const changeSheet = (call: Call, changesOf: (sheet: PriceSheet) => Partial<PriceSheet>) =>
  call.records.together(() => {
    const file = draftFor(call);
    const sheet = sheetOf(file);
    // `priced` has to run on the merged sheet, because totals worked out before the merge would
    // not include the change.
    return changeFile(call, file, withContent(file, {vendor_proposal: priced({...sheet, ...changesOf(sheet)})}));
  });

/** The new tax or discount from a request. Sending null removes it. */
const rateIn = (input: Input, name: 'tax' | 'discount') => ({
  ...(input.has(name) && {[name]: input.textOr(name, null) ? input.amount(name) : null}),
  ...(input.has(`${name}_type`) && {[`${name}_type`]: input.oneOf(`${name}_type`, MEASURES)}),
});

/** The app's editors only send the fields that were typed, and these may be empty. */
function lineIn(input: Input, held: {quantity: number; price_per_unit: number}, priceKey: 'price' | 'base_price') {
  // A quantity that wasn't sent keeps its held value. The 1 is the fallback for a field that was
  // sent empty.
  const quantity = input.has('quantity') ? input.amount('quantity', 1) : held.quantity;
  // A sent unit price wins over a sent total. If neither is sent, the total follows from the held
  // unit price: changing the quantity to 3 at 20 per unit gives 60.
  if (input.has('price_per_unit') || !input.has(priceKey)) {
    const price_per_unit = input.has('price_per_unit') ? input.amount('price_per_unit', 0) : held.price_per_unit;
    return {quantity, price_per_unit, price: roundToCents(price_per_unit * quantity)};
  }
  const price = roundToCents(input.amount(priceKey, 0));
  // Keeps a unit price that has fractions of a cent. With 0.333 held, a quantity of 100 and a sent
  // total of 33.3, it stays 0.333, while dividing and rounding would make it 0.33. A quantity of 0
  // also counts as in step, which avoids dividing by zero.
  const isInStep = !quantity || price === roundToCents(held.price_per_unit * quantity);
  // A total that doesn't fit sets a new unit price: 50 for a quantity of 4 gives 12.5. The sent
  // total is kept even if rounding means that the two no longer multiply exactly.
  return {quantity, price_per_unit: isInStep ? held.price_per_unit : roundToCents(price / quantity), price};
}

/**
 * Keys missing from the request are left out of the result, so spreading it over a line doesn't
 * touch their held values. A field sent empty becomes an empty text.
 */
const wordsIn = <Key extends string>(input: Input, ...keys: Key[]) =>
  Object.fromEntries(keys.filter(key => input.has(key)).map(key => [key, input.textOr(key, '')])) as Partial<
    Record<Key, string>
  >;

const changedItem = (item: Item, input: Input): Item => ({
  ...item,
  ...wordsIn(input, 'name', 'description', 'unit'),
  ...lineIn(input, item, 'price'),
  taxable: input.flag('taxable', item.taxable),
});

function changedPackage(held: Package, input: Input): Package {
  // Packages have no `price` field, so it is taken out of the line here and stored as `base_price`
  // and `total_price` instead.
  const {price, ...line} = lineIn(input, held, 'base_price');
  return {
    ...held,
    ...wordsIn(input, 'title', 'description', 'unit'),
    ...line,
    base_price: price,
    total_price: price,
    taxable: input.flag('taxable', held.taxable),
  };
}

/** The `order` of the lines is numbered again, so that it has no gaps. */
function changeIn<Line extends {_id: string; order: number}>(
  lines: Line[],
  id: string,
  change: (line: Line) => Line | undefined,
) {
  // Without this check, an unknown id would save the same lines again and look like a success.
  if (!lines.some(({_id}) => _id === id)) throw notFound('This item');
  // A `change` that returns undefined deletes the line, because `flatMap` drops the empty list.
  // Deleting the second of three leaves lines with the orders 1 and 2.
  return lines
    .flatMap(line => (line._id === id ? (change(line) ?? []) : line))
    .map((line, index) => ({...line, order: index + 1}));
}

const changePackage = (call: Call, change: (held: Package) => Package | undefined) =>
  changeSheet(call, ({vendor_packages}) => ({
    vendor_packages: changeIn(vendor_packages, call.params.package, change),
  }));

const changeItem = (call: Call, change: (item: Item) => Item | undefined) => {
  const {params} = call;
  // Both item paths end up here. Without a package in the path, the item is one of the sheet's own
  // services.
  if (!params.package) {
    return changeSheet(call, ({package_services}) => ({
      package_services: changeIn(package_services, params.item, change),
    }));
  }
  return changePackage(call, held => {
    const base_services = changeIn(held.base_services, params.item, change);
    // The count is stored next to the list, so both have to change together.
    return {...held, base_services, base_services_count: base_services.length};
  });
};

/**
 * Builds the same four endpoints for services on the sheet and for those inside a package.
 * `changeItem` tells the two apart by the `package` parameter.
 */
const itemEndpoints = (path: string) => ({
  [`PUT ${path}`]: (call: Call) => changeItem(call, item => changedItem(item, call.input)),
  [`DELETE ${path}`]: (call: Call) => changeItem(call, () => undefined),
  [`PUT ${path}/image`]: (call: Call) => {
    const package_service_image = imageFrom(call.input.record('image'));
    return changeItem(call, item => ({...item, package_service_image}));
  },
  [`DELETE ${path}/image`]: (call: Call) => changeItem(call, item => ({...item, package_service_image: null})),
});

/**
 * New ids for the package and its services let the same saved package be added twice, with later
 * edits reaching only one of the copies. The saved package itself isn't changed.
 */
const copyOf = (saved: Package, order: number): Package => ({
  ...saved,
  _id: newId(),
  order,
  base_services: saved.base_services.map(item => ({...item, _id: newId()})),
});

export const classicPriceEndpoints = forMembers({
  'PUT workspace_files/:file/proposal': call =>
    changeSheet(call, () => ({...rateIn(call.input, 'tax'), ...rateIn(call.input, 'discount')})),
  'GET workspace_files/:file/proposal/tax': call => {
    // Shows what the tax would come to with the rate in the request. Nothing is saved, so this
    // also works once the file is sent.
    const sheet = sheetOf(ownClassicFileFor(call));
    return {result: priced({...sheet, ...rateIn(call.input, 'tax')}).primary_tax_total};
  },

  'POST workspace_files/:file/proposal/packages/:package': call => {
    const saved = call.records.get(packages, call.params.package);
    // A saved package of another business gets the same answer as one that doesn't exist.
    if (!saved || !call.caller.company_ids.includes(saved.company_id ?? '')) throw notFound('This package');
    return changeSheet(call, ({vendor_packages}) => ({
      vendor_packages: [...vendor_packages, copyOf(saved, vendor_packages.length + 1)],
    }));
  },
  'PUT workspace_files/:file/proposal/packages/:package': call =>
    changePackage(call, held => changedPackage(held, call.input)),
  'DELETE workspace_files/:file/package/:package': call => changePackage(call, () => undefined),

  'POST workspace_files/:file/proposal/services': call => {
    const {input} = call;
    return changeSheet(call, ({package_services}) => ({
      package_services: [
        ...package_services,
        newItem({
          _id: newId(),
          order: package_services.length + 1,
          name: input.textOr('name', ''),
          price_per_unit: input.amount('price', 0),
        }),
      ],
    }));
  },
  ...itemEndpoints('workspace_files/:file/proposal/services/:item'),
  ...itemEndpoints('workspace_files/:file/proposal/packages/:package/services/:item'),
});
