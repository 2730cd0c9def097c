import { push } from '../../core/navigation/navigation';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

/** Opens the lists of shared offices, which no other screen opens. */
export const OutletSamples = ({ title }: SamplesProps) => (
  <Samples title={title}>
    <Sample name="没有其他入口的页面">
      <Openers
        of={{
          OutletsList: () => push('OutletsList'),
          OutletsSeaList: () => push('OutletsSeaList'),
        }}
      />
    </Sample>
  </Samples>
);
