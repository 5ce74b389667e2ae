/** Base of what others ask of a feature that isn't built yet. Asking the container for one fails. */
export abstract class FeatureContract {
  constructor() {
    throw new Error(`${new.target.name} isn't built yet`);
  }
}
