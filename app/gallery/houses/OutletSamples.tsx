import { push } from '../../core/navigation/navigation';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

/** What belongs to the shared offices and has no place in another screen yet. */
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
