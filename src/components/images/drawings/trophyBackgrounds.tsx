import { Circle, Path, Rect } from 'react-native-svg';
import { Star } from '../parts/honours';
import { darken, lighten, palette } from '../parts/palette';

/**
 * `page` fills the top of a page, and the trophy stands in its lower half. `share` is the square picture that people
 * share, with the trophy in its upper half.
 */
const sheets = {
  page: { width: 390, height: 404, centerY: 264 },
  share: { width: 360, height: 360, centerY: 157 },
} as const;
type Sheet = keyof typeof sheets;

const both = <Drawing,>(draw: (sheet: Sheet) => Drawing) => ({ page: draw('page'), share: draw('share') });

/** Light rays over hills. */
const morning = (color: string) =>
  both((sheet) => () => {
    const { width, height, centerY } = sheets[sheet];
    return (
      <>
        <Ground width={width} height={height} fill={lighten(color, 0.72)} />
        <Path d={rays(width / 2, centerY, 9)} fill={lighten(color, 0.64)} />
        <Circle cx={width / 2} cy={centerY} r={132} fill={lighten(color, 0.8)} />
        <Path
          d={`M0 ${height - 66}C${width * 0.2} ${height - 104} ${width * 0.36} ${height - 92} ${width * 0.5} ${height - 70} ${width * 0.68} ${height - 106} ${width * 0.86} ${height - 96} ${width} ${height - 60}V${height + bleed}H0z`}
          fill={lighten(color, 0.5)}
        />
        <Path
          d={`M0 ${height - 34}C${width * 0.3} ${height - 64} ${width * 0.7} ${height - 64} ${width} ${height - 34}V${height + bleed}H0z`}
          fill={lighten(color, 0.36)}
        />
      </>
    );
  });

const sky = [
  [42, 60, 1],
  [92, 30, 0.6],
  [330, 46, 0.9],
  [286, 86, 0.5],
  [30, 150, 0.5],
  [348, 170, 0.7],
  [140, 70, 0.45],
] as const;

/** Stars and strong rays. */
const glory = (color: string) =>
  both((sheet) => () => {
    const { width, height, centerY } = sheets[sheet];
    return (
      <>
        <Ground width={width} height={height} fill={darken(color, 0.28)} />
        <Path d={rays(width / 2, centerY, 12)} fill={darken(color, 0.18)} />
        <Circle cx={width / 2} cy={centerY} r={140} fill={darken(color, 0.1)} />
        <Circle cx={width / 2} cy={centerY} r={112} fill={color} />
        {sky.map(([x, y, scale]) => (
          <Star key={x} x={(x * width) / 390} y={y} scale={scale} color={lighten(color, 0.5)} />
        ))}
      </>
    );
  });

/** The bend of a running track. The square picture has a meadow in front of it, as a calm background for a text. */
const track = (color: string) =>
  both((sheet) => () => {
    const { width, height, centerY } = sheets[sheet];
    return (
      <>
        <Ground width={width} height={height} fill={darken(color, 0.3)} />
        {[228, 194, 160, 126].map((radius, lane) => (
          <Circle
            key={radius}
            cx={width / 2}
            cy={centerY}
            r={radius}
            fill={darken(color, 0.22 - lane * 0.06)}
            stroke={lighten(color, 0.35)}
            strokeWidth={2}
          />
        ))}
        {sheet === 'share' && (
          <Path
            d={`M${-bleed} 274C${width * 0.3} 256 ${width * 0.7} 256 ${width + bleed} 274V${height + bleed}H${-bleed}z`}
            fill={darken(color, 0.3)}
          />
        )}
      </>
    );
  });

export const lowerStreakBackgrounds = [
  morning(palette.sun),
  morning(palette.green),
  morning(palette.blue),
  morning(palette.pink),
  morning(palette.purple),
] as const;

export const higherStreakBackgrounds = [
  glory(palette.blue),
  glory(palette.green),
  glory(palette.red),
  glory(palette.purple),
  glory(palette.deepGreen),
] as const;

export const firstRunBackground = morning(palette.sun);
export const fiveKBackground = track(palette.blue);
export const tenKBackground = track(palette.purple);

/**
 * How far backgrounds reach beyond the picture's edges: its place on the screen can be a fraction of a point larger
 * than the picture itself.
 */
const bleed = 4;

const Ground = ({ width, height, fill }: { width: number; height: number; fill: string }) => (
  <Rect x={-bleed} y={-bleed} width={width + 2 * bleed} height={height + 2 * bleed} fill={fill} />
);

/** Wedges around a point, so long that they reach beyond the picture's edges. */
function rays(x: number, y: number, count: number): string {
  const at = (angle: number) =>
    `${(x + 520 * Math.sin(angle)).toFixed(1)} ${(y - 520 * Math.cos(angle)).toFixed(1)}`;
  return Array.from({ length: count }, (_, index) => {
    const middle = (index * 2 * Math.PI) / count;
    const half = Math.PI / count / 2;
    return `M${x} ${y}L${at(middle - half)} ${at(middle + half)}z`;
  }).join('');
}
