import { Article } from '../Article';
import type { CompanyRule } from '../props';

export const RuleContent = ({ rule }: { readonly rule: CompanyRule }) => (
  <Article
    title={rule.title}
    author={rule.created_user_obj}
    createdAt={rule.created_at}
    cover={rule.thumbnail}
    summary={rule.summary}
    content={rule.description}
    files={rule.files}
  />
);
