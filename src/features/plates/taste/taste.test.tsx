import { fireEvent, render, screen } from '@testing-library/react-native';

import { mainTheme } from '#/ui/theme';
import { ProfileCardTasteRow } from './ProfileCardTasteRow';
import { getTasteBubbleConfing } from './tasteBubbles';
import { getTasteScore, type TasteProfile } from './tasteProfile';

test.each([
  ['rounds', 6.84, 68],
  ['halves go up', 4.25, 43],
  ['0 is a score', 0, 0],
  ['no cap', 12, 120],
  ['missing', undefined, null],
  ['not a number', '7', null],
  ['not finite', Number.NaN, null],
])('the score shown: %s', (_, umami, shown) => {
  expect(getTasteScore({ display: { umami } } as TasteProfile, 'umami')).toBe(shown);
});

test('every dimension has its own colours and picture', () => {
  const looks = getTasteBubbleConfing(mainTheme);
  for (const field of ['labelKey', 'textColor', 'backgroundColor'] as const) {
    expect(new Set(looks.map((look) => look[field])).size).toBe(6);
  }
  expect(looks.find(({ key }) => key === 'sweetness')).toMatchObject({
    textColor: mainTheme.colors.flavor.sweet,
    labelKey: 'AppOnboarding.Pages.TasteProfileTeaser.TasteSweet',
  });
});

describe('the taste row of a profile card', () => {
  const press = { onShowMore: jest.fn(), onUnlock: jest.fn(), onViewProfile: jest.fn() };
  const show = (tasteProfile: TasteProfile | null, showActionButtons = true) =>
    render(
      <ProfileCardTasteRow {...press} {...{ tasteProfile, showActionButtons }} isLoading={false} />,
    );
  const unlocked = { display: { umami: 6.84 }, meta: { total_saves: 5 } };

  test('locked: how far it is, and the way to more', () => {
    show({ meta: { total_saves: 3 } });
    screen.getByText('3 of 5');
    expect(screen.queryByLabelText('Umami: -')).toBeNull();
    expect(screen.queryByRole('button', { name: 'Show more' })).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: 'Unlock your taste profile' }));
    expect(press.onUnlock).toHaveBeenCalledTimes(1);
  });

  test('unlocked: the scores, with a dash where there is none', () => {
    show(unlocked);
    screen.getByLabelText('Umami: 68');
    screen.getByLabelText('Spice: -');
    expect(screen.queryByText('5 of 5')).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: 'Show more' }));
    expect(press.onShowMore).toHaveBeenCalledTimes(1);
  });

  test('visitors see the scores only', () => {
    show(unlocked, false);
    screen.getByLabelText('Umami: 68');
    expect(screen.queryByRole('button')).toBeNull();
  });
});
