/*
 * Floats a round button over the app that follows the finger and opens an issue report when
 * tapped. One pan responder handles both gestures: each move puts the button at its starting place
 * plus the finger's total shift, and the release decides whether it was a tap. On mount, the
 * component also leaves its id in the feature flag store.
 */
import {useRef, useState} from 'react';
import {PanResponder, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestFairyController} from '@/core/TestFairyController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {rootStore} from '@/stores/rootStore';

const SIZE = 56;
/** If the finger has moved less than this, the gesture counts as a tap. */
const TREMOR = 4;

/**
 * Keeps value between margin and length - margin. With a margin of 20 and a length of 400, 5
 * becomes 20, 390 becomes 380, and 200 stays as it is.
 */
const within = (value: number, margin: number, length: number) => Math.min(Math.max(value, margin), length - margin);

/** The button lies over everything, and testers can drag it to another place. */
export function Reporter({componentId}: {componentId: string}) {
  const [place, setPlace] = useState({x: SCREEN._WIDTH - 140, y: 10});
  // The responder is created once and would otherwise see only the place of the first render. The
  // ref gives it the current one.
  const latest = useRef(place);
  latest.current = place;
  useOnMount(() => rootStore.featureFlagStore.setReporterComponentId(componentId));

  const [responder] = useState(() => {
    let start = place;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant() {
        // dx and dy count from the start of the gesture, so the place must be held from that
        // moment. Adding them to the moving place would count the same distance repeatedly.
        start = latest.current;
      },
      onPanResponderMove: (_, {dx, dy}) =>
        setPlace({x: within(start.x + dx, 20, SCREEN._WIDTH), y: within(start.y + dy, 10, SCREEN._HEIGHT)}),
      onPanResponderRelease(_, {dx, dy}) {
        // A shift of 2 and 3 is a distance of about 3.6 and counts as a tap, while 3 and 3 give
        // about 4.2 and count as a drag.
        if (Math.hypot(dx, dy) < TREMOR) void TestFairyController.reportAnIssue();
      },
    });
  });

  return (
    <View style={styles.screen}>
      <View
        accessibilityRole="button"
        accessibilityLabel="Report issue"
        {...responder.panHandlers}
        style={[styles.circle, {left: place.x, top: place.y}]}
      >
        <PaperText style={styles.text}>{'Report\nIssue'}</PaperText>
      </View>
    </View>
  );
}

/**
 * With box-none, the full-size layer takes no touches itself, so what lies below stays usable
 * around the circle.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, zIndex: 1000, pointerEvents: 'box-none'},
  circle: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: Colors.BLUE._FOUR,
  },
  text: {fontSize: 12, lineHeight: 15, textAlign: 'center', color: Colors.WHITE._ONE},
});
