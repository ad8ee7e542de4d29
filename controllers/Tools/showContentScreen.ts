/*
 * Opens the blog feed as a full-screen modal. `drawBehind: false` keeps the content below the top
 * bar instead of underneath it.
 */
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

export const showContentScreen = () =>
  openModal({
    name: PrivateRoutes.ShowContentFeed,
    title: 'Blog',
    closeId: Screens.CONTENT_FEED._CLOSE,
    testID: TestIds.CONTENT_FEED._CLOSE_BUTTON,
    options: {modalPresentationStyle: 'fullScreen', topBar: {drawBehind: false}},
  });
