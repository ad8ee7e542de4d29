import type {BottomSheetFlatList, BottomSheetScrollView, BottomSheetSectionList} from '@gorhom/bottom-sheet';
import {createBottomSheetScrollableComponent, SCROLLABLE_TYPE} from '@gorhom/bottom-sheet';
import type {ComponentType} from 'react';
import {FlatList, type ScrollViewProps, SectionList} from 'react-native';
import Animated from 'react-native-reanimated';

/**
 * The package would use the height of the scroll view's content as the height of the whole sheet, and cut off
 * everything around the scroll view. Without `onContentSizeChange`, the sheet measures its whole content.
 */
function unmeasured(type: SCROLLABLE_TYPE, Scrollable: ComponentType<never>) {
  const Moved = Scrollable as ComponentType<object>;
  return createBottomSheetScrollableComponent(type, ({onContentSizeChange: _, ...props}: ScrollViewProps) => (
    <Moved {...props} />
  )) as unknown;
}

export const SheetScrollView = unmeasured(
  SCROLLABLE_TYPE.SCROLLVIEW,
  Animated.ScrollView,
) as typeof BottomSheetScrollView;
export const SheetFlatList = unmeasured(
  SCROLLABLE_TYPE.FLATLIST,
  Animated.createAnimatedComponent(FlatList),
) as typeof BottomSheetFlatList;
export const SheetSectionList = unmeasured(
  SCROLLABLE_TYPE.SECTIONLIST,
  Animated.createAnimatedComponent(SectionList),
) as typeof BottomSheetSectionList;
