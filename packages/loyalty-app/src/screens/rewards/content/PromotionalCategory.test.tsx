/*
 * Opens the promotions while their content fails to load, tries again, and follows the brands'
 * button to the list of shops.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '../../../core/navigation';
import { backend, caetano, openProgramme } from '../../../testing/programme';

test('promotions that could not be loaded can be asked for again, and lead to all shops', async () => {
  backend.misbehave({ operation: '/app/v3/zolt/content/calmitov-nova', kind: 'http', status: 500 });
  await openProgramme(caetano, 'PromotionalCategory');
  await fireEvent.press(await screen.findByText('Carregar novamente'));
  // This button belongs to the loaded content, so finding it also shows that the second try
  // worked.
  await fireEvent.press(await screen.findByText('ver mais'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('JoinAllPartners');
});
