import { type ReactNode, useState } from 'react';
import {
  type MutationCall,
  type MutationData,
  type MutationName,
  type MutationVariables,
  mutate,
  type RequestFailure,
} from '../graphql';
import type { Answer } from './LiveQuery';

interface MutationContainerProps<Name extends MutationName> {
  /** The mutation's name. */
  document: Name;
  onCompleted?: (data: MutationData<Name>) => void;
  onError?: (error: RequestFailure) => void;
  children: (
    run: (variables: MutationVariables<Name>) => Promise<void>,
    answer: Answer<MutationData<Name>>,
  ) => ReactNode;
}

/** `mutate` for those who draw by a function. */
export function MutationContainer<Name extends MutationName>({
  document,
  onCompleted,
  onError,
  children,
}: MutationContainerProps<Name>) {
  const [answer, setAnswer] = useState<Answer<MutationData<Name>>>({ loading: false });
  const run = async (variables: MutationVariables<Name>) => {
    const hooks = {
      onStart: () => setAnswer({ loading: true }),
      onSuccess(data: MutationData<Name>) {
        setAnswer({ data, loading: false });
        onCompleted?.(data);
      },
      onError(error: RequestFailure) {
        setAnswer({ error, loading: false });
        onError?.(error);
      },
    };
    await mutate(document, ...([variables, hooks] as unknown as MutationCall<Name>));
  };
  return children(run, answer);
}
