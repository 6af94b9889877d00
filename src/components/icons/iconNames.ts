// Headers, inputs, cells, toasts and players
export const IconChevronDown = 'IconChevronDown';
export const IconHorizontalDots = 'IconHorizontalDots';
export const IconBatteryLow = 'IconBatteryLow';
export const IconChevronLeft = 'IconChevronLeft';
export const IconPlay = 'IconPlay';
export const IconChevronRight = 'IconChevronRight';
export const IconClose = 'IconClose';
export const IconCheckmark = 'IconCheckmark';
export const IconWarning = 'IconWarning';
export const IconX = 'IconX';
export const IconInfo = 'IconInfo';
export const IconChevronUpAndDown = 'IconChevronUpAndDown';
export const IconMinus = 'IconMinus';
export const IconPlus = 'IconPlus';
export const IconNotification = 'IconNotification';
export const IconGPSOff = 'IconGPSOff';
export const IconNoInternet = 'IconNoInternet';
export const IconMediaOn = 'IconMediaOn';
export const IconMediaOff = 'IconMediaOff';
export const IconPause = 'IconPause';
export const IconStop = 'IconStop';
export const IconLock = 'IconLock';
export const IconCheck = 'IconCheck';
export const IconShare = 'IconShare';

// Answers of the onboarding quiz
export const IconQuizMale = 'IconQuizMale';
export const IconQuizFemale = 'IconQuizFemale';
export const IconQuizScale = 'IconQuizScale';
export const IconQuizMentalHealth = 'IconQuizMentalHealth';
export const IconQuizNightshades = 'IconQuizNightshades';
export const IconQuizFit = 'IconQuizFit';
export const IconQuizPavement = 'IconQuizPavement';
export const IconQuizTrail = 'IconQuizTrail';
export const IconQuizTreadmill = 'IconQuizTreadmill';
export const IconQuizMorning = 'IconQuizMorning';
export const IconQuizMidday = 'IconQuizMidday';
export const IconQuizAfternoon = 'IconQuizAfternoon';
export const IconQuizEvenning = 'IconQuizEvenning';
export const IconQuizLungs = 'IconQuizLungs';
export const IconQuizHeart = 'IconQuizHeart';
export const IconQuizDiabetes = 'IconQuizDiabetes';
export const IconQuizJoints = 'IconQuizJoints';
export const IconQuizRunningInjuries = 'IconQuizRunningInjuries';
export const IconQuizBackPain = 'IconQuizBackPain';
export const IconQuizHappy = 'IconQuizHappy';
export const IconQuizRelaxed = 'IconQuizRelaxed';
export const IconQuizExcited = 'IconQuizExcited';
export const IconQuizDepressed = 'IconQuizDepressed';
export const IconQuizStressed = 'IconQuizStressed';
export const IconQuizAnxious = 'IconQuizAnxious';
export const IconQuizLactose = 'IconQuizLactose';
export const IconQuizBellPeppers = 'IconQuizBellPeppers';
export const IconQuizEggs = 'IconQuizEggs';
export const IconQuizSoy = 'IconQuizSoy';
export const IconQuizFish = 'IconQuizFish';
export const IconQuizNuts = 'IconQuizNuts';
export const IconQuizCarrots = 'IconQuizCarrots';
export const IconQuizBroccoli = 'IconQuizBroccoli';
export const IconQuizTomatoes = 'IconQuizTomatoes';
export const IconQuizZucchini = 'IconQuizZucchini';
export const IconQuizPotatoes = 'IconQuizPotatoes';
export const IconQuizPasta = 'IconQuizPasta';
export const IconQuizSweetPotatoes = 'IconQuizSweetPotatoes';
export const IconQuizCouscous = 'IconQuizCouscous';
export const IconQuizSorghun = 'IconQuizSorghun';
export const IconQuizBananas = 'IconQuizBananas';
export const IconQuizKiwis = 'IconQuizKiwis';
export const IconQuizOranges = 'IconQuizOranges';
export const IconQuizPeaches = 'IconQuizPeaches';
export const IconQuizMelons = 'IconQuizMelons';
export const IconQuizPears = 'IconQuizPears';
export const IconQuizWheat = 'IconQuizWheat';
export const IconQuizRedMeat = 'IconQuizRedMeat';
export const IconQuizPoultry = 'IconQuizPoultry';
export const IconQuizDairy = 'IconQuizDairy';
export const IconQuizMushrooms = 'IconQuizMushrooms';
export const IconQuizOnions = 'IconQuizOnions';
export const IconQuizCauliflower = 'IconQuizCauliflower';
export const IconQuizAsparagus = 'IconQuizAsparagus';
export const IconQuizCelery = 'IconQuizCelery';
export const IconQuizShellfish = 'IconQuizShellfish';
export const IconQuizSeafood = 'IconQuizSeafood';

// Tab bar
export const IconTabPlan = 'IconTabPlan';
export const IconTabNutrition = 'IconTabNutrition';
export const IconTabRunning = 'IconTabRunning';
export const IconTabKnowledge = 'IconTabKnowledge';
export const IconTabAccount = 'IconTabAccount';
export const IconTabCoach = 'IconTabCoach';

// Activities and streaks
export const IconRunShoe = 'IconRunShoe';
export const IconActivityRun = 'IconActivityRun';
export const IconActivityWalk = 'IconActivityWalk';
export const IconRunRecovery = 'IconRunRecovery';
export const IconStreak = 'IconStreak';
export const IconBullet = 'IconBullet';
export const IconStar = 'IconStar';
export const IconTapAndHold = 'IconTapAndHold';

// Meal plan
export const IconShoppingList = 'IconShoppingList';
export const IconGenerate = 'IconGenerate';
export const IconGenerating = 'IconGenerating';
export const IconPlanEnded = 'IconPlanEnded';

// Where a trophy can be shared
export const IconShareFB = 'IconShareFB';
export const IconShareIG = 'IconShareIG';
export const IconShareTwitter = 'IconShareTwitter';

// Settings and support
export const IconProfile = 'IconProfile';
export const IconPermissions = 'IconPermissions';
export const IconDevices = 'IconDevices';
export const IconNotifications = 'IconNotifications';
export const IconLanguage = 'IconLanguage';
export const IconUnits = 'IconUnits';
export const IconWorkoutDays = 'IconWorkoutDays';
export const IconFoodPreferences = 'IconFoodPreferences';
export const IconReportProblem = 'IconReportProblem';
export const IconLiveChat = 'IconLiveChat';
export const IconRateTarvo = 'IconRateTarvo';
export const IconHelpCenter = 'IconHelpCenter';
export const IconChat = 'IconChat';
export const IconSources = 'IconSources';

// Figures of a run
export const IconMetricTime = 'IconMetricTime';
export const IconMetricDistance = 'IconMetricDistance';
export const IconMetricPace = 'IconMetricPace';
export const IconMetricCalories = 'IconMetricCalories';
export const IconMetricElevation = 'IconMetricElevation';
export const IconMetricHeart = 'IconMetricHeart';

// Coach chat
export const IconSend = 'IconSend';

// Health store
export const AppleHealthIcon = 'AppleHealthIcon';
