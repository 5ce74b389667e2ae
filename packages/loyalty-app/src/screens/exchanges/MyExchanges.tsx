/*
 * Chooses between two exchange screens by the `multItens` flag: the value true opens the list of
 * orders, and anything else, a missing flag included, the list of vouchers.
 */
import { useMembersOnly } from '../../routes/useMembersOnly';
import { useSelector } from '../../store/store';
import { MyExchangesMultiItems } from './MyExchangesMultiItems';
import { MyExchangesNotCart } from './MyExchangesNotCart';

/** All that the member has exchanged points for. */
export function MyExchanges() {
  const isCart = useSelector(state => state.configFeatureReducer.configFeature.multItens === true);
  useMembersOnly();
  return isCart ? <MyExchangesMultiItems /> : <MyExchangesNotCart />;
}
