/*
 * A page for one photo, which can be zoomed up to four times. It starts with the small version and
 * changes to the large one when the small one has loaded or has failed. If the large one fails,
 * too, a text replaces the spinner. `data.order` tells whether the page was pushed, and so how the
 * back button of Android closes it.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {afterAnimations} from '@/platform/animation';
import {QNPhotoView} from '@/src/app/Components/images/QNPhotoView';
import {BaseScreen, type ScreenProps} from '@/src/app/Components/screens/BaseScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface QNPhotoViewerProps extends ScreenProps {
  data: {url: string; smallUrl?: string; order: string};
}

interface QNPhotoViewerState {
  urlToLoad: string;
  hasFailed: boolean;
}

/** The small version is shown until the large one has loaded. */
export class QNPhotoViewer extends BaseScreen<QNPhotoViewerProps, QNPhotoViewerState> {
  constructor(props: QNPhotoViewerProps) {
    super(props);
    QNAnalyticsController.startScreen('Photo Viewer');
    // `||` also skips an empty `smallUrl`, so the page then starts with the large version.
    this.state = {urlToLoad: props.data.smallUrl || props.data.url, hasFailed: false};
  }

  _getAnalyticsPage() {
    return ANALYTICS_PAGES._FULL_IMAGE_VIEW;
  }

  _onNavBarButtonPress(buttonId: string) {
    if (buttonId === Screens.GENERAL.PHOTO._BACK) this._pop();
    if (buttonId === Screens.GENERAL.PHOTO._CLOSE) this._dismissModal();
  }

  /**
   * A pushed page is popped. With any other order, the page is closed as a modal.
   */
  onAndroidBackPressed() {
    if (this.props.data.order === NavigationAdapter.ORDER._PUSH) this._pop();
    else this._dismissModal();
    // In React Native, `true` means that the press has been handled, so the default back action
    // doesn't follow.
    return true;
  }

  _pop() {
    NavigationAdapter.pop(this.props.componentId);
  }

  _dismissModal() {
    NavigationAdapter.dismissModal(this.props.componentId, 'AB38');
  }

  /**
   * Runs after each load. When the large version has loaded, this sets the address that is already
   * in the state, so the picture stays.
   */
  private showLargePicture = async () => {
    await afterAnimations();
    this.setStateWrapper({urlToLoad: this.props.data.url});
  };

  private onError = () => {
    const {url} = this.props.data;
    // If the small version fails, `urlToLoad` differs from `url`, so the large one gets its turn.
    // If that fails, both are equal and the error is shown. Without a `smallUrl`, the first
    // failure is already the last.
    this.setStateWrapper(this.state.urlToLoad === url ? {hasFailed: true} : {urlToLoad: url});
  };

  render() {
    // A photo that has failed won't report a load that could end the spinner, so `hasFailed` has
    // to hide it.
    const {urlToLoad, hasFailed} = this.state;
    return (
      <View style={styles.page}>
        <QNPhotoView
          showLoading={!hasFailed}
          source={urlToLoad}
          maximumZoomScale={4}
          contentFit="contain"
          accessibilityLabel="Photo"
          onLoad={this.showLargePicture}
          onError={this.onError}
          style={styles.picture}
        />
        {hasFailed ? (
          <PaperText
            accessibilityRole="alert"
            accessibilityLiveRegion="assertive"
            style={[Typography.body16, styles.failure]}
          >
            The photo could not be loaded.
          </PaperText>
        ) : null}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black'},
  picture: {width: SCREEN._WIDTH, height: SCREEN._HEIGHT - 128},
  failure: {position: 'absolute', color: Colors.WHITE._ONE},
});
