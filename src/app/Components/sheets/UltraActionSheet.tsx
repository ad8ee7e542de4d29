import {type ComponentProps, type ComponentRef, type ComponentType, type ReactNode, useRef} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {BottomSheet, SheetFlatList, SheetScrollView, SheetSectionList} from '@/platform/bottomSheet';
import {MOVE_MS, type SnapPoint} from '@/platform/bottomSheet/types';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {ShowSheetEnd} from '@/src/app/Components/sheets/Expandable';
import type {ActionSheetRef} from '@/src/app/Components/sheets/useUltraActionSheet';
import {useUltraActionSheetViewController} from '@/src/app/Components/sheets/useUltraActionSheetViewController';

type TapsWithKeyboard = ComponentProps<typeof SheetScrollView>['keyboardShouldPersistTaps'];

export interface UltraActionSheetProps {
  actionSheetRef: ActionSheetRef;
  onClose?(): void;
  /** By default, the sheet is as high as its content. */
  height?: number;
  /** The height with which the sheet opens, if the member can pull it up further. */
  initialHeight?: number;
  fullScreenAllowed?: boolean;
  /** Replaces the snap points that are calculated from the heights. */
  snapPoints?: SnapPoint[];
  /** The snap point with which the sheet starts, or -1 if it starts closed. */
  index?: number;
  onStateChange?(index: number): void;
  withOverlay?: boolean;
  backdropComponent?: ComponentType;
  backdropPressBehavior?: string;
  withHandle?: boolean;
  enablePanDownToClose?: boolean;
  HeaderComponent?: ReactNode;
  // biome-ignore lint/suspicious/noExplicitAny: the rows of a list in a sheet can have any type
  flatListProps?: ComponentProps<typeof SheetFlatList<any>>;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  sectionListProps?: ComponentProps<typeof SheetSectionList<any>>;
  children?: ReactNode;
  useScrollView?: boolean;
  /** Whether the content scrolls. */
  panGestureEnabled?: boolean;
  /** By default, buttons work while the keyboard is open, and any other tap closes the keyboard. */
  keyboardShouldPersistTaps?: TapsWithKeyboard;
  /** The children contain their own scrolling list. */
  isUsingExternalList?: boolean;
  /** The style of the content, if the sheet has no `height`. */
  childrenStyle?: StyleProp<ViewStyle>;
  modalStyle?: StyleProp<ViewStyle>;
  footerComponent?: ComponentType;
  accessibilityLabel?: string;
}

/** The bottom sheet on which all sheets of the app are based. */
export function UltraActionSheet(props: UltraActionSheetProps) {
  const {
    withOverlay = true,
    backdropComponent = withOverlay ? Dimming : undefined,
    backdropPressBehavior = 'close',
    withHandle = true,
    enablePanDownToClose = true,
    onClose,
    index,
    childrenStyle,
    modalStyle,
    footerComponent,
    accessibilityLabel,
  } = props;
  const {sheetRef, snapPoints, isMeasured, canPanContent, onChange} = useUltraActionSheetViewController(props);

  return (
    <View style={[StyleSheet.absoluteFill, styles.frame]}>
      <BottomSheet
        ref={sheetRef}
        snapPoints={snapPoints}
        index={index}
        canPanDownToClose={enablePanDownToClose}
        canPanContent={canPanContent}
        handle={withHandle ? <View style={styles.handle} /> : null}
        Backdrop={backdropComponent}
        backdropPressBehavior={backdropPressBehavior}
        Footer={footerComponent}
        style={[styles.sheet, modalStyle]}
        accessibilityLabel={accessibilityLabel}
        onChange={onChange}
        onClose={onClose}
      >
        <View style={[styles.content, isMeasured ? childrenStyle : styles.fixed]}>
          <SheetContent {...props} snapPoints={snapPoints} />
        </View>
      </BottomSheet>
    </View>
  );
}

/** The time after which a sheet whose content has grown has its new height. */
const GROWTH_MS = MOVE_MS + 100;

function SheetContent({
  actionSheetRef,
  snapPoints = [],
  HeaderComponent,
  flatListProps,
  sectionListProps,
  children,
  useScrollView = true,
  panGestureEnabled = true,
  keyboardShouldPersistTaps = 'handled',
}: UltraActionSheetProps) {
  const scrolling = {scrollEnabled: panGestureEnabled, keyboardShouldPersistTaps};
  const hasList = !!flatListProps || !!sectionListProps;
  const scroller = useRef<ComponentRef<typeof SheetScrollView>>(null);
  const showEnd = useLatestCallback(() => {
    const {sheetStateIndex = 0, expand} = actionSheetRef.current ?? {};
    if (sheetStateIndex < snapPoints.length - 1) expand?.();
    setTimeout(() => scroller.current?.scrollToEnd(), GROWTH_MS);
  });

  return (
    <ShowSheetEnd value={showEnd}>
      {HeaderComponent}
      {flatListProps ? <SheetFlatList {...flatListProps} {...scrolling} /> : null}
      {sectionListProps ? <SheetSectionList {...sectionListProps} {...scrolling} /> : null}
      {hasList || !useScrollView ? (
        children
      ) : (
        <SheetScrollView ref={scroller} {...scrolling}>
          {children}
        </SheetScrollView>
      )}
    </ShowSheetEnd>
  );
}

const Dimming = () => <View style={[StyleSheet.absoluteFill, styles.dimming]} />;

const styles = StyleSheet.create({
  frame: {zIndex: 3, pointerEvents: 'box-none'},
  sheet: {
    backgroundColor: Colors.WHITE._ONE,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    boxShadow: '0 -4px 25px rgba(0, 0, 0, 0.3)',
  },
  handle: {
    alignSelf: 'center',
    width: 30,
    height: 4,
    marginTop: 10,
    marginBottom: 14,
    borderRadius: 4,
    backgroundColor: Colors.GREY._FOUR,
  },
  content: {flexShrink: 1},
  fixed: {flex: 1},
  dimming: {backgroundColor: Colors.BLACK._ONE_OPACITY_2},
});
