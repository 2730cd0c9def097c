/** The app's colours. Each name is a role. */
export const colors = {
  text: '#333333',
  /** For the lines below a title. */
  secondary: '#848D98',
  muted: '#919499',
  faint: '#959AA5',
  disabled: '#ccc',
  active: '#376dea',
  /** Behind what is `active`, such as a chosen option. */
  activeGround: '#E3ECFA',
  /** For steps, ticks and marks. */
  accent: '#5080EF',
  price: '#FB6041',
  page: '#F5F7FA',
  surface: '#ffffff',
  /** In lists of options, also while a finger is on the row. */
  chosenRow: '#f6f8f4',
  field: '#F4F5F8',
  /** For what waits to be filled in or ticked. */
  prompt: '#CFD1D5',
  line: '#E9ECF3',
  danger: '#F5222D',
};

/**
 * The record that `ThemeContext` hands on, under the names that it has there. `ThemedButton` takes its kinds
 * from it. Nothing else reads it: take `colors`.
 */
export const Primary = {
  color: colors.text,
  default: colors.muted,
  active: colors.active,
  secondary: colors.secondary,
  unitColor: colors.price,
  fontSize: '15px',
  BGwhite: colors.surface,
  BGgray: colors.chosenRow,
  borderColor: colors.line,
  noTextColor: colors.faint,
  disabled: colors.disabled,
  input: { backgroundColor: colors.field },
  button: {
    default: { backgroundColor: colors.page, color: colors.muted, fontSize: 14 },
    primary: { backgroundColor: colors.activeGround, color: colors.active, fontSize: 14 },
    highlight: { backgroundColor: colors.active, color: colors.surface, fontSize: 14 },
    text: { backgroundColor: colors.surface, color: colors.active, fontSize: 14 },
    view: { backgroundColor: 'transparent', color: colors.text, fontSize: 14 },
    disabled: { backgroundColor: '#c3c3c3', color: colors.surface, fontSize: 14 },
    vacuity: { backgroundColor: colors.surface, color: colors.active, fontSize: 14 },
  },
};

export const themes = { Primary };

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
