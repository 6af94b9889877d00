export const firstRun = {
  firstRun: 'Der erste Lauf',
  firstRunWalk: 'Erster Lauf / Spaziergang',
  run: 'Laufen',
  walk: 'Gehen',
  itsImportantToStayCalmRun:
    'Bei deinem ersten Lauf ist es wichtig, dass du ruhig bleibst und dich wohlfühlst. Wähle deshalb die Dauer, die am besten zu dir passt.',
  itsImportantToStayCalmWalk:
    'Bei deinem ersten Spaziergang ist es wichtig, dass du ruhig bleibst und dich wohlfühlst. Wähle deshalb die Dauer, die am besten zu dir passt.',
  duration: 'Dauer',
};
