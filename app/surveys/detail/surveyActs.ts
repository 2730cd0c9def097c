/*
 * Maps the status of an appointment to the buttons offered for it; pressing one opens the survey
 * form or the cancel screen. Order counts for `TO_SHOOT`: the photos on the detail page press its
 * first entry, so the upload must stay ahead of the cancellation.
 */
import { push } from '../../core/navigation/navigation';
import { colors } from '../../core/theme/theme';
import type { AppointRecord } from '../../domain/surveys/appointments';
import type { AppointStatus } from '../../domain/surveys/surveyRecords';
import { withLockedPhotos } from '../form/surveySubject';

type Act = { label: string; color: string; press: (appointData: AppointRecord) => void };

export const GREY = '#ACB1BC';

/**
 * Takes the type first, so that `survey('add')` is itself a `press` that waits for the
 * appointment.
 */
const survey =
  (type: 'add' | 'update') =>
  (appointData: AppointRecord): void =>
    push('ReserveForm', { appointData: withLockedPhotos(appointData), type });

/**
 * Shared by two statuses; `COMPLETE` copies it under another label.
 */
const renew = { label: '更新实勘', color: colors.active, press: survey('update') };

/** What can be done with an appointment in each status. */
export const acts: Partial<Record<AppointStatus, readonly Act[]>> = {
  TO_SHOOT: [
    { label: '上传实勘', color: colors.active, press: survey('add') },
    {
      label: '取消预约',
      color: GREY,
      press: (appointData) => push('ReserveCancel', { appointData }),
    },
  ],
  TO_AUDIT: [renew],
  AUDIT_REJECT: [renew],
  COMPLETE: [{ ...renew, label: '补充实勘' }],
};
