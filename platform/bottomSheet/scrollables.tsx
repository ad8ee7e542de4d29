import type {BottomSheetFlatList, BottomSheetScrollView, BottomSheetSectionList} from '@gorhom/bottom-sheet';
import {createBottomSheetScrollableComponent, SCROLLABLE_TYPE} from '@gorhom/bottom-sheet';
import type {ComponentType} from 'react';
import {FlatList, type ScrollViewProps, SectionList} from 'react-native';
import Animated from 'react-native-reanimated';

/**
 * The package takes the height of what scrolls for that of the whole content, and would cut off what stands around it.
 * The sheet measures the whole itself.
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
