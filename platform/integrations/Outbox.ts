import {appState} from '../appState';
import {buildConfiguration} from '../buildConfiguration';
import {connectivity} from '../connectivity';
import {storage} from '../storage';
import {withoutSecrets} from './withoutSecrets';

const MAX_KEPT = 1000;
/** Beside what the member has typed, which needs the same place. The newest entry is kept however long it is. */
const MAX_STORED_CHARACTERS = 100_000;
const PAUSE_AFTER_FAILURE_IN_MS = 60_000;

/** Sends some entries and tells whether that is over: what was refused for good is over, too. */
type Send = (entries: object[], isLast: boolean) => Promise<boolean>;

/** What others shall learn: sent in batches, kept while there is no connection and when the app ends. */
export class Outbox {
  /** Entries for a service that cannot take them yet are kept, and no other service waits with them. */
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
      return; // what cannot be written as JSON has no reader
    }
    if (this.waiting.length > MAX_KEPT) this.waiting.shift();
    deliverIn(buildConfiguration.outsidePauseInMs);
  }

  /** Resolves with false when a try has failed, and another has to follow. */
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
      // A full storage must not cost the member anything; memory still holds them.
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

/** An idle moment that is longer than a frame: nothing moves on the screen, or it has moved for seconds. */
function whenAtRest(run: () => void, latest = Date.now() + 3000) {
  if (typeof requestIdleCallback !== 'function') return run();
  requestIdleCallback(time => {
    if (time.timeRemaining() > 17 || Date.now() > latest) run();
    else whenAtRest(run, latest);
  });
}

/** Every request costs a frame on slow phones, so none starts while the member scrolls or types. */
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
  for (const outbox of outboxes) outbox.save(); // the app may not come back
  void deliverAll(true);
});
