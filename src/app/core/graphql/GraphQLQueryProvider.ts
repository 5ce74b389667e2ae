import { NetworkStatus } from '@apollo/client';
import { Service } from '../container';
import { OperationRunner } from './OperationRunner';
import { type QueryCall, type QueryData, type QueryName, query } from './operations';

class QueryRunner extends OperationRunner {
  protected override readonly withData = { networkStatus: NetworkStatus.ready };

  query<Name extends QueryName>(name: Name, ...[variables, options]: QueryCall<Name>): Promise<void> {
    const call = (hooks: object) => [variables, { ...options, ...hooks }] as unknown as QueryCall<Name>;
    return this.run<QueryData<Name>>(hooks => query(name, ...call(hooks)));
  }

  canShowData(): boolean {
    const { called, data, error } = this.state;
    return called && !error && Boolean(data);
  }
}

/** Runs named queries. Everybody who asks the container gets one of their own, with hooks of their own. */
export const GraphQLQueryProvider = Service({ transient: true })(QueryRunner);
export type GraphQLQueryProvider = QueryRunner;
