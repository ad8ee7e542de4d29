import type {Ref} from 'react';
import {View, type ViewProps} from 'react-native';
import {type Capture, useQNViewShotViewController} from './useQNViewShotViewController';

type CaptureContainerProps = Pick<ViewProps, 'children' | 'style'> & {ref: Ref<Capture>};

/** A view that can be shared as a file. It needs a ground colour: a phone's picture is black without one. */
export const CaptureContainer = ({ref, ...props}: CaptureContainerProps) => (
  <View {...props} ref={useQNViewShotViewController(ref)} collapsable={false} />
);
