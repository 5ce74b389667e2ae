import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { backend, startApp } from '~/testing';
import { MutationContainer } from './MutationContainer';
import { QueryContainer } from './QueryContainer';

const customer = { username: '52998224725', password: 'marina123' };

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  await startApp({ customer });
});

function Street({ zipCode, onCompleted }: { zipCode: string; onCompleted?: (data: object) => void }) {
  return (
    <QueryContainer document="address-by-zipcode" variables={{ zipCode }} onCompleted={onCompleted}>
      {({ loading, error, data, refetch }) => (
        <Text onPress={() => refetch()}>
          {loading ? '…' : (error?.message ?? data?.addressByZipCode?.street)}
        </Text>
      )}
    </QueryContainer>
  );
}

test('a query runs when it is shown and when its variables change, and can be tried again', async () => {
  const onCompleted = jest.fn();
  const { rerender } = await render(<Street zipCode="01310100" onCompleted={onCompleted} />);
  expect(await screen.findByText('Avenida Paulista')).toBeOnTheScreen();
  expect(onCompleted).toHaveBeenCalledTimes(1);

  backend.misbehave({ operation: 'address-by-zipcode', kind: 'error', error: { message: 'Tente de novo' } });
  await rerender(<Street zipCode="80010030" />);
  await userEvent.press(await screen.findByText('Tente de novo'));
  expect(await screen.findByText('Avenida Santos Dumont')).toBeOnTheScreen();
});

test('a mutation runs when its content says so', async () => {
  const onCompleted = jest.fn();
  await render(
    <MutationContainer document="update-user" onCompleted={onCompleted}>
      {(run, { data }) => (
        <Text onPress={() => run({ user: { name: 'Mariana' } })}>{data?.updateUser.name ?? 'Mudar'}</Text>
      )}
    </MutationContainer>,
  );
  await userEvent.press(screen.getByText('Mudar'));
  expect(await screen.findByText('Mariana')).toBeOnTheScreen();
  expect(onCompleted).toHaveBeenCalledTimes(1);
});
