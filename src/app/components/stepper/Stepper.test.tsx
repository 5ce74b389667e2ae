import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlashMessageService } from '~/app/core/messages';
import { renderComponent } from '~/testing/renderComponent';
import { Form, type FormHandle } from '../form';
import { Stepper, type StepperProps } from '.';

const plus = () => fireEvent.press(screen.getByLabelText('Aumentar quantidade'));
const minus = () => fireEvent.press(screen.getByLabelText('Diminuir quantidade'));
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const number = () => screen.getByTestId('product-productQtd').props.children;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a burst of taps shows every number and reports the last one', async () => {
  const onValueChange = jest.fn();
  const onChangeDebounce = jest.fn();
  await renderComponent(
    <Stepper initialValue={1} debounceTime={500} {...{ onValueChange, onChangeDebounce }} />,
  );
  for (const expected of ['2', '3', '4']) {
    await plus();
    expect(number()).toBe(expected);
    await wait(100);
  }
  await wait(399);
  expect(onValueChange).not.toHaveBeenCalled();
  await wait(1);
  expect(onValueChange).toHaveBeenCalledTimes(1);
  expect(onValueChange).toHaveBeenCalledWith(4, expect.any(Function));
  expect(onChangeDebounce).toHaveBeenCalledTimes(3);
});

test('what was tapped just before the page closed still reaches the owner', async () => {
  const onValueChange = jest.fn();
  const { unmount } = await renderComponent(
    <Stepper initialValue={1} debounceTime={500} {...{ onValueChange }} />,
  );
  await plus();
  await wait(200);
  await unmount();
  await wait(300);
  expect(onValueChange).toHaveBeenCalledWith(2, expect.any(Function));
});

function Owner(props: StepperProps) {
  const [loading, setLoading] = useState(false);
  return <Stepper {...props} ctrlThroughProps loading={loading} onValueChange={() => setLoading(true)} />;
}

test("the owner's number wins when he draws the stepper anew, and not before", async () => {
  const { rerender } = await renderComponent(<Owner initialValue={1} debounceTime={500} />);
  await plus();
  expect(number()).toBe('2');
  await rerender(<Owner initialValue={5} debounceTime={500} />);
  expect(number()).toBe('5');
});

test.each([
  ['refused', () => Promise.resolve(false)],
  ['failed', () => Promise.reject(new Error('offline'))],
])('a raise that was %s changes nothing', async (_case, answer) => {
  const onValueChange = jest.fn();
  const check = jest.fn(answer);
  await renderComponent(
    <Stepper initialValue={2} shouldAllowValueChange={check} onValueChange={onValueChange} />,
  );
  await plus();
  await wait(0);
  expect(number()).toBe('2');
  expect(onValueChange).not.toHaveBeenCalled();
  await minus();
  expect(number()).toBe('1');
  expect(check).toHaveBeenCalledTimes(1);
});

test('taps while the owner is being asked count too', async () => {
  const check = jest.fn(() => new Promise<boolean>(resolve => setTimeout(resolve, 1000, true)));
  await renderComponent(<Stepper initialValue={1} shouldAllowValueChange={check} />);
  for (let tap = 0; tap < 4; tap += 1) await plus();
  await minus();
  await wait(1000);
  await wait(1000);
  expect(number()).toBe('4');
  expect(check.mock.calls).toEqual([[2], [4]]);
});

test('a tap beyond the maximum explains itself', async () => {
  const show = jest.spyOn(FlashMessageService, 'show').mockImplementation();
  await renderComponent(<Stepper initialValue={10} max={10} />);
  await plus();
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ message: expect.stringMatching(/ 10$/) }));
  expect(number()).toBe('10');
});

test('inside a form field it changes the field', async () => {
  let form: FormHandle | null = null;
  await renderComponent(
    <Form
      ref={handle => {
        form = handle;
      }}
    >
      <Form.Field name="doses" initialValue={3}>
        <Stepper />
      </Form.Field>
    </Form>,
  );
  await plus();
  await wait(0);
  expect(number()).toBe('4');
  expect((await (form as unknown as FormHandle).getFormDataWithoutValidation()).data).toEqual({ doses: 4 });
});
