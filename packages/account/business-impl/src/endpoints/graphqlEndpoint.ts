import { type FetchAnswer, FetchConfig, type FetchOptions } from '@zq-bc/ports';

type Mappings = Pick<FetchOptions, 'mapRequestBody' | 'mapResponse'>;

const mapResponse = ({ status, data }: FetchAnswer<unknown>) => ({ status, data });

/** An endpoint that asks. Without mappings its caller's body gives the variables and its answer comes back whole. */
export const query = (path: string, mappings?: Mappings) =>
  new FetchConfig({ path, method: 'GET', mapResponse, ...mappings });

/** An endpoint that changes something. */
export const mutation = (path: string, mappings?: Mappings) =>
  new FetchConfig({ path, method: 'POST', mapResponse, ...mappings });
