/*
 * Plays the success animation at whatever size its parent gives it.
 */
import {Lottie} from '@/platform/lottie';
import success from '@/src/assets/animations/send-test-flow-success.json';

export const SuccessAnimation = () => <Lottie source={success} style={{flex: 1}} />;
