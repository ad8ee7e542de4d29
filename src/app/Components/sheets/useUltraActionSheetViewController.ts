import {useImperativeHandle, useRef, useState} from 'react';
import type {BottomSheetHandle} from '@/platform/bottomSheet/types';
import {IS_ANDROID} from '@/platform/device';
import {useOccupyBottomEdge} from '@/src/app/Components/notices/bottomEdge';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {snapPointsOf} from '@/src/app/Components/sheets/snapPointsOf';
import type {UltraActionSheetProps} from '@/src/app/Components/sheets/UltraActionSheet';

export function useUltraActionSheetViewController(props: UltraActionSheetProps) {
  const {actionSheetRef, height, snapPoints, flatListProps, sectionListProps, isUsingExternalList} = props;
  const sheetRef = useRef<BottomSheetHandle>(null);
  const latest = useRef(props);
  latest.current = props;
  useOccupyBottomEdge();

  useImperativeHandle(
    actionSheetRef,
    () => ({
      snapToIndex: index => sheetRef.current?.snapToIndex(index),
      expand: () => sheetRef.current?.expand(),
      collapse: () => sheetRef.current?.collapse(),
      close: () => sheetRef.current?.close(),
    }),
    [],
  );

  // Created only once, so that the sheet doesn't change when its screen renders again.
  const [onChange] = useState(() => (index: number) => {
    latest.current.onStateChange?.(index);
    if (actionSheetRef.current) actionSheetRef.current.sheetStateIndex = index;
  });

  // Called after the screen's own handler, which was added later, and only if that returned false. If the member may
  // not close the sheet, the press does nothing.
  useAndroidBackButton(() => {
    const {enablePanDownToClose = true, backdropPressBehavior = 'close'} = latest.current;
    if (actionSheetRef.current?.sheetStateIndex === -1) return false;
    if (enablePanDownToClose || backdropPressBehavior === 'close') sheetRef.current?.close();
    return true;
  });

  const scrollsItself = !!flatListProps || !!sectionListProps || isUsingExternalList || props.useScrollView === false;
  return {
    sheetRef,
    snapPoints: snapPoints ?? snapPointsOf(props),
    isMeasured: !height,
    canPanContent: !IS_ANDROID || !scrollsItself,
    onChange,
  };
}
