/*
 * Draws a mock contract: the header, paragraphs of grey lines, the services with their prices, and
 * a signature made from the member's name. Everything comes from the document passed in and no
 * state is kept here, so a new name, color or price shows with the next render. On short screens
 * the terms are left out to make room.
 */
import {StyleSheet, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import signHere from '@/src/assets/illustrations/sign-here.svg';
import {Bars} from './Bars';
import {CanvasHeader} from './CanvasHeader';
import {isShort} from './isShort';
import type {MockDocument} from './mockDocument';
import {SMAFContainer} from './SMAFContainer';

/**
 * Takes the services out of the document, because the header's props don't include them, and
 * spreads the rest into it. An empty price shows as '$0'. The signature is hidden from screen
 * readers, since the header already gives the same name as text.
 */
export const ContractCanvas = ({services, ...sender}: MockDocument) => (
  <SMAFContainer>
    <View style={styles.page}>
      <CanvasHeader CTAText="SIGN" {...sender} />
      <Paragraph title="CONTRACT" lines={['100%', '67%']} />
      {!isShort && <Paragraph title="TERMS" lines={['100%', '100%', '100%', '67%']} />}
      <View style={styles.services}>
        {services.map(({displayName, price}, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a service has no id, and never changes its place
          <View key={index} style={styles.service}>
            <Icon name="services" size={16} color={Colors.GREY._FOUR} />
            <PaperText numberOfLines={1} style={styles.serviceName}>
              {`${displayName}:`}
            </PaperText>
            <PaperText style={styles.servicePrice}>{price || '$0'}</PaperText>
          </View>
        ))}
      </View>
      <View style={styles.signing}>
        <View style={styles.signature}>
          <PaperText aria-hidden numberOfLines={1} style={styles.written}>
            {sender.fullName}
          </PaperText>
        </View>
        <SvgImage source={signHere} width={44} height={22} />
      </View>
    </View>
  </SMAFContainer>
);

/**
 * The widths are shares of the paragraph's own width: ['100%', '67%'] gives a full line and a
 * shorter one, like the end of a real paragraph.
 */
const Paragraph = ({title, lines}: {title: string; lines: `${number}%`[]}) => (
  <View style={styles.paragraph}>
    <PaperText style={styles.label}>{title}</PaperText>
    <Bars widths={lines} />
  </View>
);

/**
 * The page spreads its blocks over the full height, so the gaps grow when the terms are missing.
 * In a service's row only the name can shrink, so a long name is cut off while the price stays
 * whole.
 */
const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'space-between', paddingHorizontal: 16, paddingBottom: 14},
  paragraph: {gap: 6},
  label: {...Typography.emphasis12, fontWeight: '500'},
  services: {gap: 8},
  service: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 3,
    backgroundColor: Colors.WHITE._THREE,
  },
  serviceName: {...Typography.caption10, flexShrink: 1, marginLeft: 6, color: Colors.GREY._TWO},
  servicePrice: {...Typography.emphasis10, marginLeft: 3, color: Colors.GREY._TWO},
  signing: {flexDirection: 'row', alignItems: 'flex-end', gap: 16},
  signature: {
    width: 113,
    height: 22,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderBottomWidth: 0.5,
    borderColor: Colors.BLACK._TWO,
    backgroundColor: Colors.WHITE._THREE,
  },
  written: {fontFamily: FONTS._ALLURA, fontSize: 20, lineHeight: 24, paddingHorizontal: 8},
});
