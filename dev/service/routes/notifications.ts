import type { MemberCall, Routes } from '../route';

const PATH = '/notification/api/v1/notifications';
const PAGE = 10;

const own = ({ company, member }: MemberCall) =>
  company.notifications.filter(({ member_id }) => member_id === member.id);

export const routes: Routes = {
  [`GET ${PATH}/unread-count`]: call => ({ unread_count: own(call).filter(item => !item.is_read).length }),

  [`GET ${PATH}`]: call => {
    const { page = '1', source } = call.query;
    const items = own(call).filter(item => !source || item.source === source);
    return {
      items: items.slice((Number(page) - 1) * PAGE, Number(page) * PAGE),
      meta: { current_page: Number(page), total_pages: Math.ceil(items.length / PAGE), total: items.length },
    };
  },

  [`PUT ${PATH}`]: call => {
    for (const item of own(call)) item.is_read = Number(call.body.is_read);
  },

  [`PUT ${PATH}/:id`]: call => {
    for (const item of own(call)) if (`${item.id}` === call.id) item.is_read = Number(call.body.is_read);
  },
};
