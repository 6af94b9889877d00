import type { CircleLayerSpecification, LineLayerSpecification } from '@maplibre/maplibre-react-native';
import type { ComponentType } from 'react';

/** Longitude first, as the map's own format has it. */
export type MapPosition = [longitude: number, latitude: number];

/** How a shape is drawn: a layer of the MapLibre style specification, which phones and browsers understand. */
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
  /**
   * True if the map should jump there instead of gliding. If the way is too short to be seen, gliding would only use up
   * the battery.
   */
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
  /** For a shape that is already on the map (same id), only new data and a new gradient are taken over. */
  shapes: readonly MapShape[];
  /** When this is another record than before, the map moves there. */
  camera: MapCamera;
  /** How many points at the top of the map are covered by something else. The camera centres on the part below. */
  topInset?: number;
  /** Whether hands can move the map. */
  isMovable?: boolean;
  /**
   * Called when the shapes are drawn. Without internet, streets can be missing. It is never called if the style can't be
   * loaded, nor in a browser that can't draw maps.
   */
  onReady: () => void;
}

export interface MapPictureOptions extends MapDrawing {
  /** In layout points. On a screen with three pixels a point, the picture is three times as wide. */
  width: number;
  height: number;
}

export interface MapModule {
  MapView: ComponentType<MapViewProps>;
  /** Draws a map that is on no screen, and returns the picture as a data address. Fails if that takes too long. */
  drawMapPicture: (options: MapPictureOptions) => Promise<string>;
}
