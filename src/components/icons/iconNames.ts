// Without `as const`, a name that is put into a record or a list would become a plain `string` there.

// Headers, inputs, cells, toasts and players
export const IconChevronDown = 'IconChevronDown' as const;
export const IconHorizontalDots = 'IconHorizontalDots' as const;
export const IconBatteryLow = 'IconBatteryLow' as const;
export const IconChevronLeft = 'IconChevronLeft' as const;
export const IconPlay = 'IconPlay' as const;
export const IconChevronRight = 'IconChevronRight' as const;
export const IconClose = 'IconClose' as const;
export const IconCheckmark = 'IconCheckmark' as const;
export const IconWarning = 'IconWarning' as const;
export const IconX = 'IconX' as const;
export const IconInfo = 'IconInfo' as const;
export const IconChevronUpAndDown = 'IconChevronUpAndDown' as const;
export const IconMinus = 'IconMinus' as const;
export const IconPlus = 'IconPlus' as const;
export const IconNotification = 'IconNotification' as const;
export const IconGPSOff = 'IconGPSOff' as const;
export const IconNoInternet = 'IconNoInternet' as const;
export const IconMediaOn = 'IconMediaOn' as const;
export const IconMediaOff = 'IconMediaOff' as const;
export const IconPause = 'IconPause' as const;
export const IconStop = 'IconStop' as const;
export const IconSkip = 'IconSkip' as const;
export const IconReplay = 'IconReplay' as const;
export const IconLock = 'IconLock' as const;
export const IconCheck = 'IconCheck' as const;
export const IconShare = 'IconShare' as const;

// Answers of the onboarding quiz
export const IconQuizMale = 'IconQuizMale' as const;
export const IconQuizFemale = 'IconQuizFemale' as const;
export const IconQuizScale = 'IconQuizScale' as const;
export const IconQuizMentalHealth = 'IconQuizMentalHealth' as const;
export const IconQuizNightshades = 'IconQuizNightshades' as const;
export const IconQuizFit = 'IconQuizFit' as const;
export const IconQuizPavement = 'IconQuizPavement' as const;
export const IconQuizTrail = 'IconQuizTrail' as const;
export const IconQuizTreadmill = 'IconQuizTreadmill' as const;
export const IconQuizMorning = 'IconQuizMorning' as const;
export const IconQuizMidday = 'IconQuizMidday' as const;
export const IconQuizAfternoon = 'IconQuizAfternoon' as const;
export const IconQuizEvenning = 'IconQuizEvenning' as const;
export const IconQuizLungs = 'IconQuizLungs' as const;
export const IconQuizHeart = 'IconQuizHeart' as const;
export const IconQuizDiabetes = 'IconQuizDiabetes' as const;
export const IconQuizJoints = 'IconQuizJoints' as const;
export const IconQuizRunningInjuries = 'IconQuizRunningInjuries' as const;
export const IconQuizBackPain = 'IconQuizBackPain' as const;
export const IconQuizHappy = 'IconQuizHappy' as const;
export const IconQuizRelaxed = 'IconQuizRelaxed' as const;
export const IconQuizExcited = 'IconQuizExcited' as const;
export const IconQuizDepressed = 'IconQuizDepressed' as const;
export const IconQuizStressed = 'IconQuizStressed' as const;
export const IconQuizAnxious = 'IconQuizAnxious' as const;
export const IconQuizLactose = 'IconQuizLactose' as const;
export const IconQuizBellPeppers = 'IconQuizBellPeppers' as const;
export const IconQuizEggs = 'IconQuizEggs' as const;
export const IconQuizSoy = 'IconQuizSoy' as const;
export const IconQuizFish = 'IconQuizFish' as const;
export const IconQuizNuts = 'IconQuizNuts' as const;
export const IconQuizCarrots = 'IconQuizCarrots' as const;
export const IconQuizBroccoli = 'IconQuizBroccoli' as const;
export const IconQuizTomatoes = 'IconQuizTomatoes' as const;
export const IconQuizZucchini = 'IconQuizZucchini' as const;
export const IconQuizPotatoes = 'IconQuizPotatoes' as const;
export const IconQuizPasta = 'IconQuizPasta' as const;
export const IconQuizSweetPotatoes = 'IconQuizSweetPotatoes' as const;
export const IconQuizCouscous = 'IconQuizCouscous' as const;
export const IconQuizSorghun = 'IconQuizSorghun' as const;
export const IconQuizBananas = 'IconQuizBananas' as const;
export const IconQuizKiwis = 'IconQuizKiwis' as const;
export const IconQuizOranges = 'IconQuizOranges' as const;
export const IconQuizPeaches = 'IconQuizPeaches' as const;
export const IconQuizMelons = 'IconQuizMelons' as const;
export const IconQuizPears = 'IconQuizPears' as const;
export const IconQuizWheat = 'IconQuizWheat' as const;
export const IconQuizRedMeat = 'IconQuizRedMeat' as const;
export const IconQuizPoultry = 'IconQuizPoultry' as const;
export const IconQuizDairy = 'IconQuizDairy' as const;
export const IconQuizMushrooms = 'IconQuizMushrooms' as const;
export const IconQuizOnions = 'IconQuizOnions' as const;
export const IconQuizCauliflower = 'IconQuizCauliflower' as const;
export const IconQuizAsparagus = 'IconQuizAsparagus' as const;
export const IconQuizCelery = 'IconQuizCelery' as const;
export const IconQuizShellfish = 'IconQuizShellfish' as const;
export const IconQuizSeafood = 'IconQuizSeafood' as const;

// Tab bar
export const IconTabPlan = 'IconTabPlan' as const;
export const IconTabNutrition = 'IconTabNutrition' as const;
export const IconTabRunning = 'IconTabRunning' as const;
export const IconTabKnowledge = 'IconTabKnowledge' as const;
export const IconTabAccount = 'IconTabAccount' as const;
export const IconTabCoach = 'IconTabCoach' as const;

// Activities and streaks
export const IconRunShoe = 'IconRunShoe' as const;
export const IconActivityRun = 'IconActivityRun' as const;
export const IconActivityWalk = 'IconActivityWalk' as const;
export const IconRunRecovery = 'IconRunRecovery' as const;
export const IconStreak = 'IconStreak' as const;
export const IconBullet = 'IconBullet' as const;
export const IconStar = 'IconStar' as const;
export const IconTapAndHold = 'IconTapAndHold' as const;

// Meal plan
export const IconShoppingList = 'IconShoppingList' as const;
export const IconGenerate = 'IconGenerate' as const;
export const IconGenerating = 'IconGenerating' as const;
export const IconPlanEnded = 'IconPlanEnded' as const;

// Where a trophy can be shared
export const IconShareFB = 'IconShareFB' as const;
export const IconShareIG = 'IconShareIG' as const;
export const IconShareTwitter = 'IconShareTwitter' as const;

// Settings and support
export const IconSettings = 'IconSettings' as const;
export const IconProfile = 'IconProfile' as const;
export const IconPermissions = 'IconPermissions' as const;
export const IconDevices = 'IconDevices' as const;
export const IconNotifications = 'IconNotifications' as const;
export const IconLanguage = 'IconLanguage' as const;
export const IconUnits = 'IconUnits' as const;
export const IconWorkoutDays = 'IconWorkoutDays' as const;
export const IconFoodPreferences = 'IconFoodPreferences' as const;
export const IconReportProblem = 'IconReportProblem' as const;
export const IconLiveChat = 'IconLiveChat' as const;
export const IconRateTarvo = 'IconRateTarvo' as const;
export const IconHelpCenter = 'IconHelpCenter' as const;
export const IconChat = 'IconChat' as const;
export const IconSources = 'IconSources' as const;

// Figures of a run
export const IconMetricTime = 'IconMetricTime' as const;
export const IconMetricDistance = 'IconMetricDistance' as const;
export const IconMetricPace = 'IconMetricPace' as const;
export const IconMetricCalories = 'IconMetricCalories' as const;
export const IconMetricElevation = 'IconMetricElevation' as const;
export const IconMetricHeart = 'IconMetricHeart' as const;

// Coach chat
export const IconSend = 'IconSend' as const;

// Health store
export const AppleHealthIcon = 'AppleHealthIcon' as const;
