/*
 * Draws a sample of a branded client page inside a phone illustration. The top part carries a
 * button in the brand color, the bottom part a card with the logo, the company and the member's
 * name. All values come in as props, and the sizes of the phone and the card derive from the
 * screen width.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import phoneBottom from '@/src/assets/illustrations/phone-bottom.svg';
import phoneTop from '@/src/assets/illustrations/phone-top.svg';

const WIDTH = SCREEN._WIDTH;
/**
 * The heights of both illustrations follow from the width, so the drawing keeps its proportions.
 * At a width of 390 the top is about 91.5 high and the bottom about 153.
 */
const TOP = WIDTH / 4.261;
const BOTTOM = WIDTH / 2.551;

/**
 * All values are required, and an empty string stands for "none": no button color, no picture or
 * no text in place of the logo.
 */
interface BrandingShowcaseProps {
  backgroundColor: string;
  logoUri: string;
  backgroundLogoText: string;
  company: string;
  fullName: string;
}

/**
 * The logo and its background text are tested separately, so either can appear without the other.
 * The grey box depends on the logo address alone: it fills the space when there is no picture and
 * never shows behind one. The three bars under the names are placeholders for lines of text.
 */
export const BrandingShowcaseView = ({
  backgroundColor,
  logoUri,
  backgroundLogoText,
  company,
  fullName,
}: BrandingShowcaseProps) => (
  <View style={styles.phone}>
    <View style={styles.top}>
      <SvgImage source={phoneTop} width={WIDTH} height={TOP} />
      <View style={[styles.button, {backgroundColor: backgroundColor || undefined}]}>
        <PaperText style={styles.buttonText}>BUTTON</PaperText>
      </View>
    </View>
    <View style={styles.bottom}>
      <SvgImage source={phoneBottom} width={WIDTH} height={BOTTOM} />
      <View style={styles.card}>
        <View style={styles.row}>
          <View style={[styles.logo, !logoUri && styles.noLogo]}>
            {logoUri ? <Image source={logoUri} contentFit="contain" style={styles.picture} /> : null}
            {backgroundLogoText ? <PaperText style={styles.logoText}>{backgroundLogoText}</PaperText> : null}
          </View>
          <View style={styles.names}>
            <PaperText numberOfLines={2} style={[Typography.emphasis16, styles.grey]}>
              {company}
            </PaperText>
            <PaperText numberOfLines={2} style={Typography.caption12}>
              {fullName}
            </PaperText>
          </View>
        </View>
        {[72, 227, 227].map((width, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: three lines that never change
          <View key={index} style={[styles.bar, {width}]} />
        ))}
      </View>
    </View>
  </View>
);

/**
 * The card is centered by its numbers: 0.172 on the left plus 0.656 of width leaves 0.172 on the
 * right. The bars are limited to 92% of the card, which matters on narrow screens: at a width of
 * 360 the card is about 236 wide, so a bar of 227 shrinks to about 217.
 */
const styles = StyleSheet.create({
  phone: {alignSelf: 'center'},
  top: {width: WIDTH, height: TOP},
  button: {
    position: 'absolute',
    right: 60,
    bottom: 6,
    width: 88,
    height: 36,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: {...Typography.buttonBold14, color: Colors.WHITE._ONE},
  bottom: {width: WIDTH, height: BOTTOM},
  card: {position: 'absolute', top: 14, left: WIDTH * 0.172, width: WIDTH * 0.656, backgroundColor: Colors.WHITE._ONE},
  row: {flexDirection: 'row', gap: 10, marginTop: 10, marginLeft: 10, marginBottom: 6},
  logo: {width: 60, height: 60, alignItems: 'center', justifyContent: 'center'},
  picture: {width: 60, height: 60},
  noLogo: {backgroundColor: Colors.GREY._ONE},
  logoText: {...Typography.emphasis12, textAlign: 'center', color: Colors.GREY._THREE},
  names: {flexShrink: 1, height: 60, paddingRight: 10},
  grey: {color: Colors.GREY._THREE},
  bar: {height: 4, marginTop: 4, marginLeft: 10, maxWidth: '92%', backgroundColor: Colors.GREY._ONE},
});
