/**
 * Opens nothing and only counts the calls in `systemSettings`.
 */
export const systemSettings = {timesOpened: 0};

export async function openSystemSettings() {
  systemSettings.timesOpened += 1;
}
