/*
 * Lays out the details of one payment: the total, the client and method, the dates, the reminders,
 * the charges and the notes. The parent passes in one data object, and nothing here loads or
 * changes it. Most blocks go through DetailsSection, which takes either label and value pairs or
 * plain lines and fills in a placeholder where there is nothing to show. The charges are built
 * separately, because their rows depend on the gratuity.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {receiptPrice} from '@/core/common/money';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export interface PaymentDetailsData {
  /**
   * Shown without an offset, so it has to count from 1: index 2 with 3 payments gives "2 of 3".
   */
  paymentIndex?: number;
  numOfPaymentsOfTotal?: number;
  paymentStatus?: string;
  paymentId?: string;
  paymentAmount?: number;
  gratuity?: number;
  isPaid?: boolean;
  payerName?: string;
  methodType?: string;
  /**
   * The three dates are shown exactly as they arrive, so they must already be readable text. Only
   * the reminders are parsed and formatted here.
   */
  dueDate?: string;
  chargeDate?: string;
  depositDate?: string;
  /**
   * Each entry becomes one line and, once formatted, also the key of that line. Undefined and an
   * empty list both show None.
   */
  reminders?: string[];
  chargeText?: string;
  chargeNotes?: string;
}

export function PaymentDetails({details}: {details: PaymentDetailsData}) {
  const {paymentAmount = 0, gratuity = 0, isPaid, reminders} = details;
  // The total is derived here rather than received: an amount of 100 and a gratuity of 15 give
  // 115, both in the large figure and in the last charge line. A missing part counts as 0, and the
  // Gratuity line appears only above 0.
  const total = receiptPrice(paymentAmount + gratuity);
  return (
    <View style={styles.content}>
      <View>
        <View style={styles.line}>
          <PaperText style={Typography.body14}>{isPaid ? 'Total paid' : 'Total'}</PaperText>
          <PaperText style={[Typography.caption12, styles.quiet]}>Payment ID: {details.paymentId}</PaperText>
        </View>
        <View style={styles.total}>
          <PaperText style={Typography.display32}>{total}</PaperText>
          <Icon name="payments" color={Colors.GREY._TWO} />
        </View>
      </View>
      <DetailsSection
        title="PAYMENT DETAILS"
        icon="person"
        data={[
          ['Client name', details.payerName],
          ['Payments', `${details.paymentIndex} of ${details.numOfPaymentsOfTotal}`],
          ['Method', details.methodType],
        ]}
      />
      <DetailsSection
        title="PAYMENT DATES"
        icon="calendar"
        data={[
          ['Due', details.dueDate],
          ['Paid', details.chargeDate],
          ['Est. deposit', details.depositDate],
        ]}
      />
      <DetailsSection title="PAYMENT REMINDERS SENT" icon="calendar" lines={reminders?.map(reminderText)} />
      <View style={styles.section}>
        <SectionTitle icon="payments" title={isPaid ? 'CHARGES' : 'UPCOMING CHARGES'} />
        <ChargeLine label="Amount" value={receiptPrice(paymentAmount)} />
        {gratuity > 0 ? <ChargeLine label="Gratuity" value={receiptPrice(gratuity)} /> : null}
        <ChargeLine label="Total" value={total} isStrong />
        <PaperText style={[Typography.caption12, styles.quiet]}>{details.chargeText}</PaperText>
      </View>
      <DetailsSection title="NOTES" icon="note" data={[['Mark as paid notes', details.chargeNotes || 'No notes']]} />
    </View>
  );
}

/**
 * Falls back to the raw value when parseDate gives no date, so a reminder in an unexpected format
 * still appears in the list. The single D and h leave out leading zeros, as in "March 5, 2027 at
 * 9:07 AM".
 */
const reminderText = (value: string) => {
  const date = parseDate(value);
  return date ? formatWithPattern(date, 'MMMM D, YYYY [at] h:mm A') : value;
};

interface DetailsSectionProps {
  title: string;
  icon: string;
  /**
   * Labels serve as keys, so they have to be unique within a section. An undefined or empty value
   * is shown as three dashes.
   */
  data?: [title: string, value?: string][];
  lines?: string[];
}

/**
 * The word None depends on lines alone and appears only when data is absent. A section with data
 * always keeps its grid, even if every value in it is missing.
 */
const DetailsSection = ({title, icon, data, lines}: DetailsSectionProps) => (
  <View style={styles.section}>
    <SectionTitle icon={icon} title={title} />
    {data ? (
      <View style={styles.grid}>
        {data.map(([label, value]) => (
          <View key={label} style={styles.item}>
            <PaperText style={[Typography.caption12, styles.quiet]}>{label}</PaperText>
            <PaperText style={Typography.body16}>{value || '---'}</PaperText>
          </View>
        ))}
      </View>
    ) : null}
    {lines?.map(line => (
      <PaperText key={line} style={Typography.body16}>
        {line}
      </PaperText>
    ))}
    {data || lines?.length ? null : <PaperText style={Typography.body16}>None</PaperText>}
  </View>
);

const SectionTitle = ({icon, title}: {icon: string; title: string}) => (
  <View style={styles.sectionTitle}>
    <Icon name={icon} size={18} color={Colors.GREY._TWO} />
    <PaperText style={[Typography.emphasis12, styles.quiet]}>{title}</PaperText>
  </View>
);

/**
 * The strong variant changes both texts of the row, so that the total stands out from the parts
 * above it.
 */
const ChargeLine = ({label, value, isStrong}: {label: string; value: string; isStrong?: boolean}) => (
  <View style={styles.line}>
    <PaperText style={isStrong ? Typography.emphasis16 : Typography.body16}>{label}</PaperText>
    <PaperText style={isStrong ? Typography.emphasis16 : Typography.body16}>{value}</PaperText>
  </View>
);

/**
 * Items take half the width and the grid wraps, so a section with three pairs shows two in its
 * first row and one in the second.
 */
const styles = StyleSheet.create({
  content: {paddingTop: 8, paddingBottom: 32, gap: 14},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  total: {flexDirection: 'row', alignItems: 'center', gap: 8},
  quiet: {color: Colors.GREY._TWO},
  section: {padding: 14, gap: 10, borderRadius: 8, backgroundColor: Colors.WHITE._THREE},
  sectionTitle: {flexDirection: 'row', alignItems: 'center', gap: 8},
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 12},
  item: {width: '50%', paddingRight: 8, gap: 2},
});
