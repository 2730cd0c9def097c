import { PackageList } from './PackageList';

/** The packages that the broker has bought, with the latest leads of each. */
export const BundledCluesView = () => <PackageList most={3} />;
