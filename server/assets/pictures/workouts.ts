import { lighten, palette } from '@/components/images/parts/palette';
import { people, person, type poses, standing } from './people';
import {
  autumn,
  city,
  day,
  evening,
  finish,
  forest,
  lake,
  mat,
  morning,
  park,
  plant,
  room,
  slope,
  stairs,
  track,
  treadmill,
} from './places';

interface Scene {
  outdoors: string;
  indoors: string;
}

const { ada, ben, cleo, dev, eva, finn, gia, hugo } = people;
const walls = { green: '#E3EFE4', blue: '#E0EAF2', rose: '#F4E4DE', sand: '#F5EBDA', lilac: '#EBE3F1' };

type Who = (typeof people)[keyof typeof people];
type Pose = keyof typeof poses;

const onTreadmill = (look: Who, pose: Pose, wall: string) =>
  room(wall) + plant(120, 520) + treadmill() + person(look, pose, { x: 480, ground: 546 });

const alone = (place: string, look: Who, pose: Pose, wall: string): Scene => ({
  outdoors: place + standing(look, pose),
  indoors: onTreadmill(look, pose, wall),
});

const anywhere = (scene: string): Scene => ({ outdoors: scene, indoors: scene });

const upstairs = stairs(morning) + person(gia, 'climb', { ground: 500 });
const plank = mat(lighten(palette.purple, 0.4)) + person(ben, 'plank', { x: 480, ground: 552, scale: 2.5 });

/** The pictures for workouts and rest days, by the names that the app asks for. */
export const workouts: Readonly<Partial<Record<string, Scene>>> = {
  fast_walking: alone(city(day), eva, 'briskWalk', walls.lilac),
  cooldown_walking: alone(lake(evening), hugo, 'walk', walls.rose),
  slow_running: alone(lake(morning), cleo, 'jog', walls.sand),
  long_run: alone(park(autumn), ben, 'stride', walls.blue),
  fartlek: alone(forest(day), dev, 'run', walls.green),
  speed_run: alone(city(evening), gia, 'run', walls.rose),
  strides: alone(lake(day), finn, 'stride', walls.sand),
  interval: alone(track(day), ada, 'stride', walls.green),
  sprint: alone(track(evening), hugo, 'sprint', walls.lilac),
  first_run: alone(park(day), gia, 'jog', walls.blue),
  assessment: alone(track(morning) + finish, cleo, 'run', walls.blue),
  run_walk: {
    outdoors: park(day) + standing(finn, 'walk', 340) + standing(ada, 'jog', 630),
    indoors: onTreadmill(ada, 'jog', walls.green),
  },
  uphill_run: {
    outdoors: slope(day) + person(ben, 'climb', { ground: 510 }),
    indoors: room(walls.sand) + treadmill(9) + person(ben, 'climb', { x: 470, ground: 522 }),
  },
  stairs: anywhere(upstairs),
  // Also shown for days of easy walking.
  stretch: {
    outdoors: park(morning) + standing(eva, 'walk', 340) + standing(dev, 'holdFoot', 630),
    indoors: onTreadmill(cleo, 'walk', walls.green),
  },
  core: { outdoors: park(morning) + plank, indoors: room(walls.blue) + plank },

  stretching: anywhere(room(walls.green) + mat(palette.meadow) + person(dev, 'holdFoot', { ground: 554 })),
  strength: anywhere(room(walls.rose) + mat(palette.sun) + person(ada, 'squat', { ground: 554 })),
};
