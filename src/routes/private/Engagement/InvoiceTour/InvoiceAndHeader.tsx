/*
 * Draws a long invoice behind the tour sheet, glides it to the section of the current step and
 * fades in a veil over the rest. `step` drives both: it picks the vertical offset from `OFFSETS`
 * and the visible image from `VEILS`. The fixed header lies over the invoice and closes the tour,
 * while `isLeaving` fades the whole page out.
 */
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {AnimatedView} from '@/platform/animation';
import {GlidingView} from '@/platform/animation/GlidingView';
import {IS_ANDROID} from '@/platform/device';
import {SvgImage} from '@/platform/svg';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import billTo from '@/src/assets/illustrations/invoice-tour-bill-to.svg';
import generic from '@/src/assets/illustrations/invoice-tour-generic.svg';
import paymentSchedule from '@/src/assets/illustrations/invoice-tour-payment-schedule.svg';
import serviceItem from '@/src/assets/illustrations/invoice-tour-service-item.svg';

/**
 * Negative values move the invoice up. At a width of 400, this step shifts it by 200, or by 240 on
 * Android, where the header is lower.
 */
const SERVICE_ITEM_OFFSET = IS_ANDROID ? -0.6 : -0.5;
/**
 * Steps 2, 3 and 4 share this offset, so the invoice stays still between them. At a width of 400
 * it is moved up by 1040, or by 1100 on Android.
 */
const PAYMENT_SCHEDULE_OFFSET = IS_ANDROID ? -2.75 : -2.6;

/** How far the invoice moves up in each step, as a fraction of its width. */
const OFFSETS = [0, SERVICE_ITEM_OFFSET, ...[2, 3, 4].map(() => PAYMENT_SCHEDULE_OFFSET), 0, 0];
/** Each of these images covers the whole invoice except for one section. */
const VEILS = [billTo, serviceItem, paymentSchedule];

interface InvoiceAndHeaderProps {
  /**
   * Counts from 0 and must have an entry in `OFFSETS`, which covers 0 to 6; beyond that the offset
   * would be NaN. `VEILS` is shorter on purpose of the display: from step 3 on no index matches,
   * so all veils fade out and the plain invoice shows.
   */
  step: number;
  isLeaving: boolean;
  closeTour(): void;
}

/** The invoice behind the sheet shows the section that the current step explains. */
export function InvoiceAndHeader({step, isLeaving, closeTour}: InvoiceAndHeaderProps) {
  // Limits the width in landscape. There, a wider invoice would be so high that the sheet hides the explained section.
  const width = Math.min(useWindowDimensions().width, SCREEN._WIDTH);
  // The same ratio sizes the plain invoice and its veils, so they line up exactly. A width of 400
  // gives a height of 2092.
  const height = width * 5.23;
  return (
    <AnimatedView animation={isLeaving ? 'fadeOut' : 'fadeIn'} duration={500} style={styles.page}>
      <GlidingView translateY={OFFSETS[step] * width} style={[styles.invoice, {width, height}]}>
        <SvgImage source={generic} width={width} height={height} />
        {VEILS.map((veil, index) => (
          <AnimatedView
            // biome-ignore lint/suspicious/noArrayIndexKey: the veils never change places
            key={index}
            animation={index === step ? 'fadeIn' : 'fadeOut'}
            duration={200}
            style={styles.veil}
          >
            <SvgImage source={veil} width={width} height={height} />
          </AnimatedView>
        ))}
      </GlidingView>
      <AnimatedView animation="slideInDown" duration={300} style={styles.header}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          testID={TestIds.FLOW.BUILDER.INVOICE.TOUR._CLOSE}
          onPress={closeTour}
          style={({pressed}) => [styles.close, pressed && styles.pressed]}
        >
          <Icon name="close" color={Colors.BLACK._TWO} />
        </Pressable>
        <PaperText accessibilityRole="header" style={[Typography.emphasis22, styles.title]}>
          Invoice tour
        </PaperText>
        <View style={styles.close} />
      </AnimatedView>
    </AnimatedView>
  );
}

/**
 * `page` clips the invoice, which is far taller than the screen. `close` is also used for an empty
 * view at the header's right end, which balances the button so that the title stays centred.
 */
const styles = StyleSheet.create({
  page: {...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: Colors.WHITE._ONE},
  invoice: {position: 'absolute', top: 0, alignSelf: 'center'},
  veil: {position: 'absolute', top: 0, left: 0},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: IS_ANDROID ? 70 : 100,
    paddingHorizontal: 6,
    backgroundColor: Colors.WHITE._ONE,
  },
  close: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  title: {flex: 1, textAlign: 'center', fontWeight: 'bold'},
});
