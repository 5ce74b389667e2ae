import type { PhotoPermission } from '@zq-bc/ports';
import type { CardIOAccountController, CardScanner, ScannedCard } from '../../contracts';

const settings = {
  skipsConfirmation: true,
  hidesLogo: true,
  locale: 'pt_BR',
  skipsManualEntry: true,
  instructions:
    'Posicione o cartão de crédito aqui.\n Lembre-se que só é possível identificar\n números em alto-relevo no cartão.',
};

/** Reads a card with the camera, for the form of a new card. */
export class CardIOAccountControllerImpl implements CardIOAccountController {
  constructor(
    private readonly permission: PhotoPermission,
    private readonly scanner: CardScanner,
  ) {}

  async scanCard(): Promise<ScannedCard> {
    const { cardNumber, cardholderName = '', expiryMonth, expiryYear } = await this.scanner.scan(settings);
    return {
      cardNumber: cardNumber.replace(/\d{4}(?=\d)/g, '$& '),
      ownerName: cardholderName,
      expirationMonth: expiryMonth ? String(expiryMonth) : null,
      expirationYear: expiryYear ? String(expiryYear) : null,
    };
  }

  async checkCameraPermission(): Promise<boolean> {
    if (await this.permission.hasPermission()) return true;
    await this.permission.getPermission();
    return this.permission.hasPermission();
  }
}
