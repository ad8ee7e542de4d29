/*
 * Renders one recipient of an email, with the name and address on the left and the delivery status
 * on the right. The status picks the label, icon and color from `LOOKS`, while `detailOf` supplies
 * the smaller text below them.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {type DeliveryRow, EmailStatus} from '@/controllers/Projects/FeedController';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {ReadMoreView} from '@/src/app/Components/texts/ReadMoreView';
import {Typography} from '@/src/app/Components/texts/Typography';

const {_FAILED, _BOUNCED, _VIEWED, _SENT} = EmailStatus;

/**
 * Failed and bounced emails look the same. Only the text from `detailOf` tells them apart.
 */
const undelivered = {text: 'Not delivered', icon: 'failed-16', color: Colors._QUILLNEST_RED};
const LOOKS = {
  [_FAILED]: undelivered,
  [_BOUNCED]: undelivered,
  [_VIEWED]: {text: 'Opened', icon: 'viewed-16', color: Colors.BLACK._TWO},
  [_SENT]: {text: 'Sent', icon: 'sent-16', color: Colors.BLACK._TWO},
};

/**
 * Returns the explanation below the status. It's empty for a sent email, for a bounce without an
 * `error`, and for a viewed email without a date.
 */
function detailOf({status, error, date}: DeliveryRow) {
  if (status === _FAILED) return 'Quillnest is not able to sent messages to this email address';
  if (status === _BOUNCED) return error && `Email bounced: ${error}`;
  // The date is only used for a viewed email, since the text would call it the time of the last
  // view. The pattern gives month and day, as in "Last viewed Mar 5".
  const viewedOn = status === _VIEWED && date ? parseDate(date) : undefined;
  return viewedOn && `Last viewed ${formatWithPattern(viewedOn, 'MMM D')}`;
}

export function FeedEmailStatsRow({item}: {item: DeliveryRow}) {
  const {user, status} = item;
  // A status without an entry in `LOOKS` is shown as "Sent". Without a status, `look` is falsy and
  // the right column is left out, including the detail.
  const look = status && (LOOKS[status] ?? LOOKS[_SENT]);
  const detail = detailOf(item);

  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <PaperText style={Typography.body16}>{user.name}</PaperText>
        {user.email ? <PaperText style={[Typography.caption12, styles.second]}>{user.email}</PaperText> : null}
      </View>
      {look ? (
        <View style={styles.status}>
          <View style={styles.line}>
            <PaperText style={[Typography.body14, {color: look.color}]}>{look.text}</PaperText>
            <Icon name={look.icon} color={look.color} />
          </View>
          <ReadMoreView text={detail} targetLines={3} textStyle={[Typography.body14, styles.second, styles.detail]} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 8, paddingHorizontal: 14},
  person: {flex: 1},
  status: {maxWidth: '50%', alignItems: 'flex-end', gap: 4},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  second: {color: Colors.GREY._TWO},
  detail: {textAlign: 'right'},
});
