import { colors } from '@/theme/colors';
import { createDice } from './createDice';

const WIDTH = 1000;
const HEIGHT = 640;
const skies = [
  ['#FFE7C7', '#FFF7EC'],
  ['#D1E4F1', '#F4FAFE'],
  ['#ECD7F9', '#FFF1DE'],
  ['#D6F3E3', '#F6FDF9'],
] as const;

/** A runner in a landscape, the same for the same name. */
export function drawPicture(name: string) {
  const dice = createDice(name);
  const [top, bottom] = dice.pick(skies);
  const isIndoors = name.includes('treadmill');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${WIDTH}" height="${HEIGHT}" preserveAspectRatio="xMidYMid slice">
<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
<rect width="100%" height="100%" fill="url(#sky)"/>
${isIndoors ? drawRoom() : drawLandscape(dice)}
${drawRunner(isIndoors ? 500 : dice.between(360, 640), isIndoors ? 505 : 530)}
</svg>`;
}

function drawLandscape(dice: ReturnType<typeof createDice>) {
  const sun = `<circle cx="${dice.between(120, 880)}" cy="${dice.between(90, 190)}" r="58" fill="${colors.orange100}" opacity=".85"/>`;
  const hills = [
    { height: 300, color: '#BFE8D0' },
    { height: 390, color: '#7FD3A2' },
    { height: 480, color: colors.primary75 },
  ].map(({ height, color }) => {
    const [a, b, c] = [dice.between(-90, 60), dice.between(-60, 90), dice.between(-50, 50)];
    return `<path d="M0 ${height + c}C250 ${height + a} 420 ${height + b} 620 ${height}S880 ${height + a} ${WIDTH} ${height + b}V${HEIGHT}H0Z" fill="${color}"/>`;
  });
  const path = `<path d="M0 560Q500 505 ${WIDTH} 556V620Q500 570 0 626Z" fill="#F6E3C3"/>`;
  return [sun, ...hills, path].join('');
}

function drawRoom() {
  return `<rect y="470" width="100%" height="170" fill="${colors.grey10}"/>
<rect x="90" y="80" width="320" height="250" rx="18" fill="#fff" opacity=".7"/>
<rect x="590" y="80" width="320" height="250" rx="18" fill="#fff" opacity=".7"/>
<path d="M300 530H710" stroke="${colors.grey75}" stroke-width="34" stroke-linecap="round"/>
<path d="M690 520L730 290H650" stroke="${colors.grey50}" stroke-width="16" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`;
}

/** In full stride; the feet stand at the given height. */
function drawRunner(x: number, ground: number) {
  const limb = (d: string, color: string, width: number) =>
    `<path d="${d}" stroke="${color}" stroke-width="${width}" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`;
  return `<g transform="translate(${x} ${ground})">
<ellipse cy="14" rx="80" ry="9" fill="${colors.grey100}" opacity=".14"/>
${limb('M14 -214L-28 -180L-58 -206', '#C98B6B', 17)}
${limb('M-8 -122L-36 -66L-92 -62', colors.grey75, 24)}
${limb('M-92 -62L-98 -40', colors.red100, 20)}
${limb('M12 -206L-6 -128', colors.blue100, 46)}
${limb('M-4 -120L50 -92L34 -20', colors.grey100, 26)}
${limb('M34 -14L58 -10', colors.red100, 20)}
${limb('M14 -208L30 -160L72 -176', '#E3A37F', 18)}
<circle cx="32" cy="-262" r="27" fill="#E3A37F"/>
<path d="M6 -264A27 27 0 0 1 56 -276Q34 -272 22 -250Q10 -250 6 -264Z" fill="${colors.grey100}"/>
</g>`;
}
