import {makeAutoObservable} from 'mobx';
import type {Kept} from './persistence';
import {reset} from './reset';

export interface TrackedWorkspaceRecord {
  workspaceId: string | null;
  eventId: string | null;
  eventName: string | null;
  companyId: string | null;
}

/** The time tracker, in whole seconds. It goes on counting while the app is closed. */
export class TimeTrackStore {
  static readonly kept: Kept<TimeTrackStore> = [
    '_recordStartDateTime',
    '_trackedWorkspace',
    '_recordedSecondsFromLastTime',
  ];

  /** `null` while the tracker is paused. */
  _recordStartDateTime: string | null = null;
  _trackedWorkspace: TrackedWorkspaceRecord | null = null;
  /** The seconds that were recorded before the last pause. */
  _recordedSecondsFromLastTime = 0;
  /** 0 right after the app has started. */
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

/** 0 if the device's clock was set back or the start time is invalid. The time recorded before then isn't lost. */
const secondsSince = (start: string | null) =>
  start ? Math.max(0, Math.trunc((Date.now() - Date.parse(start)) / 1000)) || 0 : 0;
