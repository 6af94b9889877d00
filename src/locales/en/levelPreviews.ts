export const levelPreviews = {
  // Labels.
  readOverview: 'Read overview',
  hideOverview: 'Hide overview',
  planOverview: 'Plan overview',
  entryRequirements: 'Entry requirements',
  workoutsYouLLComplete: 'Workouts you’ll complete',
  expectedResult: 'Expected result',

  // Workouts of a level.
  longWalks: 'Long walks',
  stairWalks: 'Stair walks',
  strengthExercises: 'Strength exercises',
  coreBodyStrength: 'Core body strength exercises',
  coreBodyExercises: 'Core body strength workouts',
  stretchingExercises: 'Stretching exercises',
  squads: 'Squats',
  longNFastWalks: 'Long and fast walks',
  mixedLongWalks: 'Mixed long walks',
  shortIntervalRuns: 'Short interval runs',
  mediumSpeedSprint: 'Medium speed sprint',
  uphillWalks: 'Uphill walks',
  strenghTraining: 'Strength training',
  sprints: 'Sprints',
  sprint: 'Sprint',
  intervalRuns: 'Interval runs',
  mixedSpeedRuns: 'Mixed speed runs/walks',
  mixedSpeed: 'Mixed speed runs',
  sprintsMedIntensity: 'Sprints (medium intensity)',
  fartlekRunWalk: 'Fartlek run/walk',
  uphillRuns: 'Uphill runs',
  uphill: 'Uphill',
  speedTraining: 'Speed training',
  longSlowRun: 'Long slow run/fast walk',
  uphillFastWalking: 'Uphill fast walking/running',
  slowRun: 'Slow run',
  climbStairs: 'Climbing stairs',
  climbingStairs: 'Climb stairs',
  mixedIntervalRuns: 'Mixed interval runs',
  mediumToFastFartlek: 'Medium to fast fartlek',
  longSprint: 'Long sprint',
  longRun: 'Long run',
  longRuns: 'Long runs',
  fastNSteady: 'Fast and steady interval runs',
  acceleratingFartlek: 'Accelerating fartlek',
  mixedFartlekRun: 'Mixed fartlek run',
  tempoRuns: 'Tempo runs',
  recoveryRuns: 'Recovery runs',

  // Overviews of the levels, plan by plan.
  shortDistanceFastWalking:
    'Short-distance fast walker. You start with walks, stairs and strength exercises that get your heart, legs and core used to regular training. Walk at a brisk pace that still feels comfortable, because a steady habit matters more than speed now. If walking is too easy for you and you’re ready to run, switch to level 5.',
  mediumDistanceFastWalker:
    'Medium-distance fast walker. Your walks get longer, and stair walks and strength exercises prepare your muscles and joints for your first runs. Stretching keeps you mobile as you train more. Take a break whenever you need one, and switch to level 5 if you already feel ready to run.',
  longDistanceFastWalker:
    'Long-distance fast walker. You can keep going for a good while now, so this level adds more distance and changes of pace. Squats make your thighs and glutes stronger, and stretching helps them stay mobile. If you’d rather run than walk, switch to level 5 as soon as you’re ready.',
  longDistanceSlowRunner:
    'Long-distance fast walker or slow runner. This is the last walking level before you start running. Uphill walks make your legs stronger, and short interval runs give you a first taste of what’s to come. Run slowly, and go back to walking when you can’t talk anymore.',
  letsStartRunning:
    'Short-distance slow runner. Let’s start running! Your runs are short and have breaks in which you walk and recover. Try to run for at least half of the time, as slowly as you like. Interval runs, a few sprints and strength training get your legs used to their new job.',
  gettingYouUpToSpeed:
    'Short-distance runner. This level gets you up to speed. You change your pace in fartlek runs, add sprints at a medium intensity and build strong legs on hills. Walk after each fast part until your breathing is calm, because recovering well is part of the training.',
  toPreventInjuries:
    'Medium-distance slow runner. To help prevent injuries, strength training comes first at this level. Strong muscles support your joints as you run further. Fartlek runs and speed training make you faster, little by little. Don’t skip your recovery days, because that’s when your body gets stronger.',
  improveRunningDistance:
    'Medium-distance runner. You improve your running distance at this level, and 5K is within reach. Most of the work is done in long, slow runs, with fast walking whenever you need it. Sprints and hills give you the strength to finish with energy to spare.',
  afterSlightlyIncreasing:
    'Long-distance slow runner. After slightly increasing your distance, you give your body time to get used to it. Slow runs build your endurance, while stairs and sprints make your legs stronger. If a run feels too hard, slow down first, and walk if that isn’t enough.',
  letsMixSome:
    'Mixed-speed runner. Let’s mix some new speeds into your training. Interval runs and fartlek runs from medium to fast teach you to speed up and recover on the move, and slow runs keep your endurance growing. Start the fast parts under control, so that the last one is as good as the first.',
  itsLongerDistances:
    'Long-distance runner. It’s longer distances that count now. Your long runs get longer, uphill runs build the strength for them, and long sprints keep you fast. Run most of your distance at a pace at which you can talk, and drink enough before and after.',
  asYouAreCapableLongRuns:
    'Steady long-distance runner. As you’re capable of long runs now, you can work on your pace. Fast and steady interval runs teach you to hold a speed without thinking about it, and runs at mixed speeds prepare you for hills, wind and tired legs. Keep your long run slow.',
  byNowYouShould:
    'Fast long-distance runner. By now you should feel at home on long runs. Accelerating fartlek runs train you to save energy at the start and finish fast. Listen to your body, and take an extra recovery day when your legs stay heavy or you sleep badly.',
  itsProTime:
    'Pro runner. It’s pro time! You know your pace, you can read your heart rate, and 6 miles (10 km) no longer scare you. This level keeps you in top shape with mixed fartlek runs, long sprints and long runs. Choose a new goal, and enjoy how far you’ve come.',
  '10kLevelOverviewLevel9':
    'Welcome to the road to 10K! Your first checkpoint is 6K, and a mix of easy and hard runs will take you there.\n\nThink of your heart rate as your body’s speedometer. It shows you when to slow down and when you can push a little more.\n\nTap the info icon beside a run to see its heart rate zone and how hard it should feel.\n\nOn a scale from 1 to 10, aim for these efforts.\n\n• Slow run – 3\n• Moderate run – 5\n• Fast run – 7\n• Accelerating run – 8\n• Uphill run – 9\n\nKeep your slow runs really slow. They give you the energy for the fast ones.',
  '10kLevelOverviewLevel10':
    'You can run 6K now, so let’s go a little further. Your checkpoint at this level is 7K.\n\nThe extra distance comes from running slowly, not from trying harder. Use strides to practice good form, and take your recovery runs so easy that you could chat all the way.',
  '10kLevelOverviewLevel11':
    'Time to work on your speed! Instead of going further, you’ll run 5K faster than before.\n\nInterval runs and tempo runs teach your body to hold a faster pace. Start each of them a little slower than you’d like to. Most runners who slow down at the end were too fast at the start.',
  '10kLevelOverviewLevel12':
    'Now you take your new speed back to a longer distance. Your checkpoint is 7K.\n\nYou’ve run it before, and this time it should feel easier. Uphill runs make your legs strong enough to keep your form to the end.\n\nIf your legs feel heavy, make your next run a slow one.',
  '10kLevelOverviewLevel13':
    'Your checkpoint at this level is 8K, or 5 miles. That’s most of the way to 10K!\n\nRunning for this long takes patience. Find a rhythm at which you can talk, and save your energy for the last part.\n\nDrink enough during the day, and eat something light an hour or two before a long run.',
  '10kLevelOverviewLevel14':
    'You’ve run 8K once, and at this level you’ll do it again. Repeating a distance is what makes it yours.\n\nYour body is still getting used to the training, even if you don’t notice it. Sleep well and take your recovery days seriously, because that’s when you get stronger.',
  '10kLevelOverviewLevel15':
    'One more step before the big one. You know that you can run 8K, so now you’ll run it faster.\n\nTempo runs are your best friend at this level. They should feel hard but under control, at a pace at which you can only say a few words at a time.\n\nKeep the other runs easy, so that you’re fresh for the fast ones.',
  '10kLevelOverviewLevel16':
    'This is it, the level that takes you to 10K!\n\nYou have the endurance, the speed and the strength. What counts now is to arrive rested, so don’t add any extra workouts.\n\nOn the day, start more slowly than you want to. Run the first half with your head and the second half with your heart.',
  weightLossPlanOverviewLevel1:
    'Level 1 is all about getting into the habit of moving. You’ll go for long walks, climb some stairs and do exercises for your core.\n\nWalking burns calories and is gentle on your joints, so it’s a good way to start losing weight. Walk at a pace that feels comfortable.\n\nIf you’re already fit enough to run, you can switch straight to level 5.',
  weightLossPlanOverviewLevel2:
    'At level 2 your walks get a little longer, and strength exercises help you build muscle. Muscles use energy even when you rest.\n\nStretch after your workouts to stay mobile, and take a break whenever you need one.\n\nDo you feel ready to run? Then switch to level 5.',
  weightLossPlanOverviewLevel3:
    'Welcome to level 3! You’ll walk further and faster now.\n\nA faster pace burns more calories in the same time, and squats get your legs ready for running.\n\nTake it one workout at a time. Small steps that you repeat add up.',
  weightLossPlanOverviewLevel4:
    'Level 4 is the bridge between walking and running. You’ll walk uphill and try your first short interval runs.\n\nRun slowly enough to talk, and walk as soon as you can’t. The walking breaks are part of the plan, not a sign of weakness.',
  weightLossPlanOverviewLevel5:
    'Welcome to the world of running! Your runs are short, and you’ll walk between them to recover.\n\nDon’t worry about your speed. A slow run burns plenty of calories, and you’ll be able to do it again in a day or two.\n\nStrength training keeps your muscles and joints ready for the new load.',
  weightLossPlanOverviewLevel6:
    'Your runs are getting longer!\n\nFartlek runs let you change between fast and slow, which burns calories and keeps things interesting.\n\nHills and sprints at a medium intensity make your legs stronger.\n\nWalk whenever you need to get your breath back, then carry on.',
  weightLossPlanOverviewLevel7:
    'At level 7 you’ll train your strength and your speed. Both help you run further with less effort.\n\nThe number on the scale may stand still for a while, because your body is building muscle and storing more water. Keep going, and notice how your clothes fit and how you feel.',
  weightLossPlanOverviewLevel8:
    'Level 8 gives you more time on your feet. Long, slow runs with some fast walking build your endurance and burn a lot of calories.\n\nEat enough on the days you train. Your body needs energy to get stronger, and skipping meals makes running harder.',
  weightLossPlanOverviewLevel9:
    'At level 9, running becomes a fixed part of your life. Slow runs are still the base of your training.\n\nStairs and sprints add some short, hard efforts. Warm up well before them, and walk afterward until your breathing is calm.',
  weightLossPlanOverviewLevel10:
    'Level 10 mixes things up with intervals of different lengths and fartlek runs from medium to fast.\n\nThis is the last level at which we suggest breaks during your runs. Use them well, and make them a little shorter each time if you can.',
  weightLossPlanOverviewLevel11:
    'At level 11 you’ll run without planned breaks. If you get tired, slow down first, and walk if that isn’t enough.\n\nUphill runs and long sprints make you stronger, and your long run keeps your endurance growing. Drink enough before and after it.',
  weightLossPlanOverviewLevel12:
    'Level 12 is about a steady pace. In your interval runs, try to be as fast at the end as at the start.\n\nYour long run stays slow and comfortable. That’s how you burn calories for a long time without wearing yourself out.',
  weightLossPlanOverviewLevel13:
    'Level 13 is for experienced runners who want to finish strong.\n\nAccelerating fartlek runs are the best practice for it. Save your energy at the start, and speed up bit by bit.\n\nRecover as carefully as you train. Good sleep and regular meals help you keep your weight steady, too.',
  weightLossPlanOverviewLevel14:
    'Welcome to the pro league! You’re on your way to running 6 miles (10 km).\n\nMixed fartlek runs, long sprints and long runs keep you fit and your training varied.\n\nOnce you’ve reached your target weight, keep running for your health, your head and the fun of it.',
  '21kLevelOverviewLevel17':
    'Welcome to level 17 and the road to your half marathon! You start by making 10K feel easy.\n\nYou’ll meet three kinds of runs.\n\n• Strides for good form\n• Tempo runs for a faster pace\n• Recovery runs to rest on the move\n\nDon’t rush. A calm start is the best base for the long runs ahead.',
  '21kLevelOverviewLevel18':
    'At level 18 your checkpoint is 12K. Interval runs join your plan and train your cardiovascular endurance, which is how well your heart and lungs supply your muscles.\n\nRun the intervals hard but under control, and recover fully between them.\n\nKeep every other run easy, so that your body can get used to the distance.',
  '21kLevelOverviewLevel19':
    'Level 19 brings you back to 12K, and this time you can enjoy it.\n\nLong runs are new in your plan. Start slowly, and check now and then that you can still talk in full sentences.\n\nWhen a distance no longer makes you nervous, you’re ready for the next one.',
  '21kLevelOverviewLevel20':
    'Your first big milestone is waiting at level 20, and it’s 14K!\n\nThe long run is your most important workout now. Wear shoes that you’ve run in before, and take some water with you.\n\nIf you get tired, shorten your steps and relax your shoulders. It helps more than trying harder.',
  '21kLevelOverviewLevel21':
    'At level 21 you’ll run 14K again, with more confidence.\n\nYou know the distance, so now you can work on your pace. Try to run the second half as fast as the first.\n\nStrides and tempo runs make that pace feel natural.',
  '21kLevelOverviewLevel22':
    'Level 22 takes you close to 16K.\n\nThat’s three quarters of a half marathon!\n\nUphill runs prepare you for it. They make your legs strong enough to carry you through the last part of a long run.\n\nGo by how hard the climb feels, not by your speed.\n\nIf you train two days a week, there’s no room for uphill runs in your plan. To add them, choose 3 or 4 workout days in the settings.',
  '21kLevelOverviewLevel23':
    'At level 23 you’ll stay at 16K and get comfortable there.\n\nLong distances are won in recovery. Sleep well, eat enough and keep your recovery runs so easy that they almost feel like a walk.\n\nKeep running, because there are more challenges to come!',
  '21kLevelOverviewLevel24':
    'Level 24 brings you close to 18K.\n\nOn runs of this length your body needs fuel. Eat something with carbohydrates two or three hours before, and practice drinking on the way.\n\nIf you’re not sure about your pace, start slowly. You can always speed up later.',
  '21kLevelOverviewLevel25':
    'At level 25 you’ll run the full 18K. After that, only the half marathon is left!\n\nUse this level to find the pace for your big day. It should feel easy for the first hour.\n\nDon’t try anything new now, neither shoes nor food.',
  '21kLevelOverviewLevel26':
    'This is level 26, and your half marathon is here. 21K is waiting for you!\n\nThe hard work is done. Run less in the last days, sleep well and trust your training.\n\nStart slowly, find your rhythm and smile when it gets tough. Then enjoy the finish, because you’ve earned it.',

  // Expected results.
  ableToWalk: 'You’ll be able to walk almost 1 mile (1.5 km) in 20 minutes.',
  manageToWalk: 'You’ll manage to walk 1 mile (1.6 km) in 20 minutes.',
  capableFastWalking: 'You’ll be capable of walking fast for 1 to 1.5 miles (1.6 to 2.4 km) in 25 minutes.',
  ableSlowRun: 'You’ll be able to run slowly or walk fast for 1 mile (1.6 km) in less than 20 minutes.',
  capableSlowRunning:
    'You’ll be capable of running slowly or walking fast for 1.5 miles (2.4 km) in 25 minutes.',
  run2Miles: 'You’ll be ready to run 2 miles (3.2 km) in half an hour.',
  run2p5Miles: 'You’ll be able to run 2.5 miles (4 km) in 35 minutes.',
  run3Miles: 'You’ll be able to run 3.1 miles (5 km) in 40 minutes.',
  run4P5Miles: 'You’ll be able to run 4.5 miles (7.2 km) in an hour.',
  slowlyRunning6: 'You’ll be capable of slowly running 6 miles (10 km).',
  slowlyRunning6Faster: 'You’ll be capable of slowly running 6 miles (10 km), a little faster than before.',
  running4p5miles: 'You’ll be capable of running more than 4.5 miles (7.2 km) in less than an hour.',
  capableRunning6: 'You’ll be capable of running 6 miles (10 km) at a steady pace.',
  congratulationsYourePro: 'Congratulations! You’re a pro runner now.',
  '10kExpectedResultsLevel9': 'You’ll be able to run 3.7 miles (6 km).',
  '10kExpectedResultsLevel10': 'You’ll be able to run 4.3 miles (7 km).',
  '10kExpectedResultsLevel11': 'You’ll be able to run 3.1 miles (5 km) faster than before.',
  '10kExpectedResultsLevel12': 'You’ll be able to run 4.3 miles (7 km) with less effort than before.',
  '10kExpectedResultsLevel13': 'You’ll be able to run 5 miles (8 km).',
  '10kExpectedResultsLevel14': 'You’ll be able to run 5 miles (8 km) with more confidence.',
  '10kExpectedResultsLevel15': 'You’ll be able to run 5 miles (8 km) faster than before.',
  '10kExpectedResultsLevel16': 'You’ll be able to run 6.2 miles (10 km).',
  expectedResultLevel1: 'You’ll be able to walk 0.6 miles (1 km) in 15 minutes.',
  expectedResultLevel2: 'You’ll be able to walk almost 1 mile (1.5 km) in 20 minutes.',
  expectedResultLevel3: 'You’ll be able to walk fast for more than 1 mile (1.6 km) in 25 minutes.',
  expectedResultLevel4: 'You’ll be able to walk or run slowly for 1 mile (1.6 km) in 20 minutes.',
  expectedResultLevel5: 'You’ll be able to run slowly for 1.5 miles (2.4 km) in 20 minutes.',
  expectedResultLevel6: 'You’ll be ready to run 2 miles (3.2 km) in 30 minutes.',
  expectedResultLevel7: 'You’ll be able to run 2.2 miles (3.5 km) in 30 minutes.',
  expectedResultLevel8: 'You’ll be able to run 2.5 miles (4 km) in 45 minutes, walking breaks included.',
  expectedResultLevel9: 'You’ll be able to run 2.6 miles (4.1 km) in 45 minutes, with fewer walking breaks.',
  expectedResultLevel10:
    'You’ll be able to run almost 3.1 miles (5 km) in 50 minutes, with just a few breaks.',
  expectedResultLevel11: 'You’ll be able to run slowly for 3.5 miles (5.6 km) in 55 minutes.',
  expectedResultLevel12: 'You’ll be able to run 3.7 miles (6 km) in an hour.',
  expectedResultLevel13: 'You’ll be able to run 4 miles (6.4 km) without a break.',
  expectedResultLevel14: 'You’ll be able to run 4.5 miles (7.2 km) without a break.',
  '21kExpectedResultsLevel17': 'You’ll be able to run 6.2 miles (10 km) with ease.',
  '21kExpectedResultsLevel18': 'You’ll be able to run 7.5 miles (12 km).',
  '21kExpectedResultsLevel19': 'You’ll be able to run 7.5 miles (12 km) with more confidence.',
  '21kExpectedResultsLevel20': 'You’ll be able to run 8.7 miles (14 km).',
  '21kExpectedResultsLevel21': 'You’ll be able to run 8.7 miles (14 km) with more confidence.',
  '21kExpectedResultsLevel22': 'You’ll be able to run almost 10 miles (16 km).',
  '21kExpectedResultsLevel23': 'You’ll be able to run almost 10 miles (16 km) with more confidence.',
  '21kExpectedResultsLevel24': 'You’ll be able to run 11 miles (almost 18 km).',
  '21kExpectedResultsLevel25': 'You’ll be able to run the full 11.2 miles (18 km).',
  '21kExpectedResultsLevel26': 'You’ll be able to run a half marathon, all 13.1 miles (21.1 km) of it.',

  // Entry requirements.
  entry0: 'You can walk fast for 10 minutes at a pace of 100 steps/minute.',
  entry1: 'You can walk fast for 15 minutes at a pace of 100 steps/minute.',
  entry2: 'You can walk fast for 20 minutes at a pace of 100 steps/minute.',
  entry3: 'You can walk fast for 25 minutes at a pace of 100 steps/minute.',
  entry4:
    'You can cover 1 mile (1.6 km) — on assessment day, walk fast or run slowly for 20 minutes and take a break if you need one.',
  entry5:
    'You can cover 1.5 miles (2.4 km) — on assessment day, walk fast or run slowly for 25 minutes and take a break if you need one.',
  entry6:
    'You can cover 2 miles (3.2 km) — on assessment day, run very slowly for 30 minutes and take a break if you need one.',
  entry7:
    'You can cover 2.5 miles (4 km) — on assessment day, run slowly for 35 minutes and take a break if you need one.',
  entry8:
    'You can cover 3.1 miles (5 km) — on assessment day, run slowly for 40 minutes and take a break if you need one.',
  entry9:
    'You can cover 4 miles (6.4 km) — on assessment day, run slowly for 50 minutes and take a break if you need one.',
  entry10:
    'You can cover 4.5 miles (7.2 km) — on assessment day, run slowly for 60 minutes and take a break if you need one.',
  entry11:
    'You can cover 6 miles (10 km) — on assessment day, run slowly for 55 minutes and take a break if you need one.',
  entry12:
    'You can cover more than 6 miles (10 km) — on assessment day, run slowly for 50 minutes and take a break if you need one.',
  entry13: 'You can run more than 6 miles (10 km).',
} as const;
