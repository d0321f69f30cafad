import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import type { Pages } from '@/records/usePages';
import { type Employee, rootReducer } from '@/state';
import { EmployeeList } from '@/subjects/employees/EmployeeList';
import { settle } from '../../../tests/dialogHost';

const none = () => undefined;
const store = createStore(rootReducer);
const pages: Pages<Employee> = {
  rows: [{ id: 1, name: 'Nguyễn Minh An' }],
  isStale: false,
  keyOf: ({ id }) => String(id),
  reload: none,
  more: none,
  renew: none,
  all: async () => [],
  again: async () => [],
  retry: none,
  update: none,
  put: none,
  remove: none,
};

test('a page on its way draws none of the known rows again', async () => {
  const isChosen = jest.fn(() => false);
  const list = {
    isChosen,
    onPress: none,
    onSearch: none,
    finish: none,
    filter: undefined,
    isNarrowed: false,
  };
  const draw = (loading?: 'more') => (
    <Provider store={store}>
      <EmployeeList list={{ ...list, pages: { ...pages, loading } }} />
    </Provider>
  );
  const { rerender } = render(draw());
  await screen.findByText('Nguyễn Minh An');
  await settle();
  isChosen.mockClear();
  rerender(draw('more'));
  expect(isChosen).not.toHaveBeenCalled();
});
