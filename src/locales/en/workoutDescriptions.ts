import { exerciseDescriptions } from './exerciseDescriptions';

const uphillRunAndWalk =
  'Hills give you strong legs and a strong heart in little time. After the warm-up you run uphill with short, quick steps and walk back down to recover, then you stretch and finish with an easy walk. If the hill gets too hard, walk up at a fast pace instead.';

const intervalsAndStrength =
  'This workout trains your speed first and your strength second. You run fast intervals with breaks to recover, then do strength exercises for your legs and core. Hold back a little in the intervals to have energy left for the exercises, and rest whenever your form slips.';

const intervalsAndStrengthAgain =
  'Fast intervals get your heart and lungs into shape, and strength exercises give your legs the power to run them. Do the intervals while you’re fresh, then move on to the exercises. Walk between the intervals until you can talk again.';

const mediumSpeedIntervals =
  'Today’s intervals are a little faster than your usual pace, but they aren’t sprints. Longer runs at a medium speed teach you to stay relaxed when it gets harder, and the walks between them let you recover. Start each run gently, and walk longer if you’re still out of breath.';

const fartlekWithWalks =
  'Fartlek is Swedish for “speed play”, a run in which you keep changing your pace. Today you switch between running and walking, sometimes faster, sometimes slower, which trains your endurance and your speed at once. Slow down to a walk whenever you need to recover.';

const uphillRun =
  'Uphill runs build strength and speed at the same time. Warm up well, run up the hill with short, powerful steps and walk back down to recover. Stretch your calves, thighs and hips at the end, and leave out the last climb if you can’t keep good form.';

const longRunWithPause =
  'A break in the middle helps you run further than you could in one go. Run slowly until the break, then walk around, drink something and let your heart rate come down. Run the rest at the same easy pace, and add another short break if you need it.';

const mixedFartlek =
  'This fartlek run mixes long and short, fast and very fast parts, with slow running in between. The constant change makes you faster and helps you recover on the move. Hold back in the first half, and walk instead of running slowly if you need more rest.';

const stretchBetweenRuns =
  'Stretching between two runs loosens your muscles and gives you a short rest. Keep both runs easy and hold each stretch gently, without bouncing. Start the second run slowly, because your body needs a moment to get going again, and walk if you still feel tired.';

/** The keys are the backend's own, misspellings included. */
export const workoutDescriptions = {
  // Days of the walking and running levels.
  stretch_walk_strength:
    'Fast walking builds your endurance and is gentle on your joints, and strong muscles will carry you when you start running. Warm up with stretches, walk fast and finish with strength exercises. Slow down if you can’t talk anymore, and rest between the exercises when you need to.',
  walk_stairs_walk_stretch:
    'Climbing stairs strengthens your thighs, calves and glutes, the muscles that push you forward when you run. You switch between fast walking and stairs, then stretch to finish. Use the handrail if you need it, and walk on flat ground until you get your breath back.',
  walk_knees_walk_stretch:
    'High-intensity interval training (HIIT) mixes short, hard efforts with easier ones, which makes your heart and lungs stronger. Today you switch between fast walking and high knees, then stretch to finish. If the high knees get too hard, march in place instead of running.',
  walk_stretch:
    'A long, fast walk teaches your body to keep going, and every run builds on that. Hold a brisk pace at which you can still talk, and slow down when you can’t. The stretches at the end help you relax while your heart rate comes down.',
  warmup_walk_strength:
    'After the warm-up you walk fast to get your heart working, then train your muscles with strength exercises. Together they prepare your legs and joints for running. Walk at a pace that makes you breathe harder but still lets you talk, and rest between the exercises as long as you need.',
  walk_stretch_walk_strength:
    'Today you go back and forth between walking and exercises, so that your body learns to recover while it keeps moving. You walk fast, stretch, walk again and finish with strength exercises. Slow down if your breathing doesn’t settle before the next part.',
  stretch_strength:
    'Strong legs, hips and core muscles keep your running steady and take strain off your knees and back. You warm up with stretches, then go through the strength exercises one by one. Move slowly and with control, and rest for a minute when your muscles get too tired.',
  walk_strength_walk_stretch:
    'Today’s strength exercises come between two fast walks. The first walk warms up your muscles, the exercises make them stronger and the second walk trains your endurance while they’re tired. Stretch at the end, and slow down whenever you can’t talk anymore.',
  stretch_walk_mobility:
    'A long walk at a fast pace builds stamina for the runs to come. You stretch first, then walk, and finish with mobility exercises that keep your hips, knees and ankles moving freely. Start a little slower than you think you should, so that you still feel good at the end.',
  stretch_slow_run_walk_stretch:
    'Slow running is the best way to build endurance, and it should feel easy. After stretching you run at a pace at which you can talk, then walk to cool down and stretch again. If you run out of breath, walk until you get it back and start again even more slowly.',
  warmup_uphill_walk_stretch_walk: uphillRunAndWalk,
  steady_interval_run:
    'Interval runs make you faster, because the breaks let you run at a pace that you couldn’t hold without stopping. Run each interval at a fast but steady pace and walk in between until you’ve recovered. If you slow down a lot toward the end, start a little slower next time.',
  mixed_long_sprint:
    'Long sprints train your speed and help you hold it when your legs get tired. Warm up well, speed up over the first few steps and stay relaxed while you run fast. Walk after each sprint until you’ve recovered, and stop if you feel a sharp pull in a muscle.',
  walk_run_walk:
    'Switching between walking and running lets you go further than you could in one run. Start with a fast walk, run slowly in the middle and finish with a walk to cool down. Go back to walking as soon as you can’t talk in full sentences.',
  core_back:
    'Your core and back muscles keep you upright when your legs get tired. Today’s exercises make them stronger, so that you run with better posture and less strain on your lower back. Move slowly, breathe steadily and take a break when you can’t hold a position anymore.',
  sprints:
    'Sprints make you faster and your stride stronger. Warm up well, run each sprint as fast as you can with good form, then walk until you get your breath back. Leave out the last sprints if your legs feel heavy, because tired muscles are easier to strain.',
  running_intervals:
    'Today you run several fast intervals with breaks between them. They teach your body to hold a fast pace for longer and to recover sooner. Keep the pace steady from the first interval to the last, and walk in the breaks until you’re ready to go again.',
  running_intervals_walk_strenght: intervalsAndStrength,
  run_run_exercise_run_walk:
    'You run at a medium speed today, with exercises in the middle to break up the distance. It should feel like work, but you should still be able to talk in short sentences. Switch to walking when you can’t, and finish with an easy walk to cool down.',
  stretch_run_walk:
    'Covering a long distance slowly is what builds your endurance. After stretching you run at an easy pace and switch to fast walking when you need a break. Don’t wait until you’re worn out, because short walks taken early let you go further.',
  steady_interval_run_walk:
    'Run your intervals at a steady pace and walk fast in between instead of stopping. That way your heart keeps working and you learn to recover on the move. If you can’t hold the pace to the end of an interval, slow down a little in the next one.',
  running_intervals_strenght_walk:
    'Today you run intervals, do strength exercises and walk to finish. The intervals make you faster, the exercises make you stronger and the walk helps you recover. Run fast but under control, and walk the next interval if your breathing doesn’t settle.',
  mixed_long_sprint_walk: mediumSpeedIntervals,
  warmup_uphill_walk_stretch:
    'Running uphill makes your legs and glutes stronger, and you land more softly than in a fast run on flat ground. Warm up, run up with short steps, walk back down and stretch at the end. Go by how hard it feels, not by your speed, and walk up when you need to.',
  running_intervals_strenght: intervalsAndStrength,
  fartlek_walk: fartlekWithWalks,
  speed_strength:
    'Strong muscles make fast runners. You mix short, fast runs with strength exercises, so that your legs learn to push off quickly and with force. Rest long enough to start each run fresh, and choose good form over one more repetition.',
  long_run_walk:
    'Long runs do more for your endurance than any other workout. Run slowly enough to talk, and walk fast for a few minutes whenever you get tired. Take some water with you on a warm day, and don’t worry about your speed.',
  run_walk_strength:
    'Today you train your endurance first and your strength second. Run slowly, switch to fast walking when you need a break, then do exercises for your legs and core. Keep the run easy, so that you can still do the exercises with good form.',
  climb_stairs_walk:
    'Stairs are a hill that you can find anywhere. Climbing them makes your thighs, glutes and calves stronger and gets your heart working hard. Put your whole foot on each stair, walk back down slowly and rest until you’re ready for the next climb.',
  run_strength:
    'Slow running trains your heart, and strength exercises prepare your muscles for longer distances. Run at a pace at which you can talk, or walk fast if that’s too much. Then do the exercises at your own speed and rest between them when you need to.',
  fartlek:
    'Fartlek means “speed play”, and today the fast parts of the run range from medium to hard. Changing your pace teaches your body to speed up and recover without stopping. Slow down to an easy jog between the fast parts, and walk if that isn’t enough.',
  mixed_interval_run:
    'Today’s intervals differ in length and speed, so your body has to adapt again and again. Run the long ones at a steady pace and the short ones faster. Walk or jog between them until you’ve recovered, and slow down if you can’t keep good form.',
  long_run:
    'A long, slow run strengthens your heart and teaches your muscles to use their energy well. Run at a pace at which you can talk in full sentences from start to finish. Slow down or walk for a minute when it gets hard, and drink enough before and after.',
  strength_long_run:
    'You do your strength exercises first today, then set off on a long run. Running on slightly tired legs is good practice for the last part of a long distance. Don’t overdo the exercises, run slowly and take walking breaks if your legs feel heavy.',
  run_strength_stretch:
    'Today you get the three things every runner needs, a slow run for your endurance, exercises for your strength and stretches to stay mobile. Run at a pace at which you can talk, then take your time with the exercises. Walk or rest whenever you need to.',
  warmup_uphill_stretch: uphillRun,
  mixed_run_sprint:
    'An easy run with a few sprints in it trains your endurance and your speed on the same day. Speed up over several steps instead of starting each sprint at full speed. Run slowly or walk afterward until your breathing is calm, and skip a sprint if your muscles feel tight.',
  run_strength_run:
    'Strength exercises between two runs get you used to running on tired legs. That helps you in the last part of every long run. Take the first run easy, do the exercises with good form and start the second run slowly, with a walking break if you need one.',
  accelerating_fartlek:
    'In this fartlek run, each fast part is a little faster than the one before. You learn to control your speed and to save energy for the finish. Begin at a medium pace, get close to your top speed only at the end, and jog or walk in between to recover.',
  long_run_pause: longRunWithPause,
  mixed_fartlek: mixedFartlek,
  mixed_uphill_stretch:
    'Today you run uphill at different speeds and for different lengths of time. Long climbs build endurance, and short, fast ones build power. Walk back down to recover, walk up if running gets too hard, and stretch your calves and thighs at the end.',
  run_stretch_run: stretchBetweenRuns,

  // The same days in other words.
  mixed_fartlek_desc: mixedFartlek,
  mixed_uphill_stretch_desc:
    'Some climbs are slow and some are fast today, and together they make you a strong hill runner. Lean slightly forward, swing your arms and take short steps. Let your breathing calm down on the way back down, and finish with stretches.',
  run_stretch_run_desc: stretchBetweenRuns,
  long_run_pause_desc: longRunWithPause,
  accelerating_fartlek_desc:
    'Start slowly and finish fast. You raise your speed step by step, with easy running in between, until you’re close to your limit. If you get there too early, go back to a medium pace and speed up again when you’re ready.',
  run_strength_run_desc:
    'You run, do strength exercises and run again. The exercises train the muscles that keep your knees and hips steady while you run. If your legs feel heavy on the second run, shorten your steps or walk for a while.',
  mixed_run_sprint_desc:
    'Most of today’s run is relaxed, but now and then you sprint. That teaches your legs to move quickly even when they’re a little tired. Take your time to recover after each sprint, because you can only run fast when you’re rested.',
  warmup_uphill_stretch_desc: uphillRun,
  run_strength_stretch_desc:
    'A slow run gets you warm, and a few exercises make your legs and core stronger. The stretches at the end help you relax and stay mobile. Run so easily that you still have plenty of energy for the exercises, and rest between them.',
  strength_long_run_desc:
    'Strength exercises wake up your muscles, and the long run builds your endurance. Start the run gently, because your legs have already been at work. Shorten your steps when you get tired, and walk as soon as you can’t run with good form.',
  mixed_interval_run_desc:
    'This workout has long and short intervals, some fast and some not so fast. Check what comes next so that you can pace yourself, and use every break to recover. If one interval was too hard, take the next one more slowly.',
  fartlek_desc:
    'In this run you speed up, slow down and speed up again, at anything from a medium to a hard pace. It makes you faster and helps you through the tough parts of a longer run. Don’t start too fast, and use every slow part to get your breath back.',
  climb_stairs_walk_desc:
    'Look for at least 20 stairs in a park, a stadium or your own building. Run or walk up, walk back down and repeat, then finish with an easy walk. Hold the handrail on the way down, and take a break if your legs start to shake.',
  run_strength_desc:
    'After a slow run your muscles are warm and ready for strength exercises. Don’t use up all your energy on the way, and switch to a fast walk if you get out of breath. Do each exercise slowly, because good form matters more than speed.',
  run_walk_strength_desc:
    'Today you build endurance and strength without any hurry. Switch between slow running and fast walking as you like, then take the exercises one at a time. Rest between them until your breathing is calm.',
  long_run_walk_desc:
    'Take it slow and go far. Mixing slow running with fast walking lets you stay out longer without wearing yourself out, and that’s what builds your stamina. Start more slowly than feels natural, and save some energy for the way home.',
  speed_strength_desc:
    'This is a demanding workout, so take your time to warm up. The fast runs train your speed, and the exercises build the strength behind it. Take longer breaks if you need them, and stop when your legs are too tired to land softly.',
  fartlek_walk_desc: fartlekWithWalks,
  running_intervals_strenght_desc: intervalsAndStrengthAgain,
  warmup_uphill_walk_stretch_desc:
    'Find a hill that isn’t too steep, or raise the incline of your treadmill. After the warm-up you run up, looking ahead rather than at your feet, and walk to recover. Finish with stretches for your calves and thighs, which have done most of the work.',
  mixed_long_sprint_walk_desc: mediumSpeedIntervals,
  running_intervals_strenght_walk_desc:
    'Speed and strength belong together, so you train both today. Run or walk the intervals as fast as you can keep up, do the exercises with good form and finish with an easy walk. Take an extra minute of rest whenever you need it.',
  steady_interval_run_walk_desc:
    'Steady running and fast walking take turns today. They build the stamina for longer runs without tiring you out. Find a running pace that you can repeat every time, and walk more slowly if you need more time to recover.',
  stretch_run_walk_desc:
    'Today it’s the distance that counts, not the speed. Stretch, set off at a pace at which you can chat, and mix slow running with fast walking as you like. If something starts to hurt, stop running and walk.',
  run_run_exercise_run_walk_desc:
    'Two runs, a few exercises, one more run and a walk keep this workout varied. Your medium speed lies between an easy jog and a fast run. If you notice that you’re slowing down, walk for a minute, then carry on running.',
  running_intervals_walk_strenght_desc: intervalsAndStrengthAgain,
  sprints_desc:
    'Today is about pure speed. Each sprint is short, so run as fast as you can and recover completely before the next one. Run tall, stay on the balls of your feet and use your arms. Stop if you feel a sharp pull in a muscle.',
  core_back_desc:
    'With a strong core, less of your energy is lost with every step. You train your abs, your sides and your back on the floor, so find a mat and some space. Rest when your lower back starts to arch or sag, because good form matters more than another repetition.',
  walk_run_walk_desc:
    'This workout takes you gently from walking to running and back. The first walk warms you up, the slow run trains your heart and legs, and the last walk brings your heart rate down. It’s fine to run less and walk more.',
  steady_interval_run_desc:
    'Try to run every interval at the same fast pace today. Hold back a little at the start, relax your shoulders and use the breaks to walk or jog slowly. Take a longer break if your breathing hasn’t calmed down.',
  warmup_uphill_walk_stretch_walk_desc: uphillRunAndWalk,
  stretch_slow_run_walk_stretch_desc:
    'Don’t think about speed today. A slow run gets your heart, muscles and joints used to running, a little at a time. You stretch before and after it, walk to cool down, and can walk in between as often as you need to.',
  stretch_walk_mobility_desc:
    'Today you practice staying on your feet for longer. Stretch, walk fast at a pace that you can keep to the end, and finish with easy mobility exercises. Take a short break if you need one, then carry on.',
  walk_strength_walk_stretch_desc:
    'Strength exercises between two walks train your muscles while your heart keeps working. Walk fast, do the exercises with good form, walk again and finish with stretches. If your legs feel heavy on the second walk, slow down.',
  walk_stretch_walk_strength_desc:
    'Changing between different kinds of exercise trains your whole body. Walk fast for the first interval, loosen up with stretches, walk once more, then do the strength exercises. Take a short rest whenever you can’t keep good form.',
  warmup_walk_strength_desc:
    'Walking builds your stamina, and strength exercises build the muscles that support your joints. Start with the warm-up, walk fast and finish with the exercises. Do fewer repetitions if you can’t keep good form.',
  stretch_strength_desc:
    'There’s no running or walking today, only stretches and strength exercises that make you a stronger runner. Breathe out on the hard part of each movement and don’t hold your breath. Stop an exercise if it hurts, and rest when you need to.',
  walk_stretch_desc:
    'Distance matters more than speed today. Find a brisk rhythm, let your arms swing and keep walking as long as it feels good. Take a short break when you need one, and finish with stretches.',
  walk_knees_walk_stretch_desc:
    'Short rounds of high knees get your heart pumping and train the knee lift that you need for running. Between them you walk fast, and at the end you stretch. Land softly, and walk slowly for a while if you’re out of breath.',
  walk_stairs_walk_stretch_desc:
    'Stairs raise your heart rate faster than a flat road, so even short climbs help you get fit. Walk fast to warm up, climb the stairs at a pace that you can keep, walk again and finish with stretches. Stop for a moment if you get out of breath.',
  stretch_walk_strength_desc:
    'Today you train your heart and your muscles in one workout. You stretch to loosen up, walk fast, then do strength exercises for your legs and core. Take your time with each exercise, because good form matters more than speed.',

  // Walking days, first runs and their assessments.
  fast_walking_description:
    'Fast walking gets your heart working and is gentle on your joints. Walk as if you were late, with bent arms and quick steps. Your heart rate goes up, but you should still be able to talk. Slow down if you can’t.',
  very_fast_interval_walking_description:
    'In this workout you switch between walking as fast as you can and walking slowly. The fast parts strengthen your heart and lungs and prepare you for running. Start the next one only when your breathing is back to normal.',
  long_walk_description:
    'Long walks build the stamina that you’ll need for your first runs. Choose a comfortable pace, wear good shoes and enjoy the scenery. Take a short break whenever you need one.',
  very_slow_interval_run_description:
    'You run very slowly for a short time, walk to recover and run again. This gets your muscles and joints used to running, little by little. If you can talk in full sentences while you run, your pace is right.',
  assesment_fast_long_walking_description:
    'Today is assessment day, and it brings your longest walk so far. Walk fast, but at a pace that you can keep to the end. If it goes well, you’ll move on to the next level.',
  assesment_very_slow_interval_run_description:
    'Today is assessment day, and you’ll make your first attempts at running. Run very slowly, and walk whenever you need to recover. If it goes well, your runs will gradually get longer.',

  // Kinds of workout.
  sp_recovery_run:
    'A recovery run is a short and very easy run after a day of hard training. It loosens your legs and keeps you in your routine without tiring you out. Run so slowly that you could chat all the way. If you feel more tired at the end than at the start, run more slowly next time.',
  sp_interval_runs:
    'In interval runs, fast parts take turns with slow running or walking. The breaks let you spend more time at a fast pace than you could in one go, which improves your speed and endurance. Run the fast parts hard but under control, so that the last one is as fast as the first.',
  sp_uphill_runs:
    'Uphill runs are short, hard climbs with an easy way back down. They strengthen your calves, thighs and glutes and teach you to lift your knees. Take short steps, look ahead and let your arms help you up. Expect to be slower than on flat ground, because the effort is what counts.',
  sp_sprints:
    'Sprints are short runs at close to your top speed. They train your fast muscle fibers and make every other pace feel easier. Warm up well, speed up smoothly and stay relaxed in your face and shoulders. Rest until you feel fresh again before the next sprint.',
  sp_assesment: 'Trust your training, find your own pace and see how far you’ve come!',
  sp_walking:
    'Walking strengthens your heart, clears your head and helps you recover between runs. Keep a relaxed pace at which your heart rate stays low and you can talk without effort. Stand tall, look ahead and let your arms swing.',
  sp_fast_walking:
    'Fast walking, also called power walking, trains your heart almost like an easy run but with less impact on your joints. Bend your arms, take short, quick steps and push off with your toes. You should breathe harder and still be able to talk in short sentences.',
  sp_moderate_walking:
    'Moderate walking is a little faster than a stroll. It builds your endurance and is easy enough to do often. You should feel warm and breathe more deeply, but be able to hold a conversation. Slow down if you can’t.',
  sp_run_walk:
    'In a run/walk you switch between running and walking from the start, not just when you’re tired. The walks keep your heart rate in check and take strain off your legs, so you can go further. Run at an easy pace and keep walking briskly in between.',
  sp_strides:
    'Strides are short, smooth accelerations. You speed up until you reach 80–95% of your top speed, hold it for a moment and slow down again. They teach your legs to run fast with good form and hardly tire you out. Walk or jog until you feel fresh before the next one.',
  sp_tempo_run:
    'A tempo run is a steady run at a pace that feels “comfortably hard”. It’s faster than your easy runs but slower than a sprint, and you can only say a few words at a time. At this pace your body can just about clear the lactate that your muscles produce. Training close to that limit, the lactate threshold, lets you run faster for longer. Start with a few minutes of easy running, then speed up until you find your tempo. Try to hold it to the end. If you can’t, you started too fast, so run a little slower next time.',
  sp_slow_run:
    'A slow run builds your endurance and is the base of all your training. Run at a pace at which you can talk in full sentences, even if it feels too slow. If you get out of breath, walk for a minute and start again more slowly.',
  sp_short_intervals:
    'Short intervals are quick runs with a break after each one. They make you faster and get your legs used to a quick rhythm without tiring you out for days. Run fast but not flat out, and walk or jog slowly until your breathing is calm.',

  first_run:
    'To make a plan that’s truly yours, we need to see how you run or walk. Put on your running shoes, get ready and start the workout.',

  // Single exercises, in the words of their own screen wherever it says the same.
  fartlek_hard_uphill_desc: exerciseDescriptions.fartlek_hard_uphill,
  fartlek_hard_uphill_two_desc: exerciseDescriptions.fartlek_hard_uphill_two,
  fartlek_rest_duration_one_desc: exerciseDescriptions.fartlek_rest_duration_one,
  fartlek_rest_duration_two_desc: exerciseDescriptions.fartlek_rest_duration_two,
  fartlek_uphill: exerciseDescriptions.fartlek_uphill,
  rest: 'Rest for {{rest_duration}}.',
  fartlek_mixed_1: exerciseDescriptions.fartlek_mixed_1,
  fartlek_hard_pace_one_desc: exerciseDescriptions.fartlek_hard_pace_one,
  fartlek_hard_pace_five_desc: exerciseDescriptions.fartlek_hard_pace_five,
  fartlek_moderate_pace_desc: exerciseDescriptions.fartlek_moderate_pace,
  fartlek_mixed: exerciseDescriptions.fartlek_mixed,
  fartlek_moderate_to_hard_pace_two_desc: exerciseDescriptions.fartlek_moderate_to_hard_pace_two,
  fartlek_moderate_to_hard_pace_four_desc: exerciseDescriptions.fartlek_moderate_to_hard_pace_four,
  fartlek_hard_pace_desc: exerciseDescriptions.fartlek_hard_pace,
  fartlek_exercise_duration_one_desc: exerciseDescriptions.fartlek_exercise_duration_one,
  fartlek_exercise_duration_two_desc: exerciseDescriptions.fartlek_exercise_duration_two,
  uphill_or_sprint: exerciseDescriptions.uphill_or_sprint,
  sprints_1_desc: exerciseDescriptions.sprints_1,
  speed_mixed_1_desc: 'Run fast for {{exercise_duration}} (HR-{{hr_zone}}).',
  speed_mixed_1:
    'Run fast for {{exercise_duration}} (HR-{{hr_zone}}), then rest for {{rest_duration}}. After that, sprint {{reps}} x {{sprint_distance}} m and rest for {{rest_duration}} after each sprint.',
  speed_fast: exerciseDescriptions.speed_fast,
  fartlek_increase: exerciseDescriptions.fartlek_increase,
  speed_mixed_desc: 'Run at a medium speed (HR-{{hr_zone}}) for {{exercise_duration}}.',
  speed_mixed: exerciseDescriptions.speed_mixed,
  speed_strength_stairs: exerciseDescriptions.speed_strength_stairs,
  speed_desc: 'Run fast for {{sprint_distance}} and try to hold your pace to the end.',
  speed: exerciseDescriptions.speed,
  uphill_down_desc: exerciseDescriptions.uphill_down,
  uphill_desc: 'Run uphill for {{exercise_duration}}.',
  mixed_long_sprint_desc: 'Run as fast as you can for {{sprint_distance}}.',
  mixed_long_interval:
    'Run for {{exercise_duration}} (HR-{{hr_zone}}), then rest for {{rest_duration}}. After that, sprint {{reps}} x {{sprint_distance}} and walk until you get your breath back after each sprint.',
  mixed_long_interval_desc: 'Run for {{exercise_duration}} (HR-{{hr_zone}}).',
  long_run_desc: exerciseDescriptions.long_run,
  sprints_duration_desc: exerciseDescriptions.sprints_duration,
  sprints_distance_desc: exerciseDescriptions.sprints_distance,
  running_intervals_desc: 'Run at a fast and steady pace (HR-{{hr_zone}}) for {{exercise_duration}}.',
  slow_running_no_rest_desc: exerciseDescriptions.slow_running_no_rest,
  slow_running_desc:
    'Run slowly (HR-{{hr_zone}}) for {{exercise_duration}}. If your heart rate rises above zone {{hr_zone}}, walk fast for a couple of minutes, then carry on as planned.',
  slow_running: exerciseDescriptions.slow_running,
  sprint_intervals: exerciseDescriptions.sprint_intervals,
  walk_run: exerciseDescriptions.walk_run,
  walk_run_desc: 'Walk fast or run slowly (HR-{{hr_zone}}) for {{exercise_duration}}.',
  sprint_intervals_desc: 'Sprint {{sprint_distance}}.',
  rest_desc: exerciseDescriptions.rest,
  fast_walking_desc: exerciseDescriptions.fast_walking,

  rest_back_desc: exerciseDescriptions.rest_back,
  fartlek_rest_desc: exerciseDescriptions.fartlek_rest,
  uphill_or_sprint_desc: 'Run or sprint uphill.',
  speed_fast_two_desc: exerciseDescriptions.speed_fast_two,
  speed_fast_desc: 'Run fast at a steady pace, without starting at your top speed.',
  fartlek_increase_desc: 'Run at a medium pace (HR-4).',
  fartlek_increase_moderate_to_hard_pace_desc: exerciseDescriptions.fartlek_increase_moderate_to_hard_pace,
  fartlek_increase_max_pace_desc: exerciseDescriptions.fartlek_increase_max_pace,
  walk_rest_desc: exerciseDescriptions.walk_rest,
  uphill: 'Walk downhill to recover.',
  stairs: exerciseDescriptions.stairs,
  climb_stairs_desc: exerciseDescriptions.climb_stairs,
  walking: exerciseDescriptions.walking,
  slow_running_2: exerciseDescriptions.slow_running_2,

  strength_10_min: exerciseDescriptions.strength_10_min,
  strength_10_min_2: exerciseDescriptions.strength_10_min_2,
  strength_10_min_3: exerciseDescriptions.strength_10_min_3,
  strength_15_min: exerciseDescriptions.strength_15_min,
  strength_20_min: exerciseDescriptions.strength_20_min,
  strength_20_min_2: exerciseDescriptions.strength_20_min_2,
  strength_30_min: exerciseDescriptions.strength_30_min,
  strength_30_min_2: exerciseDescriptions.strength_30_min_2,
  strength_30_min_3: exerciseDescriptions.strength_30_min_3,
  strength_30_min_4: exerciseDescriptions.strength_30_min_4,
  strength_30_min_5: exerciseDescriptions.strength_30_min_5,
  core: exerciseDescriptions.core,
  fast_walking: 'Walk fast or run slowly (HR-2/3) for 3 min, then rest for 1 min. Repeat 5 times.',
  fast_walking_2: exerciseDescriptions.fast_walking_2,
  '20_min_interval_run': exerciseDescriptions['20_min_interval_run'],
  '25_min_interval_run': exerciseDescriptions['25_min_interval_run'],
  fartlek_run: exerciseDescriptions.fartlek_run,
  fartlek_run_2: exerciseDescriptions.fartlek_run_2,
  running: 'Run for 2 min (HR-4), then rest for 2 min. Repeat 6 times.',
  running_2: exerciseDescriptions.running_2,
  speed_and_strength: '10 push-ups, a 30 m sprint and 30 lunges. Do the circuit 8 times.',
  speed_and_strength_2: exerciseDescriptions.speed_and_strength_2,

  quad_stretch: exerciseDescriptions.quad_stretch,
  hamstring_stretch: exerciseDescriptions.hamstring_stretch,
  obliques_stretch: exerciseDescriptions.obliques_stretch,
  hip_flexor_stretch: exerciseDescriptions.hip_flexor_stretch,
  glutes_stretch: exerciseDescriptions.glutes_stretch,
  ab_stretch: exerciseDescriptions.ab_stretch,
  jumping_jacks: exerciseDescriptions.jumping_jacks,
  bent_over: exerciseDescriptions.bent_over,
  hip_circles: exerciseDescriptions.hip_circles,
  knee_circles: exerciseDescriptions.knee_circles,
  kick_crunch: exerciseDescriptions.kick_crunch,
  but_kicks: exerciseDescriptions.but_kicks,
} as const;
