import { Path, Rect } from 'react-native-svg';
import { darken, palette } from '../parts/palette';

export function AppleWatchSideGraphic() {
  return (
    <>
      <Path
        d="M44 44C44 20 34 6 14 0 6-2 4 6 10 9 24 16 29 28 29 48zM44 143C44 167 34 181 14 187 6 189 4 181 10 178 24 171 29 159 29 139z"
        fill={palette.green}
      />
      <Path
        d="M44 44C44 34 42 26 39 19L27 26C29 32 29 40 29 48zM44 143C44 153 42 161 39 168L27 161C29 155 29 147 29 139z"
        fill={darken(palette.green, 0.2)}
      />
      <Path d="M22 58H30V129H22C18 118 18 69 22 58z" fill={palette.ink} />
      <Rect x={27} y={40} width={25} height={107} rx={11} fill={palette.line} />
      <Path d="M48 42C57 46 57 141 48 145 52 141 52 46 48 42z" fill={palette.ink} />
      <Rect x={33} y={70} width={13} height={24} rx={5} fill={darken(palette.line, 0.25)} />
      <Path d="M37.5 74V90M41.5 74V90" stroke={palette.line} strokeWidth={1.5} />
      <Rect x={36} y={104} width={7} height={22} rx={3.5} fill={darken(palette.line, 0.15)} />
    </>
  );
}
