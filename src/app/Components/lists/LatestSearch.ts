export interface SearchRequest {
  id: string;
}

/** If several searches are running, only the latest one returns its result. */
export class LatestSearch {
  private pending?: SearchRequest;
  private lastId = 0;

  get isPending() {
    return !!this.pending;
  }

  forget() {
    this.pending = undefined;
  }

  /** Returns `undefined` if another search or `forget` came in between. Only throws if the latest search fails. */
  async run<Result extends {req: SearchRequest}>(ask: (request: SearchRequest) => Promise<Result>) {
    this.lastId = Math.max(Date.now(), this.lastId + 1);
    const request = {id: String(this.lastId)};
    this.pending = request;
    try {
      const response = await ask(request);
      return this.pending === request && response.req.id === request.id ? response : undefined;
    } catch (error) {
      if (this.pending === request) throw error;
    } finally {
      if (this.pending === request) this.pending = undefined;
    }
  }
}
