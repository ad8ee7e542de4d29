import {Image} from 'expo-image';
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {FollowingView} from '@/platform/scrollOffset';
import type {ScrollOffset} from '@/platform/scrollOffset/types';
import {PhotoOverlay} from '@/src/app/Components/images/PhotoOverlay';
import {QNText} from '@/src/app/Components/texts/QNText';
import {HEADER_HEIGHT} from './headerHeights';

export interface ProjectCover {
  /** A small and blurred version of the cover, which is shown until the full one has loaded. */
  backgroundImageDynamic?: string;
  backgroundImageDynamicFull?: string;
  backgroundColor?: string;
  /** How often the project has loaded. Each time, a cover that has failed to load is requested again. */
  loads: number;
}

interface ParallaxBackgroundProps extends ProjectCover {
  /** The scroll position of the visible page. */
  offset: ScrollOffset;
  /** How far the page has to be scrolled until the header has collapsed. */
  distance: number;
  title?: string;
  subtitle?: string;
  children: ReactNode;
}

const IMAGE_HEIGHT = 330;

/** The header collapses by moving up, which is faster than a new layout with a smaller height. */
export function ParallaxBackground({offset, distance, title, subtitle, children, ...cover}: ParallaxBackgroundProps) {
  const {backgroundImageDynamic, backgroundImageDynamicFull, backgroundColor, loads} = cover;
  const [failedIn, setFailedIn] = useState<number>();

  return (
    <FollowingView
      offset={offset}
      translateY={[
        [0, distance],
        [0, -distance],
      ]}
      style={[styles.header, {backgroundColor}]}
    >
      {backgroundImageDynamicFull && failedIn !== loads ? (
        <View style={[StyleSheet.absoluteFill, styles.frame]}>
          <FollowingView
            aria-hidden
            offset={offset}
            translateY={[
              [0, distance / 2, distance],
              [0, 0, distance / 3],
            ]}
            style={styles.cover}
          >
            <Image
              source={backgroundImageDynamicFull}
              placeholder={backgroundImageDynamic}
              placeholderContentFit="cover"
              contentFit="cover"
              transition={300}
              accessibilityLabel=""
              onError={() => setFailedIn(loads)}
              style={styles.image}
            />
            <View style={styles.shade}>
              <PhotoOverlay />
            </View>
          </FollowingView>
          <FollowingView
            aria-hidden
            offset={offset}
            opacity={[
              [0, distance],
              [0, 1],
            ]}
            style={[StyleSheet.absoluteFill, styles.veil]}
          />
        </View>
      ) : null}
      <FollowingView
        offset={offset}
        opacity={[
          [0, distance - 40],
          [1, 0],
        ]}
        translateY={[
          [0, distance],
          [-32, 0],
        ]}
        style={styles.texts}
      >
        <QNText
          accessibilityRole="header"
          numberOfLines={2}
          style={[styles.title, backgroundImageDynamic && styles.shadow]}
        >
          {title}
        </QNText>
        <QNText numberOfLines={2} style={[styles.subtitle, backgroundImageDynamic && styles.shadow]}>
          {subtitle}
        </QNText>
      </FollowingView>
      {children}
    </FollowingView>
  );
}

const text = {
  width: SCREEN._WIDTH - 40,
  textAlign: 'center',
  fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
} as const;

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEADER_HEIGHT,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
    zIndex: 1, // above the pages, although screen readers read the header first
  },
  /**
   * Clips the image, which is higher than the header. If only the header clipped it, the keyboard could scroll the
   * header's content.
   */
  frame: {overflow: 'hidden', pointerEvents: 'none'},
  cover: {position: 'absolute', top: 0, left: 0, right: 0, height: IMAGE_HEIGHT, pointerEvents: 'none'},
  image: {flex: 1},
  shade: {position: 'absolute', top: 0, left: 0, right: 0, height: HEADER_HEIGHT},
  /** Darkens the cover, because the tabs can lie over any part of it when the header has collapsed. */
  veil: {backgroundColor: 'rgba(0,0,0,0.4)'},
  texts: {alignItems: 'center', gap: 5, pointerEvents: 'none'},
  title: {...text, color: Colors.WHITE._ONE, fontSize: 24, lineHeight: 29},
  subtitle: {...text, color: 'rgba(255,255,255,0.75)', fontSize: 16, lineHeight: 19, letterSpacing: 1.88},
  shadow: {textShadowColor: 'rgba(0,0,0,0.5)', textShadowOffset: {width: 0, height: 3}, textShadowRadius: 4},
});
