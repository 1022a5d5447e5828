/*
 * Renders the referral page with the props its parent would own and checks when a code reaches
 * onSubmitPress, when the page goes on instead, and what is said about a refused or accepted code.
 * The parent's answers are played by rerendering with other props, so what the page itself
 * remembers of the typed and sent text survives between the steps.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { PageReferralCode } from './PageReferralCode';

const onSubmitPress = jest.fn();
const onNextPress = jest.fn();

const page = (state: Partial<ComponentProps<typeof PageReferralCode>> = {}) => (
  <PageReferralCode
    pageIndex={7}
    previousPageIndex={6}
    pagesCount={8}
    isCodeSubmittedSuccessfully={false}
    isLoading={false}
    onBackPress={jest.fn()}
    onNextPress={onNextPress}
    onSkipPress={jest.fn()}
    onSubmitPress={onSubmitPress}
    {...state}
  />
);
const field = () => screen.getByLabelText('Referral Code');
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Submit' }));

beforeEach(() => jest.clearAllMocks());

test('a code is sent once it is whole, however it was typed or pasted, and only once', () => {
  const { rerender } = render(page());
  // The separators are dropped and the letters raised: 'ab-12 c' becomes 'AB12C', which is five
  // characters of six, so the press on Submit below sends nothing.
  fireEvent.changeText(field(), 'ab-12 c');
  expect(field().props.value).toBe('AB12C');
  send();
  expect(onSubmitPress).not.toHaveBeenCalled();

  fireEvent.changeText(field(), ' ab12cd ');
  send();
  expect(onSubmitPress.mock.calls).toEqual([['AB12CD']]);
  rerender(page({ isLoading: true }));
  send();
  expect(onSubmitPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['no code', '', 0],
  ['half a code', 'AB1', 0],
  ['a whole code', 'AB12CD', 1],
])('"Continue" with %s sends it if it is whole, and goes on', (_, code, sent) => {
  render(page());
  fireEvent.changeText(field(), code);
  const goOn = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  goOn();
  expect(onSubmitPress).toHaveBeenCalledTimes(sent);
  // The first press does one thing or the other: 'AB12CD' is sent and the page stays, while 'AB1'
  // is not sent and the page goes on.
  expect(onNextPress).toHaveBeenCalledTimes(1 - sent);
  // Also when it was refused.
  if (sent) goOn();
  expect(onSubmitPress).toHaveBeenCalledTimes(sent);
  expect(onNextPress).toHaveBeenCalledTimes(1);
});

test('what became of a code is said, and an accepted one is there to stay', () => {
  const { rerender } = render(page({ errorCode: 'SELF_REFERRAL' }));
  expect(screen.getByText('Cannot use your own code')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Skip' })).toBeTruthy();

  const accepted = { isCodeSubmittedSuccessfully: true, submittedReferralCode: 'AB12CD' };
  // The name may come with or without its @, and either way exactly one is shown.
  for (const referrerUsername of ['ben', '@ben']) {
    rerender(page({ ...accepted, referrerUsername }));
    expect(screen.getByText('Referred by @ben')).toBeTruthy();
  }
  rerender(page(accepted));
  expect(screen.getByText('Your referral code has been applied')).toBeTruthy();
  expect(field().props).toMatchObject({ value: 'AB12CD', editable: false });
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();
});
