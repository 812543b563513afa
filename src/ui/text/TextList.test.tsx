import { render, screen } from '@testing-library/react-native';
import { TextList } from './TextList';

const sentencesList = [{ text: 'materialselectcountryinput:cancel' }, { text: 'Prime: 2 (+1).', boldText: '2 (+1)' }];

test.each([
  [{}, '•Annuler•Prime: 2 (+1).'],
  [{ isOrdered: true, isParsed: true }, '1. Annuler2. Prime: 2 (+1).'],
])('with %j a key is translated and a sentence stays whole', (props, text) => {
  render(<TextList {...props} sentencesList={sentencesList} />);
  expect(screen.root).toHaveTextContent(text);
  expect(!!screen.queryByText('2 (+1)')).toBe('isParsed' in props);
});
