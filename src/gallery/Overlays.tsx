/*
 * Offers a button for each alert, message, loader, light box and screen in one record, and opens
 * it with sample data. The date and time sheets answer through the app's event bus instead of a
 * return value, so a hook listens there and the section prints the last answer. Loading the module
 * also has a lasting effect: it replaces the finance entry of the shared two-factor controllers,
 * for everything that uses them.
 */
import {useEffect, useState} from 'react';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {showPhotoScreen} from '@/controllers/Photos/showPhotoScreen';
import {TwoFactorScreens} from '@/controllers/TwoFactor/TwoFactorScreens';
import {AppEventBus} from '@/core/AppEventBus';
import {wait} from '@/core/wait';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {InAppNotificationController2} from '@/navigation/InAppNotificationController2';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {OverlayInAppNotification} from '@/navigation/OverlayInAppNotification';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {showAlertViewSheet} from '@/navigation/showAlertViewSheet';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {controllerBy2FAPurpose} from '@/src/routes/public/TwoFactorAuth/controllerBy2FAPurpose';
import {Row, Section} from './Section';

/**
 * The same two events go to the sheets that pick a value and to the listeners in useAnswer. If
 * they differed, a pick would never be printed.
 */
const {_DATE, _TIME} = EVENT.PROJECT.EDIT.FIELD.SELECT_DATE.START;
/**
 * An inline picture needs no request. The encoding is needed because the # of the fill colours
 * would otherwise start a URL fragment and cut the picture off.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400"><rect width="600" height="400" fill="#A6B8F3"/>' +
    '<circle cx="420" cy="130" r="60" fill="#FFD566"/></svg>',
)}`;

/**
 * Gives each message its own builder, so that settings chained for one, such as a type or a
 * duration, don't carry over to the next.
 */
const message = () => new OverlayInAppNotification().constant();
const nothing = () => {};

/**
 * The key is the button's text and its React key. A value is called without arguments and without
 * its object, so a method passed by reference, such as showFinance2FA, can't rely on "this".
 */
const overlays: Record<string, () => unknown> = {
  'Short alert': () =>
    showAlertViewSheet({
      title: 'Discard tracked time?',
      subtitle: 'You will lose the time tracked until now and it will reset to zero',
      actions: [
        {label: 'DISCARD', theme: 'primary destructive'},
        {label: 'KEEP IT', theme: 'secondary'},
      ],
    }),
  'Long alert': () =>
    showAlertViewSheet({
      title: 'Leave without resending?',
      subtitle: 'Your client has signed an older version of this file.',
      actions: [{label: 'YES, LEAVE IT'}, {label: 'RESEND THE FILE', theme: 'secondary'}],
    }),
  // dismissOverlay is handed over as it is, so it gets whatever arguments the sheet calls onClose
  // with. Confirming runs the empty handler, and nothing is deleted.
  Deletion: () =>
    ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.WorkspaceDeleteConfirmation},
      {
        title: 'Delete this project?',
        subtitle: 'All its files and messages go with it.',
        quoteSubtitle: 'The project holds a paid invoice.',
        submitButtonText: 'YES, DELETE',
        cancelButtonText: "DON'T DELETE",
        onSubmit: nothing,
        onClose: NavigationAdapter.dismissOverlay,
      },
    ),
  Paid: () => message().success().type('payment_paid').text('Nora Whitaker paid $1,850.00').onPress(nothing).show(),
  'Short message': () => message().success().text('Gone before it was there').onPress(nothing).show().hide(),
  Failed: () => message().constantError().text('Failed creating project').onRetry(nothing).onCancel(nothing).show(),
  Viewed: () => message().text('Nora Whitaker viewed your file').onView(nothing).onCancel(nothing).show(),
  Strip: () => message().static().text('Uploading 3 photos').show(),
  'Top bar': () => message().navigationBarLight().text('Saved as a draft').duration(2).show(),
  Mascot: InAppNotificationController2.showCheatOverlay,
  // This loader has no end of its own, so a tap has to stand in for the finished work. The capture
  // phase lets the window see that tap before a handler below can stop it, and "once" removes the
  // listener afterwards. The tap that opened the loader doesn't count, because its event has
  // already passed the window's capture phase.
  Loading: () => {
    LoadingViewController.showLoading({title: 'Creating a file', layout: 'B'});
    const endWork = () => LoadingViewController.dismissLoading();
    addEventListener('click', endWork, {once: true, capture: true}); // the next tap, wherever it goes
  },
  'Short loading': () => {
    // Both calls run in the same tick, without a wait in between, which tries a dismissal that
    // comes before the loader had time to appear.
    LoadingViewController.showLoading({title: 'Creating a file', layout: 'B'});
    LoadingViewController.dismissLoading();
  },
  'Quick info': () =>
    NavigationAdapter.showLightBox({
      screen: PublicRoutes.QuickInfo,
      passProps: {data: {text: 'Link copied', icon: 'check'}, noBackground: true},
      style: {tapBackgroundToDismiss: true},
    }),
  // The current value goes in as a year-month-day string here, and as a 12-hour clock string for
  // the time below. The pick comes back as an event, not from this call.
  Date: () => ActionSheetPresenter.showDateFakeActionSheet(_DATE, 'Due date', '2030-03-10'),
  Time: () => ActionSheetPresenter.showTimeFakeActionSheet(_TIME, 'Start', '9:15am'),
  Photo: () => showPhotoScreen('gallery', {smallUrl: '/missing.png', url: PICTURE}, NavigationAdapter.ORDER._MODAL),
  'Web page': () => WebViewScreens.startWebModal({requestURL: '/terms/terms-of-service', navTitle: 'Terms'}),
  'Bank code': TwoFactorScreens.showFinance2FA,
  'Short list': () =>
    NavigationAdapter.showLightBox(
      {
        screen: PublicRoutes.FakeActionSheet,
        passProps: {
          data: {
            title: 'Photo',
            // The sheet takes a function that returns the rows, not the rows themselves.
            getListDataFunction: () => [{label: 'Replace'}, {label: 'Crop'}, {label: 'Remove', style: 'destructive'}],
          },
        },
        style: {tapBackgroundToDismiss: true},
      },
      {animateIn: 'fadeInUp', animateOut: 'fadeOutDown'},
    ),
};

/** Replaces the banking controller with one that accepts a single code. */
controllerBy2FAPurpose.finance = {
  // With no login in progress reported, and the two steps below only waiting, the code screen can
  // be walked through without a bank.
  isLoginInProgress: () => false,
  begin2FA: () => wait(500),
  sendCode: () => wait(500),
  // Each code ends in a rejection, but of two kinds. "111111" throws an object with is2FAError and
  // a text for the user, while "123456" passes the check and throws a plain Error, which lacks
  // that flag.
  async onSubmitCode(_componentId, code) {
    if (code !== '123456') throw {error: 'Check the code you entered or get another one.', is2FAError: true};
    throw new Error('It has no dashboard');
  },
};

/**
 * Returns the last value sent with either event. Date and time share one state, so a picked time
 * replaces a picked date.
 */
function useAnswer() {
  const [answer, setAnswer] = useState('');
  useEffect(() => {
    // setAnswer is itself the listener, so the event's payload becomes the state as it is. React
    // keeps the setter stable, which is why the empty dependency list is enough.
    const subscriptions = [_DATE, _TIME].map(event => AppEventBus.instance.addListener(event, setAnswer));
    // Without the removal, each new mount would leave two more listeners on the shared bus.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return answer;
}

/**
 * The answer is printed above the buttons, and only once there is one.
 */
export function Overlays() {
  const answer = useAnswer();
  return (
    <Section name="Overlays">
      {answer ? <PaperText>Picked: {answer}</PaperText> : null}
      <Row>
        {Object.entries(overlays).map(([name, open]) => (
          <QNActionButton key={name} theme="secondary" text={name} onPress={() => void open()} />
        ))}
      </Row>
    </Section>
  );
}
