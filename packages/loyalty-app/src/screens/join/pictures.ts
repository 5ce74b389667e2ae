import { scene } from '../../kit/picture';
import { ZoltThemeDefault } from '../../kit/theme';

const { brands, status } = ZoltThemeDefault.colorsZolt;

export const pictures = {
  OnboardingIllustration: scene('user-friends', 'gift', brands.pink),
  SuccessCreateMember: scene('trophy', 'check', status.successDark),
  OnboardingOne: scene('coins', 'gift', brands.pink),
  OnboardingTwo: scene('shopping-bag', 'plus'),
  OnboardingThree: scene('exchange-alt', 'coins'),
  OnboardingFour: scene('gift', 'check', status.successDark),
};
