import { NetworkStatus } from '@apollo/client';
import { Service } from '../container';
import { OperationRunner, type RunnerState } from './OperationRunner';
import {
  getOperationDocument,
  type QueryData,
  type QueryName,
  type QueryOptions,
  type QueryVariables,
  query,
} from './operations';

interface QueryState<Data> extends RunnerState<Data> {
  networkStatus?: NetworkStatus;
}

/** Runs named queries for one holder. `GraphQLQueryProvider<'cart'>` types its data. */
export class GraphQLQueryProvider<Name extends QueryName = QueryName> extends OperationRunner<
  QueryData<Name>,
  QueryState<QueryData<Name>>
> {
  state: QueryState<QueryData<Name>> = { called: false, loading: false, data: null, error: null };

  async query<Called extends Name>(
    name: Called,
    variables?: QueryVariables<Called>,
    options?: QueryOptions,
  ): Promise<void> {
    const hooks = this.hooksOfCall(name, {}, { networkStatus: NetworkStatus.ready });
    await query(name, variables, { ...options, ...hooks }, this.client);
  }

  canShowData(): boolean {
    const { called, data, error } = this.state;
    return called && !error && Boolean(data);
  }

  getDocument(name: string) {
    return getOperationDocument('query', name);
  }
}
Service({ transient: true })(GraphQLQueryProvider);
