/*
 * Keeps one business card for each broker, with what is particular to the first few laid over
 * invented texts. Reading looks a broker up by his short id and joins his card with his current
 * personal data; writing changes the stored card in place. Both go through `cardOf`, so an account
 * added later has a card as well.
 */
import type { CardTexts, WechatCardRecord } from '../../app/domain/persons/wechatCard.ts';
import type { Person } from '../account/persons.ts';
import { allowed, type Answers, Refusal } from '../answers.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { address } from '../pictures/address.ts';

/**
 * The fields that are kept on the card itself. Name, phone and share count stay with the person
 * and are added when somebody asks.
 */
type Card = CardTexts & Pick<WechatCardRecord, 'personAlias' | 'photoUrl' | 'bindingNumber'>;

const places = ['中央商务区', '会展中心', '科技园', '前海', '车公庙', '国贸', '后海总部', '龙华超级商圈'];
const introductions = [
  '专注写字楼租售，用心找到合适的空间。',
  '十年商办经验，熟悉福田每一栋甲级写字楼，帮您省时省租金。',
  '只推真房源，带看随叫随到。',
  '服务过三百多家企业选址，从二十人团队到上市公司总部，免费提供选址报告、租金测算和装修建议，随时带看。',
];

/** Portraits come in two cuts; the letter before the size picks one. */
const portrait = ({ sexDesc, name }: Person) =>
  address(`/pictures/portrait/${encodeURIComponent(sexDesc + name)}.svg!vmra_f{size}`);

function inventedCard(person: Person): Card {
  const { id, name, shortId } = person;
  const dice = diceOf(`card ${id}`);
  // Ends at 6, the last but one of eight places, so that the slice finds two: 6 gives the seventh
  // and the eighth.
  const first = dice('areas').between(0, places.length - 2);
  return {
    personAlias: dice('alias').chance(0.3) ? `${name.slice(0, 1)}经理` : name,
    photoUrl: portrait(person),
    bindingNumber: shortId,
    businessAreaName: places.slice(first, first + 2).join('、'),
    personalQuotations: dice('introduction').pick(introductions),
  };
}

/** The first broker has an alias, the third no photo, the fourth neither texts nor a shop. */
const particular: Partial<Record<number, Partial<Card>>> = {
  0: {
    personAlias: '商办知行',
    businessAreaName: '中央商务区、会展中心',
    personalQuotations: introductions[0],
  },
  2: { photoUrl: null, businessAreaName: '后海总部基地、龙华超级商圈、前海深港中心' },
  3: { bindingNumber: null, businessAreaName: '', personalQuotations: '' },
};

/** Cards by the broker's id. */
export function openBusinessCards({ account }: Pick<Office, 'account'>) {
  // Fields in `particular` win over invented ones. The third broker, at place 2, loses his photo
  // but keeps his invented introduction; from the fifth on, `undefined` is spread, which adds
  // nothing.
  const cards = account.persons.map((person, place): [string, Card] => [
    person.id,
    { ...inventedCard(person), ...particular[place] },
  ]);
  return new Map(cards);
}

/** A broker whose account is new gets his card when it is first needed. */
function cardOf({ cards: { businessCards } }: Office, person: Person) {
  const card = businessCards.get(person.id) ?? inventedCard(person);
  // Stored even if it was just invented, because `editWechatCard` changes the object that it gets
  // from here.
  businessCards.set(person.id, card);
  return card;
}

export const cardAnswers: Answers = {
  'GET /security/personal/selectWechatCard'({ office, query }) {
    // This id is the short one, such as 50101, while `editWechatCard` compares the long one, such
    // as 1001.
    const owner = office.account.persons.find(({ shortId }) => shortId === query.id);
    if (!owner) return null;
    const { id, name, phone, shortId, wechatShareAmount } = owner;
    const card = cardOf(office, owner);
    return {
      ...card,
      personId: id,
      personName: name,
      phone,
      squarePhotoUrl: card.photoUrl,
      onlineNumber: `4000000123,${shortId}`,
      wechatShareAmount,
    };
  },

  'POST /security/personal/editWechatCard'({ office, person, body }) {
    if (body.personId !== person.id) throw new Refusal('E0007', '只能修改自己的名片');
    const { businessAreaName, personalQuotations } = body;
    // Fifty still pass: the last of `introductions` is exactly that long.
    if (personalQuotations.length > 50) throw new Refusal('E0001', '个人简介不能超过50个字');
    // Takes just these two fields out of the body, so a broker can't change his alias, photo or
    // binding number this way.
    Object.assign(cardOf(office, person), { businessAreaName, personalQuotations });
    return true;
  },

  'POST /security/personal/updatePersonWechatShareAmount'({ person, body }) {
    allowed(body.id === person.id, person).wechatShareAmount += 1;
  },
};
