import { fireEvent, screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { PbmBannerMed } from './PbmBannerMed';

test('what was typed is still there when a failure has closed the dialog', async () => {
  const draw = (isVisible: boolean) => (
    <PbmBannerMed
      isVisible={isVisible}
      loading={false}
      isShowOnModalOnlyDoctorData
      submitForm={jest.fn()}
      dismissModal={jest.fn()}
    />
  );
  const { rerender } = await renderComponent(draw(true));
  await fireEvent.changeText(screen.getByLabelText('Inserir registro médico'), '01234');
  await fireEvent.press(screen.getByLabelText('Informar dados'));
  await rerender(draw(false));
  expect(screen.queryByLabelText('Inserir registro médico')).toBeNull();
  await rerender(draw(true));
  expect(screen.getByLabelText('Inserir registro médico')).toHaveDisplayValue('01234');
});
