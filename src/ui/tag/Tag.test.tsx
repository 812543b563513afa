import { render, screen } from '@testing-library/react-native';
import { i18n } from '@/i18n/i18n';
import { Tag } from './Tag';
import { TAG_THEMES } from './TAG_THEMES';

test('a theme speaks the language of the moment', async () => {
  for (const [language, text] of [
    ['fr', 'Refusée'],
    ['en', 'Declined'],
  ]) {
    await i18n.changeLanguage(language);
    render(<Tag tagTheme={TAG_THEMES.BOOKING_LANDLORD_DECLINED} />);
    expect(screen.getByText(text)).toBeVisible();
  }
});
