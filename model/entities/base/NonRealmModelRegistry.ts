import type {Entity} from './Entity';

/** Every record that the app has fetched, one map a kind. */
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

  /** When a member leaves, nothing of theirs stays. */
  clearAll() {
    for (const model of this.models.values()) model.clear();
  }
}
