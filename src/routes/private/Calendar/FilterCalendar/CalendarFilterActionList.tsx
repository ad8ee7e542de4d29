/*
 * Shows the calendar filters as titled sections of switches in a scrollable sheet. `sectionsOf`
 * reads the store while this observer renders, so a changed filter leads to new rows, and the
 * switches follow. A switch takes its value from its row and never from local state. `RowItem`
 * adds only the knowledge that a change is still running.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_UNIQUE_EVENTS} from '@/constants/Analytics/ANALYTICS_UNIQUE_EVENTS';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type FilterRow, sectionsOf} from './sectionsOf';

export const CalendarFilterActionList = observer(function CalendarFilterActionList({
  componentId,
}: {
  componentId: string;
}) {
  // The sheet gets no data of its own, because the rows come from the stores. Scrolling is on
  // since the list of calendars can be longer than the fixed height of the sheet.
  const {wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    modalType: NavigationAdapter.ORDER._MODAL,
    scrollViewProps: {scrollEnabled: true},
    analytics: {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: ANALYTICS_UNIQUE_EVENTS.CALENDAR._DISPLAY_FILTER,
      pageName: 'Calendar Filter',
    },
  });

  // With a screen height of 812, the sheet is floor(649.6) = 649 high. A row's key is its calendar
  // ID where there is one. The fixed filters have none and use their titles, which differ within a
  // section.
  return (
    <ActionsUltraActionSheet
      {...wrapperProps}
      height={Math.floor(SCREEN._HEIGHT * 0.8)}
      accessibilityLabel="Calendar filters"
    >
      <View style={styles.content}>
        <Header style={styles.title}>Calendar filters</Header>
        {sectionsOf().map(({title, subtitle, data}) => (
          <View key={title} style={styles.section}>
            <PaperText accessibilityRole="header" style={[Typography.title14, styles.name]}>
              {title}
            </PaperText>
            {subtitle ? <PaperText style={[Typography.body16, styles.subtitle]}>{subtitle}</PaperText> : null}
            {data.map(row => (
              <RowItem key={row.id ?? row.title} {...row} />
            ))}
          </View>
        ))}
      </View>
    </ActionsUltraActionSheet>
  );
});

function RowItem({title, color, value, onValueChange}: FilterRow) {
  // Each row has its own flag, so the other switches stay usable while one waits.
  const [isBusy, setBusy] = useState(false);
  const change = async (isOn: boolean) => {
    // The handler is called first, and its result decides whether there is anything to wait for.
    // Without a promise, the row never becomes busy, and the new value arrives with the next
    // render of the list.
    const result = onValueChange(isOn);
    if (isBusy || !(result instanceof Promise)) return;
    setBusy(true);
    await result;
    setBusy(false);
  };

  // The coloured square is left out for a row without a colour, and the title then starts at the
  // left edge. The title is cut after one line, because the row's height is fixed at 56.
  return (
    <View style={styles.row}>
      {color ? <View style={[styles.square, {backgroundColor: color}]} /> : null}
      <PaperText numberOfLines={1} style={[Typography.body18, styles.text]}>
        {title}
      </PaperText>
      <PaperSwitch
        value={value}
        onValueChange={isOn => void change(isOn)}
        disabled={isBusy}
        isBusy={isBusy}
        color={Colors.BLUE._THREE}
        accessibilityLabel={title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: 20, paddingTop: 20, paddingBottom: 40},
  title: {marginBottom: 0},
  section: {paddingTop: 32},
  name: {fontWeight: '500', color: Colors.GREY._TWO},
  subtitle: {marginTop: 12, color: Colors.GREY._TWO},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 56},
  square: {width: 16, height: 16, borderRadius: 2},
  text: {flex: 1, color: Colors.BLACK._TWO},
});
