/*
 * Gives the walkthrough pages their common layout: a headline above a square of side `R`, with a
 * phone picture that fills its width and the page's own pictures on top. Sizes are parts of `R`,
 * so an image scales as a whole. The bare import of `entrances` registers the named animations
 * before a page can render.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {WALKTHROUGH_IMAGE_RATIO as R} from '@/constants/AppConstants/WALKTHROUGH_IMAGE_RATIO';
import {Colors} from '@/constants/Colors';
import {AnimatedView} from '@/platform/animation';
import type {AnimationProps} from '@/platform/animation/types';
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import './entrances';

interface PictureProps extends AnimationProps {
  source: Shape;
  /** The width, as a part of the width of the whole image. */
  size: number;
  /**
   * Offsets within the square. Without it the picture stays in the top left corner, as the phone
   * does.
   */
  place?: ViewStyle;
}

/**
 * What remains of the props is the animation, which goes to the view around the image. Only the
 * width is set, so 0.5 means half the width of the square.
 */
export const Picture = ({source, size, place, ...movement}: PictureProps) => (
  <AnimatedView {...movement} style={[styles.picture, place]}>
    <SvgImage source={source} width={size * R} />
  </AnimatedView>
);

interface PageProps {
  headline: string;
  phone: Shape;
  children: ReactNode;
}

/**
 * The square is hidden from screen readers with one property for iOS and one for Android, so only
 * the headline is read out.
 */
export const Page = ({headline, phone, children}: PageProps) => (
  <View style={styles.page}>
    <AnimatedView animation="fadeIn">
      <PaperText accessibilityRole="header" style={styles.headline}>
        {headline}
      </PaperText>
    </AnimatedView>
    <View style={styles.square} accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
      <Picture source={phone} size={1} animation="fadeIn" />
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'space-evenly'},
  headline: {fontSize: 22, lineHeight: 30, fontWeight: '600', textAlign: 'center', color: Colors.BLACK._TWO},
  square: {width: R, height: R},
  picture: {position: 'absolute'},
});
