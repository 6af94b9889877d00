export const firstRun = {
  firstRun: 'First run',
  firstRunWalk: 'First Run / Walk',
  run: 'Run',
  walk: 'Walk',
  itsImportantToStayCalmRun:
    "It's important to stay calm and comfortable performing your first run, so pick the most suitable duration for you.",
  itsImportantToStayCalmWalk:
    "It's important to stay calm and comfortable performing your first walk, so pick the most suitable duration for you.",
  duration: 'Duration',
};
