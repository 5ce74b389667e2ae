import { ApolloClient } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { Container } from '../container';
import { StateContainer } from '../StateContainer';
import type { Hooks } from './operations';
import type { RequestFailure } from './RequestFailure';

export interface RunnerState<Data> {
  /** Whether a call has ended. */
  called: boolean;
  loading: boolean;
  data: Data | null;
  error: RequestFailure | null;
}

/**
 * Runs named operations, remembers how the last one went and tells the hooks that were set when a call began. Setting
 * a hook replaces the earlier one for later calls.
 */
export abstract class OperationRunner<Data, State extends RunnerState<Data>> extends StateContainer<State> {
  protected readonly client = Container.get(ApolloClient);
  private hooks: Hooks<Data> = {};

  abstract getDocument(name: string): DocumentNode;

  onStart(onStart: Hooks<Data>['onStart']): void {
    this.hooks = { ...this.hooks, onStart };
  }

  onSuccess(onSuccess: Hooks<Data>['onSuccess']): void {
    this.hooks = { ...this.hooks, onSuccess };
  }

  onError(onError: Hooks<Data>['onError']): void {
    this.hooks = { ...this.hooks, onError };
  }

  /** The hooks of a call that begins now; they also keep the state. */
  protected hooksOfCall(name: string, atStart: Partial<State>, atSuccess?: Partial<State>): Hooks<Data> {
    const { onStart, onSuccess, onError } = this.hooks;
    return {
      onStart: () => {
        onStart?.();
        this.getDocument(name);
        this.setState({ ...atStart, loading: true });
      },
      onSuccess: data => {
        this.setState({ ...atSuccess, called: true, loading: false, data, error: null } as Partial<State>);
        return onSuccess?.(data);
      },
      onError: error => {
        this.setState({ called: true, loading: false, error } as Partial<State>);
        return onError?.(error);
      },
    };
  }
}
