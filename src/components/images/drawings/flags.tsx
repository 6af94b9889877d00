import { Circle, Path, Rect } from 'react-native-svg';

const bands =
  (direction: 'across' | 'upright', ...colors: [string, string, string]) =>
  () =>
    colors.map((color, index) =>
      direction === 'across' ? (
        <Rect key={color} y={(index * 40) / 3} width={60} height={40 / 3} fill={color} />
      ) : (
        <Rect key={color} x={index * 20} width={20} height={40} fill={color} />
      ),
    );

export const flagFrance = bands('upright', '#0055A4', '#FFFFFF', '#EF4135');
export const flagItaly = bands('upright', '#009246', '#FFFFFF', '#CE2B37');
export const flagGermany = bands('across', '#000000', '#DD0000', '#FFCE00');

export function flagSpain() {
  return (
    <>
      <Rect width={60} height={40} fill="#AA151B" />
      <Rect y={10} width={60} height={20} fill="#F1BF00" />
    </>
  );
}

const stripe = 40 / 13;

/** With fewer stars than the real flag: in a row of a list, fifty would blur. */
export function flagUnitedStates() {
  return (
    <>
      <Rect width={60} height={40} fill="#FFFFFF" />
      {[0, 2, 4, 6, 8, 10, 12].map((row) => (
        <Rect key={row} y={row * stripe} width={60} height={stripe} fill="#B22234" />
      ))}
      <Path d={`M0 0H28V${7 * stripe}H0z`} fill="#3C3B6E" />
      {[0, 1, 2, 3, 4].flatMap((row) =>
        (row % 2 ? [8.5, 14, 19.5] : [5, 11, 17, 23]).map((x) => (
          <Circle key={`${x} ${row}`} cx={x} cy={3 + row * 3.9} r={1.2} fill="#FFFFFF" />
        )),
      )}
    </>
  );
}
