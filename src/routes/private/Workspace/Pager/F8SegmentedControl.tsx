/*
 * Draws a row of equally wide tabs and reports which one was tapped. The control keeps no
 * selection itself: the parent passes the selected index, gets the tapped one through onChange and
 * has to render again with the new value. Each Segment just draws its state and forwards the
 * press.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNText} from '@/src/app/Components/texts/QNText';

interface F8SegmentedControlProps {
  /**
   * The labels also serve as React keys and as the start of the test IDs, so they have to differ
   * from each other.
   */
  values: string[];
  selectedIndex: number;
  selectionColor?: string;
  /**
   * Called for a tap on the selected tab too, so the receiver has to cope with an unchanged index.
   */
  onChange(index: number): void;
}

/** The tabs at the bottom of the project's header. */
export const F8SegmentedControl = ({
  values,
  selectedIndex,
  selectionColor = Colors.WHITE._ONE,
  onChange,
}: F8SegmentedControlProps) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {values.map((value, index) => (
      <Segment
        key={value}
        value={value}
        isSelected={index === selectedIndex}
        selectionColor={selectionColor}
        testID={value + TestIds.PROJECT.VIEW._TAB_IN_WORK_SPACE}
        onPress={() => {
          QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'switch tab index', {index});
          onChange(index);
        }}
      />
    ))}
  </View>
);

interface SegmentProps {
  value: string;
  isSelected: boolean;
  selectionColor: string;
  testID: string;
  onPress(): void;
}

/**
 * The bar under the label is laid out for unselected tabs as well and merely gains a colour, so
 * nothing shifts when the selection changes.
 */
const Segment = ({value, isSelected, selectionColor, testID, onPress}: SegmentProps) => (
  <Pressable
    accessibilityRole="tab"
    aria-selected={isSelected}
    onPress={onPress}
    testID={testID}
    style={({pressed}) => [styles.segment, pressed && styles.pressed]}
  >
    <View style={styles.box}>
      <QNText style={[styles.label, isSelected && styles.selected]}>{value.toUpperCase()}</QNText>
    </View>
    <View style={[styles.bar, isSelected && {backgroundColor: selectionColor}]} />
  </Pressable>
);

/**
 * A tab is 44 high to the touch (10 padding, 30 box, 4 bar) but takes up 34 in the row, because
 * the negative margin cancels the padding.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  // Makes the tabs high enough for a finger. They overlap the project's name, which can't be tapped.
  segment: {flex: 1, marginTop: -10, paddingTop: 10},
  pressed: {opacity: 0.8},
  box: {height: 30, alignItems: 'center', justifyContent: 'center'},
  label: {
    fontFamily: FONTS.PROXIMA_NOVA._BOLD,
    fontSize: 14,
    letterSpacing: 1,
    color: 'rgba(255,255,255,0.75)',
  },
  selected: {color: Colors.WHITE._ONE},
  bar: {height: 4},
});
