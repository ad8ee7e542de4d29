/** Tells an answer that came late from one that still counts. */
export class LatestRequest {
  private round = {};

  /** From now on only the answers to later questions count. */
  renew() {
    this.round = {};
  }

  /** Call it when asking. The function it returns tells whether the answer still counts. */
  ask() {
    const {round} = this;
    return () => round === this.round;
  }

  /** The same, for a question that takes the place of all before it. */
  askAnew() {
    this.renew();
    return this.ask();
  }
}
