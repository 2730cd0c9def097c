import type { Area } from '../area.ts';
import { complaintAnswers, openComplaints } from './complaints.ts';

export const complaints: Area<typeof openComplaints> = { open: openComplaints, answers: complaintAnswers };
