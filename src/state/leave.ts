import type { LeaveApplication } from './clockRecords';
import { action } from './family';

export const leaveActions = {
  fetchHistoryLeaveApplication: action(
    'FETCH_HISTORY_LEAVE_APPLICATION',
    (payload: { readonly page: number }) => ({ payload }),
  ),
  fetchHistoryLeaveApplicationSuccess: action(
    'FETCH_HISTORY_LEAVE_APPLICATION_SUCCESS',
    (data: readonly LeaveApplication[]) => ({ data }),
  ),
  updateHistoryLeaveApplication: action('UPDATE_HISTORY_LEAVE_APPLICATION', (item: LeaveApplication) => ({
    item,
  })),
  reviewLeaveApplicationRequest: action(
    'REVIEW_LEAVE_APPLICATION_REQUEST',
    (item: LeaveApplication, status: number, comment?: string) => ({ item, status, comment }),
  ),
  updateReviewedLeaveApplication: action('UPDATE_REVIEWED_LEAVE_APPLICATION', (item: LeaveApplication) => ({
    item,
  })),
};
