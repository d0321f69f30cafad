import { help, rulesOf } from '../company/articles';
import { personOf } from '../company/members';
import { HttpError } from '../reply';
import type { Routes } from '../route';

const articles = help.flatMap(({ news }) => news);

export const routes: Routes = {
  'GET news/hoxly-faq': () => help,

  'GET news/hoxly-faq-detail': ({ query }) => {
    const newsDetail = articles.find(({ id }) => `${id}` === query.id);
    if (!newsDetail) throw new HttpError(404);
    return { newsDetail, newsRelated: articles.filter(article => article !== newsDetail) };
  },

  'GET news/detail': ({ company, query }) => {
    const rule = rulesOf(company).find(({ id }) => `${id}` === query.news_id);
    if (!rule) throw new HttpError(404);
    const { user_id, ...shown } = rule;
    return { ...shown, created_user_obj: personOf(company.members, user_id) };
  },
};
