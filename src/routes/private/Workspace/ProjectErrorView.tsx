/*
 * Fills the page area with an illustration, a message and a reload button when a project can't be
 * shown. Reloading itself is left to the caller.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {HEADER_HEIGHT} from './Pager/headerHeights';

export const LOAD_PROBLEM = 'Hmm... There was a problem loading this project.';

export const ProjectErrorView = ({onReload}: {onReload(): void}) => (
  <View style={styles.page}>
    <SvgImage source={unplugged} width={220} height={168} />
    <PaperText style={[Typography.body20, styles.text]}>{LOAD_PROBLEM}</PaperText>
    <QNActionButton theme="secondary" size="large" text="RELOAD PROJECT" onPress={onReload} />
  </View>
);

/**
 * The header lies over the page with an absolute position, so the top padding of its full height
 * keeps the centred content clear of it.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingTop: HEADER_HEIGHT,
    paddingHorizontal: 50,
    backgroundColor: Colors.WHITE._ONE,
  },
  text: {textAlign: 'center'},
});
