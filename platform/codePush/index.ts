/** The app's script comes with the app. A service that brings newer ones must check a signature before it runs them. */
export const codePush = {sync: async () => {}};
