import { account } from './account/area.ts';
import { cards } from './cards/area.ts';
import { chats } from './chats/area.ts';
import { complaints } from './complaints/area.ts';
import { customers } from './customers/area.ts';
import { entrustment } from './entrustment/area.ts';
import { followUps } from './follow-ups/area.ts';
import { gardens } from './gardens/area.ts';
import { geography } from './geography/area.ts';
import { houseEntry } from './house-entry/area.ts';
import { houses } from './houses/area.ts';
import { leads } from './leads/area.ts';
import { notes } from './notes/area.ts';
import { organisation } from './organisation/area.ts';
import { phones } from './phones/area.ts';
import { pictures } from './pictures/area.ts';
import { samples } from './samples/area.ts';
import { surveys } from './surveys/area.ts';
import { viewings } from './viewings/area.ts';
import { workbench } from './workbench/area.ts';

/** In the order in which the office opens them: `open` of each can read the records of those above it. */
export const areas = {
  account,
  organisation,
  phones,
  pictures,
  cards,
  geography,
  houses,
  houseEntry,
  surveys,
  gardens,
  followUps,
  notes,
  entrustment,
  customers,
  viewings,
  chats,
  leads,
  complaints,
  workbench,
  samples,
};
