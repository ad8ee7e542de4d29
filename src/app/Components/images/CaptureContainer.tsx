import type {Ref} from 'react';
import {View, type ViewProps} from 'react-native';
import {type Capture, useQNViewShotViewController} from './useQNViewShotViewController';

type CaptureContainerProps = Pick<ViewProps, 'children' | 'style'> & {ref: Ref<Capture>};

/** Needs a background color, because phones would make the image black. */
export const CaptureContainer = ({ref, ...props}: CaptureContainerProps) => (
  <View {...props} ref={useQNViewShotViewController(ref)} collapsable={false} />
);
