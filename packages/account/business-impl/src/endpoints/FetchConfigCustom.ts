import { type FetchAnswer, FetchConfig, type FetchOptions } from '@zq-bc/ports';

type Mapping = (answer: FetchAnswer<unknown>) => unknown;

/** An entry whose answer comes back without a status. */
export class FetchConfigCustom extends FetchConfig {
  readonly mapResponseWithoutStatus: Mapping;

  constructor(fields: FetchOptions & { mapResponseWithoutStatus?: Mapping }) {
    const mapping: Mapping = fields.mapResponseWithoutStatus ?? (data => ({ data }));
    super({ ...fields, mapResponse: mapping });
    this.mapResponseWithoutStatus = mapping;
  }
}
