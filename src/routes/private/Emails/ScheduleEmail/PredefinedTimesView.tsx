/*
 * Shows the first page for scheduling an email: suggested times, a way to a custom date, and a
 * button that removes an existing schedule. All state and actions come from
 * ScheduledEmailActionSheetContext, so the view has to be rendered inside its provider and takes
 * no props. A tapped suggestion goes straight to setTime, while the custom row only changes the
 * page.
 */
import {useContext} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {DateFormats} from '@/core/DateFormats';
import {DateUtils} from '@/core/DateUtil';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperDivider} from '@/src/app/Components/lists/PaperDivider';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {getNextTimeFrames} from './getNextTimeFrames';
import {ScheduledEmailActionSheetContext} from './ScheduledEmailActionSheetContext';

export function PredefinedTimesView() {
  // The two flags work independently. isHideAllDates removes the suggestions and the custom row
  // together, and scheduledToBeSent adds the remove button. With both set, only the title, the
  // time zone and that button are left.
  const {isHideAllDates, scheduledToBeSent, setTime, removeSchedule, goTo} = useContext(
    ScheduledEmailActionSheetContext,
  );

  // The suggestions are worked out from the current time on each render, so they aren't kept from
  // when the sheet opened. Their possibility text is both label and key, so it has to differ from
  // row to row. The time zone stands above them because the times are displayed without one of
  // their own. goTo(1) leads to the page for a custom date and time.
  return (
    <View style={styles.page}>
      <Header style={styles.title}>Schedule send</Header>
      <PaperText style={[Typography.body14, styles.zone]}>{DateUtils.getLongTimeZone()}</PaperText>
      {isHideAllDates ? null : (
        <>
          {getNextTimeFrames(new Date()).map(({possibility, time}) => (
            <Pressable
              key={possibility}
              accessibilityRole="button"
              onPress={() => setTime(time)}
              style={({pressed}) => [styles.row, styles.ruled, pressed && styles.pressed]}
            >
              <PaperText style={Typography.emphasis16}>{possibility}</PaperText>
              <PaperText style={[Typography.body16, styles.time]}>
                {formatWithPattern(time, DateFormats.MONTH_DAY_TIME_FORMAT)}
              </PaperText>
            </Pressable>
          ))}
          <Pressable
            accessibilityRole="button"
            onPress={() => goTo(1)}
            style={({pressed}) => [styles.row, pressed && styles.pressed]}
          >
            <PaperText style={Typography.emphasis16}>Custom date & time</PaperText>
            <Icon name="chevron-right-16" color={Colors.GREY._TWO} />
          </Pressable>
        </>
      )}
      {scheduledToBeSent ? (
        <>
          <PaperDivider style={styles.end} />
          <QNActionButton
            text="REMOVE SCHEDULED SEND"
            theme="secondary destructive"
            size="large"
            CustomLeftElement={<Icon name="trash" color={Colors._QUILLNEST_RED} style={styles.trash} />}
            testID={TestIds.PROJECT.VIEW.EMAIL._REMOVE_SCHEDULE_SEND}
            onPress={removeSchedule}
          />
        </>
      ) : null}
    </View>
  );
}

/**
 * Only suggestions use the ruled style, so each has a line below it and the custom row, as the
 * last one, has none. Tabular digits have equal widths, which keeps the times aligned from row to
 * row. The minimum height of 52 leaves room to tap, and rows can still grow with larger text.
 */
const styles = StyleSheet.create({
  page: {paddingHorizontal: 14, paddingTop: 8, paddingBottom: 20},
  title: {marginBottom: 4},
  zone: {marginBottom: 8, color: Colors.GREY._TWO},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 52},
  ruled: {borderBottomWidth: 1, borderBottomColor: Colors.GREY._ONE},
  pressed: {opacity: 0.5},
  time: {color: Colors.GREY._TWO, fontVariant: ['tabular-nums']},
  end: {marginBottom: 16},
  trash: {marginRight: 5},
});
