import type {Ref} from 'react';
import {View, type ViewProps} from 'react-native';
import {type Capture, useQNViewShotViewController} from './useQNViewShotViewController';

type CaptureContainerProps = Pick<ViewProps, 'children' | 'style'> & {ref: Ref<Capture>};

/**
 * A view that can be shared as an image or PDF. It needs a background color, because phones would make the image black.
 */
export const CaptureContainer = ({ref, ...props}: CaptureContainerProps) => (
  <View {...props} ref={useQNViewShotViewController(ref)} collapsable={false} />
);
