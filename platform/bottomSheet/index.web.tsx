import {useEffect, useImperativeHandle, useLayoutEffect, useRef} from 'react';
import {FlatList, Pressable, ScrollView, SectionList, StyleSheet, View} from 'react-native';
import {subscribeToKeyboard} from '../keyboard';
import {followFinger} from './followFinger';
import {SheetMotion} from './SheetMotion';
import {takeFocus} from './takeFocus';
import {type BottomSheetProps, CONTENT} from './types';

export const SheetScrollView = ScrollView;
export const SheetFlatList = FlatList;
export const SheetSectionList = SectionList;

export function BottomSheet(props: BottomSheetProps) {
  const {ref, index = 0, handle, Backdrop, backdropPressBehavior, Footer, style, accessibilityLabel, children} = props;
  const sheet = useRef<View>(null);
  const backdrop = useRef<View>(null);
  const footer = useRef<View>(null);
  const motion = useRef<SheetMotion>(undefined);
  const latest = useRef(props);
  latest.current = props;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet is set up once, when it mounts
  useLayoutEffect(() => {
    const element = sheet.current as unknown as HTMLElement;
    const sheetMotion = new SheetMotion(element, backdrop.current as HTMLElement | null, () => ({
      snapPoints: latest.current.snapPoints,
      canClose: latest.current.canPanDownToClose,
      footer: footer.current as HTMLElement | null,
      onRest: restIndex => {
        latest.current.onChange(restIndex);
        if (restIndex < 0) latest.current.onClose?.();
      },
    }));
    motion.current = sheetMotion;
    if (!accessibilityLabel) element.ariaLabel = element.querySelector('[role=heading]')?.textContent || 'Options';
    if (index >= 0) sheetMotion.moveTo(index);
    const giveFocusBack = takeFocus(element);

    const endDrags = followFinger(element, sheetMotion, () => latest.current.canPanContent);
    const endGrowth = followContent(element, sheetMotion, () => latest.current);
    return () => {
      sheetMotion.stop();
      giveFocusBack();
      endDrags();
      endGrowth();
    };
  }, []);

  const hasFooter = !!Footer;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet's height depends on whether there is a footer
  useLayoutEffect(() => motion.current?.fit(), [hasFooter]);

  // When the keyboard closes, a sheet at a higher snap point returns to the lowest one. A closed sheet must stay
  // closed.
  useEffect(
    () =>
      subscribeToKeyboard(({name}) => {
        if (name === 'keyboardDidHide' && motion.current && motion.current.index > 0) motion.current.moveTo(0);
      }),
    [],
  );

  useImperativeHandle(ref, () => ({
    snapToIndex: place => motion.current?.moveTo(place),
    expand: () => motion.current?.moveTo(latest.current.snapPoints.length - 1),
    collapse: () => motion.current?.moveTo(0),
    close: () => motion.current?.moveTo(-1),
  }));

  return (
    <View style={[StyleSheet.absoluteFill, styles.screen]}>
      {Backdrop ? (
        <View ref={backdrop} style={[StyleSheet.absoluteFill, styles.backdrop]}>
          <Backdrop />
          {backdropPressBehavior === 'close' ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Close"
              onPress={() => motion.current?.moveTo(-1)}
              style={StyleSheet.absoluteFill}
            />
          ) : null}
        </View>
      ) : null}
      <View ref={sheet} role="dialog" tabIndex={-1} aria-label={accessibilityLabel} style={[styles.sheet, style]}>
        <View testID="sheet.handle" style={styles.handle}>
          {handle}
        </View>
        {children}
        {Footer ? (
          <View ref={footer}>
            <Footer />
          </View>
        ) : null}
        <View style={[style, styles.below]} />
      </View>
    </View>
  );
}

/** Animates the sheet when its content changes the height, but not when the screen's height changes. */
function followContent(element: HTMLElement, motion: SheetMotion, props: () => BottomSheetProps) {
  const screen = element.parentElement as HTMLElement;
  let height = 0;
  let screenHeight = 0;
  const observer = new ResizeObserver(() => {
    const difference = element.offsetHeight - height;
    const isOwn = screenHeight === screen.clientHeight;
    const isAtRest = height && !motion.isMoving && props().snapPoints[motion.index] === CONTENT;
    if (isAtRest && isOwn && Math.abs(difference) > 1) motion.follow(difference);
    height = element.offsetHeight;
    screenHeight = screen.clientHeight;
  });
  observer.observe(element);
  return () => observer.disconnect();
}

const styles = StyleSheet.create({
  // With `hidden`, the browser scrolls this view when a field in the sheet gets the focus. With `clip` it can't.
  screen: {overflow: 'clip' as 'hidden', pointerEvents: 'box-none'},
  backdrop: {opacity: 0},
  sheet: {position: 'absolute', left: 0, right: 0, bottom: 0, maxHeight: '100%', visibility: 'hidden', outlineWidth: 0},
  handle: {touchAction: 'none'},
  // Fills the gap below the sheet while a finger pulls it above its highest snap point.
  below: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: '100%',
    height: 400,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    boxShadow: 'none',
  },
});
