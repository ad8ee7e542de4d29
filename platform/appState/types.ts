/**
 * The activities that `appState` can report; the function that `subscribe` returns ends the
 * subscription.
 */
export type AppActivity = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): AppActivity;
  subscribe(listener: (activity: AppActivity) => void): () => void;
}
