/*
 * Checks the target of the home button: GodotWebView when that is among the open routes, otherwise
 * KidHome, with two course pages on top in both cases.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { App } from '../../app/App';
import { HomeShortcut } from './HomeShortcut';

test.each([
  [['KidHome', 'KidHome2', 'KidHome2'], 'KidHome'],
  [['KidHome', 'GodotWebView', 'KidHome2', 'KidHome2'], 'GodotWebView'],
])('from %j it leads to %s, so that no child slips out of the station', (openRoutes, home) => {
  const app = new App();
  const navigate = jest.fn();
  app.put({ openRoutes, navigator: { navigate } as never });
  fireEvent.press(render(<HomeShortcut app={app} />).getByLabelText('主頁'));
  expect(navigate).toHaveBeenCalledWith(home);
});
