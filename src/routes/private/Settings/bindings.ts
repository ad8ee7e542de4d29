/**
 * Maps the names of the settings screens to functions that load their components.
 */
export const settingsBindings = {
  MobileNotifications: {
    // The import stays inside the function, so that the module is only loaded on demand; a static
    // import at the top would load it together with this map.
    load: () => import('./MobileNotifications/MobileNotifications').then(module => module.MobileNotifications),
  },
  NotificationSettingsActionSheet: {
    load: () =>
      import('./MobileNotifications/NotificationSettingsActionSheet').then(
        module => module.NotificationSettingsActionSheet,
      ),
  },
  AppPreferences: {
    load: () => import('./AppPreferences/AppPreferences').then(module => module.AppPreferences),
  },
  CodeVerificationScreen: {
    load: () => import('./SecurityNumber/CodeVerificationScreen').then(module => module.CodeVerificationScreen),
  },
  AddPhoneNumberScreen: {
    load: () => import('./SecurityNumber/AddPhoneNumberScreen').then(module => module.AddPhoneNumberScreen),
  },
} as const;
