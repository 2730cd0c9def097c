import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { get, insist, post } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { dial } from '../../core/native/other-apps/dial';
import { push } from '../../core/navigation/navigation';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { EventOf } from '../../core/usagePoints';
import type { ClueCustomerTag, ShareClueRecord } from '../../domain/leads/poolLeads';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { untagged } from './untagged';

export const trackInPool = (event: EventOf<'线索管理', '潜客池'>, attributes: object) =>
  sendBuryingPointAndSave('线索管理', '潜客池', event, { ...attributes }, false);

const done = ({ shareClueNo }: ShareClueRecord) => ({ 操作结果: '成功', 线索编号: shareClueNo });

type Contact = { lead: ShareClueRecord; virtualNumber: string };

/**
 * The work on the leads of the pool: looking up a number, calling, tagging the customer and taking the lead
 * over. `onChange` runs when a row has changed, `onLookUp` when a look-up was used.
 */
export function usePoolWork({ onChange, onLookUp }: { onChange: () => void; onLookUp: () => void }) {
  const open = useOpening();
  const [contact, setContact] = useState<Contact>();
  const [isCalling, setIsCalling] = useState(false);
  const [tagged, setTagged] = useState<ShareClueRecord>();
  /** The open question: which lead it is about, and whether it has opened by itself. */
  const [asked, setAsked] = useState<{ id: string; isSudden: boolean }>();

  async function find(lead: ShareClueRecord, signal: AbortSignal) {
    trackInPool('查看号码', done(lead));
    const which = { clueId: lead.id, clueNo: lead.shareClueNo };
    const found = await thenTell(post(APIS.saveClueContactRecord, which, signal), () => {
      onLookUp();
      onChange();
    });
    if (!found?.virtualNumber) throw new Explained('暂时无法获取号码，请稍后再试');
    untagged.wasLookedUp(lead);
    setContact({ lead, virtualNumber: found.virtualNumber });
    setIsCalling(true);
  }
  const lookUp = (lead: ShareClueRecord) => open((signal) => find(lead, signal), { isSent: true });

  async function call() {
    if (!contact || !(await dial(contact.virtualNumber))) return;
    untagged.wasDialled(contact.lead);
    setIsCalling(false);
    trackInPool('呼叫电话', done(contact.lead));
  }

  function ask(lead: ShareClueRecord, isSudden: boolean) {
    setTagged(lead);
    setAsked({ id: lead.id, isSudden });
  }
  const askForTag = useEffectEvent((isDue: boolean | null) => {
    const lead = untagged.lead();
    // A question that is open stays as it is.
    if (isDue && lead && !asked) ask(lead, true);
  });
  useEffect(() => {
    // The server knows whether a call still needs its tag.
    const check = () => void get(APIS.checkClueDialed).then(askForTag, () => {});
    if (untagged.lead()) check();
    const coming = AppState.addEventListener('change', (state) => {
      if (state === 'active') check();
    });
    return () => coming.remove();
  }, []);

  /** Nothing more is asked about a call once its customer has a tag or an order. */
  const endQuestion = (id: string) => setAsked((now) => (now?.id === id ? undefined : now));
  useAppEvent('poolLeadTaken', endQuestion);

  const takeOver = (lead: ShareClueRecord) =>
    open(async (signal) => {
      // Another broker may have taken the lead meanwhile.
      const mayTake = insist('get', APIS.checkTransfer, { id: lead.id }, '该线索暂时无法转私', signal);
      await thenTell(mayTake, onChange);
      // An open question stays: it is hidden by the form, and there again if he gives that up.
      return () => {
        trackInPool('线索转私', done(lead));
        push('AddAndModifyCustomer', {
          type: 'SHARE_CLUE',
          orderId: '',
          shareClueId: lead.id,
          shareClueNo: lead.shareClueNo,
        });
      };
    });

  return {
    lookUp,
    takeOver,
    call: {
      number: contact?.virtualNumber,
      isOpen: isCalling,
      start: call,
      cancel: () => setIsCalling(false),
    },
    tagging: {
      lead: tagged,
      isOpen: !!asked,
      isSudden: !!asked?.isSudden,
      begin(lead: ShareClueRecord) {
        trackInPool('标记客户', done(lead));
        ask(lead, false);
      },
      cancel() {
        trackInPool('标记客户', { 操作结果: '取消' });
        setAsked(undefined);
      },
      finish(tag: ClueCustomerTag) {
        trackInPool('标记客户', { 标记内容: tag });
        if (!tagged) return;
        untagged.settle(tagged.id);
        endQuestion(tagged.id);
      },
    },
  };
}
