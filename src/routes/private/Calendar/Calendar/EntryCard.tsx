/*
 * Draws one entry of the agenda as a pressable card. `describeEntry` supplies the texts, the
 * colour and the flags, and `QNCalendarUtils` the time for the shown day, so the card itself only
 * decides on the layout and on which parts are left out.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {AnyCalendarEvent} from '@/controllers/Calendar/entries/AnyCalendarEvent';
import {QNCalendarUtils} from '@/controllers/Calendar/QNCalendarUtils';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {describeEntry} from '../describeEntry';
import {PressableCalendarItemView} from './PressableCalendarItemView';

interface EntryCardProps {
  entry: AnyCalendarEvent;
  /** The chosen day. An entry of several days shows its times for this day. */
  day: string;
  onPress(): void;
}

/** Below this screen width, the label is below the texts, because next to it, words would break. */
const NARROW = 300;

export function EntryCard({entry, day, onPress}: EntryCardProps) {
  const {label, color, subtitle, place, colleague, isTentative, isTeamProject} = describeEntry(entry);
  // The hook renders the card again when the window's width changes. At 299, the label follows the
  // texts; from 300 on, it sits in the top right corner.
  const isNarrow = useWindowDimensions().width < NARROW;
  const time = QNCalendarUtils.getEventTimeDateDuration(entry, day);

  // The `Set` removes a place that equals the subtitle. Otherwise, the same text would appear
  // twice, and two siblings would have the same `key`. An empty subtitle or place gives no line.
  return (
    <PressableCalendarItemView
      onPress={onPress}
      style={[styles.card, isNarrow && styles.narrow, isTentative && styles.tentative]}
    >
      {time ? <PaperText style={[Typography.body16, styles.time]}>{time}</PaperText> : null}
      <PaperText style={[Typography.subtitle16, styles.title]}>{entry.title || 'No title'}</PaperText>
      {[...new Set([subtitle, place])].map(text =>
        text ? (
          <PaperText key={text} style={[Typography.body16, styles.line]}>
            {text}
          </PaperText>
        ) : null,
      )}
      {colleague ? (
        <View style={styles.colleague}>
          <Icon name="person" size={18} color={Colors.GREY._THREE} />
          <PaperText style={[Typography.body14, styles.line]}>{colleague}</PaperText>
        </View>
      ) : null}
      <View style={isNarrow ? styles.foot : styles.corner}>
        <PaperText style={[Typography.subtitle12, styles.label, {color}]}>{label}</PaperText>
        {isTeamProject ? <Icon name="team-project" size={18} color={color} /> : null}
      </View>
    </PressableCalendarItemView>
  );
}

/**
 * The label in `corner` is positioned absolutely and takes no space, so `card` keeps 64 free on
 * the right, or else long texts would run under it. `narrow` comes later in the style array and
 * lowers this to 12, because `foot` is part of the normal flow.
 */
const styles = StyleSheet.create({
  card: {gap: 4, paddingRight: 64},
  narrow: {paddingRight: 12},
  tentative: {backgroundColor: Colors.GREY._ONE, boxShadow: 'none'},
  time: {paddingRight: 24, color: Colors.BLACK._TWO},
  title: {fontWeight: '500', color: Colors.BLACK._TWO},
  line: {color: Colors.GREY._TWO},
  colleague: {flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 12},
  label: {fontWeight: '500'},
  foot: {flexDirection: 'row', gap: 4},
  corner: {position: 'absolute', top: 12, right: 12, alignItems: 'flex-end', gap: 4},
});
