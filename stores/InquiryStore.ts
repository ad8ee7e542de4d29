/*
 * Keeps one entry for each project: its inquiry, the drafted reply, and the progress of loading or
 * rewriting that draft. `initNewInquiry` starts an entry, and a result or an error replaces it. A
 * rewrite then only changes some fields through `update`. The map is shallowly observable, so
 * entries must be replaced, not modified.
 */
import {makeAutoObservable, observableShallow} from 'mobx';

/** `options` are variants of it. */
export interface DraftEdit {
  editId: string;
  text?: string;
  options?: {optionId: string; text?: string; icon?: string}[];
}

/** A reply to the inquiry that the server has drafted. */
export interface AutoSuggestion {
  id?: string;
  subject?: string;
  /** Plain text. */
  body?: string;
  reaction?: 'initial' | 'like' | 'dislike';
  /** How often the draft has been rewritten. `maxAttempts` is the limit. */
  attempts?: number;
  maxAttempts?: number;
  /** The first one rewrites the draft without a specific instruction. */
  edits?: DraftEdit[];
}

interface LoadedInquiry {
  inquiryId: string;
  inquiryData: readonly {question: string; answer: string}[];
  autoSuggestion?: AutoSuggestion;
}

interface InquiryEntry extends LoadedInquiry {
  isLoading: boolean;
  isError: boolean;
  isRegenerating: boolean;
  isRegenerateError: boolean;
  /** Kept for a retry. */
  regenerateData: {editId?: string; optionId?: string};
}

/**
 * Shared by each project that is loading, so it must never be modified in place.
 */
const unloaded: InquiryEntry = {
  isLoading: true,
  isError: false,
  isRegenerating: false,
  isRegenerateError: false,
  inquiryId: '',
  inquiryData: [],
  regenerateData: {},
};

export class InquiryStore {
  inquiryHash: Record<string, InquiryEntry> = {};

  constructor() {
    makeAutoObservable(this, {inquiryHash: observableShallow});
  }

  get inquiryData() {
    return this.inquiryHash;
  }

  initNewInquiry(projectId: string) {
    this.inquiryHash[projectId] = unloaded;
  }

  setNewInquiry(projectId: string, {inquiryId, inquiryData, autoSuggestion}: LoadedInquiry) {
    // Starting from `unloaded` also clears earlier errors and rewrite state.
    this.inquiryHash[projectId] = {...unloaded, isLoading: false, inquiryId, inquiryData, autoSuggestion};
  }

  setNewInquiryError(projectId: string) {
    this.inquiryHash[projectId] = {...unloaded, isError: true};
  }

  setNewInquiryRegenerate(projectId: string, editId?: string, optionId?: string) {
    this.update(projectId, {isRegenerating: true, regenerateData: {editId, optionId}});
  }

  setNewInquiryRegenerateFalse(projectId: string, isRegenerateError: boolean) {
    // After a failure `regenerateData` stays, so if edit "e1" fails, its id is still there.
    // Success empties it, because spreading `false` adds nothing but spreading the object
    // overwrites the field.
    this.update(projectId, {isRegenerating: false, isRegenerateError, ...(!isRegenerateError && {regenerateData: {}})});
  }

  private update(projectId: string, changes: Partial<InquiryEntry>) {
    // Builds a new object, which notifies observers of the map and leaves `unloaded` untouched.
    this.inquiryHash[projectId] = {...this.inquiryHash[projectId], ...changes};
  }
}
