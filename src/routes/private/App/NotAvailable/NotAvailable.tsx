/*
 * Draws a picture beside a notice that the content can only be edited on a desktop, with an
 * optional header above. The header holds the title and a check button that calls `onDone`;
 * without `withHeader` neither is drawn, so passing the other two props alone has no effect. It
 * keeps no state and leaves any closing to its parent.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/desktop-only.svg';

interface NotAvailableProps {
  withHeader?: boolean;
  title?: string;
  onDone?(): void;
}

/** Replaces content that can only be changed in the web application. */
export const NotAvailable = ({withHeader, title, onDone}: NotAvailableProps) => (
  <View style={styles.view}>
    {withHeader ? (
      <View style={styles.header}>
        <PaperText accessibilityRole="header" numberOfLines={1} style={[Typography.title18, styles.title]}>
          {title}
        </PaperText>
        <Pressable accessibilityRole="button" accessibilityLabel="Done" onPress={onDone} style={styles.done}>
          <Icon name="check" color={Colors.BLUE._THREE} />
        </Pressable>
      </View>
    ) : null}
    <View style={styles.row}>
      <SvgImage source={picture} width={96} height={80} />
      <PaperText style={[Typography.body18, styles.text]}>
        This content is currently only editable on your desktop.
      </PaperText>
    </View>
  </View>
);

/**
 * The check button is 48 wide and sits 4 from the right edge, so it takes up 52. The header's
 * padding of 58 on both sides keeps a long title clear of it and still centred.
 */
const styles = StyleSheet.create({
  view: {paddingBottom: 24},
  header: {height: 48, justifyContent: 'center', paddingHorizontal: 58},
  title: {textAlign: 'center', fontWeight: '500'},
  done: {
    position: 'absolute',
    right: 4,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 14, paddingTop: 12},
  text: {flex: 1},
});
