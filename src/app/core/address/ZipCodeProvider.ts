import { LatestOnly } from '@zq-bc/ports';
import { type Answered, type QueryData, query } from '../graphql';
import { StateContainer } from '../StateContainer';

type Found = QueryData<'address-by-zipcode'>;

interface ZipCodeState {
  /** Not known before the first answer. */
  error: boolean | null;
  loading: boolean | null;
  /** Of a postal code that nobody knows there is only the code. */
  address: Partial<NonNullable<Found['addressByZipCode']>>;
}

/** Finds the address of a postal code. The last one stays, for whoever reads it next. */
export class ZipCodeProvider extends StateContainer<ZipCodeState> {
  state: ZipCodeState = { error: null, loading: null, address: {} };
  private readonly latest = new LatestOnly();

  async findZipCode(zipCode: string): Promise<Answered<Found>> {
    const isLast = this.latest.begin();
    this.setState({ loading: true });
    const answer = await query('address-by-zipcode', { zipCode }, { fetchPolicy: 'no-cache' });
    const found = answer.error ? undefined : answer.data.addressByZipCode;
    if (isLast()) this.setState({ loading: false, error: !found, address: found ?? { zipCode } });
    return answer;
  }
}
