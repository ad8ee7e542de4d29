/*
 * Opens the screens that belong to the onboarding. The registration and the editing of a service
 * are pushed onto the stack of the component whose id is passed in. The question for something
 * else and the list of services open as page sheets through `showPage`, and the brand color as an
 * action sheet. Apart from `onAlternateRegisterClicked`, the methods don't wait for the navigation
 * and return nothing.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {RouteName, ScreenProps} from '@/navigation/ScreenProps';
import {IS_ANDROID} from '@/platform/device';
import type {Options} from '@/platform/navigation/types';

/**
 * Read once when the module loads. The new screen starts this far to the right and moves to 0, and
 * going back runs the other way.
 */
const width = SCREEN._WIDTH;

/** Screens of the sign-up slide in from the right. On iPhones, a swipe doesn't go back. */
export const signUpTransitions: Options = IS_ANDROID
  ? {
      animations: {
        push: {translationX: {from: width, to: 0, duration: 300}},
        pop: {translationX: {from: 0, to: width, duration: 300}},
      },
    }
  : {popGesture: false};

/**
 * Shared look of the modal pages. `closeId` and `testID` belong together, so callers take both
 * from the matching entries of `Screens` and `TestIds`.
 */
const showPage = (name: RouteName, closeId: string, testID: string, passProps?: object) =>
  openModal({
    name,
    passProps,
    closeId,
    testID,
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {elevation: 0},
    },
  });

export const OnboardingNavigation = {
  async onAlternateRegisterClicked({componentId}: {componentId: string}) {
    // The transitions are spread in first, so an `animations` or `popGesture` key added after them
    // would replace them. The progress bar takes the place of the title.
    await NavigationAdapter.push(componentId, {
      component: {
        name: PublicRoutes.RegistrationFlow,
        options: {
          ...signUpTransitions,
          layout: {componentBackgroundColor: Colors.WHITE._THREE},
          statusBar: DESIGN.STATUS_BAR._LIGHT,
          topBar: {
            visible: true,
            animate: true,
            noBorder: true,
            elevation: 0,
            background: {color: Colors.WHITE._THREE},
            title: {component: {name: PublicRoutes.RegistrationFlowProgressBar, alignment: 'center'}},
          },
        },
      },
    });
  },

  // The callback reaches the screen as a prop.
  onSomethingElseClicked(passProps: {onCloseSomethingElse(): void}) {
    const id = Screens.ONBOARDING.INTENT_QUESTION.SOMETHING_ELSE._CLOSE;
    const testID = TestIds.ONBOARDING.INTENT_QUESTION.SOMETHING_ELSE._CLOSE;
    void showPage(PublicRoutes.SomethingElseScreen, id, testID, passProps);
  },

  showBrandColorActionSheet() {
    void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.BrandColorActionSheet}, {});
  },

  onEditServicesClicked() {
    const id = Screens.ONBOARDING.BRANDING.SERVICES._CLOSE;
    void showPage(PrivateRoutes.Services, id, TestIds.ONBOARDING.BRANDING.EDIT_SERVICES._CLOSE);
  },

  goToEditService(componentId: string, passProps: ScreenProps[typeof PrivateRoutes.EditServiceView]) {
    // The pushed screen has no top bar of the navigation, so it needs its own way back.
    const options = {topBar: {visible: false, animate: false}};
    void NavigationAdapter.push(componentId, {component: {name: PrivateRoutes.EditServiceView, passProps, options}});
  },
};
