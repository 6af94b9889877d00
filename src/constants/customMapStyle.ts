/** Hides the map's street names on Android. */
export const customMapStyle = ['road', 'poi', 'transit', 'administrative'].map((featureType) => ({
  featureType,
  elementType: 'labels',
  stylers: [{ visibility: 'off' }],
}));
