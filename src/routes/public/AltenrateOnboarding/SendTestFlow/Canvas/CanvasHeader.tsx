/*
 * Draws the top of a mock document: a call to action in the brand color, then the logo beside the
 * company, name and email. Both kinds of document spread their sender data into it and differ only
 * in the text of the call to action.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Picture} from '@/platform/picture';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {inkOn} from './inkOn';
import type {MockDocument} from './mockDocument';

/**
 * Sizes the picture and the box around it alike, so the layout stays the same with or without a
 * logo.
 */
const LOGO = 48;

/**
 * Services are left out because each document draws them in its own way.
 */
type CanvasHeaderProps = Omit<MockDocument, 'services'> & {CTAText: string};

/**
 * An empty brandLogo is falsy, so an icon on a grey box takes the place of the picture. The call
 * to action is a plain View and can't be pressed.
 */
export const CanvasHeader = ({CTAText, brandColor, brandLogo, companyName, fullName, email}: CanvasHeaderProps) => (
  <View style={styles.header}>
    <View style={[styles.action, {backgroundColor: brandColor}]}>
      <PaperText style={[styles.actionText, {color: inkOn(brandColor)}]}>{CTAText}</PaperText>
    </View>
    <View style={styles.sender}>
      <View style={styles.logo}>
        {brandLogo ? (
          <Picture source={brandLogo} width={LOGO} height={LOGO} borderRadius={4} />
        ) : (
          <Icon name="image" color={Colors.GREY._THREE} />
        )}
      </View>
      <View style={styles.names}>
        <PaperText numberOfLines={1} style={Typography.title14}>
          {companyName}
        </PaperText>
        <PaperText numberOfLines={1} style={styles.name}>
          {`${fullName} | ${email}`}
        </PaperText>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: {paddingTop: 10, gap: 6},
  action: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 65,
    height: 24,
    borderRadius: 2,
    boxShadow: '0 1px 3px rgba(0, 18, 71, 0.16)',
  },
  actionText: {...Typography.emphasis10, fontWeight: 'bold'},
  sender: {flexDirection: 'row', alignItems: 'center', gap: 12},
  logo: {
    width: LOGO,
    height: LOGO,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.GREY._ONE,
  },
  names: {flex: 1, gap: 4},
  name: {...Typography.caption12, color: Colors.GREY._TWO},
});
