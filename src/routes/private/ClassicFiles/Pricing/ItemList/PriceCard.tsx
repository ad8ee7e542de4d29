/*
 * Draws the card of a package or an item and edits it through a single RowEdits. Name,
 * description, quantity and price are EditFields, which save when they lose the focus, while the
 * unit and the tax choice are passed to row.change as soon as they are made. The total at the
 * bottom is worked out by linePrice from the same row.
 */
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {openUnitActionSheet} from '@/controllers/ClassicFiles/payableSheets';
import {linePrice, priceFieldOf} from '@/controllers/ClassicFiles/pricingEdits';
import type {RowEdits} from '@/controllers/ClassicFiles/RowEdits';
import {formatPriceWithCurrency} from '@/core/common/money';
import {capitalizeFirstLetter} from '@/core/common/text';
import {dismissKeyboard} from '@/platform/keyboard';
import {PaperCheckbox} from '@/src/app/Components/fields/PaperCheckbox';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {EditCard} from '../EditCard';
import {EditField} from '../EditField';

interface PriceCardProps {
  row: RowEdits;
  kind: 'package' | 'item';
  /**
   * Matters only for items: it indents the card and makes its texts smaller. A package card leaves
   * it out.
   */
  isInPackage?: boolean;
  canEdit: boolean;
  /**
   * Packages have none. An empty view then takes its place, so that space-between still pushes the
   * numbers to the right.
   */
  picture?: ReactNode;
  onMenuPress(): void;
}

export const PriceCard = observer(function PriceCard({
  row,
  kind,
  isInPackage = false,
  canEdit,
  picture,
  onMenuPress,
}: PriceCardProps) {
  const isPackage = kind === 'package';
  const name = isPackage ? 'Package' : 'Item';
  const priceField = isPackage ? 'basePrice' : 'price';
  // The row itself decides which field the price input edits, while linePrice below gets the fixed
  // name from priceField. Keep the two apart, as they don't have to be the same field.
  const moneyField = priceFieldOf(row, isPackage);
  const money = row.textOf(moneyField);
  // Without edit rights, menuLabel is undefined and the card has no menu, an empty description is
  // left out, and the inputs show their settled texts. An empty quantity then reads as "1", while
  // "0" stays "0". An empty price stays '' and shows as blank instead of being formatted. Up to
  // ten decimals are allowed for the price, so that 0.125 isn't rounded to cents.
  return (
    <EditCard
      row={row}
      menuLabel={canEdit ? `Options for ${row.textOf(isPackage ? 'title' : 'name') || `the ${kind}`}` : undefined}
      onMenuPress={onMenuPress}
      style={[isPackage ? styles.package : isInPackage ? styles.inPackage : styles.single]}
    >
      <EditField
        isMultiline
        row={row}
        field={isPackage ? 'title' : 'name'}
        label={`${name} name`}
        placeholder={`${name} name...`}
        canEdit={canEdit}
        style={[isInPackage ? Typography.title16 : Typography.title18, styles.title]}
      />
      {canEdit || row.textOf('description') ? (
        <EditField
          isMultiline
          row={row}
          field="description"
          label={`${name} description`}
          placeholder={`${name} description...`}
          canEdit={canEdit}
          style={[isInPackage ? Typography.body14 : Typography.body16, styles.description]}
        />
      ) : null}
      <View style={styles.line}>
        {picture ?? <View />}
        <View style={styles.numbers}>
          <EditField
            row={row}
            field="quantity"
            label="Quantity"
            placeholder="Qty"
            canEdit={canEdit}
            settledText={row.textOf('quantity') || '1'}
            style={styles.quantity}
          />
          <Unit row={row} canEdit={canEdit} />
          <EditField
            row={row}
            field={moneyField}
            label="Price"
            placeholder="$0"
            canEdit={canEdit}
            settledText={money && formatPriceWithCurrency(money, '$', {maximumFractionDigits: 10})}
            style={styles.price}
          />
        </View>
      </View>
      <View style={styles.line}>
        <Tax row={row} canEdit={canEdit} />
        <PaperText style={[Typography.title20, styles.total]}>
          {formatPriceWithCurrency(linePrice(row, priceField))}
        </PaperText>
      </View>
    </EditCard>
  );
});

interface PartProps {
  row: RowEdits;
  canEdit: boolean;
}

const Unit = observer(function Unit({row, canEdit}: PartProps) {
  const unit = row.textOf('unit');
  // The keyboard is put away before the sheet opens. The unit is stored in lower case and
  // capitalised only for display: choosing "Hour" stores "hour", which the button shows as "Hour".
  const choose = () => {
    dismissKeyboard();
    void openUnitActionSheet(unit, chosen => void row.change('unit', chosen.toLowerCase()));
  };
  // Screen readers hear "Unit, hour", or just "Unit" if none is chosen, because filter drops the
  // empty part. Without edit rights a missing unit leaves the text empty, but the fixed width
  // keeps the quantity and price in their places.
  return (
    <Pressable
      accessibilityRole={canEdit ? 'button' : undefined}
      accessibilityLabel={canEdit ? ['Unit', unit].filter(Boolean).join(', ') : undefined}
      disabled={!canEdit}
      onPress={choose}
      style={({pressed}) => [styles.unit, canEdit && styles.choice, pressed && {opacity: 0.6}]}
    >
      <PaperText numberOfLines={1} style={[Typography.body16, !unit && styles.quiet]}>
        {capitalizeFirstLetter(unit) || (canEdit ? 'Unit' : '')}
      </PaperText>
    </Pressable>
  );
});

const Tax = observer(function Tax({row, canEdit}: PartProps) {
  // An unset value counts as not taxed.
  const isTaxed = Boolean(row.held('taxable'));
  if (!canEdit) return <PaperText style={[Typography.body16, styles.quiet]}>{isTaxed ? 'Tax' : 'No tax'}</PaperText>;
  const toggle = () => void row.change('taxable', !isTaxed);
  // The outer press area lets a tap on the word work like a tap on the checkbox. It is hidden from
  // screen readers and from the tab order, so that they meet one control, the labelled checkbox,
  // instead of two.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.tax}>
      <PaperCheckbox accessibilityLabel="Tax" status={isTaxed ? 'checked' : 'unchecked'} onPress={toggle} />
      <PaperText style={Typography.body16}>Tax</PaperText>
    </Pressable>
  );
});

/**
 * The number columns have fixed widths, 52 + 56 + 96 with two gaps of 6, so they take 216 on each
 * card and line up down the list. A package card has no bottom margin because its items follow
 * directly, while a single item keeps 20 below it. Items in a package are indented by 20, from the
 * usual padding of 14 to 34.
 */
const styles = StyleSheet.create({
  single: {marginBottom: 20, borderRadius: 8},
  package: {borderTopLeftRadius: 8, borderTopRightRadius: 8},
  inPackage: {paddingLeft: 34, borderTopWidth: 1, borderColor: Colors.GREY._ONE},
  title: {marginRight: 36, paddingVertical: 4},
  description: {paddingVertical: 4, color: Colors.GREY._TWO},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44, marginTop: 8},
  numbers: {flexDirection: 'row', gap: 6},
  quantity: {width: 52, textAlign: 'center'},
  unit: {width: 56, height: 44, alignItems: 'center', justifyContent: 'center'},
  choice: {borderRadius: 4, backgroundColor: Colors.WHITE._THREE},
  price: {width: 96, textAlign: 'right'},
  tax: {flexDirection: 'row', alignItems: 'center', marginLeft: -10, cursor: 'auto'},
  quiet: {color: Colors.GREY._TWO},
  total: {flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums']},
});
