import automation from '@/src/assets/illustrations/setup-automation.svg';
import bookkeeping from '@/src/assets/illustrations/setup-bookkeeping.svg';
import calendar from '@/src/assets/illustrations/setup-calendar.svg';
import payments from '@/src/assets/illustrations/setup-payments.svg';
import signature from '@/src/assets/illustrations/setup-signature.svg';
import tasks from '@/src/assets/illustrations/setup-tasks.svg';

/** The features of the web application. `ratio` is the width of an image divided by its height. */
export const desktopPanels = [
  {
    title: 'Digital Payments',
    subtitle: 'An easy payment process.\nGet more cha-chings without the stress.',
    picture: payments,
    ratio: 1.587,
  },
  {
    title: 'Contracts & E-signature',
    subtitle: 'Legit and easy-to-sign contracts.\nGet booked faster.',
    picture: signature,
    ratio: 3.554,
  },
  {
    title: 'Task management',
    subtitle: 'To-do lists and reminders.\nBulletproof your process.',
    picture: tasks,
    ratio: 2.044,
  },
  {
    title: 'Automation & Templates',
    subtitle: 'Your busywork on autopilot.\nDo more of what you love.',
    picture: automation,
    ratio: 2.44,
  },
  {
    title: 'Scheduling & Appointments',
    subtitle: 'A smarter kind of calendar.\nManage your schedule like a boss.',
    picture: calendar,
    ratio: 1.46,
  },
  {
    title: 'Bookkeeping',
    subtitle: 'See the health of your business.\nFollow the money.',
    picture: bookkeeping,
    ratio: 2.387,
  },
];
