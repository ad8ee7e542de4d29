/**
 * Does nothing, because the app always runs the JavaScript that it was installed with. A service that delivers newer
 * versions must check their signature before running them.
 */
export const codePush = {sync: async () => {}};
