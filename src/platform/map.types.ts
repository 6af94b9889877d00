import type { CircleLayerSpecification, LineLayerSpecification } from '@maplibre/maplibre-react-native';
import type { ComponentType } from 'react';

/** Longitude first, as the map's own format has it. */
export type MapPosition = [longitude: number, latitude: number];

/** How a shape is drawn, in the words of the MapLibre style specification, which all platforms understand. */
export type MapLayer =
  | Pick<LineLayerSpecification, 'id' | 'type' | 'layout' | 'paint'>
  | Pick<CircleLayerSpecification, 'id' | 'type' | 'layout' | 'paint'>;

/** Colours along a line. */
export type MapLineGradient = NonNullable<LineLayerSpecification['paint']>['line-gradient'];

/** Lines or dots on the map. */
export interface MapShape {
  id: string;
  data: GeoJSON.Feature | GeoJSON.FeatureCollection;
  /** From bottom to top. */
  layers: readonly MapLayer[];
}

/** Where the map looks; north is up. */
export interface MapCamera {
  center: MapPosition;
  zoom: number;
  /** Spares the battery a glide of thirty frames where the way is too short to see one. */
  isSmallStep?: boolean;
}

export interface MapDrawing {
  /** The address of the style. */
  styleUrl: string;
  /** Leaves out the names of streets and places. */
  hidesNames?: boolean;
  /** From bottom to top. */
  shapes: readonly MapShape[];
  camera: MapCamera;
}

export interface MapViewProps extends MapDrawing {
  /** Another record of the same id may bring other data and another gradient; all else stays as it was at first. */
  shapes: readonly MapShape[];
  /** The map goes to where another record points. */
  camera: MapCamera;
  /** How much at its top is covered: the camera looks at the middle of the rest. */
  topInset?: number;
  /** Whether hands can move the map. */
  isMovable?: boolean;
  /** Streets and shapes are there. Without a connection, or a browser that can draw them, this never comes. */
  onReady: () => void;
}

export interface MapPictureOptions extends MapDrawing {
  /** In layout points; the picture has as many pixels as the phone's screen needs for them. */
  width: number;
  height: number;
}

export interface MapModule {
  MapView: ComponentType<MapViewProps>;
  /** A picture of a map that is not on the screen, as a data address. Fails when it takes too long. */
  drawMapPicture: (options: MapPictureOptions) => Promise<string>;
}
