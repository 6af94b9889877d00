import { Ellipse, G, Path } from 'react-native-svg';
import { type Look, type Pose, shapeFigure } from './shapeFigure';

export { poses } from './shapeFigure';

type FigureProps = {
  /** Where the hips are. */
  x: number;
  y: number;
  /** At 1 the figure stands about 200 units tall. */
  scale?: number;
  facing?: 'right' | 'left';
  pose: Pose;
  look?: Look;
};

/** A person seen from the side. */
export function Figure({ x, y, scale = 1, facing = 'right', pose, look }: FigureProps) {
  return (
    <G transform={`translate(${x} ${y}) scale(${facing === 'left' ? -scale : scale} ${scale})`}>
      {shapeFigure(pose, look).map((shape) => (
        <Path key={shape.d + shape.transform + shape.fill} {...shape} />
      ))}
    </G>
  );
}

/** Under a runner on the ground. */
export function Shadow({ x, y, scale = 1, color }: { x: number; y: number; scale?: number; color: string }) {
  return <Ellipse cx={x} cy={y} rx={46 * scale} ry={5 * scale} fill={color} />;
}
