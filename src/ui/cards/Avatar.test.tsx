import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { rootReducer } from '@/state';
import { Avatar } from './Avatar';

const show = (avatar: React.ReactElement) =>
  render(<Provider store={createStore(rootReducer)}>{avatar}</Provider>);

test.each([
  ['Nguyễn Thị Minh An', 'NA'],
  [' đức ', 'Đ'],
  ['An 🌻', 'A🌻'],
])('without a picture %j shows as %s', (name, initials) => {
  show(<Avatar user={{ name }} />);
  expect(screen.getByText(initials, { includeHiddenElements: true })).toBeTruthy();
});
