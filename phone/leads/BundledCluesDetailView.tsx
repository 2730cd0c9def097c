import { PackageList } from './PackageList';

/** One package with all its leads. `detailData` is the package's id. */
export const BundledCluesDetailView = ({ detailData }: { detailData: string }) => (
  <PackageList id={detailData} />
);
