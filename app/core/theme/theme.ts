/** The one theme. Each name is a role, not a colour. */
export const Primary = {
  color: '#333333',
  default: '#919499',
  active: '#376dea',
  secondary: '#848D98',
  unitColor: '#FB6041',
  fontSize: '15px',
  BGwhite: '#ffffff',
  BGgray: '#f6f8f4',
  borderColor: '#E9ECF3',
  noTextColor: '#959AA5',
  disabled: '#ccc',
  input: { backgroundColor: '#F4F5F8' },
  button: {
    default: { backgroundColor: '#F5F7FA', color: '#919499', fontSize: 14 },
    primary: { backgroundColor: '#E3ECFA', color: '#376DEA', fontSize: 14 },
    highlight: { backgroundColor: '#376DEA', color: '#fff', fontSize: 14 },
    text: { backgroundColor: '#fff', color: '#376dea', fontSize: 14 },
    view: { backgroundColor: 'transparent', color: '#333333', fontSize: 14 },
    disabled: { backgroundColor: '#c3c3c3', color: '#fff', fontSize: 14 },
    vacuity: { backgroundColor: '#fff', color: '#376dea', fontSize: 14 },
  },
};

export const themes = { Primary };

/** Short names for style sheets. */
export const colors = {
  text: Primary.color,
  muted: Primary.default,
  faint: Primary.noTextColor,
  active: Primary.active,
  /** For steps, ticks and marks. */
  accent: '#5080EF',
  price: Primary.unitColor,
  page: '#F5F7FA',
  surface: Primary.BGwhite,
  field: Primary.input.backgroundColor,
  /** For what waits to be filled in or ticked. */
  prompt: '#CFD1D5',
  line: Primary.borderColor,
  danger: '#F5222D',
};

export const space = { tiny: 4, small: 8, medium: 15, large: 24 };
export const text = { small: 12, normal: 14, medium: 15, large: 17, title: 20 };
export const radius = { small: 4, medium: 8, large: 12 };
/** For whatever floats over a page. */
export const shadow = '0 4px 16px rgba(19, 29, 53, 0.18)';

/**
 * A picture behind all that its parent holds. Phones count `height: '100%'` without the parent's padding,
 * and without a height the picture would keep its own.
 */
export const ground = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  width: 'auto',
  height: 'auto',
} as const;
