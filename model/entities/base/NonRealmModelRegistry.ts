import type {Entity} from './Entity';

export class NonRealmModelRegistry {
  static readonly instance = new NonRealmModelRegistry();
  private readonly models = new Map<string, Map<string, Entity>>();

  getModel(name: string) {
    let model = this.models.get(name);
    if (!model) {
      model = new Map();
      this.models.set(name, model);
    }
    return model;
  }

  clearModel(name: string) {
    this.getModel(name).clear();
  }

  /** Called at a logout, so that no data of the member stays in memory. */
  clearAll() {
    for (const model of this.models.values()) model.clear();
  }
}
