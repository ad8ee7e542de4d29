/** In g. A device at rest measures 1 g. */
const HARD = 2.2;
const NEEDED = 3;
const WITHIN_IN_MS = 1000;
const PAUSE_IN_MS = 2000;

/** Several jolts within a second are a shake. After a single one, the device may just have been put down hard. */
export class Shakes {
  private jolts: number[] = [];
  private quietUntil = 0;

  constructor(private readonly onShake: () => void) {}

  feel(x: number, y: number, z: number, now = Date.now()) {
    if (now < this.quietUntil || Math.hypot(x, y, z) < HARD) return;
    this.jolts = [...this.jolts.filter(time => now - time < WITHIN_IN_MS), now];
    if (this.jolts.length < NEEDED) return;
    this.jolts = [];
    this.quietUntil = now + PAUSE_IN_MS;
    this.onShake();
  }
}
