/*
 * Lists, sets and adds the tags that a broker gives his visitors. The common tags and his own come
 * together from tagsOf, and a visitor keeps just their ids.
 */
import { type Answers, Refusal } from '../../answers.ts';
import { ownVisitor } from '../whose.ts';
import { commonTags, tagsOf } from './books.ts';

/** How many tags a broker may add. */
const OWN_TAGS = 5;

export const tagAnswers: Answers = {
  /** Tags that all of these visitors have come highlighted. */
  'GET /security/visitor/visitor/selectPersonVisitorTagList'(ask) {
    // The query may hold one id or an array of them; flat makes a plain list of either.
    const visitors = [ask.query.visitIdList].flat().map((id) => ownVisitor(ask, id));
    return tagsOf(ask).map((tag) => ({
      ...tag,
      highlight: visitors.every(({ tagIds }) => tagIds.includes(tag.id)),
    }));
  },

  'POST /security/visitor/visitor/bindVisitorTag'(ask) {
    const { type, visitIdList, highlight } = ask.body;
    const tag = tagsOf(ask).find((each) => each.type === type);
    if (!tag) throw new Refusal('E0001', '标签不存在');
    for (const visitor of visitIdList.map((id) => ownVisitor(ask, id))) {
      // Taking the tag out first keeps it from being listed twice when it is set again.
      const others = visitor.tagIds.filter((id) => id !== tag.id);
      visitor.tagIds = highlight ? [...others, tag.id] : others;
    }
    return true;
  },

  'POST /security/visitor/visitor/savePersonVisitorTag'(ask) {
    const { office, person, body } = ask;
    const own = office.leads.visitorTags.get(person.id) ?? [];
    if (own.length >= OWN_TAGS) throw new Refusal('E0001', '最多可添加5个标签');
    if (tagsOf(ask).some(({ name }) => name === body.name)) throw new Refusal('E0001', '已有相同的标签');
    // Own ids go on after the common ones: with 3 common tags and none of his own, the first is 4,
    // with type OWN_4. They are unique among one broker's tags, not across brokers.
    const id = String(commonTags.length + own.length + 1);
    office.leads.visitorTags.set(person.id, [...own, { id, name: body.name, type: `OWN_${id}` }]);
    return true;
  },
};
