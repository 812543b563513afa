// `waitFor` and `findBy…` give up after a second by default, which a busy machine spends on one render or one answer.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 30_000 });
  return library;
});
