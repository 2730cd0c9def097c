/*
 * Pairs the visitor paths with their requests and answers: lists and details, the blacklist,
 * follow-ups and tags. `Period` is shared by the visitor list and the counts, so a screen can send
 * one span to both.
 */
import type {
  VisitorDataCounts,
  VisitorDetailRecord,
  VisitorFollow,
  VisitorInteraction,
  VisitorRecord,
  VisitorTagModel,
} from '../../leads/visitors.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

/** Whole days: from "2026-01-31 00:00:00" to "2026-01-31 23:59:59". */
type Period = { interactStartTime?: string; interactEndTime?: string };

/**
 * Adding to the blacklist and removing from it share this shape, so a change here alters both
 * calls. The answer can be null as well as false, and only true says that it was done.
 */
type Blacklisting = Takes<{ ids: string[]; operationId?: string }, boolean | null>;

/**
 * Requests name the visitor in two ways: details and interactions want `visitorId`, while
 * follow-ups want `visitId`. Mixing them up doesn't compile in an object literal.
 */
export type VisitorReplies = {
  '/security/visitor/visitor/pageVisitor': Takes<
    Period & { black: boolean; timeSortEnum?: 'TIME_MAX' | 'TIME_MIN' },
    PageResult<VisitorRecord>
  >;
  '/security/visitor/visitor/getVisitorDataAmount': Takes<Period, VisitorDataCounts | null>;
  '/security/visitor/visitor/getVisitorDetail': Takes<
    { visitorId: string; personId?: string },
    VisitorDetailRecord | null
  >;
  '/security/visitor/visitor/interactionVisitorPage': Takes<
    { visitorId: string; personId?: string },
    PageResult<VisitorInteraction>
  >;
  '/security/visitor/visitor/selectVisitorFollowList': Takes<
    { visitId: string; personId?: string },
    PageResult<VisitorFollow>
  >;

  // These answer whether it was done.
  '/security/visitor/visitor/addBlackList': Blacklisting;
  '/security/visitor/visitor/deleteBlackList': Blacklisting;
  '/security/visitor/visitor/saveVisitorFollows': Takes<
    { visitId: string; personId?: string; content: string },
    boolean | null
  >;
  '/security/visitor/visitor/savePersonVisitorTag': Takes<{ name: string }, boolean | null>;
  /** Without `id` and `name` the tag is removed. */
  '/security/visitor/visitor/bindVisitorTag': Takes<
    {
      type: string;
      personId?: string;
      /**
       * A list even for one visitor, so that a single call can tag several.
       */
      visitIdList: string[];
      highlight: boolean;
      id?: string;
      name?: string;
    },
    boolean | null
  >;

  /** `visitId` is the visitor whose tags are wanted, or "" if several visitors are to be tagged. */
  '/security/visitor/visitor/selectPersonVisitorTagList': Takes<
    { personId?: string; visitIdList: string[]; visitId: string },
    VisitorTagModel[] | null
  >;
};
