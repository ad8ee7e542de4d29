/**
 * Each load call imports its module on demand and picks the named component from it.
 */
export const timeTrackerBindings = {
  TrackTimeActionSheet: {
    load: () => import('./TrackTimeActionSheet/TimeTrackActionSheet').then(module => module.TimeTrackActionSheet),
  },
  TrackTimeSave: {load: () => import('./TrackTimeSave/TimeTrackSave').then(module => module.TimeTrackSave)},
} as const;
