export const firstRun = {
  firstRun: 'Primera carrera',
  firstRunWalk: 'Primera carrera / caminata',
  run: 'Correr',
  walk: 'Caminar',
  itsImportantToStayCalmRun:
    'Es importante mantener la calma y la comodidad al realizar tu primera carrera, así que elige la duración más adecuada para ti.',
  itsImportantToStayCalmWalk:
    'Es importante mantener la calma y la comodidad al realizar tu primera caminata, así que elige la duración más adecuada para ti.',
  duration: 'Duración',
};
