export const firstRun = {
  firstRun: 'La prima corsa',
  firstRunWalk: 'Prima corsa / camminata',
  run: 'Corsa',
  walk: 'Camminata',
  itsImportantToStayCalmRun:
    'È importante mantenere la calma e sentirsi a proprio agio durante la prima corsa, quindi scegli la durata più adatta a te.',
  itsImportantToStayCalmWalk:
    'È importante rimanere calmi e a proprio agio durante la prima passeggiata, quindi scegli la durata più adatta a te.',
  duration: 'Durata',
};
