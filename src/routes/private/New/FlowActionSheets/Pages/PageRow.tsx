/*
 * Draws the pieces of the page list: a row for each page, the button that adds a page, and the
 * footer button for the navigation bar. They hold no state: what is selected comes in as a prop,
 * and presses go out through callbacks. The styles are shared so that the rows and the add button
 * line up.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import type {ReportedPage} from '@/bridge/PageReports';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {InvalidMarkIcon} from '../Controls/InvalidMarkIcon';
import {PageThumbnail} from './PageThumbnail';

interface RowItemProps {
  page: ReportedPage;
  isSelected: boolean;
  onPress(): void;
  onPressMenu(): void;
}

/**
 * The page and its menu are two Pressables side by side, so that pressing the dots doesn't also
 * select the page. The selected tint is on the outer View and covers both, while the pressed tint
 * covers only the page part. A page without isValid counts as valid. Spaces in the title become
 * dots in the test id: “Page 2” ends in “.Page.2”.
 */
export const RowItem = ({page: {title, isValid = true}, isSelected, onPress, onPressMenu}: RowItemProps) => (
  <View style={[styles.row, isSelected && styles.tinted]}>
    <Pressable
      accessibilityRole="button"
      {...selectedState(isSelected)}
      onPress={onPress}
      style={({pressed}) => [styles.page, pressed && styles.tinted]}
    >
      <PageThumbnail />
      <PaperText numberOfLines={1} style={[Typography.body18, styles.title]}>
        {title}
      </PaperText>
      <InvalidMarkIcon isValid={isValid} />
    </Pressable>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Options for ${title}`}
      onPress={onPressMenu}
      style={({pressed}) => [styles.menu, pressed && styles.pressed]}
      testID={`${TestIds.FLOW.BUILDER._PAGE_THREE_DOTS}.${title.replaceAll(' ', '.')}`}
    >
      <Icon name="dots" color={Colors.GREY._TWO} />
    </Pressable>
  </View>
);

/**
 * Lines up with the rows above it: the plus box is 52 wide with a margin of 1 on both sides, which
 * makes the 54 of PageThumbnail, and the padding and gap come from the same line style.
 */
export const AddPageButton = ({onPress}: {onPress(): void}) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={({pressed}) => [styles.add, pressed && styles.tinted]}>
    <View style={styles.plus}>
      <Icon name="plus" color={Colors.GREY._TWO} />
    </View>
    <PaperText style={[Typography.body18, {color: Colors.GREY._TWO}]}>Add page</PaperText>
  </Pressable>
);

/** A button that opens the explanation of the file's navigation bar. */
export const EditNavigation = ({item, onPress}: {item: ReportedPage; onPress(): void}) => (
  <View style={styles.footer}>
    <QNActionButton
      theme="tertiary"
      size="large"
      isCapitalized={false}
      numberOfLines={1}
      text={`Edit navigation for ${item.title}`}
      customContainerStyle={styles.navigation}
      customTextStyle={styles.shrinking}
      CustomLeftElement={<Icon name="navigation" />}
      testID={TestIds.FLOW.BUILDER.EDIT_NAVIGATION}
      onPress={onPress}
    />
  </View>
);

/**
 * Shared by the page part of a row and by the add button. Without “as const”, 'row' and 'center'
 * would widen to string and no longer fit the style types.
 */
const line = {flexDirection: 'row', alignItems: 'center', gap: 16, height: 64, paddingLeft: 14} as const;

/**
 * The page part has flex: 1 and so takes the width that the 52 of the menu leaves. The menu
 * repeats the height of 64 from the line style, so change both together.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  tinted: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  page: {flex: 1, ...line, paddingRight: 8},
  add: line,
  title: {flex: 1},
  menu: {width: 52, height: 64, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  plus: {
    width: 52,
    height: 34,
    marginHorizontal: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: Colors.GREY._ONE,
  },
  navigation: {paddingHorizontal: 14},
  shrinking: {flexShrink: 1},
  footer: {
    paddingBottom: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
});
