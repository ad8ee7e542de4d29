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

  // Once for the life of the sheet, so that a redraw never disturbs it.
  const [onChange] = useState(() => (index: number) => {
    latest.current.onStateChange?.(index);
    if (actionSheetRef.current) actionSheetRef.current.sheetStateIndex = index;
  });

  // Asked after the screen's own hook, which is the newer subscriber. A sheet that must stay swallows the press.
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
