/*
 * Loads a viewing, or the start of a new one, into a form and saves it by the request that fits
 * the type of booking. The outer component loads the start values together with the limit for past
 * viewings, and closes the screen if the office refuses. The inner one holds the form: its rows
 * and checks follow from the type, and `useSave` gets the steps for asking, sending and finding
 * out whether an earlier attempt was stored. A new viewing that has been stored is from then on
 * treated as a change of that viewing.
 */
import { useState } from 'react';

import { recordChanged } from '../../business/recordChanged';
import { loadViewingLimits } from '../../business/viewings/viewingLimits';
import { APIS } from '../../core/http/apis';
import { Explained, Refused } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { closeRoute } from '../../core/navigation/navigation';
import { loadPerson } from '../../core/session/person';
import { readDate } from '../../core/time/dates';
import { useNow } from '../../core/time/useNow';
import { toastFailure } from '../../core/toast';
import type { BandLookRecord } from '../../domain/viewings/viewings';
import { confirm } from '../../widgets/dialogs/confirm';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { FormSummary } from '../../widgets/forms/page/FormSummary';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { BookingGuide } from './BookingGuide';
import {
  type Booking,
  bookingChecks,
  bookingDates,
  bookingTimeFault,
  isAhead,
  isSameViewing,
  shape,
  startOf,
} from './bookingForm';
import { bookingRequest } from './bookingRequest';
import { bookingRows } from './bookingRows';
import type { BookingParams } from './bookingTypes';
import { useBookingUsage } from './useBookingUsage';

/** Books a viewing, changes or finishes it, or records one that was never booked. */
export function Reservation({ route: { key, params } }: ScreenProps<'Reservation'>) {
  const { title } = params;
  async function load(signal: AbortSignal) {
    try {
      const [booking, { finishTime }] = await Promise.all([loadBooking(params, signal), loadViewingLimits()]);
      return { booking, finishTime };
    } catch (error) {
      // A refusal is final for this viewing, so the screen closes. Other failures, such as a lost
      // connection, are left to `LoadedForm`.
      if (error instanceof Refused) leave(error);
      // Thrown on even after leaving, so that `load` never yields a value without a booking and no
      // empty form appears.
      throw error;
    }
  }
  function leave(refusal: Refused) {
    toastFailure(refusal);
    // Whoever still lists the viewing holds an outdated state, so the others are told before the
    // screen closes.
    recordChanged.viewing();
    closeRoute(key);
  }

  return (
    <LoadedForm title={title} load={load}>
      {(known) => <BookingForm params={params} {...known} />}
    </LoadedForm>
  );
}

/**
 * Without a `bandLookId` there is nothing to fetch and `startOf` makes an empty form. With one,
 * the stored viewing wins and the person is not used.
 */
async function loadBooking({ orderDetail, bandLookId }: BookingParams, signal: AbortSignal) {
  const [person, viewing] = await Promise.all([
    loadPerson(),
    bandLookId ? loadBooked(bandLookId, signal) : null,
  ]);
  return startOf(orderDetail, person, viewing);
}

/**
 * Throws `Refused` itself for a viewing that is no longer booked, so that the caller handles it
 * just like a refusal by the office.
 */
async function loadBooked(bandLookId: string, signal: AbortSignal) {
  const viewing = await get('/security/order/order/getBandLookDetail', { bandLookId }, signal);
  // A colleague has finished or cancelled it meanwhile.
  if (viewing.bandLookStatus !== 'APPOINT_BAND_LOOK') throw new Refused('E0001', '该带看已完成或已取消');
  return viewing;
}

type Props = { params: BookingParams; booking: Booking; finishTime: number };

const doneTexts = { ADD: '预约成功', EDIT: '变更成功', FINISH: '保存成功', REPLENISH: '保存成功' };

/**
 * The broker is warned if less time (in ms) is left: the colleague who keeps up the house may not be able to
 * come.
 */
const SOON = 30 * 60_000;

function BookingForm({ params, booking, finishTime }: Props) {
  const { title, type, orderDetail, bandLookId } = params;
  const usage = useBookingUsage(type);
  /** Also that of a new viewing, if the broker has changed the form after it was stored. */
  const [bookedId, setBookedId] = useState(bandLookId);
  // Once a new viewing has an id, further saves must go out as an edit of it, or the customer
  // would be booked a second time. Until then the ids are equal and the params stand as they came.
  const booked =
    bookedId === bandLookId ? params : { ...params, type: 'EDIT' as const, bandLookId: bookedId };
  // `record` keeps the id that the screen was opened with, even after `bookedId` changes. `load`
  // exists only if there is a stored viewing to read again.
  const viewing = useRecordForm({
    ...shape,
    record: `${type} ${orderDetail.orderId} ${bandLookId}`,
    start: booking,
    load: bookedId ? (signal) => loadBooking(booked, signal) : undefined,
    onLeave: usage.cancelled,
  });

  const rows = bookingRows(params, {
    ...bookingDates(type, finishTime, useNow()),
    faultOf: (time) => bookingTimeFault(type, time, finishTime),
  });

  const { submit, ...page } = useSave<Booking, string | undefined>(viewing, {
    rows,
    checks: bookingChecks(params, finishTime),
    // Asks only if less than 30 minutes are left: at 09:10 for a viewing at 09:30, but not at
    // exactly 09:00. If the broker declines, the result is undefined. The time is read without a
    // null check, so it must have passed the checks before.
    async ask(complete) {
      const isSoon = isAhead(type) && readDate(complete.dateTime)!.getTime() - Date.now() < SOON;
      const question = { title: '距带看时间不足30分钟，维护人可能无法陪看', okText: '知道了' };
      return !isSoon || (await confirm(question)) || undefined;
    },
    async send(complete, { signal }) {
      const { path, body } = bookingRequest(booked, complete);
      try {
        // An answer without an error can still be empty or false, and that counts as not saved.
        if (!(await post(path, body, signal))) throw new Explained('保存失败');
        // The office doesn't tell the id of a new one.
        return bandLookId;
      } catch (error) {
        usage.failed(error);
        throw error;
      }
    },
    // A viewing can't be finished twice, and a customer has one booking at a time.
    findSaved:
      type === 'EDIT'
        ? undefined
        : async (sent, signal) => {
            // Only the first 20 viewings of the order are searched.
            const query = { orderId: orderDetail.orderId, currentPage: 1, pageSize: 20 };
            const { items } = await get(APIS.pageBandLook, query, signal);
            const status = isAhead(type) ? 'APPOINT_BAND_LOOK' : 'COMPLETE_BAND_LOOK';
            // A viewing with an id must match by it as well. A new one is known only by its
            // status, time and rooms: one at 09:30 with rooms a and b is not taken for one at
            // 10:30 with the same rooms.
            const isThis = (one: BandLookRecord) =>
              one.bandLookStatus === status &&
              isSameViewing(one, sent) &&
              (!bandLookId || one.bandLookId === bandLookId);
            return items.find(isThis)?.bandLookId;
          },
    thenChanges: type === 'ADD' ? setBookedId : undefined,
    about: () => orderDetail.customerName,
    doneText: doneTexts[type],
    tellOthers: recordChanged.viewing,
    onDone: usage.done,
    closes: true,
  });

  return (
    <FormPage title={title} {...page} buttons={[{ text: '保存', onPress: submit }]}>
      <FormSummary title={orderDetail.customerName} lines={[`订单编号：${orderDetail.orderNo}`]} />
      <FormSection>
        <FormRows rows={rows} form={viewing.form} onChange={viewing.change} />
      </FormSection>
      {type === 'ADD' && params.guideImg !== 'close' && <BookingGuide />}
    </FormPage>
  );
}
