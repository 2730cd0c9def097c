/*
 * Draws upright posters, 540 wide and of a height fixed beforehand, from a name that carries the
 * type, the scene and the words. A palette gives the colours of sky, sun, two rows of towers and
 * windows. The layers go from the sky over the far and near towers to a solid strip at the foot,
 * and the text comes last so that nothing covers it. Sizes that depend on the height are derived
 * from it, so one function serves several formats.
 */
import type { Dice } from '../../invention/dice.ts';
import { box, label, range, shade } from './brush.ts';

type Palette = { above: string; below: string; disc: string; far: string; near: string; light: string };

const scenes: Palette[] = [
  { above: '#f0805a', below: '#fdd9a0', disc: '#fff3d4', far: '#d97a5c', near: '#7d3b45', light: '#ffd58a' },
  { above: '#2f6fc4', below: '#bfe0f2', disc: '#ffffff', far: '#6d9fd0', near: '#234a86', light: '#ffe6a3' },
  { above: '#141c44', below: '#5a4a94', disc: '#f8ecc4', far: '#38357a', near: '#0e1233', light: '#ffcf70' },
  { above: '#1f7a78', below: '#cfe9cf', disc: '#fff7d6', far: '#5ba397', near: '#12494c', light: '#ffe9a8' },
  { above: '#5b3a86', below: '#f3a79c', disc: '#ffe7cf', far: '#8f5a93', near: '#371f57', light: '#ffcb8a' },
  { above: '#26364d', below: '#c79a6b', disc: '#f9e2bb', far: '#6d675f', near: '#161f2f', light: '#ffd48c' },
];
/**
 * Used for the type FESTIVAL whatever scene the name asks for.
 */
const festive: Palette = {
  above: '#a91722',
  below: '#e2503a',
  disc: '#f9d998',
  far: '#b92a2a',
  near: '#6f0d19',
  light: '#f9d998',
};

/** A row of towers that stand on `foot`, some with lit windows. */
function skyline(dice: Dice, foot: number, heights: [number, number], wall: string, light?: string) {
  // Starts left of the picture and goes on past its right edge at 540, so that no gap shows at the
  // sides. Every round moves `x` by at least a tower's width, which ends the loop.
  let x = -20;
  let towers = '';
  while (x < 560) {
    const width = dice.between(44, 92);
    const height = dice.between(...heights);
    const top = foot - height;
    const roof = dice.between(0, 3);
    towers += box(x, top, width, height, wall);
    // Roof 1 is a slope that rises to the right, 2 a mast, 3 a smaller storey on top, and 0 stays
    // flat. They overlap the wall by a little, so no seam appears.
    if (roof === 1)
      towers += `<path fill="${wall}" d="M${x} ${top + 1}l${width} -${width * 0.6}v${width * 0.6}z"/>`;
    if (roof === 2) towers += box(x + width / 2 - 2, top - 46, 4, 48, wall);
    if (roof === 3) towers += box(x + width * 0.2, top - 18, width * 0.6, 20, wall);
    if (light) {
      // `at` counts places for windows row by row, and about one in five is lit. A tower 68 wide
      // and 250 high has 4 columns and 12 rows, so place 5 is the second window of the second row.
      const columns = Math.floor((width - 12) / 14);
      towers += range(columns * Math.floor(height / 20))
        .filter(() => dice.chance(0.2))
        .map((at) =>
          box(
            x + 9 + (at % columns) * 14,
            top + 14 + Math.floor(at / columns) * 20,
            6,
            10,
            light,
            'opacity=".8"',
          ),
        )
        .join('');
    }
    x += width + dice.between(2, 10);
  }
  return towers;
}

/**
 * `length` is that of the cord, and everything below hangs from its end in proportion to `size`.
 * With 46 and 26 the body is centred at 65.5, the lower cap at 85, and the tassel ends at 108.4.
 */
const lantern = (x: number, length: number, size: number) =>
  box(x - 1, 0, 2, length, '#f9d998') +
  `<ellipse cx="${x}" cy="${length + size * 0.75}" rx="${size}" ry="${size * 0.8}" fill="#d8232a"/>` +
  `<ellipse cx="${x}" cy="${length + size * 0.75}" rx="${size * 0.45}" ry="${size * 0.8}" fill="none" stroke="#f9d998" stroke-width="1.6"/>` +
  box(x - size * 0.4, length - 3, size * 0.8, 6, '#f9d998') +
  box(x - size * 0.4, length + size * 1.5 - 3, size * 0.8, 6, '#f9d998') +
  box(x - 1, length + size * 1.5, 2, size * 0.9, '#f9d998');

/**
 * 540 wide, from a name such as "GREETING 2 早安深圳 好的位置 值得早一点出发". Top and bottom stay free for the logo, the
 * date and the code that the app adds.
 */
export const poster = (height: number) => (dice: Dice, name: string) => {
  // Words are split at spaces, so a headline can't contain one. What follows it is joined again as
  // the small line.
  const [type, scene, headline = '', ...words] = name.split(' ');
  const isFestive = type === 'FESTIVAL';
  const { above, below, disc, far, near, light } = isFestive
    ? festive
    : (scenes[Number(scene) % scenes.length] ?? scenes[0]);
  // The horizon is a measure only, not a drawn line: for a height of 960 it is at 710.4. The far
  // towers rise 70 to 210 above it, the near ones end between 40 below and 90 above, which leaves
  // the far row visible behind them.
  const horizon = height * 0.74;
  const isLeft = dice.chance(0.5);
  const [sunX, sunY] = [isLeft ? 150 : 390, horizon - dice.between(150, 230)];
  // A headline of more than four characters gets smaller letters to fit the width. The line and
  // the words below it are placed from this size.
  const size = headline.length > 4 ? 76 : 92;
  const top = height * 0.25;
  const birds = range(4).map((index) => {
    // The birds start on the side away from the sun. The remainder scatters their heights without
    // dice: 0, 37, 24 and 11.
    const [x, y] = [
      (isLeft ? 330 : 70) + index * 34 + dice.between(0, 12),
      horizon - 290 + ((index * 37) % 50),
    ];
    return `<path d="M${x} ${y}q6-7 11 0q6-7 11 0" fill="none" stroke="#fff" stroke-width="2.4" opacity=".8"/>`;
  });
  return (
    shade('sky', above, below) +
    `<radialGradient id="glow"><stop stop-color="${disc}" stop-opacity=".75"/><stop offset="1" stop-color="${disc}" stop-opacity="0"/></radialGradient>` +
    box(0, 0, 540, height, 'url(#sky)') +
    `<circle cx="${sunX}" cy="${sunY}" r="210" fill="url(#glow)"/><circle cx="${sunX}" cy="${sunY}" r="74" fill="${disc}"/>` +
    (isFestive ? lantern(222, 46, 26) + lantern(322, 78, 20) : birds.join('')) +
    skyline(dice, height, [height - horizon + 70, height - horizon + 210], far) +
    skyline(dice, height, [height - horizon - 40, height - horizon + 90], near, light) +
    box(0, height - 190, 540, 190, near) +
    label(270, top, size, '#ffffff', headline, 'font-weight="bold" letter-spacing="8"') +
    box(240, top + size * 0.86, 60, 3, '#ffffff', 'opacity=".9"') +
    label(270, top + size * 0.86 + 40, 25, '#ffffff', words.join(' '), 'letter-spacing="2"')
  );
};
