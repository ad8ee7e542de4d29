/*
 * Maps the name of each public screen, bar or overlay to a `load` function that returns a promise
 * for its component. Every entry has the same shape, so a caller can look up a name and await
 * `load()` without knowing where the module lives. Apart from `WalkThrough`, which is imported
 * statically and is evaluated together with this module, the entries use a dynamic `import()`, so
 * their code is fetched and run when `load` is first called. Later calls get the same module from
 * the module cache. Nothing here catches a failed import, so the rejection reaches whoever called
 * `load`.
 */
import {WalkThrough} from './public/AltenrateOnboarding/WalkThrough/WalkThrough';

/**
 * The keys are the names that callers use, so renaming one changes the contract, while moving a
 * component only changes the path inside its `load`. The `as const` at the end makes the entries
 * readonly for the type checker and has no effect at runtime.
 */
export const publicBindings = {
  Splash: {load: () => import('./public/Splash/RouteSplash').then(module => module.RouteSplash)},
  // Part of the first script, and not loaded separately, because it is the first screen that every visitor sees.
  WalkThrough: {load: async () => WalkThrough},
  DevSettings: {
    // `import()` resolves to the whole module, so `then` picks the named export. Without that step
    // the caller would receive a module object instead of a component.
    load: () => import('./public/DevSettings/DevSettings').then(module => module.DevSettings),
  },
  ChooseEnv: {load: () => import('./public/ChooseEnv/ChooseEnvScreen').then(module => module.ChooseEnvScreen)},
  Login: {load: () => import('./public/AltenrateOnboarding/Login/Login').then(module => module.Login)},
  TwoFactorAuth: {
    load: () => import('./public/TwoFactorAuth/TwoFactorAuth').then(module => module.TwoFactorAuth),
  },
  ResetPassword: {
    load: () => import('./public/ResetPassword/ResetPassword').then(module => module.ResetPassword),
  },
  RegistrationFlow: {
    // The path has to stay a literal string, because a bundler finds the modules to split off by
    // reading it. A path put together at runtime from the key would not be found that way.
    load: () =>
      import('./public/AltenrateOnboarding/RegistrationFlow/RegistrationFlow').then(module => module.RegistrationFlow),
  },
  CreatingUserFlow: {
    load: () =>
      import('./public/AltenrateOnboarding/CreatingUser/CreatingUserFlow').then(module => module.CreatingUserFlow),
  },
  RegistrationFlowProgressBar: {
    // The progress bar has a binding of its own, so it can be loaded without going through the
    // `RegistrationFlow` entry.
    load: () =>
      import('./public/AltenrateOnboarding/RegistrationFlow/RegistrationFlowProgressBar').then(
        module => module.RegistrationFlowProgressBar,
      ),
  },
  SomethingElseScreen: {
    load: () =>
      import('./public/AltenrateOnboarding/RegistrationFlow/SomethingElseScreen').then(
        module => module.SomethingElseScreen,
      ),
  },
  Playground: {load: () => import('./public/Playground/Playground').then(module => module.Playground)},
  DeadEndError: {
    // The key and the export may differ: `DeadEndError` resolves to `DeadEndErrorScreen`. Paths
    // that start with `@/` go through the project's alias, whereas `./public` is relative to this
    // folder, so moving this module would break only the relative ones.
    load: () => import('@/src/app/Components/screens/DeadEndErrorScreen').then(module => module.DeadEndErrorScreen),
  },
  CodePush: {load: () => import('@/src/app/Components/screens/CodePushView').then(module => module.CodePushView)},
  Loading: {load: () => import('@/src/app/Components/motion/Loading').then(module => module.Loading)},
  QuickInfo: {load: () => import('@/src/app/Components/notices/QuickInfo').then(module => module.QuickInfo)},
  FakeActionSheet: {
    load: () => import('@/src/app/Components/sheets/FakeActionSheet').then(module => module.FakeActionSheet),
  },
  FakeDateActionSheet: {
    load: () => import('@/src/app/Components/sheets/FakeDateActionSheet').then(module => module.FakeDateActionSheet),
  },
  FakeTimeActionSheet: {
    load: () => import('@/src/app/Components/sheets/FakeTimeActionSheet').then(module => module.FakeTimeActionSheet),
  },
  ActionSheetListPicker: {
    load: () =>
      import('./public/ActionSheetListPicker/ActionSheetListPicker').then(module => module.ActionSheetListPicker),
  },
  DynamicColorText: {
    load: () => import('@/src/app/Components/texts/DynamicColorText').then(module => module.DynamicColorText),
  },
  SetupGuideSmallProgressButton: {
    // This button and the invisible variant below come from two modules, so loading one binding
    // doesn't request the other.
    load: () =>
      import('./public/SetupGuideProgress/SetupGuideSmallProgressButton').then(
        module => module.SetupGuideSmallProgressButton,
      ),
  },
  InvisibleSetupGuideSmallProgressButton: {
    load: () =>
      import('./public/SetupGuideProgress/InvisibleSetupGuideSmallProgressButton').then(
        module => module.InvisibleSetupGuideSmallProgressButton,
      ),
  },
  EmailDeliverabilityHeaderButton: {
    load: () =>
      import('./public/TopBar/EmailDeliverabilityHeaderButton').then(module => module.EmailDeliverabilityHeaderButton),
  },
  NavBarSearch: {load: () => import('./public/TopBar/NavBarSearch').then(module => module.NavBarSearch)},
  NavBarPipeline: {load: () => import('./public/TopBar/NavBarPipeline').then(module => module.NavBarPipeline)},
  NavBarDynamicTitleBar: {
    // Several title bar entries after this one also have keys that differ from their exports, such
    // as `NavBarFileTitle` for `FileTitleView` and `NavBarButton` for `QNNavBarButton`. Search for
    // both names before renaming either.
    load: () => import('./public/TopBar/NavBarDynamicTitleBar').then(module => module.NavBarDynamicTitleBar),
  },
  NavBarTemplates: {load: () => import('./public/TopBar/NavBarTemplates').then(module => module.NavBarTemplates)},
  NavBarCalendar: {load: () => import('./public/TopBar/NavBarCalendar').then(module => module.NavBarCalendar)},
  NavBarTasks: {load: () => import('./public/TopBar/NavBarTasks').then(module => module.NavBarTasks)},
  NavBarCompanies: {load: () => import('./public/TopBar/NavBarCompanies').then(module => module.NavBarCompanies)},
  NavBarMoveToStage: {load: () => import('./public/TopBar/NavBarMoveToStage').then(module => module.NavBarMoveToStage)},
  NavBarFileTitle: {load: () => import('./public/TopBar/FileTitleView').then(module => module.FileTitleView)},
  NavBarFlowTitle: {load: () => import('./public/TopBar/FlowTitleView').then(module => module.FlowTitleView)},
  NavBarDiscover: {load: () => import('./public/TopBar/NavBarDiscover').then(module => module.NavBarDiscover)},
  NavBarLocation: {load: () => import('./public/TopBar/NavBarLocation').then(module => module.NavBarLocation)},
  NavBarButton: {load: () => import('./public/TopBar/QNNavBarButton').then(module => module.QNNavBarButton)},
  TestFlowSentSuccess: {
    load: () => import('./public/TestFlowSentSuccess/TestFlowSentSuccess').then(module => module.TestFlowSentSuccess),
  },
  CheatOnboardingOverlay: {
    load: () =>
      import('./public/AltenrateOnboarding/Mascot/CheatOnboardingOverlayScreen').then(
        module => module.CheatOnboardingOverlayScreen,
      ),
  },
  NewAlert: {
    load: () => import('@/src/app/Components/notices/NewAlertScreen').then(module => module.NewAlertScreen),
  },
  NavigationBarMessage: {
    // As with the other notices here, the key leaves out the suffix of the export, in this case
    // `View`.
    load: () =>
      import('@/src/app/Components/notices/NavigationBarMessageView').then(module => module.NavigationBarMessageView),
  },
  StatusBarNotification: {
    load: () =>
      import('@/src/app/Components/notices/StatusBarNotificationView').then(module => module.StatusBarNotificationView),
  },
  MessageBar: {load: () => import('@/src/app/Components/notices/MessageBarView').then(module => module.MessageBarView)},
  Reporter: {load: () => import('./public/Reporter/Reporter').then(module => module.Reporter)},
} as const;
