import { type ReactNode, useState } from 'react';
import { useContainer } from '../StateContainer';
import { GraphQLMutationProvider } from './GraphQLMutationProvider';
import type { RunnerState } from './OperationRunner';
import type { Hooks, MutationData, MutationName, MutationVariables } from './operations';

interface MutationContainerProps<Name extends MutationName> {
  document: Name;
  onCompleted?: Hooks<MutationData<Name>>['onSuccess'];
  onError?: Hooks<unknown>['onError'];
  children: (
    run: (variables?: MutationVariables<Name>) => Promise<void>,
    result: RunnerState<MutationData<Name>>,
  ) => ReactNode;
}

/** Lends its content a named mutation to run, and how the last run went. */
export function MutationContainer<Name extends MutationName>({
  document,
  onCompleted,
  onError,
  children,
}: MutationContainerProps<Name>) {
  const [runner] = useState(() => new GraphQLMutationProvider<Name>());
  const result = useContainer(runner, state => state);
  const run = (variables?: MutationVariables<Name>) => {
    runner.onSuccess(onCompleted);
    runner.onError(onError);
    return runner.mutate(document, variables);
  };
  return children(run, result);
}
