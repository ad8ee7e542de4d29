/*
 * Lists the all-day events of a day in a sheet and opens the one that is tapped. `DaySheet`
 * provides the sheet, the rows and the date in the title, while this code provides the events and
 * the content of a row. The texts and colours come from `describeEntry`, as on the agenda's cards.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {CalendarFilter} from '@/controllers/Calendar/CalendarFilter';
import type {AnyCalendarEvent} from '@/controllers/Calendar/entries/AnyCalendarEvent';
import {openEntry} from '@/controllers/Calendar/openEntry';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {describeEntry} from '../describeEntry';
import {DaySheet, type DaySheetProps} from './DaySheet';

export function CalendarAllDayEventsActionSheet(props: DaySheetProps) {
  // Read once on mount, so the rows don't change or move under the member's finger if the months
  // are reloaded while the sheet is open.
  const [items] = useState(() => CalendarFilter.getDateAllDayEvents(props.data.day));

  return (
    <DaySheet
      {...props}
      title={items.length > 1 ? 'All-day events' : 'All-day event'}
      items={items}
      onItemPress={entry => void openEntry(entry, 'calendar_all_day_events')}
      renderItem={entry => <AllDayEventListItem item={entry} />}
    />
  );
}

/**
 * Title and subtitle are cut to one line and take the width that the label or the icon leaves, so
 * long texts can't push these out of the row.
 */
function AllDayEventListItem({item}: {item: AnyCalendarEvent}) {
  const {label, color, subtitle, isTeamProject} = describeEntry(item);
  return (
    <>
      <View style={styles.line}>
        <PaperText numberOfLines={1} style={[Typography.body14, styles.text]}>
          {item.title || 'Calendar'}
        </PaperText>
        <PaperText style={[Typography.buttonBold14, {color}]}>{label}</PaperText>
      </View>
      <View style={styles.line}>
        <PaperText numberOfLines={1} style={[Typography.caption12, styles.text, styles.subtitle]}>
          {subtitle}
        </PaperText>
        {isTeamProject ? <Icon name="team-project" size={16} color={color} /> : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 12},
  text: {flex: 1},
  subtitle: {color: Colors.GREY._TWO},
});
