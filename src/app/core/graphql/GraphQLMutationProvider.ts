import { OperationRunner } from './OperationRunner';
import { type MutationCall, type MutationData, type MutationName, mutate } from './operations';

/** Runs named mutations. All who take it from the container share it, and with it the hooks. */
export class GraphQLMutationProvider extends OperationRunner {
  mutate<Name extends MutationName>(name: Name, ...[variables, options]: MutationCall<Name>): Promise<void> {
    const call = (hooks: object) => [variables, { ...options, ...hooks }] as unknown as MutationCall<Name>;
    this.setState({ error: null });
    return this.run<MutationData<Name>>(hooks => mutate(name, ...call(hooks)));
  }

  unsetOnSuccess(): void {
    this.successHook = undefined;
  }

  unsetOnError(): void {
    this.errorHook = undefined;
  }
}
