import { screen } from '@testing-library/react-native';

/** The properties of the web view, through which a test plays its page. */
export const shownWebView = () => screen.getByTestId('web-view', { includeHiddenElements: true }).props;
