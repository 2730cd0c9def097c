/** Paler than the theme's colours, so that the marks stand out. */
export const tints = {
  water: '#D0E1F7',
  land: '#F4F6FA',
  beyond: '#EBEEF4',
  green: '#DDECDF',
  house: '#E7EBF2',
  street: '#FFFFFF',
  kerb: '#DFE5EF',
  trunk: '#FFF3D9',
  trunkKerb: '#EBDDBD',
  border: '#AAB6CA',
  label: '#7B879A',
  onWater: '#7C9FD0',
  onGreen: '#7BA588',
};
