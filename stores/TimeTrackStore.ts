import {makeAutoObservable} from 'mobx';
import type {Kept} from './persistence';
import {reset} from './reset';

export interface TrackedWorkspaceRecord {
  workspaceId: string | null;
  eventId: string | null;
  eventName: string | null;
  /** The business that the project belongs to. */
  companyId: string | null;
}

/** The time tracker, in whole seconds. It goes on counting while the app is closed. */
export class TimeTrackStore {
  static readonly kept: Kept<TimeTrackStore> = [
    '_recordStartDateTime',
    '_trackedWorkspace',
    '_recordedSecondsFromLastTime',
  ];

  /** When the stretch began that is being recorded. */
  _recordStartDateTime: string | null = null;
  _trackedWorkspace: TrackedWorkspaceRecord | null = null;
  /** What the stretches before it have brought. */
  _recordedSecondsFromLastTime = 0;
  /** What the tracker showed last; nothing right after a start of the app. */
  _totalRecordedTime = 0;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  get isRecording() {
    return this._recordStartDateTime !== null;
  }

  get recordingTime() {
    return this._totalRecordedTime || this._recordedSecondsFromLastTime;
  }

  get trackedWorkspace() {
    return this._trackedWorkspace;
  }

  setTrackedWorkspace(workspace: TrackedWorkspaceRecord | null) {
    this._trackedWorkspace = workspace;
  }

  startRecording() {
    this._recordStartDateTime = new Date().toISOString();
  }

  updateTotalRecordedTime() {
    this._totalRecordedTime = this._recordedSecondsFromLastTime + secondsSince(this._recordStartDateTime);
  }

  pauseRecording() {
    this.updateTotalRecordedTime();
    this._recordedSecondsFromLastTime = this._totalRecordedTime;
    this._recordStartDateTime = null;
  }

  discardRecording() {
    reset(this);
  }

  dispose() {
    this.discardRecording();
  }
}

/** A clock set back, or a start that cannot be read, costs no recorded time. */
const secondsSince = (start: string | null) =>
  start ? Math.max(0, Math.trunc((Date.now() - Date.parse(start)) / 1000)) || 0 : 0;
