/*
 * Draws a mock invoice: the header, grey lines for the details, a bar of column titles in the
 * brand color, and the services with their total. The services are used twice, once for the rows
 * and once for the sum, so the total follows the prices that are passed in. On short screens the
 * grey details are left out.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {sumOf} from '../../Services/prices';
import {Bars} from './Bars';
import {CanvasHeader} from './CanvasHeader';
import {inkOn} from './inkOn';
import {isShort} from './isShort';
import type {MockDocument} from './mockDocument';
import {SMAFContainer} from './SMAFContainer';

/**
 * Gives a long line and a shorter one below it: a width of 200 becomes 200 and about 138.
 */
const barsOf = (width: number) => [width, width * 0.69];
/**
 * Worked out once, when the module loads. On a screen 400 wide each line is about 94, so three
 * columns and two gaps of 12 take 306 of the 336 left inside the margins and paddings.
 */
const DETAIL = barsOf(SCREEN._WIDTH * 0.235);
const DESCRIPTION = SCREEN._WIDTH * 0.36;

/**
 * The column titles lie on the brand color, so they need the same choice of ink as the call to
 * action. The dollar sign of the total is added here, while the price of a row is shown just as it
 * is in the data.
 */
export function InvoiceCanvas({services, ...sender}: MockDocument) {
  const ink = {color: inkOn(sender.brandColor)};
  return (
    <SMAFContainer>
      <View style={styles.section}>
        <CanvasHeader CTAText="PAY NOW" {...sender} />
        <PaperText style={styles.label}>INVOICE</PaperText>
        {!isShort && (
          <View style={styles.row}>
            <Bars widths={DETAIL} />
            <Bars widths={DETAIL} />
            <Bars widths={DETAIL} />
          </View>
        )}
      </View>
      <View style={[styles.row, styles.columns, {backgroundColor: sender.brandColor}]}>
        <PaperText style={[Typography.emphasis10, ink]}>SERVICE</PaperText>
        <PaperText style={[Typography.emphasis10, ink]}>TOTAL</PaperText>
      </View>
      <View style={[styles.section, styles.sold]}>
        {services.map(({displayName, price}, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a service has no id, and never changes its place
          <ServiceItem key={index} serviceName={displayName} servicePrice={price} />
        ))}
        <View style={[styles.row, styles.total]}>
          <PaperText style={Typography.emphasis12}>Total (USD)</PaperText>
          <PaperText style={styles.amount}>{`$${sumOf(services)}`}</PaperText>
        </View>
      </View>
    </SMAFContainer>
  );
}

/**
 * Without a name, a grey line is drawn instead, in a box of fixed height that takes the place of
 * the text. This happens on the steps before the one about services, where the view controller
 * empties the names of an invoice.
 */
const ServiceItem = ({serviceName, servicePrice}: {serviceName: string; servicePrice: string}) => (
  <View style={styles.row}>
    <View style={styles.service}>
      {serviceName ? (
        <PaperText numberOfLines={1} style={Typography.emphasis12}>
          {serviceName}
        </PaperText>
      ) : (
        <View style={styles.unnamed}>
          <Bars widths={[DESCRIPTION * 0.46]} />
        </View>
      )}
      <Bars widths={barsOf(DESCRIPTION)} />
    </View>
    <PaperText style={[styles.amount, styles.price]}>{servicePrice || '$0'}</PaperText>
  </View>
);

/**
 * Digits of equal width keep the amounts lined up below each other.
 */
const styles = StyleSheet.create({
  section: {paddingHorizontal: 16},
  label: {...Typography.emphasis12, fontWeight: '500', marginTop: 10, marginBottom: 8},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: 12},
  columns: {alignItems: 'center', height: 24, marginTop: 14, paddingHorizontal: 16},
  sold: {flex: 1, justifyContent: 'space-evenly'},
  service: {flexShrink: 1, gap: 5},
  unnamed: {height: 15, justifyContent: 'center'},
  amount: {...Typography.emphasis12, fontVariant: ['tabular-nums']},
  price: {color: Colors.GREY._THREE},
  total: {paddingTop: 12, borderTopWidth: 2, borderColor: Colors.BLACK._TWO},
});
