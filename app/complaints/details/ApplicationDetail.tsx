/*
 * Loads an appeal by its id and shows it as blocks of facts and evidence, with a form below when
 * the office lacks evidence. A plain function turns the record into blocks, which a shared
 * component draws. One event from elsewhere makes the record load again, and a newly loaded record
 * is announced by another event.
 */
import { useEffect } from 'react';

import { emit, useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import type { ComplaintAppealRecord } from '../../domain/complaints/complaintRecord';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { StatusTag } from '../StatusTag';
import { type Block, Blocks, handling } from './Blocks';
import { timeOf } from './complaintBlocks';
import { TimedStatement } from './TimedStatement';

/** An appeal against a complaint, and the office's answer to it. */
export function ApplicationDetail({ route: { params } }: ScreenProps<'ApplicationDetail'>) {
  const appeal = useRecord(APIS.getComplaintAppealDetail, { appealId: params.appealId });
  useAppEvent('complaintAppealRefresh', appeal.refresh);
  const { record } = appeal;
  // The complaint below shows the appeal's state, too.
  useEffect(() => {
    // Runs after the first load as well as after a refresh that brings a new record, but not while
    // there is none.
    if (record) emit('complainDetailRefresh');
  }, [record]);
  return (
    <DetailPage title="申诉详情" query={appeal}>
      {(record) => (
        <>
          <Blocks blocks={appealBlocks(record)} />
          <Action appeal={record} />
        </>
      )}
    </DetailPage>
  );
}

/**
 * The appeal and its handling have a block in any case. The blocks of a supplement and of a review
 * are added only if the record has something for them.
 */
function appealBlocks(appeal: ComplaintAppealRecord): Block[] {
  const { createOperatorName, createOperatorOrgName, complaintAppealSupplement: supplement } = appeal;
  // These facts can be marked as not shown. The block of the review is left out unless at least
  // one is shown, because it would be empty otherwise.
  const review = handling(appeal.reviewAppealTimeDesc, appeal.reviewReason);
  return [
    {
      key: 'appeal',
      facts: [
        {
          label: '申诉单号：',
          text: appeal.appealNo,
          end: <StatusTag on="appeal" status={appeal.complaintAppealStatus} />,
        },
        { label: '申诉时间：', text: timeOf(appeal.createTime) },
        { label: '申请人：', text: `${createOperatorName ?? ''}（${createOperatorOrgName ?? ''}）` },
        { label: '申诉说明：', text: appeal.appealRemark },
      ],
      evidence: { ...appeal, title: '申诉证据' },
    },
    {
      key: 'handling',
      facts: [
        { label: '处理时间：', text: appeal.handlingTimeDesc },
        { label: '处理结果：', text: appeal.auditOpinion },
      ],
    },
    ...(supplement
      ? [
          {
            key: 'supplement',
            isApart: true,
            facts: [{ label: '补充申诉说明：', text: supplement.supplementRemark }],
            evidence: { ...supplement, title: '补充申诉证据' },
          },
          {
            key: 'supplement handling',
            facts: handling(supplement.handlingTimeDesc, supplement.auditOpinion),
          },
        ]
      : []),
    ...(review.some(({ shown }) => shown) ? [{ key: 'review', isApart: true, facts: review }] : []),
  ];
}

/**
 * Lets the broker send more evidence while the office lacks it. As soon as the record has a
 * supplement the form is gone, even if the status is still the same.
 */
function Action({ appeal }: { appeal: ComplaintAppealRecord }) {
  const { appealId, appealNo, complaintAppealStatus, complaintAppealSupplement, handlingTime } = appeal;
  // The form takes `handlingTime` as the moment of the decision, so it can't be shown without one.
  if (complaintAppealStatus !== 'APPEAL_LACK_OF_EVIDENCE' || complaintAppealSupplement || !handlingTime)
    return null;
  return (
    <TimedStatement
      kind="evidence"
      decidedAt={handlingTime}
      about={{ entrance: 'APPEAL', appealId, appealNo }}
    />
  );
}
