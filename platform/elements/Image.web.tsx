/*
 * Shows an image with plain `img` elements: a preview, and over it the image itself, which fades
 * in once it has loaded. The only state is the address that loaded last. Comparing it with the
 * current address decides which of the two is visible, so a new source needs no reset.
 */
import type {ImageProps, ImageSource} from 'expo-image';
import {type CSSProperties, type SyntheticEvent, useId, useState} from 'react';
import {StyleSheet, View} from 'react-native';

/**
 * Null and undefined give undefined, and then no `img` is rendered for that source.
 */
const addressOf = (source: ImageProps['source']) =>
  typeof source === 'string' ? source : (source as ImageSource | null | undefined)?.uri;

const FILLING: CSSProperties = {position: 'absolute', inset: 0, width: '100%', height: '100%'};

/** The bundler replaces `expo-image` with this component: the package has much more code than browsers need. */
export function Image({
  source,
  placeholder,
  contentFit = 'cover',
  placeholderContentFit = 'scale-down',
  transition = 0,
  tintColor,
  accessibilityLabel = '',
  onLoad,
  onError,
  style,
  testID,
}: ImageProps) {
  // Holds an address instead of a boolean. When the source changes from `a` to `b`, `a === b` is
  // false in that same render, so `b` starts out transparent.
  const [shown, setShown] = useState<string>();
  // Ids count for the whole page, so each tinted image needs a filter id of its own.
  const tint = useId();
  const url = addressOf(source);
  const preview = addressOf(placeholder as ImageProps['source']);
  const isThere = shown === url;
  // Only a number sets a duration, such as `200ms` for 200. Anything else gives `0ms`, a change
  // without a fade.
  const fadeTime = `${typeof transition === 'number' ? transition : 0}ms`;

  // Reports `currentSrc`, the address as the browser resolved it, so a relative source comes back
  // as an absolute one.
  const tellLoad = ({currentTarget}: SyntheticEvent<HTMLImageElement>) => {
    const {currentSrc, naturalWidth, naturalHeight} = currentTarget;
    setShown(url);
    onLoad?.({
      cacheType: 'none',
      source: {url: currentSrc, width: naturalWidth, height: naturalHeight, mediaType: null},
    });
  };

  // The `key` makes a new `img` for each address, so the previous picture doesn't stay under the
  // new one's name. The filter floods the area with the tint, then keeps it only where the image
  // is opaque.
  return (
    <View style={[styles.frame, style]} testID={testID}>
      {preview ? (
        <img
          alt=""
          src={preview}
          draggable={false}
          style={{
            ...FILLING,
            objectFit: placeholderContentFit,
            // Changes at the end of the transition. Until then, the image fades in over the preview.
            visibility: isThere ? 'hidden' : 'visible',
            transition: `visibility ${fadeTime}`,
          }}
        />
      ) : null}
      {url ? (
        <img
          key={url}
          alt={accessibilityLabel}
          src={url}
          draggable={false}
          onLoad={tellLoad}
          onError={() => onError?.({error: `${url} did not load`})}
          style={{
            ...FILLING,
            objectFit: contentFit,
            opacity: isThere ? 1 : 0,
            transition: `opacity ${fadeTime}`,
            filter: tintColor ? `url("#${tint}")` : undefined,
          }}
        />
      ) : null}
      {tintColor ? (
        <svg aria-hidden width="0" height="0">
          <filter id={tint}>
            <feFlood floodColor={String(tintColor)} />
            <feComposite in2="SourceAlpha" operator="in" />
          </filter>
        </svg>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({frame: {overflow: 'hidden'}});
