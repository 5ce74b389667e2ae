import { useEffect } from 'react';
import { knowsRoute, navigate } from '../../core/navigation';
import { useAuth } from '../../providers/AuthProvider';
import { useSelector } from '../../store/store';
import { MyExchangesMultiItems } from './MyExchangesMultiItems';
import { MyExchangesNotCart } from './MyExchangesNotCart';

/** All that the member has exchanged points for. */
export function MyExchanges() {
  const { isLogged } = useAuth();
  const isCart = useSelector(state => state.configFeatureReducer.configFeature.multItens === true);

  useEffect(() => {
    if (!isLogged && knowsRoute('Welcome')) navigate('Welcome');
  }, [isLogged]);

  return isCart ? <MyExchangesMultiItems /> : <MyExchangesNotCart />;
}
