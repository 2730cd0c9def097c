/*
 * Checks the texts that the complainant and the accused see for the same kinds of complaint.
 */
import type { ComplaintRecord } from '../../domain/complaints/complaintRecord';
import { filedLines, receivedLines } from './complaintLines';

const house = { gardenName: '一号大厦', buildingName: 'A座', roomNumber: '801' };
/**
 * Without "as const" the lease type would widen to string and no longer fit the record.
 */
const outlet = { leaseTypeEnum: 'SHARE', websiteName: '二号网点', productName: '4人间' } as const;
const broker = { respondentName: '江南乔' };
const company = { rentalCompanyId: '6', rentalCompanyName: '听潮资产' };

/**
 * Puts label and value together the way the row does.
 */
const textOf = (lines: ReturnType<typeof filedLines>) => lines.map(({ label, value }) => label + value);

// Case 2 has both a company and a person, and the company wins. Cases 3 and 4 differ in the
// company: a COMPANY house names an accused when a rental company is known.
it.each<[Partial<ComplaintRecord>, string[]]>([
  [{ id: '1', ...house, ...broker }, ['投诉房源：一号大厦-A座-801', '被投诉人：江南乔']],
  [{ id: '2', ...outlet, ...company, ...broker }, ['投诉房源：二号网点-4人间', '被投诉人：听潮资产']],
  [{ id: '3', ...house, ...broker, roomPropertyEnum: 'COMPANY' }, ['投诉房源：一号大厦-A座-801']],
  [
    { id: '4', ...house, ...company, roomPropertyEnum: 'COMPANY' },
    ['投诉房源：一号大厦-A座-801', '被投诉人：听潮资产'],
  ],
  [
    { id: '5', complaintTypeEnum: 'ABNORMAL_NUMBER', customerNo: 'K7', ...broker },
    ['客户ID：K7', '业务类型：--'],
  ],
])('tells who complained of %o', (complaint, lines) => {
  expect(textOf(filedLines(complaint as ComplaintRecord))).toEqual(lines);
});

it('never tells the accused more than the house and the result', () => {
  // For the complainant this type would show the customer, but the accused gets the house instead.
  const lead = { id: '1', complaintTypeEnum: 'ABNORMAL_NUMBER', ...house, ...broker } as ComplaintRecord;
  expect(textOf(receivedLines(lead))).toEqual(['投诉房源：一号大厦-A座-801', '投诉结果：--']);
});
