import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import type { Person } from '@/core/member/normalizePerson';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { changeLanguage } from '@/i18n/changeLanguage';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { startStore } from '@test/startStore';
import { ProfileInfoSlice } from '../../store/ProfileInfoSlice';
import { ProfileCardView } from './ProfileCardView';

type Props = Partial<ComponentProps<typeof ProfileCardView>>;

const sandbox = withSandbox();
const person: Person = { id: '', firstName: 'Antoine', lastName: 'Girard', gender: 'male' };
const NAME = 'Antoine Girard';

function show(props: Props, { store } = startStore()) {
  const card = (given: Props) => (
    <Provider store={store}>
      <ProfileCardView cardSize="small" person={person} {...given} />
    </Provider>
  );
  render(card(props));
  return (next: Props) => screen.rerender(card(next));
}

/** The texts on the card, in their order. */
function reads() {
  const textOf = (node: any): string =>
    typeof node === 'string' ? node : [node?.children ?? []].flat().map(textOf).join('');
  const lines = (node: any): string[] => (node.type === 'Text' ? [textOf(node)] : (node.children ?? []).flatMap(lines));
  return lines(screen.toJSON());
}

const reviews = { total: 12, averageRating: 4.67 };

test.each<[Props, string[]]>([
  [{ isNameTruncated: true }, ['Antoine G.']],
  [{ isNameTruncated: true, person: { ...person, lastName: '' } }, ['Antoine']],
  [{ sponsorsCount: 0, reviews: { total: 0, averageRating: 0 } }, [NAME, '0', 'Parrains']],
  [{ yearOfRegistration: 2014, reviews }, [NAME, '2014', 'Inscription', '4,67', 'Excellent · 12 avis']],
  [{ commonRelations: { items: [], total: 3 } }, [NAME, '+1', '3 proches en commun']],
  [{ commonRelations: { items: [], total: 0 } }, [NAME]],
  [{ commonRelations: { total: 3 } }, [NAME]],
  [
    { cardSize: 'inline', reviews, commonRelations: { items: [person], total: 5 } },
    [NAME, '+3', '5 proches en commun'],
  ],
  [{ cardSize: 'medium', commonRelations: { items: [], total: 0 } }, [NAME, 'Aucun proche en commun']],
  [{ cardSize: 'medium', reviews, tags: ['SUPERHOST'] }, [NAME, '4.67', 'Excellent · 12 avis']],
  [{ cardSize: 'medium', email: 'a@example.com', phone: 'aucun' }, [NAME, 'a@example.com']],
])('a card with %j', (props, expected) => {
  show(props);
  expect(reads()).toEqual(expected);
});

test('a number is national in French alone', async () => {
  show({ cardSize: 'medium', phone: '0639981003' });
  expect(reads()).toEqual([NAME, '06 39 98 10 03']);
  await act(async () => changeLanguage('en_GB'));
  expect(reads()).toEqual([NAME, '+33 6 39 98 10 03']);
  await act(async () => changeLanguage('fr'));
});

test.each([false, true])('the host’s tag gives way to the travellers’ label: %s', (value) => {
  const started = startStore();
  const featureId = NewFeaturesEnum.RLX__TRAVELERS_FAVORITE_LABEL;
  started.store.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value }));
  show({ tags: ['SUPERHOST'] }, started);
  expect(reads()).toEqual(value ? [NAME] : [NAME, TAG_THEMES.SUPERHOST.text]);
});

test('each person’s summary is fetched once; the caller’s figures win, and a failure leaves the name', async () => {
  const started = await signedInStore(sandbox);
  const host = { ...person, id: memberOf('host').uuid };
  const asked = () =>
    started.actions.filter(ProfileInfoSlice.actions.requestProfileInfo.match).map(({ payload }) => payload.id);

  const redraw = show({}, started);
  redraw({ person: host, sponsorsCount: 99 });
  await screen.findByText('2014');
  expect(reads()).toContain('99');
  expect(reads()).not.toContain(TAG_THEMES.SUPERHOST.text);

  redraw({ person: { ...person, id: 'nobody' } });
  await started.until((state) => state.ProfileInfo.profileInfoById.nobody?.status === 'REJECTED');
  expect(reads()).toEqual([NAME]);

  redraw({ person: host });
  expect(asked()).toEqual([host.id, 'nobody']);
});
