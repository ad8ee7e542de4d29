/*
 * Covers the screen with a progress indicator until the dismiss event arrives. Layout 'B' gets a
 * larger white indicator on a dark cover, and other layouts get a smaller one on a white disc.
 */
import {StyleSheet} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {PROGRESS_CIRCLE} from '@/constants/AppConstants/PROGRESS_CIRCLE';
import {SPINNER} from '@/constants/AppConstants/SPINNER';
import {Colors} from '@/constants/Colors';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {IS_ANDROID} from '@/platform/device';
import {PendingView, type PendingViewProps} from '@/src/app/Components/motion/PendingView';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';

interface LoadingProps extends LightboxProps, PendingViewProps {
  analyticsPage?: string;
}

/** The member can't close it. */
export class Loading extends BaseLightbox<LoadingProps> {
  componentDidMount() {
    super.componentDidMount();
    this.addListener(EVENT.LOADING._DISMISS, () => this._dismiss());
    // The event may have been emitted before this listener existed, and it isn't repeated. Without
    // this check, the cover would then stay.
    if (!LoadingViewController.isWanted) this._dismiss();
  }

  onAndroidBackPressed() {
    // In React Native, true means that the back press has been handled.
    return true;
  }

  _getAnalyticsPage() {
    return this.props.analyticsPage ?? '';
  }

  _innerRender() {
    // The props are spread after the defaults below, so a caller can replace the size or color.
    // `style` follows the spread, because it is merged with the cover instead of replacing it.
    const isWithText = this.props.layout === 'B';
    return (
      <PendingView
        progressType={IS_ANDROID ? SPINNER : PROGRESS_CIRCLE}
        size={isWithText ? 65 : 40}
        progressColor={isWithText ? Colors.WHITE._ONE : Colors._QUILLNEST}
        pendingStyle={!isWithText && styles.disc}
        {...this.props}
        style={[styles.cover, isWithText && styles.dark, this.props.style]}
      />
    );
  }
}

const styles = StyleSheet.create({
  cover: {width: '100%', backgroundColor: Colors._TRANSPARENT},
  disc: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)',
  },
  dark: {backgroundColor: Colors._QUILLNEST_OPACITY_85}, // for the white text
});
