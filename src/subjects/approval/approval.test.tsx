import { render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import type { ApprovalProcess } from '@/state';
import { rootReducer } from '@/state';
import { ApprovalStepsView } from './ApprovalStepsView';

const mockNotice = jest.fn();
jest.mock('@/services/notices', () => ({ showBriefMessage: (text: string) => mockNotice(text) }));

const [an, binh, chau] = ['An', 'Bình', 'Châu'].map((name, index) => ({ id: index + 1, name }));
const chain: ApprovalProcess = {
  approval_process: {
    process: [{ approvers: [an, binh] }, { approvers: null }, { approvers: [chau] }],
  } as never,
  approval_process_history: {
    current_step: 1,
    confirm_info_by_steps: {
      0: { 1: { status: 1, confirmed_at: '2026-12-31 22:40:00', confirm_reason: 'Đúng giờ' } },
      2: { 3: { status: 0, confirmed_at: '' } },
    },
  },
};

const show = (request: ApprovalProcess) =>
  render(<ApprovalStepsView request={request} />, {
    wrapper: ({ children }) => <Provider store={createStore(rootReducer)}>{children}</Provider>,
  });

test.each([0, '1', -1])('of a request with status %s, who has approved is marked so', async status => {
  show({ ...chain, status });
  expect(screen.getAllByText(/^(Approved|Denied)$/).map(({ props }) => props.children)).toEqual(['Approved']);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await userEvent.press(screen.getByRole('button', { name: /An/ }));
  expect(mockNotice).toHaveBeenLastCalledWith(
    expect.stringMatching(/^Approved at: .*10:40\nNote: Đúng giờ$/),
  );
});

test('a request that nobody approves has no steps', () => {
  show({ approval_process: { process: [] } });
  expect(screen.toJSON()).toBeNull();
});
