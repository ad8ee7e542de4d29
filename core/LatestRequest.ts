/** Detects responses that are outdated, because of a newer request or a change since the request was sent. */
export class LatestRequest {
  private round = {};

  /** Makes the responses to all earlier requests outdated. */
  invalidate() {
    this.round = {};
  }

  /** Call this when you send a request. The returned function says whether its response is still up to date. */
  start() {
    const {round} = this;
    return () => round === this.round;
  }

  /** Like `start`, but also makes the responses to all earlier requests outdated. */
  startLatest() {
    this.invalidate();
    return this.start();
  }
}
