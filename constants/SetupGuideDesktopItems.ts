/**
 * Describes the cards that present desktop features in the setup guide, each with a type, texts
 * and an image with its ratio. The table gives access by name, and the array below it gives the
 * same objects as a list. Use `type` as the identifier, since it can differ from the key:
 * _SCHEDULE_AND_APPOINTMENTS has 'scheduling_and_appointments', and _BOOK_KEEPING has
 * 'bookkeeping'. The `\n` in a subtitle separates its two sentences into lines.
 */
export const SetupGuideDesktopItems = {
  _DIGITAL_PAYMENTS: {
    type: 'digital_payments',
    title: 'Digital Payments',
    subtitle: 'An easy payment process.\nGet more cha-chings without the stress.',
    image: {
      name: 'setup-payments',
      ratio: 1.587378640776699,
    },
  },
  _CONTRACTS_AND_E_SIGNATURE: {
    type: 'contracts_and_e_signature',
    title: 'Contracts & E-signature',
    subtitle: 'Legit and easy-to-sign contracts.\nGet booked faster.',
    image: {
      name: 'setup-signature',
      ratio: 3.554347826,
    },
  },
  _TASK_MANAGEMENT: {
    type: 'task_management',
    title: 'Task management',
    subtitle: 'To-do lists and reminders.\nBulletproof your process.',
    image: {
      name: 'setup-tasks',
      ratio: 2.04375,
    },
  },
  _AUTOMATION_AND_TEMPLATES: {
    type: 'automation_and_templates',
    title: 'Automation & Templates',
    subtitle: 'Your busywork on autopilot.\nDo more of what you love.',
    image: {
      name: 'setup-automation',
      ratio: 2.440298507,
    },
  },
  _SCHEDULE_AND_APPOINTMENTS: {
    type: 'scheduling_and_appointments',
    title: 'Scheduling & Appointments',
    subtitle: 'A smarter kind of calendar.\nManage your schedule like a boss.',
    image: {
      name: 'setup-calendar',
      ratio: 1.459821429,
    },
  },
  _BOOK_KEEPING: {
    type: 'bookkeeping',
    title: 'Bookkeeping',
    subtitle: 'See the health of your business.\nFollow the money.',
    image: {
      name: 'setup-bookkeeping',
      ratio: 2.386861314,
    },
  },
} as const;

/**
 * `Object.values` follows the order in which the keys are written, so moving an entry in the table
 * moves it here: digital payments come first and bookkeeping last. A new entry joins the list by
 * itself.
 */
export const SetupGuideDesktopItemsArray = Object.values(SetupGuideDesktopItems);
