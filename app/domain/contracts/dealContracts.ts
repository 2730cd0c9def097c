type Text = string | null;

export type BrokerShare = {
  agentName: string;
  /** What he did for the deal. */
  participationRoleEnumDesc: string;
  orgName: Text;
  /** Percent */
  proportion: number | null;
  /** 元 */
  performance: number | null;
};

/** The contract of a closed deal. Money is in 元. */
export type ContractRecord = {
  /** `OLD` contracts come from the former system. */
  contractTypeEnum: 'NEW' | 'OLD';
  contractNo: Text;
  contractCreateTimeDesc: string;

  /** A house, or a product of a shared office. */
  clinchType: 'NORMAL' | 'SHARE';
  cityName: string;
  regionName: string;
  /** Several names are joined by commas. */
  gardenName: Text;
  buildingName: Text;
  roomNumber?: Text;
  /** ㎡ */
  area?: number | null;
  websiteName?: Text;
  name?: Text;
  clinchCount?: number | null;
  contractOfShareRoomInfoVOs?:
    | readonly {
        type: 'OPEN_STATION' | 'PRIVATE_OFFICE' | 'CUSTOMIZABLE';
        customWay?: 'AREA' | 'STATION' | '';
      }[]
    | null;

  tenant: string;
  identificationEnumDesc: Text;
  identificationNumber: Text;
  contactInformation: Text;
  signDateDesc: Text;
  contractMinDateDesc: string;
  contractMaxDateDesc: string;
  rentYear: number | null;
  /** The unit of `rentYear` */
  rentTypeEnumDesc: Text;
  monthRentMoney: number;
  rentMoney: number | null;
  commission: number;
  remark: Text;
  accessory?: readonly { imgUrl: string; propertyDesc: string }[] | null;

  totalPerformance: number | null;
  dealDetailPerformanceList?: readonly BrokerShare[] | null;
};
