import { config } from '@/config/config';
import type { AudioCoachingTypes } from '@/constants/audio';

/** The address of a cue. Its language and its voice are filled in by `subAudioCue`. */
const addressOf = (folder: string, file: string) =>
  `${config.ASSETS_URL}audio/%LOCALE%/%VOICE%/${folder}/${file}.mp3`;

const other = (name: string) => addressOf('others', `other_${name}`);

export const ExerciseAudioCues = {
  STOP_RUNNING_RELAX: other('stop_and_relax'),
  STOP_RUNNING_RELAX_FOR: other('stop_and_relax_for'),
  WORKOUT_COMPLETED: other('workout_completed'),
  WARMUP_COMPLETED: other('warmup_completed'),
  COOLDOWN_COMPLETED: other('cooldown_completed'),
  TRAINING_COMPLETED: other('training_session_completed'),
  SLOW_DOWN_PACE: other('youAreRunningTooFast'),
  GOOD_PACE_BREATHE: other('good_if_it_feels'),
  MID_POINT: other('youre_half_way'),
  QUATER_LEFT: other('youre_doing_good'),
  ALMOST_THERE: other('youre_almost_there'),
} as const;

export const audioCoachingTypeToUrl: Readonly<Record<AudioCoachingTypes, string>> = {
  slow_down_pace: ExerciseAudioCues.SLOW_DOWN_PACE,
  good_pace_first: ExerciseAudioCues.GOOD_PACE_BREATHE,
  mid_point: ExerciseAudioCues.MID_POINT,
  perc_75_point: ExerciseAudioCues.QUATER_LEFT,
  perc_90_point: ExerciseAudioCues.ALMOST_THERE,
};

const assessment = (name: string) => addressOf('mlassessment', `mlassessment_${name}`);

/** What is said in the body assessment. */
export const MLAsessmentAudioCues = {
  ALL_GOOD_YOU_DID_IT: assessment('all_good_you_did_it_right'),
  GET_READY_COUNTDOWN: assessment('get_ready_countdown'),
  MOVE_BACK_UNTIL: assessment('move_back_until_body'),
  RUN_IN_PLACE: assessment('run_in_place_conmortable'),
  THATS_IT_YOU_CAN_STOP: assessment('thats_it_you_can_stop'),
  LEAVE_YOUR_PHONE: assessment('leave_your_phone'),
  PLACE_YOUR_PHONE_WALL: assessment('place_your_phone_wall'),
} as const;

/** The recorded cues of one kind, by key. What is missing is not spoken. */
type Sounds = Readonly<Partial<Record<string, string>>>;

const recorded = (folder: string, prefix: string, keys: string): Sounds =>
  Object.fromEntries(keys.split(/\s+/).map((key) => [key, addressOf(folder, `${prefix}_${key}`)]));

const names = recorded(
  'names',
  'name',
  `180_Jump_squat ab_stretch advanced_bridge alternating_side_lunge alternating_superman ankle_circles
  arm_swings asymmetrical_push_up back_extensions backward_lunges bent_leg_jackknife bent_over_twist
  biceps_stretch bicycle_crunches burpees but_kicks butt_kicks butterfly_stretch calf_raises
  cat_back_stretch climb_stairs cobra cool_down core_back cross_body crunches dead_bug distance_strength
  dumbbell_reverse_lunge endurance_training fartlek_exercise_duration_one fartlek_exercise_duration_two
  fartlek_hard_pace fartlek_hard_uphill fartlek_hard_uphill_two fartlek_increase fartlek_increase_max_pace
  fartlek_increase_moderate_to_hard_pace fartlek_moderate_pace fartlek_moderate_to_hard_pace fartlek_rest
  fartlek_rest_one fartlek_run fartlek_very_hard_pace fast_walking flutter_kick_squats flutter_kicks
  frog_crunches frog_jumps front_and_back_lunges gate_swings glute_bridge glutes_stretch hamstring_stretch
  high_knees hindu_push_up hip_circles hip_flexor_stretch in_and_out_jacks incline_dumbbell_row intervals
  jog_in_place jump_squat jumping_jacks kick_crunch knee_circles knee_push_ups leg_raises long_run
  lower_back_stretch lunge_twist lunges medium_speed_walking medium_to_hard_run mixed_long_interval
  mixed_long_sprint mountain_climber_twist mountain_climbers neck_rolls neck_stretch obliques_stretch
  open_arm_chest_stretch plank plank_bird plank_leg_lifts plank_shoulder_taps plie_squat_calf_raise
  push_up quad_stretch rest run_stretch_run running running_intervals russian_twists shoulder_rolls
  shoulder_stretch side_crunch_leg_raise side_lunges side_lying_hip_abduction side_plank
  side_to_side_squats single_glutes_stretch single_leg_glute_bridge_on_ball single_leg_strech
  single_leg_stretch sit_up sit_ups slow_running slow_running_intervals slow_walking sp_accelerating_run
  sp_fast_run sp_fast_walking sp_moderate_run sp_moderate_walking sp_rest sp_slow_run sp_slow_walking
  sp_uphill_run sp_walking speed speed_fast speed_fast_two speed_mixed speed_mixed_1 speed_strength sprint
  sprinting sprints sprints_1 squats straight_leg_raise strength_workout stretching superman
  superman_twist tricep_dips up_down_plank up_hill uphill uphill_down uphill_intervals uphill_or_sprint
  upper_back_stretch very_fast_walking very_slow_run walk_run walk_run_no_rest walking warm_up
  wide_leg_open_toe_squats`,
);

/** By the key of an exercise. */
export const exerciseNamesSounds: Sounds = {
  ...names,
  sp_long_run: names.long_run,
  frRunning: names.running,
  first_run: other('start_running'),
  sp_additional_run: other('keep_moving'),
};

/** By seconds. */
export const exerciseDurationSounds = recorded(
  'durations',
  'duration',
  `2 3 5 10 15 20 30 45 60 75 90 100 120 150 180 200 240 300 360 480 600 720 900 1020 1080 1200 1440 1500
  1800 2100 2160 2400 2700 2880 3000 3600 5400 5700`,
);

/** By metres. */
export const exerciseDistanceSounds = recorded(
  'distances',
  'distance',
  `30 60 100 130 200 400 1000 2000 2500 3000 4000 4800 5000 6000 7000 8000 9000 10000 12000 14000 15000
  16000 18000 21000 42200`,
);

/** By repetitions. */
export const exerciseRepSounds = recorded('reps', 'reps', `1 2 3 5 6 7 9 10 15 20 25 30 40 50 60 70`);
