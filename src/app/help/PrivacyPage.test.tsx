/*
 * Opens PrivacyPage with both remote document operations failing, and checks that the viewer still
 * gets a PDF address.
 */
import { screen } from '@testing-library/react-native';
import { backend, renderApp } from '~/testing';

/**
 * The prefix "mock" matters: Jest hoists jest.mock above this line and rejects other outer names
 * in its factory.
 */
let mockUri: string | undefined;
jest.mock('~/platform/pdf', () => ({
  ...jest.requireActual('~/platform/pdf'),
  PdfView({ uri }: { uri: string }) {
    mockUri = uri;
    return null;
  },
}));

it('shows the policy that the build names while the remote documents cannot be read', async () => {
  backend.misbehave({ operation: '/remote-documents/settings', kind: 'http', times: 99 });
  backend.misbehave({ operation: '/remote-documents/watch', kind: 'http', times: 99 });
  await renderApp({ page: 'PrivacyPage' });
  expect(await screen.findByLabelText('Próxima página')).toBeTruthy();
  expect(mockUri).toMatch(/\.pdf$/);
});
