/*
 * Adds a standard header with a title and optional buttons to an `UltraActionSheet`. Other props
 * are spread after the defaults and can replace them, except `keyboardShouldPersistTaps`, which is
 * set last.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {UltraActionSheet, type UltraActionSheetProps} from '@/src/app/Components/sheets/UltraActionSheet';
import {PagesHeader} from '@/src/app/Components/texts/PagesHeader';

interface PagesActionSheetProps extends UltraActionSheetProps {
  title?: string;
  headerRightButtons?: ReactNode;
}

/**
 * Used only if there is a list. The caller's `flatListProps` are spread over these, so a
 * `ListFooterComponent` of its own also removes the space below the last row.
 */
const listDefaults = {
  ListFooterComponent: <View style={{height: SCREEN._IS_IPHONE_X ? 34 : 14}} />,
  showsVerticalScrollIndicator: false,
};

/** If it has both a list and other content, the list scrolls above the other content. */
export const PagesActionSheet = ({title, headerRightButtons, flatListProps, ...props}: PagesActionSheetProps) => (
  <UltraActionSheet
    isUsingExternalList
    accessibilityLabel={title}
    HeaderComponent={<PagesHeader rightButtons={headerRightButtons}>{title}</PagesHeader>}
    flatListProps={flatListProps && {...listDefaults, ...flatListProps}}
    {...props}
    keyboardShouldPersistTaps="always"
  />
);
