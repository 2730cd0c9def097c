/*
 * Turns the rows of two different searches into the one shape that a booking keeps.
 */
import type { BandLookRoomItem, BandLookRoomRow, BandLookShareRoomRow } from '../../domain/viewings/viewings';

/**
 * maintainId and maintainName change their names on the way. No websiteName is set, which makes
 * the item count as an ordinary house in the lists.
 */
export const itemOfRoom = (row: BandLookRoomRow): BandLookRoomItem => ({
  roomId: row.roomId,
  gardenId: row.gardenId,
  gardenName: row.gardenName,
  buildingName: row.buildingName,
  roomNumber: row.roomNumber,
  floors: row.floors,
  latitude: row.latitude,
  longitude: row.longitude,
  maintainerId: row.maintainId,
  maintainerName: row.maintainName,
  maintainOrgId: row.maintainOrgId,
  maintainPositionId: row.maintainPositionId,
  type: 'RENT',
});

/**
 * websiteName must be copied, since the lists tell the two kinds apart by it and not by type.
 */
export const itemOfShareRoom = (row: BandLookShareRoomRow): BandLookRoomItem => ({
  roomId: row.id,
  gardenId: row.gardenId,
  gardenName: row.gardenName,
  buildingName: row.buildingName,
  websiteId: row.websiteId,
  websiteName: row.websiteName,
  name: row.name,
  latitude: row.latitude,
  longitude: row.longitude,
  type: 'SHARE',
});
