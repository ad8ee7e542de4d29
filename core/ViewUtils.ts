import type {TextStyle} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {animations} from '@/platform/animation/animations';
import type {Animation} from '@/platform/animation/types';
import {IS_ANDROID} from '@/platform/device';

interface MessageEvent {
  nativeEvent?: {data: string; url: string};
}

type Nested<Item> = Item | Nested<Item>[];

/** Creates the style of each font only once, so that views get the same object at each render. */
const faceStyle = (fontFamily: string): TextStyle => ({fontFamily, fontWeight: 'normal'});

const faces = {
  [FONTS._PROXIMA_NOVA]: {
    regular: faceStyle(FONTS.PROXIMA_NOVA._REGULAR),
    semiBold: faceStyle(FONTS.PROXIMA_NOVA._SEMI_BOLD),
    bold: faceStyle(FONTS.PROXIMA_NOVA._BOLD),
  },
  [FONTS._ICON_BASIC]: {
    regular: faceStyle(FONTS.ICON_BASIC._REGULAR),
    semiBold: faceStyle(FONTS.ICON_BASIC._SEMI_BOLD),
    bold: faceStyle(FONTS.ICON_BASIC._BOLD),
  },
};

const faceOfWeight: Record<string, 'semiBold' | 'bold'> = {500: 'semiBold', 600: 'bold', bold: 'bold'};

export const ViewUtils = {
  /** Parses a message from a web page: either JSON or only the name of an event. Throws if the JSON is invalid. */
  parseMessage(event?: MessageEvent) {
    if (!event?.nativeEvent) return null;
    const {data, url} = event.nativeEvent;
    return data.includes('{') ? JSON.parse(data) : {eventName: data, url};
  },

  flattenArrays: <Item>(list: Nested<Item>[]): Item[] => (list as unknown[]).flat(Number.POSITIVE_INFINITY) as Item[],

  /** Merges the styles; later ones override earlier ones. A single style is returned unchanged. */
  calcStyleObject<Style>(style: Nested<Style>): Style {
    return Array.isArray(style) ? Object.assign({}, ...ViewUtils.flattenArrays(style)) : style;
  },

  /** Android has a separate font for each weight, and doesn't use `fontWeight` to find it. */
  applyAndroidFonts(styles: Nested<unknown>[]): void {
    if (!IS_ANDROID) return;
    const {fontFamily = FONTS._PROXIMA_NOVA, fontWeight = 'normal'} = ViewUtils.calcStyleObject(styles) as TextStyle;
    const family = faces[fontFamily as keyof typeof faces];
    if (family) styles.push(family[faceOfWeight[fontWeight] ?? 'regular']);
  },

  createAnimation(kind: string, axis: string, name: string, distance: number): string | undefined {
    if (kind !== 'slideOut') return undefined;
    const animationName = `slideOut${name}`;
    const property = `translate${axis.toUpperCase()}` as 'translateX' | 'translateY';
    animations.set(animationName, ViewUtils.makeSlideOutTranslation(property, distance));
    return animationName;
  },

  makeSlideOutTranslation: (property: 'translateX' | 'translateY', distance: number): Animation => ({
    from: {[property]: 0},
    to: {[property]: distance},
  }),
};
