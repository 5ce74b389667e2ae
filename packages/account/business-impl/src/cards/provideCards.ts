import type { DIContainerImpl } from '@zq-bc/ports';
import type { PaymentCard } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { ChoiceStrategyImpl } from '../ChoiceStrategyImpl';
import { CardIOAccountControllerImpl } from './CardIOAccountControllerImpl';
import { PaymentCardDetailControllerImpl } from './PaymentCardDetailControllerImpl';
import { PaymentCardRegisterControllerImpl } from './PaymentCardRegisterControllerImpl';
import { PaymentCardRepositoryImpl } from './PaymentCardRepositoryImpl';
import { PaymentCardSelectorControllerImpl } from './PaymentCardSelectorControllerImpl';
import { PaymentCardsControllerImpl } from './PaymentCardsControllerImpl';

export function provideCards(mapper: DIContainerImpl, operations: Operations): void {
  const cards = () => mapper.inject('CreditCardRepository');
  const navigator = () => mapper.inject('Navigator');
  const strategy = () => mapper.inject('CallbackNavigationStrategyPaymentCard');

  mapper
    .single('CreditCardRepository', () => {
      return new PaymentCardRepositoryImpl(
        operations,
        mapper.inject('Networking.rest'),
        mapper.inject('CacheStore'),
        mapper.inject('EndpointConfigMapper'),
      );
    })
    .single('CallbackNavigationStrategyPaymentCard', () => {
      return new ChoiceStrategyImpl<PaymentCard>(navigator(), 'account/card/payment-cards-screen');
    })
    .single('PaymentCardsController', () => new PaymentCardsControllerImpl(cards(), navigator()))
    .single('PaymentCardRegisterController', () => {
      return new PaymentCardRegisterControllerImpl(cards(), navigator());
    })
    .single('PaymentCardDetailController', () => new PaymentCardDetailControllerImpl(cards(), navigator()))
    .single('PaymentCardSelectorController', () => {
      return new PaymentCardSelectorControllerImpl(cards(), navigator(), strategy());
    })
    .single('CardIOAccountController', () => {
      return new CardIOAccountControllerImpl(mapper.inject('CameraPermission'), mapper.inject('CardScanner'));
    })
    .single('PaymentCardsNavigation', () => ({
      navigate: () => navigator().addToStack('account/card/payment-cards-screen'),
    }))
    .single('PaymentCardSelectionNavigation', () => ({
      navigate(callback) {
        strategy().add(callback);
        navigator().addToStack('account/card/payment-card-selection-screen');
      },
    }));
}
