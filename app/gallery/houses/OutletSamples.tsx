import { push } from '../../core/navigation/navigation';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

/** The doors to the lists of shared offices. No other screen opens them. */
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
