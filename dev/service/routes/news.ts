import { help } from '../company/articles';
import { personOf } from '../company/members';
import { rulesOf } from '../company/rules';
import { pagedList } from '../pages';
import { HttpError } from '../reply';
import type { Call, Routes } from '../route';

const articles = help.flatMap(({ news }) => news);

function findRule({ company }: Call, id: unknown) {
  const at = rulesOf(company).findIndex(rule => `${rule.id}` === `${id}`);
  const rule = rulesOf(company)[at];
  if (!rule) throw new HttpError(404);
  return { at, rule };
}

export const routes: Routes = {
  'GET news/hoxly-faq': () => help,
  'GET news/hoxly-faq-detail': ({ query }) => {
    const newsDetail = articles.find(({ id }) => `${id}` === query.id);
    if (!newsDetail) throw new HttpError(404);
    return { newsDetail, newsRelated: articles.filter(article => article !== newsDetail) };
  },
  'GET news/list-news': ({ company, query }) => {
    const found = query.type === 'rule' ? rulesOf(company) : [];
    const { items, meta } = pagedList(found, query);
    const show = ({ user_id, description, files, ...rule }: (typeof items)[number]) => ({
      ...rule,
      created_user: personOf(company.members, user_id),
    });
    return { items: items.map(show), meta };
  },
  'GET news/detail': call => {
    const { user_id, ...rule } = findRule(call, call.query.news_id).rule;
    return { ...rule, created_user_obj: personOf(call.company.members, user_id) };
  },
  'POST news/delete-news': call => {
    rulesOf(call.company).splice(findRule(call, call.body.id).at, 1);
  },
};
