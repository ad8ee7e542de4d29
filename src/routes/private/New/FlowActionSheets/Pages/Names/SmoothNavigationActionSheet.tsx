/*
 * Shows fixed content: a picture, a paragraph about the navigation bar and a tinted hint. It keeps
 * no state and sends nothing to the web page. Its parent opens it by rendering it, and passes
 * onClose to learn when it has gone.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import {Icon} from '@/src/app/Components/images/Icon';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import navigationBar from '@/src/assets/illustrations/navigation-bar.svg';

/** Explains what the navigation bar of a smart file is for, and where its design can be changed. */
export function SmoothNavigationActionSheet({onClose}: {onClose(): void}) {
  // Only the ref is taken from the hook, because no control in the body closes the sheet by code.
  // Leaving is left to PagesActionSheet, which gets onClose.
  const {actionSheetRef} = useUltraActionSheet();
  return (
    <PagesActionSheet actionSheetRef={actionSheetRef} title="Smooth navigation experience" onClose={onClose}>
      <View style={styles.body}>
        <SvgImage source={navigationBar} width={120} height={78} style={styles.picture} />
        <PaperText style={Typography.body16}>
          The Smart Files navigation bar helps guide your clients—it increases the number of files they complete. Learn
          about the navigation bar
        </PaperText>
        <View style={styles.hint}>
          <Icon name="star-16" color={Colors.BLUE._THREE} />
          <PaperText style={[Typography.body16, styles.hintText]}>
            You may design the look of your file navigation bar from your desktop computer
          </PaperText>
        </View>
      </View>
    </PagesActionSheet>
  );
}

/**
 * The bottom padding is 34 instead of 24 when _IS_IPHONE_X is set. In the hint row, flex: 1 makes
 * the text wrap in the width that the icon leaves, instead of running past the edge.
 */
const styles = StyleSheet.create({
  body: {paddingHorizontal: 14, paddingBottom: SCREEN._IS_IPHONE_X ? 34 : 24, gap: 20},
  picture: {alignSelf: 'center'},
  hint: {flexDirection: 'row', gap: 12, padding: 12, borderRadius: 6, backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  hintText: {flex: 1},
});
