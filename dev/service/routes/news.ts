/*
 * Serves fixed help articles and the company's rules, which are the one type of news that can be
 * listed and edited here. For writes, read turns the form and its uploads into rule fields, and
 * show prepares a rule for the answer by replacing the author's user_id with a person. Rules are
 * added, replaced and removed inside the array from rulesOf, so the routes count on getting the
 * same array at each call.
 */
import { guide, help } from '../company/articles';
import { personOf } from '../company/members';
import { type Rule, rulesOf } from '../company/rules';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { storeFile, storeFiles } from '../company/uploads';
import { pagedList } from '../pages';
import { HttpError } from '../reply';
import type { Call, MemberCall, Routes } from '../route';

/**
 * The groups of both collections are flattened into one list, so that an article is found by id
 * alone.
 */
const articles = [...help, ...guide].flatMap(({ news }) => news);

function findRule({ company }: Call, id: unknown) {
  // The position is needed besides the rule, because updating and deleting work by index.
  const at = rulesOf(company).findIndex(rule => `${rule.id}` === `${id}`);
  const rule = rulesOf(company)[at];
  if (!rule) throw new HttpError(404);
  return { at, rule };
}

const show = ({ company }: Call, { user_id, ...rule }: Rule) => ({
  ...rule,
  created_user_obj: personOf(company.members, user_id),
});

/** Without a new cover or any files, those from before stay. */
function read(call: MemberCall, before: Pick<Rule, 'thumbnail' | 'files'>) {
  const { title, summary, description, status } = call.body;
  const files = storeFiles(call, 'files[]', before.files);
  return {
    title: String(title),
    summary: String(summary),
    description: String(description),
    status: Number(status),
    thumbnail: call.body.thumbnail ? storeFile(call, 'thumbnail').url : before.thumbnail,
    files: files.length ? files : before.files,
  };
}

export const routes: Routes = {
  'GET news/hoxly-faq': () => help,
  'GET news/hoxly-faq-detail': ({ query }) => {
    const newsDetail = articles.find(({ id }) => `${id}` === query.id);
    if (!newsDetail) throw new HttpError(404);
    // Related articles are simply all the others from both collections.
    return { newsDetail, newsRelated: articles.filter(article => article !== newsDetail) };
  },
  'GET news/hoxly-user-guide': () => guide,
  'GET news/list-news': ({ company, query }) => {
    // Without a keyword this is the empty text, which each title includes, so nothing is filtered
    // out.
    const words = (query.keyword ?? '').trim().toLowerCase();
    const rules = query.type === 'rule' ? rulesOf(company) : [];
    // Titles are filtered before paging, so pages are cut from the matches alone.
    const { items, meta } = pagedList(
      rules.filter(({ title }) => title.toLowerCase().includes(words)),
      query,
    );
    // Rows leave out the description and files, and name the author created_user, whereas show
    // uses created_user_obj.
    const list = ({ user_id, description, files, ...rule }: Rule) => ({
      ...rule,
      created_user: personOf(company.members, user_id),
    });
    return { items: items.map(list), meta };
  },
  'GET news/detail': call => show(call, findRule(call, call.query.news_id).rule),
  'POST news/add-news': call => {
    const { company, member } = call;
    // The id is one above the highest, so 3 and 7 lead to 8; the 0 gives the first rule id 1 when
    // there are none.
    const rule: Rule = {
      ...read(call, { thumbnail: '', files: [] }),
      id: 1 + Math.max(0, ...rulesOf(company).map(({ id }) => id)),
      created_at: serverTime().format(DAY_TIME),
      user_id: member.user_id,
    };
    // New rules go to the front, so the list shows them first.
    rulesOf(company).unshift(rule);
    return show(call, rule);
  },
  'POST news/update-news': call => {
    const { at, rule } = findRule(call, call.body.id);
    // The fields from read come last and win, while id, created_at and user_id stay as they were.
    const changed = { ...rule, ...read(call, rule) };
    rulesOf(call.company)[at] = changed;
    return show(call, changed);
  },
  'POST news/delete-news': call => {
    // findRule throws for an unknown id before splice runs, so nothing is removed then.
    rulesOf(call.company).splice(findRule(call, call.body.id).at, 1);
  },
};
