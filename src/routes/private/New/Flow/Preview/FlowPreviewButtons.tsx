/*
 * Switches the previewed web page between its mobile and desktop widths. A tap flips the local
 * `isDesktop` state and sends the matching command to the page; the same state colours the tabs
 * and moves the underline. No message from the page is read here, so the state starts at mobile
 * and follows the taps alone.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {FlowPreviewActions} from '@/bridge/FlowPreviewActions';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {GlidingView} from '@/platform/animation/GlidingView';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const {_PREVIEW_FLOW_MOBILE_BUTTON, _PREVIEW_FLOW_DESKTOP_BUTTON} = TestIds.FLOW.BUILDER;

/**
 * The order matters: the row counts index 1 as desktop, and the underline moves to the right half
 * for it.
 */
const MODES = [
  {name: 'MOBILE', icon: 'phone', testID: _PREVIEW_FLOW_MOBILE_BUTTON},
  {name: 'DESKTOP', icon: 'desktop', testID: _PREVIEW_FLOW_DESKTOP_BUTTON},
];

/** A tap on either tab switches to the other width. */
export function FlowPreviewButtons({selectedColor = Colors.BLUE._THREE}: {selectedColor?: string}) {
  // In a window 400 wide the underline glides between 0 and 200, which fits its width of 50%.
  const {width} = useWindowDimensions();
  const [isDesktop, setDesktop] = useState(false);
  const onTabPressed = () => {
    setDesktop(!isDesktop);
    // `isDesktop` still holds the value from before the tap, so true means that the page goes from
    // desktop to mobile.
    injectJavaScript(isDesktop ? FlowPreviewActions.showMobile() : FlowPreviewActions.showDesktop());
  };
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {MODES.map(({name, icon, testID}, index) => {
        // With mobile shown, index 0 gives false === false, selected, and index 1 gives false ===
        // true, not selected.
        const isSelected = isDesktop === (index === 1);
        return (
          <Pressable
            key={name}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={onTabPressed}
            style={({pressed}) => [styles.tab, pressed && styles.pressed]}
            testID={testID}
          >
            <Icon name={icon} color={isSelected ? selectedColor : Colors.GREY._THREE} />
            <PaperText style={Typography.body14}>{name}</PaperText>
          </Pressable>
        );
      })}
      <GlidingView
        translateX={isDesktop ? width / 2 : 0}
        style={[styles.underline, {backgroundColor: selectedColor}]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', backgroundColor: Colors.WHITE._ONE},
  tab: {flex: 1, height: 52, flexDirection: 'row', gap: 5, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  underline: {position: 'absolute', left: 0, bottom: 0, width: '50%', height: 2},
});
