import { colors } from '@/theme/colors';
import { createDice } from './createDice';

const foods = [colors.orange100, colors.red100, colors.primary75, '#F2D27A', '#8A5A3C', '#B9D77E'] as const;

/** A plate of food seen from above, the same for the same name. */
export function drawDish(name: string) {
  const dice = createDice(name);
  const bites = Array.from({ length: 14 }, () => {
    const [x, y, size] = [dice.between(400, 600), dice.between(230, 410), dice.between(26, 52)];
    return `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 0.7}" fill="${dice.pick(foods)}" transform="rotate(${dice.between(0, 90)} ${x} ${y})"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1000 640" width="1000" height="640" preserveAspectRatio="xMidYMid slice">
<rect width="100%" height="100%" fill="${dice.pick([colors.orange20, colors.blue20, colors.primary10])}"/>
<ellipse cx="500" cy="338" rx="262" ry="256" fill="${colors.grey100}" opacity=".1"/>
<circle cx="500" cy="320" r="250" fill="#fff"/>
<circle cx="500" cy="320" r="186" fill="${colors.grey5}"/>
${bites.join('')}
</svg>`;
}
