const uphillRun = 'Run uphill for {{running_duration}}.';

const veryFastWalk =
  'Walk as fast as you can without breaking into a run. Bend your arms, let them swing and take short, quick steps. You’ll breathe hard and manage only a few words at a time. If you get a side stitch, slow down and breathe out deeply until it passes. Stay within heart rate zone 4.';

const sideLunges = {
  description_1: 'Stand tall with your feet together and your hands in front of your chest.',
  description_2:
    'Take a big step to the right, push your hips back and bend your right knee. Your left leg stays straight and both feet stay flat on the floor.',
  description_3: 'Push off with your right foot to come back to the middle.',
  description_4: 'Do the same to the left and keep alternating until the set is complete.',
} as const;

const calfRaises = {
  description_1:
    'Stand with your feet wide apart and your toes turned outward. For the easier calf raise, stand tall with your feet hip-width apart and skip the next step.',
  description_2: 'Bend your knees in the direction of your toes and lower your hips with a straight back.',
  description_3: 'Lift your heels off the floor, hold for a second and lower them slowly.',
  description_4: 'Keep raising and lowering your heels until the set is complete.',
} as const;

const jumpSquatWithTurn = {
  description_1: 'Stand with your feet shoulder-width apart and make sure you have space all around you.',
  description_2: 'Push your hips back and squat until your thighs are almost parallel to the floor.',
  description_3: 'Jump up and turn 180° in the air, so that you land facing the other way.',
  description_4: 'Land softly, with your knees bent and pointing in the direction of your toes.',
} as const;

/**
 * The keys and the names of the inserted values are the backend's own, misspellings included. Most values
 * bring their unit along; for the few bare numbers it stands in the text.
 */
export const exerciseDescriptions = {
  // Runs, walks and rests, with the figures of the workout.
  fartlek_hard_uphill: 'Run uphill at a moderate pace (HR-4) for {{fartlek_exercise_duration_one}}.',
  fartlek_hard_uphill_two: 'Run uphill as fast as you can for {{fartlek_exercise_duration_two}}.',
  mixed_long_sprint: 'Sprint {{reps}} x {{sprint_distance}}. Rest for {{rest_duration}} after each sprint.',
  fartlek_rest_duration_one: 'Run slowly or walk for {{fartlek_rest_duration_one}} to recover.',
  fartlek_rest_duration_two: 'Run slowly or walk for {{fartlek_rest_duration_two}} to recover.',
  fartlek_uphill:
    'Run uphill for {{fartlek_exercise_duration_one}} (HR-4), then jog back down to recover. Run uphill as fast as you can for {{fartlek_exercise_duration_two}}, then walk back down. Repeat {{reps}} times.',
  fartlek_mixed_1:
    'Run fast for {{fartlek_exercise_duration_one}} (HR-5), then slowly for {{fartlek_rest_duration_one}}. Run at a moderate-to-hard pace for {{fartlek_exercise_duration_two}} (HR-4/5), then slowly for {{fartlek_rest_duration_two}}. Run at a moderate speed for {{fartlek_exercise_duration_three}} (HR-4), then slowly for {{fartlek_rest_duration_three}}. Run at a moderate-to-hard pace for {{fartlek_exercise_duration_four}} (HR-4/5), then slowly for {{fartlek_rest_duration_four}}, and finish with a fast run of {{fartlek_exercise_duration_five}}.',
  fartlek_hard_pace_one: 'Start with a fast run of {{fartlek_exercise_duration_one}} (HR-5).',
  fartlek_hard_pace_five: 'Finish with a fast run of {{fartlek_exercise_duration_five}} (HR-5).',
  fartlek_moderate_pace: 'Run at a moderate speed for {{fartlek_exercise_duration_three}} (HR-4).',
  fartlek_mixed:
    'Run at a moderate-to-hard pace for {{fartlek_exercise_duration_one}} (HR-4/5), then slowly for {{fartlek_rest_duration_three}}. Run fast for {{fartlek_exercise_duration_two}} (HR-5), then run slowly or walk for {{fartlek_rest_duration_four}}. Repeat {{reps}} times.',
  fartlek_moderate_to_hard_pace_two:
    'Run at a moderate-to-hard pace for {{fartlek_exercise_duration_two}} (HR-4/5).',
  fartlek_moderate_to_hard_pace_four:
    'Run at a moderate-to-hard pace for {{fartlek_exercise_duration_four}} (HR-4/5).',
  fartlek_hard_pace: 'Run fast for {{fartlek_exercise_duration_one}} (HR-5).',
  fartlek_exercise_duration_one:
    'Run at a moderate-to-hard pace for {{fartlek_exercise_duration_one}} (HR-4/5).',
  fartlek_exercise_duration_two: 'Run hard for {{fartlek_exercise_duration_two}} (HR-5).',
  uphill_or_sprint:
    'Run uphill {{reps}} x {{exercise_duration}} (HR-{{hr_zone}}) and walk back down after each run. If there is no hill nearby, sprint {{reps}} x {{sprint_duration}} on flat ground and rest for {{rest_duration}} after each sprint.',
  sprints_1:
    'Sprint (HR-{{hr_zone}}) for {{sprint_distance}}, then rest for {{rest_duration}}. Repeat {{reps}} times.',
  speed_mixed_1:
    'Run fast for {{exercise_duration}} (HR-{{hr_zone}}), then rest for {{rest_duration}}. After that, sprint {{sprint_distance}} m, {{reps}} times in total, and rest for {{rest_duration}} after each sprint.',
  speed_fast:
    'Run fast for {{exercise_duration}}, then run slowly or walk for {{exercise_duration}}. Repeat {{reps}} times. Don’t start at your top speed, and try to run at the same pace each time.',
  fartlek:
    'Run fast for {{fartlek_exercise_duration_one}}, then slowly for {{fartlek_rest_duration_one}}. Run fast for {{fartlek_exercise_duration_two}}, then slowly for {{fartlek_rest_duration_two}}. Repeat {{reps}} times.',
  fartlek_increase:
    'Run at a medium pace for {{fartlek_exercise_duration_one}} (HR-4), then rest for {{rest_duration}}. Run a little faster for {{fartlek_exercise_duration_two}} sec (HR-4/5), then rest for {{rest_duration}}. Run as fast as you can for {{fartlek_exercise_duration_three}} sec (HR-5), then rest for {{rest_duration}}. Repeat {{reps}} times.',
  speed_mixed:
    'Run at a medium speed (HR-{{hr_zone}}) for {{exercise_duration}}, then rest for {{rest_duration}}. After that, sprint {{reps}} x {{sprint_duration}} and rest for {{rest_duration}} after each sprint.',
  speed_strength_stairs:
    'Run up {{exercise_duration}} stairs, then walk back down to recover. Repeat {{reps}} times.',
  speed_strength: 'Do 10 push-ups, sprint {{sprint_distance}}, then do 10 lunges on each leg.',
  speed:
    'Run fast {{reps}} x {{sprint_distance}} and walk back to recover after each run. Try to run at the same pace each time.',
  uphill_down: 'Walk downhill for {{rest_duration}} to recover.',
  mixed_long_interval:
    'Run for {{exercise_duration}} (HR-{{hr_zone}}), then rest for {{rest_duration}}. Sprint {{sprint_reps}} x {{sprint_distance}} and walk until you get your breath back after each sprint. Repeat {{reps}} times.',
  long_run:
    'Run slowly (HR-{{hr_zone}}) for {{totalDuration}}. Slow down or rest for {{rest_duration}} whenever you need to.',
  sprints_duration: 'Sprint at your top speed for {{exercise_duration}}.',
  sprints_distance: 'Sprint {{sprint_distance}} at your top speed.',
  running_intervals:
    'Run at a fast and steady pace for {{exercise_duration}}, then rest for {{rest_duration}}. Repeat {{reps}} times.',
  slow_running_no_rest:
    'Run slowly (HR-{{hr_zone}}) for {{exercise_duration}}. If your heart rate rises above this zone, slow down until it drops, then carry on as planned.',
  slow_running:
    'Run slowly (HR-{{hr_zone}}). If your heart rate rises above zone {{hr_zone}}, walk fast for a couple of minutes, then carry on as planned.',
  sprint_intervals:
    'Do {{reps}} x {{sprint_distance}} meter sprints and rest for {{rest_duration}} after each one.',
  walk_run:
    'Walk fast or run slowly (HR-{{hr_zone}}) for {{exercise_duration}}, then rest for {{rest_duration}}. Repeat {{reps}} times.',
  rest: 'Walk slowly for {{rest_duration}} min to recover.',
  fast_walking: 'Walk fast (HR-{{hr_zone}}) at {{walking_pace}} steps/minute.',
  running:
    'Run at a medium speed (HR-4) for {{exercise_duration}}, then rest for {{rest_duration}}. Repeat {{reps}} times.',
  sprints:
    'Run as fast as you can (HR-{{hr_zone}}) for {{sprint_distance}}, then rest for {{rest_duration}}. Repeat {{reps}} times.',
  medium_to_hard_run: 'Run at a medium to fast pace for {{running_duration}}.',
  up_hill_running: uphillRun,
  very_slow_running:
    'Run very slowly for {{exercise_duration}}. You should be able to talk in full sentences.',
  first_long_run:
    'Run slowly for {{exercise_duration}}. Whenever you get tired, walk fast for 1 min, then carry on running.',
  first_long_run_no_rest:
    'Run slowly for {{exercise_duration}}, at a pace that you can keep up without a break.',
  first_long_run_distance: 'Run slowly for {{distance}}.',
  walk_run_no_rest:
    'Walk fast or run slowly for {{exercise_duration}}, at a pace that stays comfortable to the end.',
  sprint: 'Run as fast as you can for {{exercise_duration}}.',
  up_hill: uphillRun,

  // Short instructions without such figures.
  rest_back: 'Jog or walk back to recover.',
  fartlek_rest: 'Run slowly or walk to recover.',
  speed_fast_two: 'Run slowly (HR-2), or walk if you prefer.',
  fartlek_increase_moderate_to_hard_pace: 'Speed up a little, to just above a medium pace (HR-4/5).',
  fartlek_increase_max_pace: 'Run as fast as you can (HR-5).',
  walk_rest: 'Walk back to recover.',
  uphill: 'Run uphill, or raise the incline of your treadmill.',
  stairs: 'Run up a flight of stairs, or run fast if there are no stairs nearby.',
  climb_stairs: 'Run or walk up at least 20 stairs, walk back down and repeat until the time is up.',
  walking: 'Walk at a pace of about 100 steps per minute, or 2.7 mph (4.3 km/h).',
  slow_running_2: 'Run slowly enough to hold a conversation, or walk fast.',
  speed_and_strength: 'Walk slowly to rest.',
  cooldown_walking: 'Walk slowly until your breathing and heart rate have settled.',

  // Workouts with fixed figures.
  strength_10_min:
    '15 squats, 10 push-ups, 10 lunges on each leg and a 30 sec plank. Do the circuit 3 times.',
  strength_10_min_2:
    '20 calf raises, 15 glute bridges, 15 crunches and a 20 sec side plank on each side. Do the circuit 3 times.',
  strength_10_min_3:
    '30 sec of high knees, 10 side lunges on each leg, 12 back extensions and a 30 sec plank. Do the circuit 3 times.',
  strength_15_min:
    '15 squats, 10 triceps dips, 15 glute bridges, 10 leg raises and a 30 sec plank. Do the circuit 4 times.',
  strength_20_min:
    '20 squats, 10 push-ups, 12 lunges on each leg, 15 back extensions and a 40 sec plank. Do the circuit 4 times.',
  strength_20_min_2:
    '15 wide-leg open-toe squats, 12 side-lying hip abductions on each side, 10 knee push-ups, 15 glute bridges and a 30 sec side plank on each side. Do the circuit 4 times.',
  strength_30_min:
    '15 squats, 10 push-ups, 10 lunges on each leg, 15 crunches and a 30 sec plank. Repeat the circuit for 30 min and rest for 1 min after each round.',
  strength_30_min_2:
    '10 jump squats, 10 triceps dips, 10 side lunges on each leg, 20 bicycle crunches and a 30 sec side plank on each side. Repeat the circuit for 30 min and rest for 1 min after each round.',
  strength_30_min_3:
    '20 calf raises, 15 glute bridges, 20 mountain climbers, 12 supermans and a 40 sec plank. Repeat the circuit for 30 min and rest for 1 min after each round.',
  strength_30_min_4:
    '40 sec of high knees, 15 wide-leg open-toe squats, 10 knee push-ups and 10 leg raises. Repeat the circuit for 30 min and rest for 1 min after each round.',
  strength_30_min_5:
    '8 burpees, 10 backward lunges on each leg, 12 back extensions, 15 crunches and a 30 sec plank. Repeat the circuit for 30 min and rest for 1 min after each round.',
  core: '15 crunches, 10 leg raises, 12 supermans, a 30 sec side plank on each side and a 30 sec plank. Repeat the circuit for 25 min and rest for 1 min after each round.',
  fast_walking_2: 'Walk fast or run slowly (HR-3) for 4 min, then rest for 1 min. Repeat 4 times.',
  '20_min_interval_run': 'Run for 30 sec, then rest for 90 sec. Repeat 8 times.',
  '25_min_interval_run':
    'Run for 3 min (HR-4), then rest for 2 min. After that, run fast 10 x 100 m and walk back after each run.',
  fartlek_run: 'Run fast for 1 min, rest for 2 min, run fast for 2 min, rest for 1 min. Repeat 5 times.',
  fartlek_run_2:
    'Run fast for 3 min, rest for 2 min, run fast for 2 min, rest for 2 min, run fast for 1 min, rest for 2 min. Repeat 3 times.',
  running_2: 'Run for 1 min (HR-4), then rest for 1 min. Repeat 8 times.',
  speed_and_strength_2: 'Run uphill for 30 sec, then walk back down. Repeat for 20 min.',

  // How a pace should feel.
  slow_walking_desc:
    'Walk at a relaxed pace, as if you had all the time in the world. Your breathing stays calm and you can chat in full sentences. Stay within heart rate zone 2.',
  fast_walking_hr_3: veryFastWalk,
  very_fast_walking: veryFastWalk,
  rest_very_fast_walking:
    'Walk slowly or stand still until your heart rate and breathing are back to normal. Only then start the next very fast walk.',
  very_slow_run_hr_3:
    'Run so slowly that it’s barely faster than walking, with short, light steps. You should still be able to talk in full sentences. If you run out of breath, walk until you feel better, then run again. Stay within heart rate zone 3.',
  medium_speed_walking_desc:
    'Walk briskly, as if you were a little late. You breathe more deeply than usual but can still hold a conversation. Stay within heart rate zone 3.',
  sp_uphill_run:
    'Lean slightly into the hill from your ankles, look ahead and take short, quick steps. Let your arms help you up. Run by effort rather than speed, because a hill always slows you down. Aim for an effort of 9 out of 10, or a perceived exertion (RPE) of 8–9.',
  sp_rest:
    'Walk slowly until your breathing has calmed down and you feel ready to go again. Keep moving if you can, because stopping suddenly after a hard run can make you dizzy.',
  sp_fast_walking:
    'Walk as if you were late for a train, with bent arms and short, quick steps. You can still talk, but only in short sentences. Aim for an effort of 5 out of 10, or a perceived exertion (RPE) of 4–5.',
  sp_slow_walking:
    'Take a relaxed walk with your shoulders loose and your arms swinging freely. It should feel so easy that you could go on for hours. Aim for an effort of 2 out of 10, or a perceived exertion (RPE) of 1–2.',
  sp_moderate_walking:
    'Walk tall with a steady, purposeful step. You feel warm and breathe a little more deeply, but talking is no problem. Aim for an effort of 3 out of 10, or a perceived exertion (RPE) of 3–4.',
  sp_accelerating_run:
    'Start with an easy jog and speed up smoothly until you reach 80–95% of your top speed, then slow down just as smoothly. Run tall with your shoulders relaxed, your arms bent and your steps quick and light. It should feel fast but never strained.',
  sp_slow_run:
    'Run slowly enough to talk in full sentences. If you can’t, slow down or walk for a moment. Most runners take their easy runs too fast, so don’t worry about your speed. Aim for an effort of 3 out of 10, or a perceived exertion (RPE) of 3–4.',
  sp_fast_run:
    'Run at a pace that feels hard but under control. You can only say a few words at a time. Keep your shoulders relaxed and your steps quick. Aim for an effort of 7 out of 10, or a perceived exertion (RPE) of 7–8.',
  sp_moderate_run:
    'Run at a steady pace that takes some work but doesn’t wear you out. You breathe deeply and can talk in short sentences. Aim for an effort of 5 out of 10, or a perceived exertion (RPE) of 5–6.',
  sp_walking:
    'Walk slowly and let your breathing and heart rate come down. Relax your shoulders and shake out your arms if they feel tight.',

  // Exercises in numbered steps.
  plank: {
    description_1:
      'Rest on your forearms and toes, with your elbows under your shoulders and your body in a straight line from head to heels.',
    description_2:
      'Tighten your abs and glutes and hold, breathing steadily. If your lower back starts to sag, put your knees down.',
  },
  shoulder_stretch: {
    description_1: 'Stand tall and bring your right arm straight across your chest.',
    description_2:
      'Hold it just above the elbow with your left hand and pull it gently closer for 20 seconds. Keep your right shoulder down.',
    description_3: 'Let go and do the same with your left arm.',
  },
  arm_swings: {
    description_1: 'Stand tall with your feet shoulder-width apart and your arms stretched out to the sides.',
    description_2:
      'Swing your arms forward and cross them in front of your chest, then swing them back as far as is comfortable.',
    description_3: 'Change the arm that’s on top each time and continue until the set is complete.',
  },
  neck_stretch: {
    description_1: 'Stand or sit tall with your shoulders relaxed.',
    description_2:
      'Tilt your head to the right, as if you wanted to bring your ear to your shoulder. Hold for 20 seconds without pulling on your head.',
    description_3: 'Bring your head slowly back to the middle and do the same to the left.',
  },
  frog_jumps: {
    description_1:
      'Stand with your feet a little wider than your shoulders and your toes turned slightly outward.',
    description_2:
      'Squat down with a straight back and reach toward the floor between your feet, as low as is comfortable.',
    description_3:
      'Jump up, land softly with bent knees and go straight into the next squat. Repeat until the set is complete.',
  },
  obliques_stretch: {
    description_1:
      'Stand tall with your feet shoulder-width apart, your left hand on your hip and your right arm raised overhead.',
    description_2:
      'Lean to the left without tipping forward until you feel a stretch along your right side, and hold for 20 seconds.',
    description_3: 'Come back up slowly and do the same on the other side.',
  },
  hip_flexor_stretch: {
    description_1:
      'Kneel on your right knee, on something soft if you can, and put your left foot flat on the ground in front of you.',
    description_2:
      'Keep your upper body upright, push your hips gently forward until you feel a stretch at the front of your right hip, and hold for 20 seconds.',
    description_3: 'Switch legs and do the same on the other side.',
  },
  ab_stretch: {
    description_1:
      'Lie face down with your legs straight and your hands flat on the floor under your shoulders.',
    description_2:
      'Slowly push your chest up, with your hips on the floor, until you feel a gentle stretch in your abs.',
    description_3:
      'Hold for 20 seconds and lower yourself slowly, or come up less far if you feel it in your lower back.',
  },
  knee_circles: {
    description_1:
      'Stand with your feet together, bend your knees slightly and put your hands just above them.',
    description_2: 'Move your knees together in small, slow circles to the right.',
    description_3: 'Halfway through the set, circle them to the left.',
  },
  but_kicks: {
    description_1: 'Stand tall with your feet hip-width apart and your arms bent at your sides.',
    description_2: 'Jog in place and kick your heels up toward your glutes, one after the other.',
    description_3: 'Land softly on the balls of your feet and keep going until the set is complete.',
  },
  side_lying_hip_abduction: {
    description_1:
      'Lie on your right side with your legs straight, one on top of the other, and your head on your arm.',
    description_2:
      'Lift your left leg as high as you can without rolling backward, then lower it slowly. Your toes point forward, not up.',
    description_3: 'Repeat until the set is complete, and turn onto your other side halfway through.',
  },
  straight_leg_raise: {
    description_1:
      'Lie on your back with your right knee bent, your right foot flat on the floor and your left leg straight.',
    description_2:
      'Tighten your left thigh and lift the straight leg until your knees are level, then lower it slowly.',
    description_3: 'Repeat until the set is complete, and switch legs halfway through.',
  },
  jog_in_place: {
    description_1: 'Stand tall with your shoulders relaxed and your elbows bent at about 90 degrees.',
    description_2: 'Jog in place, lifting your feet just off the floor and letting your arms swing along.',
    description_3: 'Land softly and keep a steady rhythm until the set is complete.',
  },
  push_up: {
    description_1:
      'Start in a high plank, on your hands and toes, with your hands a little wider than your shoulders and your body in a straight line.',
    description_2:
      'Bend your elbows and lower your chest toward the floor. Your elbows point diagonally back, not straight out to the sides.',
    description_3:
      'Push back up without letting your hips sag and repeat until the set is complete. If it gets too hard, put your knees down.',
  },
  butt_kicks: {
    description_1: 'Stand up straight with your feet under your hips.',
    description_2:
      'Bend your right knee and bring your heel up to your glutes, then switch legs with a light hop.',
    description_3: 'Find a quick, even rhythm and move your arms as in running until the set is complete.',
  },
  front_and_back_lunges: {
    description_1:
      'Stand tall with your feet hip-width apart. Take a big step forward with your right foot and bend both knees to about 90 degrees.',
    description_2:
      'Push off with your right foot, take it straight past your left one and lunge backward with it.',
    description_3: 'Come back to standing and repeat until the set is complete. Switch legs halfway through.',
  },
  superman: {
    description_1: 'Lie face down with your legs straight and your arms stretched out in front of you.',
    description_2:
      'Lift your arms, chest and legs a little off the floor at the same time. Look at the floor to keep your neck long.',
    description_3: 'Hold for a second, lower yourself slowly and repeat until the set is complete.',
  },
  cobra: {
    description_1: 'Lie face down with your hands under your shoulders and your elbows close to your body.',
    description_2:
      'Press your hips into the floor and lift your chest with the muscles of your back. Use your hands only for balance.',
    description_3: 'Hold for a second, lower your chest slowly and repeat until the set is complete.',
  },
  crunches: {
    description_1:
      'Lie on your back with your knees bent, your feet flat on the floor and your fingertips behind your ears.',
    description_2:
      'Breathe out and curl your head and shoulders off the floor. Your lower back stays down and your hands don’t pull on your head.',
    description_3: 'Breathe in as you lower yourself, and repeat until the set is complete.',
  },
  glute_bridge: {
    description_1:
      'Lie on your back with your knees bent, your feet flat on the floor and hip-width apart, and your arms at your sides.',
    description_2:
      'Push through your heels and lift your hips until your body is in a straight line from shoulders to knees. Squeeze your glutes for a second.',
    description_3: 'Lower your hips slowly and repeat until the set is complete.',
  },
  side_plank: {
    description_1:
      'Lie on your right side with your legs straight and prop yourself up on your right forearm, elbow under your shoulder.',
    description_2:
      'Lift your hips until your body is in a straight line from head to feet. If it’s too hard, bend your knees and leave them on the floor.',
    description_3: 'Hold, breathing steadily, until the set is complete, and switch sides halfway through.',
  },
  plank_leg_lifts: {
    description_1: 'Start in a plank on your forearms and toes, with your body in a straight line.',
    description_2:
      'Lift your right leg, without bending it, to the height of your hips and put it back down. Your hips stay level.',
    description_3: 'Do the same with your left leg and keep alternating until the set is complete.',
  },
  plank_shoulder_taps: {
    description_1:
      'Start in a high plank, on your hands and toes, with your hands under your shoulders and your feet a little wider than your hips.',
    description_2:
      'Tap your left shoulder with your right hand and put the hand back down. Keep your hips as still as you can.',
    description_3: 'Do the same with your left hand and keep alternating until the set is complete.',
  },
  mountain_climbers: {
    description_1:
      'Start in a high plank, on your hands and toes, with your hands under your shoulders and your abs tight.',
    description_2:
      'Bring your right knee toward your chest, then step back as you bring your left knee forward.',
    description_3:
      'Keep switching legs, as fast as you can without lifting your hips, until the set is complete.',
  },
  flutter_kicks: {
    description_1: 'Lie on your back with your legs straight and your hands under your hips.',
    description_2: 'Press your lower back into the floor and lift both legs a little.',
    description_3:
      'Move your legs up and down in turn, in small, quick kicks, until the set is complete. If your lower back lifts off the floor, raise your legs higher.',
  },
  mountain_climber_twist: {
    description_1: 'Start in a high plank, on your hands and toes, with your body in a straight line.',
    description_2: 'Bring your right knee toward your left elbow, then step back.',
    description_3:
      'Bring your left knee toward your right elbow and keep alternating until the set is complete.',
  },
  backward_lunges: {
    description_1: 'Stand tall with your feet hip-width apart and your hands on your hips.',
    description_2:
      'Take a big step back with your right foot and lower your hips until both knees are bent to about 90 degrees. Your weight stays on your front foot.',
    description_3:
      'Push through your front heel to stand up, switch legs and keep alternating until the set is complete.',
  },
  side_crunch_leg_rise: {
    description_1: 'Lie on your right side with your legs straight and your left hand behind your head.',
    description_2:
      'Breathe out, lift your left leg and bring your left elbow toward it, then lower both slowly.',
    description_3: 'Repeat until the set is complete, and switch sides halfway through.',
  },
  advanced_bridge: {
    description_1:
      'Lie on your back with your knees bent and your feet flat on the floor. Stretch out your right leg, with your knees side by side.',
    description_2:
      'Push through your left heel and lift your hips until your body is in a straight line from shoulders to knees. Keep your hips level.',
    description_3:
      'Lower your hips slowly and repeat until the set is complete. Switch legs halfway through.',
  },
  bent_leg_jackknife: {
    description_1: 'Lie on your back with your legs straight and your arms stretched out behind your head.',
    description_2:
      'Breathe out, lift your upper body and pull your bent knees to your chest at the same time. Reach your hands toward your feet.',
    description_3: 'Stretch out again slowly and with control, and repeat until the set is complete.',
  },
  butterfly_stretch: {
    description_1:
      'Sit tall on the floor, put the soles of your feet together and let your knees drop to the sides.',
    description_2:
      'Hold your feet and lean forward with a straight back until you feel a stretch on the inside of your thighs.',
    description_3: 'Hold for 20 seconds and breathe calmly. Don’t bounce or push your knees down.',
  },
  shoulder_rolls: {
    description_1: 'Stand tall and let your arms hang loosely at your sides.',
    description_2: 'Roll your shoulders up, back and down in big, slow circles.',
    description_3: 'Halfway through, change direction, and continue until the set is complete.',
  },
  high_knees: {
    description_1: 'Stand tall with your feet hip-width apart and your elbows bent.',
    description_2: 'Run in place and lift your knees to the height of your hips, one after the other.',
    description_3:
      'Swing your arms, land softly on the balls of your feet and keep going until the set is complete.',
  },
  lunges: {
    description_1: 'Stand tall with your feet hip-width apart.',
    description_2:
      'Take a big step forward with your right foot and lower your hips until both knees are bent to about 90 degrees. Your back knee stays just above the floor.',
    description_3:
      'Push off with your front foot to stand up, switch legs and keep alternating until the set is complete.',
  },
  open_arm_chest_stretch: {
    description_1: 'Stand tall and open your arms wide at shoulder height, with your palms facing forward.',
    description_2:
      'Move your arms gently back until you feel a stretch across your chest. Don’t arch your lower back.',
    description_3: 'Hold for 20 seconds, breathing calmly, then lower your arms.',
  },
  upper_back_stretch: {
    description_1:
      'Stand tall, interlace your fingers and stretch your arms out in front of you at shoulder height.',
    description_2:
      'Push your hands forward, round your upper back and lower your chin until you feel a stretch between your shoulder blades.',
    description_3: 'Hold for 20 seconds, breathing calmly, then let go.',
  },
  lower_back_stretch: {
    description_1: 'Lie on your back and hug both knees to your chest.',
    description_2:
      'Pull your knees gently closer until you feel a light stretch in your lower back. Your head and shoulders stay on the floor.',
    description_3: 'Hold for 20 seconds, then put your feet down one after the other.',
  },
  quad_stretch: {
    description_1:
      'Stand tall on your left leg, and hold on to something if you need help with your balance.',
    description_2: 'Bend your right knee and take hold of your right foot behind you.',
    description_3:
      'Pull your heel gently toward your glutes, with your knees side by side, until you feel a stretch at the front of your thigh, and hold for 20 seconds.',
    description_4: 'Let go slowly and do the same with your left leg.',
  },
  gate_swings: {
    description_1: 'Stand tall with your feet together.',
    description_2:
      'Jump or step your feet wide apart and sink into a squat, with your knees and toes pointing outward.',
    description_3:
      'Put your hands on the inside of your thighs and press your knees gently open, like a gate.',
    description_4: 'Jump or step back to standing and repeat until the set is complete.',
  },
  lunge_twist: {
    description_1:
      'Stand tall with your feet hip-width apart and your hands together in front of your chest.',
    description_2: 'Take a big step forward with your right foot and bend both knees to about 90 degrees.',
    description_3:
      'Turn your upper body to the right and back to the middle. Your front knee stays above your foot.',
    description_4:
      'Push back to standing, do the same on the left and keep alternating until the set is complete.',
  },
  biceps_stretch: {
    description_1: 'Stand tall and interlace your fingers behind your back.',
    description_2: 'Straighten your arms and draw your shoulders back and down.',
    description_3:
      'Lift your hands away from your body until you feel a stretch in your upper arms. Don’t lean forward.',
    description_4: 'Hold for 20 seconds, breathing calmly, then lower your arms and let go.',
  },
  glutes_stretch: {
    description_1: 'Lie on your back with your knees bent and your feet flat on the floor.',
    description_2: 'Put your right ankle on your left thigh, close to the knee.',
    description_3:
      'Hold the back of your left thigh with both hands, pull it gently toward you until you feel a stretch in your right glute, and hold for 20 seconds.',
    description_4: 'Put your feet back down and do the same on the other side.',
  },
  bent_over: {
    description_1: 'Stand with your feet wider than your shoulders and your arms stretched out to the sides.',
    description_2: 'Bend your knees slightly, push your hips back and lean forward with a straight back.',
    description_3:
      'Turn your upper body and reach your right hand toward your left foot while your left arm points up.',
    description_4: 'Turn to the other side and keep alternating until the set is complete.',
  },
  hip_circles: {
    description_1: 'Stand with your feet shoulder-width apart and your hands on your hips.',
    description_2: 'Move your hips in big, slow circles to the right.',
    description_3: 'Keep your feet flat on the ground and your head as still as you can.',
    description_4: 'Halfway through the set, circle them to the left.',
  },
  kick_crunch: {
    description_1: 'Stand tall with your feet hip-width apart and your hands in front of your chest.',
    description_2:
      'Tighten your abs and kick your right leg forward, only as high as you can with a straight back.',
    description_3: 'Reach your left hand toward your right foot at the same time.',
    description_4:
      'Lower your leg with control, switch sides and keep alternating until the set is complete.',
  },
  side_lunges: sideLunges,
  leg_raises: {
    description_1: 'Lie on your back with your legs straight and your hands under your hips.',
    description_2:
      'Press your lower back into the floor and lift both legs until your feet point to the ceiling.',
    description_3: 'Lower your legs slowly and stop before your lower back lifts off the floor.',
    description_4: 'Repeat until the set is complete. If it’s too hard, bend your knees.',
  },
  plie_squat_calf_raise: calfRaises,
  calf_raises: calfRaises,
  wide_leg_open_toe_squats: {
    description_1: 'Stand with your feet much wider than your shoulders and your toes turned outward.',
    description_2:
      'Lower your hips straight down until your thighs are almost parallel to the floor. Your knees point in the direction of your toes.',
    description_3: 'Push through your heels to stand up and squeeze your glutes.',
    description_4: 'Repeat until the set is complete.',
  },
  jumping_jacks: {
    description_1: 'Stand tall with your feet together and your arms at your sides.',
    description_2: 'Step out to the right and raise both arms overhead.',
    description_3: 'Step back to the middle and lower your arms.',
    description_4:
      'Do the same to the left and keep alternating, without jumping, until the set is complete.',
  },
  single_glutes_stretch: {
    description_1: 'Lie on your back with your legs straight.',
    description_2: 'Bend your right knee and hold it with both hands.',
    description_3:
      'Pull it gently toward your left shoulder until you feel a stretch in your right glute. Hold for 20 seconds.',
    description_4: 'Let go slowly and do the same with your left leg.',
  },
  squats: {
    description_1: 'Stand with your feet shoulder-width apart and your toes turned slightly outward.',
    description_2: 'Push your hips back and bend your knees, as if you were sitting down on a chair.',
    description_3:
      'Go down until your thighs are almost parallel to the floor, or as far as is comfortable. Your heels stay on the floor and your back stays straight.',
    description_4: 'Push through your heels to stand up and repeat until the set is complete.',
  },
  russian_twists: {
    description_1:
      'Sit on the floor with your knees bent, your heels on the floor and your hands together in front of you.',
    description_2: 'Lean back a little with a straight back until you feel your abs at work.',
    description_3: 'Turn your upper body to the right, then to the left.',
    description_4:
      'Keep turning from side to side until the set is complete. To make it harder, lift your feet.',
  },
  tricep_dips: {
    description_1: 'Sit on the edge of a sturdy chair or bench and hold the edge next to your hips.',
    description_2:
      'Move your hips forward off the seat, with your knees bent and your feet flat on the floor.',
    description_3:
      'Bend your elbows to lower your hips, close to the seat. Stop when your elbows are at 90 degrees, or sooner if your shoulders feel tight.',
    description_4: 'Push back up and repeat until the set is complete.',
  },
  alternating_side_lunge: sideLunges,
  knee_push_ups: {
    description_1:
      'Kneel on the floor and put your hands down in front of you, a little wider than your shoulders.',
    description_2: 'Move your hands forward until your body is in a straight line from head to knees.',
    description_3: 'Tighten your abs, bend your elbows and lower your chest toward the floor.',
    description_4: 'Push back up and repeat until the set is complete.',
  },
  sit_ups: {
    description_1:
      'Lie on your back with your knees bent, your feet flat on the floor and your arms crossed on your chest.',
    description_2: 'Breathe out, tighten your abs and roll up until you’re sitting.',
    description_3: 'Breathe in and roll back down slowly.',
    description_4: 'Repeat until the set is complete.',
  },
  sit_up: {
    description_1: 'Lie on your back, bend your knees and put your feet flat on the floor.',
    description_2: 'Stretch your arms forward and sit up without using momentum.',
    description_3: 'Lower your back to the floor bit by bit, from your hips to your shoulders.',
    description_4: 'Keep an even rhythm until the set is complete.',
  },
  back_extensions: {
    description_1: 'Lie face down with your legs straight and your fingertips next to your ears.',
    description_2:
      'Tighten your glutes and lift your chest a little off the floor. Look down to keep your neck long.',
    description_3: 'Hold for a second and lower your chest slowly.',
    description_4: 'Repeat until the set is complete.',
  },
  bicycle_crunches: {
    description_1:
      'Lie on your back with your fingertips behind your ears and lift your feet, with your knees bent above your hips.',
    description_2:
      'Lift your shoulders off the floor, bring your left elbow toward your right knee and stretch out your left leg.',
    description_3: 'Switch sides smoothly, as if you were riding a bicycle.',
    description_4: 'Keep your lower back on the floor and continue until the set is complete.',
  },
  frog_crunches: {
    description_1:
      'Lie on your back with the soles of your feet together, your knees out to the sides and your fingertips behind your ears.',
    description_2: 'Lift your feet a little off the floor.',
    description_3: 'Breathe out and bring your knees and shoulders toward each other.',
    description_4: 'Lower both slowly, without putting your feet down, and repeat until the set is complete.',
  },
  side_to_side_squats: {
    description_1: 'Stand tall with your feet together.',
    description_2: 'Take a step to the right and squat, with your weight on both feet.',
    description_3: 'Stand up and bring your feet back together.',
    description_4: 'Squat to the left next and keep alternating until the set is complete.',
  },
  up_down_plank: {
    description_1:
      'Start in a high plank, on your hands and toes, with your feet a little wider than your hips.',
    description_2: 'Lower yourself onto your right forearm, then onto your left one.',
    description_3: 'Put your right hand back on the floor, then your left one, and push yourself up again.',
    description_4:
      'Begin with your left arm next time and keep alternating until the set is complete. Keep your hips as still as you can.',
  },
  in_and_out_jacks: {
    description_1:
      'Stand with your feet together, your knees slightly bent and your hands in front of your chest.',
    description_2: 'Jump your feet apart and land softly in a shallow squat.',
    description_3: 'Jump your feet back together and stay low.',
    description_4: 'Keep going until the set is complete. If you’d rather not jump, step out and in instead.',
  },
  alternating_superman: {
    description_1: 'Lie face down with your legs straight and your arms stretched out in front of you.',
    description_2:
      'Lift your right arm and your left leg a little off the floor. Look down to keep your neck long.',
    description_3: 'Hold for a second and lower them slowly.',
    description_4:
      'Lift your left arm and your right leg next and keep alternating until the set is complete.',
  },
  dumbbell_reverse_lunge: {
    description_1: 'Stand tall with a dumbbell in each hand and your arms at your sides.',
    description_2:
      'Take a big step back with your right foot and lower your hips until both knees are bent to about 90 degrees.',
    description_3: 'Push through your front heel to stand up.',
    description_4: 'Switch legs and keep alternating until the set is complete.',
  },
  dead_bug: {
    description_1:
      'Lie on your back with your arms pointing to the ceiling and your knees bent above your hips.',
    description_2:
      'Press your lower back into the floor. Slowly lower your right arm behind your head and stretch your left leg out just above the floor.',
    description_3: 'Come back to the start and do the same with your left arm and your right leg.',
    description_4: 'Keep alternating, with your lower back on the floor, until the set is complete.',
  },
  superman_twist: {
    description_1: 'Lie face down with your legs straight and your fingertips next to your ears.',
    description_2: 'Lift your chest a little off the floor and turn your upper body gently to the right.',
    description_3: 'Turn back to the middle and lower your chest slowly.',
    description_4: 'Turn to the left next and keep alternating until the set is complete.',
  },
  plank_bird: {
    description_1:
      'Start in a high plank, on your hands and toes, with your hands under your shoulders and your feet a little wider than your hips.',
    description_2: 'Stretch your right arm forward and lift your left leg to the height of your hips.',
    description_3: 'Hold for a second without tipping to the side, then put your hand and foot back down.',
    description_4:
      'Switch to your left arm and your right leg and keep alternating until the set is complete.',
  },
  asymmetrical_push_up: {
    description_1:
      'Start in a high plank, on your hands and toes, and move your right hand a little forward.',
    description_2:
      'Bend your elbows and lower your chest toward the floor with your body in a straight line.',
    description_3: 'Push back up without twisting your hips.',
    description_4:
      'Repeat until the set is complete, and move your left hand forward instead halfway through.',
  },
  single_leg_glute_bridge_on_ball: {
    description_1:
      'Lie on your back with your arms at your sides and put your right foot on an exercise ball, knee bent.',
    description_2: 'Lift your left leg and keep it in the air.',
    description_3:
      'Press your right foot into the ball and lift your hips until your body is in a straight line from shoulders to knee. Hold for a second.',
    description_4:
      'Lower your hips slowly and repeat until the set is complete. Switch legs halfway through.',
  },
  single_leg_strech: {
    description_1: 'Lie on your back, pull both knees to your chest and lift your head and shoulders.',
    description_2: 'Hold your right shin with both hands and stretch your left leg out above the floor.',
    description_3: 'Switch legs in one smooth movement.',
    description_4: 'Keep alternating, with your lower back on the floor, until the set is complete.',
  },
  neck_rolls: {
    description_1: 'Stand tall, relax your shoulders and let your chin drop toward your chest.',
    description_2: 'Roll your head slowly to the right until your ear is above your shoulder.',
    description_3: 'Roll it back through the middle and to the left. Don’t tip your head backward.',
    description_4: 'Keep rolling gently from side to side until the set is complete. Stop if you feel dizzy.',
  },
  ankle_circles: {
    description_1:
      'Stand tall on your left leg, and hold on to something if you need help with your balance.',
    description_2: 'Lift your right foot off the ground and draw slow circles with your toes.',
    description_3: 'Make circles in both directions.',
    description_4: 'Switch feet halfway through and continue until the set is complete.',
  },
  flutter_kick_squats: {
    description_1: 'Stand with your feet shoulder-width apart and your hands in front of your chest.',
    description_2: 'Push your hips back and squat until your thighs are almost parallel to the floor.',
    description_3: 'Stand up and kick your legs forward in turn, in a few small, quick kicks.',
    description_4: 'Go into the next squat and repeat until the set is complete.',
  },
  single_leg_stretch: {
    description_1: 'Lie on your back, stretch both legs up to the ceiling and lift your head and shoulders.',
    description_2:
      'Hold the back of your right leg with both hands and lower your left leg toward the floor.',
    description_3: 'Switch legs like a pair of scissors. Bend your knees a little if your thighs feel tight.',
    description_4: 'Keep alternating, with your lower back on the floor, until the set is complete.',
  },
  hamstring_stretch: {
    description_1:
      'Stand tall and put your right heel on the ground in front of you, with your toes pointing up.',
    description_2: 'Bend your left knee a little and put both hands on your left thigh.',
    description_3:
      'Push your hips back and lean forward with a straight back until you feel a stretch at the back of your right thigh.',
    description_4: 'Hold for 20 seconds without bouncing.',
    description_5: 'Come up slowly and do the same with your left leg.',
  },
  cat_back_stretch: {
    description_1:
      'Get on your hands and knees, with your hands under your shoulders and your knees under your hips.',
    description_2: 'Breathe out, tuck in your chin and round your back toward the ceiling like a cat.',
    description_3: 'Hold for a few seconds.',
    description_4: 'Breathe in, lift your head a little and let your back sink gently toward the floor.',
    description_5: 'Move slowly from one position to the other until the set is complete.',
  },
  burpees: {
    description_1: 'Stand tall with your feet shoulder-width apart.',
    description_2: 'Squat down and put your hands on the floor in front of your feet.',
    description_3: 'Jump or step your feet back until your body is in a straight line, as for a push-up.',
    description_4: 'Jump or step your feet forward to your hands.',
    description_5: 'Jump up, land softly with bent knees and repeat until the set is complete.',
  },
  jump_squat: {
    description_1: 'Stand with your feet shoulder-width apart.',
    description_2: 'Push your hips back and squat until your thighs are almost parallel to the floor.',
    description_3: 'Swing your arms and jump straight up.',
    description_4: 'Land softly, with your knees bent and pointing in the direction of your toes.',
    description_5: 'Go straight into the next squat and repeat until the set is complete.',
  },
  hindu_push_up: {
    description_1:
      'Put your hands and feet on the floor and push your hips up, so that your body forms an upside-down V.',
    description_2: 'Bend your elbows and lower your chest to just above the floor between your hands.',
    description_3:
      'Move forward and up until your arms are straight, your chest is high and your hips are low.',
    description_4: 'Push your hips back up to the start.',
    description_5: 'Repeat in one flowing movement until the set is complete.',
  },
  incline_dumbbell_row: {
    description_1: 'Set a bench to about 45 degrees and lie face down on it, with your feet on the floor.',
    description_2: 'Hold a dumbbell in each hand and let your arms hang straight down.',
    description_3: 'Pull the dumbbells up to your ribs and squeeze your shoulder blades together.',
    description_4: 'Lower them slowly until your arms are straight.',
    description_5: 'Repeat until the set is complete.',
  },
  '180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5: 'Turn back the other way with the next jump and repeat until the set is complete.',
  },
  '\u200B180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5: 'Go into the next squat, jump back the other way and continue until the set is complete.',
  },
} as const;
