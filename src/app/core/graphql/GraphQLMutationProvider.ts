import { OperationRunner, type RunnerState } from './OperationRunner';
import {
  getOperationDocument,
  type MutationData,
  type MutationName,
  type MutationOptions,
  type MutationVariables,
  mutate,
} from './operations';

/** Runs named mutations. The container's runner is shared by everybody who asks for one. */
export class GraphQLMutationProvider<Name extends MutationName = MutationName> extends OperationRunner<
  MutationData<Name>,
  RunnerState<MutationData<Name>>
> {
  state: RunnerState<MutationData<Name>> = { called: false, loading: false, data: null, error: null };

  async mutate<Called extends Name>(
    name: Called,
    variables?: MutationVariables<Called>,
    options?: MutationOptions,
  ): Promise<void> {
    await mutate(name, variables, { ...options, ...this.hooksOfCall(name, { error: null }) }, this.client);
  }

  unsetOnSuccess(): void {
    this.onSuccess(undefined);
  }

  unsetOnError(): void {
    this.onError(undefined);
  }

  getDocument(name: string) {
    return getOperationDocument('mutation', name);
  }
}
