import {when} from 'mobx';
import {readSnapshot} from '@/core/readSnapshot';
import {tryAndLog} from '@/core/tryAndLog';
import {followOtherTabs} from '@/platform/storage';
import {reloadFromStorage} from '@/stores/persistence';
import {rootStore} from '@/stores/rootStore';
import type {TrackedWorkspaceRecord} from '@/stores/TimeTrackStore';
import {pendingEntry} from './pendingEntry';

const TICK_MS = 400;
const KEY = 'TimeTrackStore';

export interface TrackedProject {
  id: string;
  event?: {id?: string};
  eventName?: string;
}

/** The member's stopwatch. It keeps running while the app is closed. */
export class TimeTrackerController {
  private static _instance?: TimeTrackerController;
  private tick?: ReturnType<typeof setInterval>;

  static get instance() {
    TimeTrackerController._instance ??= new TimeTrackerController(rootStore.timeTrackStore);
    return TimeTrackerController._instance;
  }

  constructor(private readonly store: typeof rootStore.timeTrackStore) {
    if (store.isRecording) this.updateInterval();
    followOtherTabs(KEY, () => void tryAndLog('The clock of another tab', () => this.follow()));
  }

  /** All browser tabs must share one stopwatch, otherwise the same hours could be saved in each tab. */
  private follow(): void {
    const {id} = readSnapshot('UserStore');
    const isOwn = () => !id || id === rootStore.userStore.id;
    if (!isOwn()) return void when(isOwn, () => this.follow());
    reloadFromStorage(KEY, this.store);
    if (!this.isRecording()) return;
    this.store.updateTotalRecordedTime();
    this.updateInterval();
  }

  getRecordingTime() {
    return this.store.recordingTime;
  }

  isRecording() {
    return this.store.isRecording;
  }

  get isBarShowing() {
    return this.isRecording() || this.getRecordingTime() > 0;
  }

  /** Null if it belongs to another company than the current one. The stopwatch itself keeps running. */
  get trackedWorkspace(): TrackedWorkspaceRecord | null {
    const tracked = this.store.trackedWorkspace;
    return tracked?.companyId === rootStore.userStore.companyId ? tracked : null;
  }

  /** The project of the stopwatch if it belongs to another company than the current one. */
  get foreignWorkspace(): TrackedWorkspaceRecord | null {
    return this.isBarShowing && !this.trackedWorkspace ? this.store.trackedWorkspace : null;
  }

  setTrackedWorkspace(project: TrackedProject | null) {
    this.store.setTrackedWorkspace(
      project && {
        workspaceId: project.id,
        eventId: project.event?.id ?? null,
        eventName: project.eventName ?? null,
        companyId: rootStore.userStore.companyId,
      },
    );
  }

  startTrackTime() {
    this.store.startRecording();
    this.updateInterval();
  }

  pauseTrackTime() {
    if (this.tick) this.store.pauseRecording();
  }

  recordingInteraction() {
    if (this.isRecording()) this.pauseTrackTime();
    else this.startTrackTime();
  }

  updateInterval() {
    this.tick ??= setInterval(() => {
      if (this.isRecording()) {
        this.store.updateTotalRecordedTime();
        return;
      }
      clearInterval(this.tick);
      this.tick = undefined;
    }, TICK_MS);
  }

  discardRecording() {
    this.store.discardRecording();
    pendingEntry.set(); // discarded hours can't be saved twice, so the form must not warn about that
  }
}
