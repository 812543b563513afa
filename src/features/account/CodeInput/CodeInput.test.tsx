import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { clipboard } from '@/platform/sharing/clipboard';
import { CodeInput } from './CodeInput';

const read = jest.spyOn(clipboard, 'read');
function comeBack(from: AppStateStatus = 'background') {
  const tell = jest.mocked(AppState.addEventListener).mock.lastCall![1];
  tell(from);
  tell('active');
}

test.each([
  [' 123456\n', {}, ['123456']],
  ['1234', { length: 4 }, ['1234']],
  ['12345', {}, []],
  ['secret', {}, []],
  ['123456', { value: '9' }, []],
])('back from another application with %j copied, an entry of %j takes %j', async (copied, props, taken) => {
  const onChange = jest.fn();
  read.mockResolvedValue(copied);
  render(<CodeInput {...props} onChange={onChange} />);
  await act(async () => {});
  expect(onChange).not.toHaveBeenCalled();

  await act(async () => comeBack());
  expect(onChange.mock.calls.flat()).toEqual(taken);
});

test('a clipboard that refuses, or answers once the entry is gone, changes nothing', async () => {
  const onChange = jest.fn();
  render(<CodeInput onChange={onChange} />);
  read.mockRejectedValueOnce(new Error('not allowed'));
  await act(async () => comeBack());

  let answer = (_: string) => {};
  read.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  comeBack();
  screen.unmount();
  await act(async () => answer('123456'));
  expect(onChange).not.toHaveBeenCalled();
});

test('the dialog in which an iPhone asks for leave to paste doesn’t raise itself again', async () => {
  read.mockReset().mockResolvedValue('');
  render(<CodeInput />);
  await act(async () => comeBack());
  await act(async () => comeBack('inactive'));
  expect(read).toHaveBeenCalledTimes(1);
});
