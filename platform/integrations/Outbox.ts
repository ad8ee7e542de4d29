import {appState} from '../appState';
import {buildConfiguration} from '../buildConfiguration';
import {connectivity} from '../connectivity';
import {storage} from '../storage';
import {withoutSecrets} from './withoutSecrets';

const MAX_KEPT = 1000;
/** Leaves space for the member's drafts. The newest entry is always stored, however long it is. */
const MAX_STORED_CHARACTERS = 100_000;
const PAUSE_AFTER_FAILURE_IN_MS = 60_000;

/** Resolves with true when the entries needn't be sent again: they have arrived, or would always be rejected. */
type Send = (entries: object[], isLast: boolean) => Promise<boolean>;

/** The entries are sent in batches, and stored while there is no connection and when the app ends. */
export class Outbox {
  /** While true, entries are collected but not sent. This doesn't delay the entries for other services. */
  isHeld = false;
  private waiting: string[];
  private onTheWay: string[] = [];
  private readonly storageKey: string;

  constructor(
    name: string,
    private readonly send: Send,
    private readonly mostAtOnce = 100,
  ) {
    this.storageKey = `outside.${name}`;
    this.waiting = this.restored();
    outboxes.add(this);
    if (this.waiting.length) deliverIn(buildConfiguration.outsidePauseInMs);
  }

  /** Takes a copy, so the caller may go on changing the entry. */
  add(entry: object) {
    try {
      this.waiting.push(withoutSecrets(entry));
    } catch {
      return; // an entry that can't be written as JSON is dropped
    }
    if (this.waiting.length > MAX_KEPT) this.waiting.shift();
    deliverIn(buildConfiguration.outsidePauseInMs);
  }

  /** Resolves with false when sending has failed and has to be tried again. */
  async deliver(isLast = false) {
    let isOver = true;
    while (isOver && this.waiting.length && !this.onTheWay.length && !this.isHeld) {
      this.onTheWay = this.waiting.splice(0, this.mostAtOnce);
      const entries = this.onTheWay.map(entry => JSON.parse(entry));
      isOver = await this.send(entries, isLast).catch(() => false);
      if (!isOver) this.waiting.unshift(...this.onTheWay);
      this.onTheWay = [];
    }
    this.save();
    return isOver;
  }

  save() {
    const entries = [...this.onTheWay, ...this.waiting];
    let room = MAX_STORED_CHARACTERS;
    const oldestWithoutRoom = entries.findLastIndex((entry, index) => {
      room -= entry.length;
      return room < 0 && index < entries.length - 1;
    });
    const left = entries.slice(oldestWithoutRoom + 1);
    try {
      if (left.length) storage.setItem(this.storageKey, JSON.stringify(left));
      else if (storage.getItem(this.storageKey)) storage.removeItem(this.storageKey);
    } catch {
      // The storage may be full. The entries are still in memory.
    }
  }

  private restored(): string[] {
    try {
      return JSON.parse(storage.getItem(this.storageKey) ?? '[]');
    } catch {
      return [];
    }
  }
}

const outboxes = new Set<Outbox>();
let timer: ReturnType<typeof setTimeout> | undefined;

function deliverIn(pauseInMs: number) {
  timer ??= setTimeout(deliverAtRest, pauseInMs);
}

/** An idle period longer than a frame means that nothing moves on the screen. Waits at most three seconds. */
function whenAtRest(run: () => void, latest = Date.now() + 3000) {
  if (typeof requestIdleCallback !== 'function') return run();
  requestIdleCallback(time => {
    if (time.timeRemaining() > 17 || Date.now() > latest) run();
    else whenAtRest(run, latest);
  });
}

/** On slow phones, every request delays a frame, so none starts while the member scrolls or types. */
function deliverAtRest() {
  timer = undefined;
  for (const outbox of outboxes) {
    whenAtRest(async () => {
      if (!(await outbox.deliver())) deliverIn(PAUSE_AFTER_FAILURE_IN_MS);
    });
  }
}

export async function deliverAll(isLast = false) {
  clearTimeout(timer);
  timer = undefined;
  const ends = await Promise.all([...outboxes].map(outbox => outbox.deliver(isLast)));
  if (ends.includes(false)) deliverIn(PAUSE_AFTER_FAILURE_IN_MS);
}

connectivity.subscribe(type => {
  if (type !== 'none') void deliverAll();
});

appState.subscribe(activity => {
  if (activity === 'active') return;
  for (const outbox of outboxes) outbox.save(); // the system may end the app in the background
  void deliverAll(true);
});
