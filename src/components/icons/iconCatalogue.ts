import Apple from 'lucide-react-native/icons/apple';
import Banana from 'lucide-react-native/icons/banana';
import Bandage from 'lucide-react-native/icons/bandage';
import BatteryLow from 'lucide-react-native/icons/battery-low';
import Bean from 'lucide-react-native/icons/bean';
import Beef from 'lucide-react-native/icons/beef';
import Bell from 'lucide-react-native/icons/bell';
import BicepsFlexed from 'lucide-react-native/icons/biceps-flexed';
import Bone from 'lucide-react-native/icons/bone';
import BookOpen from 'lucide-react-native/icons/book-open';
import Brain from 'lucide-react-native/icons/brain';
import Broccoli from 'lucide-react-native/icons/broccoli';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import CalendarX from 'lucide-react-native/icons/calendar-x';
import Carrot from 'lucide-react-native/icons/carrot';
import Check from 'lucide-react-native/icons/check';
import Cheese from 'lucide-react-native/icons/cheese';
import ChefHat from 'lucide-react-native/icons/chef-hat';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronsUpDown from 'lucide-react-native/icons/chevrons-up-down';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Citrus from 'lucide-react-native/icons/citrus';
import CookingPot from 'lucide-react-native/icons/cooking-pot';
import Droplet from 'lucide-react-native/icons/droplet';
import Drumstick from 'lucide-react-native/icons/drumstick';
import Egg from 'lucide-react-native/icons/egg';
import FaceGrinning from 'lucide-react-native/icons/face-grinning';
import FaceSlightlyFrowning from 'lucide-react-native/icons/face-slightly-frowning';
import FaceSlightlySmiling from 'lucide-react-native/icons/face-slightly-smiling';
import Fish from 'lucide-react-native/icons/fish';
import Flame from 'lucide-react-native/icons/flame';
import Gauge from 'lucide-react-native/icons/gauge';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Info from 'lucide-react-native/icons/info';
import Languages from 'lucide-react-native/icons/languages';
import Leaf from 'lucide-react-native/icons/leaf';
import LibraryBig from 'lucide-react-native/icons/library-big';
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import Lock from 'lucide-react-native/icons/lock';
import MapPinOff from 'lucide-react-native/icons/map-pin-off';
import Mars from 'lucide-react-native/icons/mars';
import MessageCircleExclamationPoint from 'lucide-react-native/icons/message-circle-exclamation-point';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Milk from 'lucide-react-native/icons/milk';
import Minus from 'lucide-react-native/icons/minus';
import Moon from 'lucide-react-native/icons/moon';
import Mountain from 'lucide-react-native/icons/mountain';
import Nut from 'lucide-react-native/icons/nut';
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import Plus from 'lucide-react-native/icons/plus';
import Road from 'lucide-react-native/icons/road';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import Route from 'lucide-react-native/icons/route';
import Ruler from 'lucide-react-native/icons/ruler';
import Send from 'lucide-react-native/icons/send';
import Settings from 'lucide-react-native/icons/settings';
import Share from 'lucide-react-native/icons/share';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import ShoppingBasket from 'lucide-react-native/icons/shopping-basket';
import Shrimp from 'lucide-react-native/icons/shrimp';
import SkipForward from 'lucide-react-native/icons/skip-forward';
import SportShoe from 'lucide-react-native/icons/sport-shoe';
import Square from 'lucide-react-native/icons/square';
import Star from 'lucide-react-native/icons/star';
import Sun from 'lucide-react-native/icons/sun';
import Sunrise from 'lucide-react-native/icons/sunrise';
import Sunset from 'lucide-react-native/icons/sunset';
import Timer from 'lucide-react-native/icons/timer';
import Trees from 'lucide-react-native/icons/trees';
import TriangleExclamationPoint from 'lucide-react-native/icons/triangle-exclamation-point';
import UserRound from 'lucide-react-native/icons/user-round';
import Utensils from 'lucide-react-native/icons/utensils';
import Venus from 'lucide-react-native/icons/venus';
import Volume2 from 'lucide-react-native/icons/volume-2';
import VolumeOff from 'lucide-react-native/icons/volume-off';
import Watch from 'lucide-react-native/icons/watch';
import Wheat from 'lucide-react-native/icons/wheat';
import Whistle from 'lucide-react-native/icons/whistle';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import X from 'lucide-react-native/icons/x';
import type { ColorKey } from '@/theme/theme';
import {
  Asparagus,
  Aubergine,
  BellPepper,
  Cauliflower,
  Celery,
  Couscous,
  Kiwi,
  Melon,
  Mushroom,
  Onion,
  Pasta,
  Peach,
  Pear,
  Potato,
  Scallop,
  Sorghum,
  SweetPotato,
  Tomato,
  Zucchini,
} from './foodGlyphs';
import type * as names from './iconNames';
import { type Glyph, solid } from './lineGlyph';
import {
  BackPain,
  BathroomScale,
  Bullet,
  Dots,
  FaceAnxious,
  FaceRelaxed,
  FaceStressed,
  HealthHeart,
  Lungs,
  Runner,
  ShareCamera,
  ShareF,
  ShareX,
  TapAndHold,
  Treadmill,
  Walker,
} from './ownGlyphs';

export type IconName = (typeof names)[keyof typeof names];

type IconDrawing = {
  Glyph: Glyph;
  /** The icon is drawn in these colours alone; in any other it leaves its place empty. */
  colors: readonly ColorKey[];
};

const standardFive = ['red100', 'primary75', 'grey50', 'grey0', 'grey100'] as const;
/** The colours of the chosen tab and of the others. */
const tabColors = ['primary75', 'grey50'] as const;

export const iconCatalogue: Record<IconName, IconDrawing> = {
  // Headers, inputs, cells, toasts and players
  IconChevronDown: { Glyph: ChevronDown, colors: standardFive },
  IconHorizontalDots: { Glyph: solid(Dots), colors: standardFive },
  IconBatteryLow: { Glyph: BatteryLow, colors: standardFive },
  IconChevronLeft: { Glyph: ChevronLeft, colors: [...standardFive, 'grey25'] },
  IconPlay: { Glyph: solid(Play), colors: [...standardFive, 'grey25'] },
  IconChevronRight: { Glyph: ChevronRight, colors: [...standardFive, 'grey25'] },
  IconClose: { Glyph: X, colors: standardFive },
  IconCheckmark: { Glyph: Check, colors: standardFive },
  IconWarning: { Glyph: TriangleExclamationPoint, colors: standardFive },
  IconX: { Glyph: X, colors: standardFive },
  IconInfo: { Glyph: Info, colors: standardFive },
  IconChevronUpAndDown: { Glyph: ChevronsUpDown, colors: standardFive },
  IconMinus: { Glyph: Minus, colors: standardFive },
  IconPlus: { Glyph: Plus, colors: standardFive },
  IconNotification: { Glyph: Bell, colors: standardFive },
  IconGPSOff: { Glyph: MapPinOff, colors: standardFive },
  IconNoInternet: { Glyph: WifiOff, colors: standardFive },
  IconMediaOn: { Glyph: Volume2, colors: standardFive },
  IconMediaOff: { Glyph: VolumeOff, colors: standardFive },
  IconPause: { Glyph: solid(Pause), colors: standardFive },
  IconStop: { Glyph: solid(Square), colors: standardFive },
  IconSkip: { Glyph: solid(SkipForward), colors: standardFive },
  IconReplay: { Glyph: RotateCcw, colors: standardFive },
  IconLock: { Glyph: Lock, colors: standardFive },
  IconCheck: { Glyph: CircleCheck, colors: [...standardFive, 'blue100', 'orange100'] },
  IconShare: { Glyph: Share, colors: ['grey100'] },

  // Answers of the onboarding quiz
  IconQuizMale: { Glyph: Mars, colors: ['grey100'] },
  IconQuizFemale: { Glyph: Venus, colors: ['grey100'] },
  IconQuizScale: { Glyph: BathroomScale, colors: ['grey100'] },
  IconQuizMentalHealth: { Glyph: Brain, colors: ['grey100'] },
  IconQuizNightshades: { Glyph: Aubergine, colors: ['grey100'] },
  IconQuizFit: { Glyph: BicepsFlexed, colors: ['grey100'] },
  IconQuizPavement: { Glyph: Road, colors: ['grey100'] },
  IconQuizTrail: { Glyph: Trees, colors: ['grey100'] },
  IconQuizTreadmill: { Glyph: Treadmill, colors: ['grey100'] },
  IconQuizMorning: { Glyph: Sunrise, colors: ['grey100'] },
  IconQuizMidday: { Glyph: Sun, colors: ['grey100'] },
  IconQuizAfternoon: { Glyph: Sunset, colors: ['grey100'] },
  IconQuizEvenning: { Glyph: Moon, colors: ['grey100'] },
  IconQuizLungs: { Glyph: Lungs, colors: ['grey100'] },
  IconQuizHeart: { Glyph: HeartPulse, colors: ['grey100'] },
  IconQuizDiabetes: { Glyph: Droplet, colors: ['grey100'] },
  IconQuizJoints: { Glyph: Bone, colors: ['grey100'] },
  IconQuizRunningInjuries: { Glyph: Bandage, colors: ['grey100'] },
  IconQuizBackPain: { Glyph: BackPain, colors: ['grey100'] },
  IconQuizHappy: { Glyph: FaceSlightlySmiling, colors: ['grey100'] },
  IconQuizRelaxed: { Glyph: FaceRelaxed, colors: ['grey100'] },
  IconQuizExcited: { Glyph: FaceGrinning, colors: ['grey100'] },
  IconQuizDepressed: { Glyph: FaceSlightlyFrowning, colors: ['grey100'] },
  IconQuizStressed: { Glyph: FaceStressed, colors: ['grey100'] },
  IconQuizAnxious: { Glyph: FaceAnxious, colors: ['grey100'] },
  IconQuizLactose: { Glyph: Milk, colors: ['grey100'] },
  IconQuizBellPeppers: { Glyph: BellPepper, colors: ['grey100'] },
  IconQuizEggs: { Glyph: Egg, colors: ['grey100'] },
  IconQuizSoy: { Glyph: Bean, colors: ['grey100'] },
  IconQuizFish: { Glyph: Fish, colors: ['grey100'] },
  IconQuizNuts: { Glyph: Nut, colors: ['grey100'] },
  IconQuizCarrots: { Glyph: Carrot, colors: ['grey100'] },
  IconQuizBroccoli: { Glyph: Broccoli, colors: ['grey100'] },
  IconQuizTomatoes: { Glyph: Tomato, colors: ['grey100'] },
  IconQuizZucchini: { Glyph: Zucchini, colors: ['grey100'] },
  IconQuizPotatoes: { Glyph: Potato, colors: ['grey100'] },
  IconQuizPasta: { Glyph: Pasta, colors: ['grey100'] },
  IconQuizSweetPotatoes: { Glyph: SweetPotato, colors: ['grey100'] },
  IconQuizCouscous: { Glyph: Couscous, colors: ['grey100'] },
  IconQuizSorghun: { Glyph: Sorghum, colors: ['grey100'] },
  IconQuizBananas: { Glyph: Banana, colors: ['grey100'] },
  IconQuizKiwis: { Glyph: Kiwi, colors: ['grey100'] },
  IconQuizOranges: { Glyph: Citrus, colors: ['grey100'] },
  IconQuizPeaches: { Glyph: Peach, colors: ['grey100'] },
  IconQuizMelons: { Glyph: Melon, colors: ['grey100'] },
  IconQuizPears: { Glyph: Pear, colors: ['grey100'] },
  IconQuizWheat: { Glyph: Wheat, colors: ['grey100'] },
  IconQuizRedMeat: { Glyph: Beef, colors: ['grey100'] },
  IconQuizPoultry: { Glyph: Drumstick, colors: ['grey100'] },
  IconQuizDairy: { Glyph: Cheese, colors: ['grey100'] },
  IconQuizMushrooms: { Glyph: Mushroom, colors: ['grey100'] },
  IconQuizOnions: { Glyph: Onion, colors: ['grey100'] },
  IconQuizCauliflower: { Glyph: Cauliflower, colors: ['grey100'] },
  IconQuizAsparagus: { Glyph: Asparagus, colors: ['grey100'] },
  IconQuizCelery: { Glyph: Celery, colors: ['grey100'] },
  IconQuizShellfish: { Glyph: Scallop, colors: ['grey100'] },
  IconQuizSeafood: { Glyph: Shrimp, colors: ['grey100'] },

  // Tab bar
  IconTabPlan: { Glyph: CalendarDays, colors: tabColors },
  IconTabNutrition: { Glyph: Utensils, colors: tabColors },
  IconTabRunning: { Glyph: Runner, colors: tabColors },
  IconTabKnowledge: { Glyph: BookOpen, colors: tabColors },
  IconTabAccount: { Glyph: UserRound, colors: tabColors },
  IconTabCoach: { Glyph: Whistle, colors: tabColors },

  // Activities and streaks
  IconRunShoe: { Glyph: SportShoe, colors: ['grey100', 'grey0', 'primary75'] },
  IconActivityRun: { Glyph: Runner, colors: ['primary75'] },
  IconActivityWalk: { Glyph: Walker, colors: ['primary75'] },
  IconRunRecovery: { Glyph: Leaf, colors: ['primary75'] },
  IconStreak: { Glyph: Flame, colors: ['primary75', 'grey100'] },
  IconBullet: { Glyph: solid(Bullet), colors: ['grey0', 'grey100'] },
  IconStar: { Glyph: solid(Star), colors: ['grey5', 'grey0', 'orange100', 'primary75'] },
  IconTapAndHold: { Glyph: TapAndHold, colors: ['grey100', 'grey0'] },

  // Meal plan
  IconShoppingList: { Glyph: ShoppingBasket, colors: ['grey100', 'primary75'] },
  IconGenerate: { Glyph: ChefHat, colors: ['primary75'] },
  IconGenerating: { Glyph: CookingPot, colors: ['primary75'] },
  IconPlanEnded: { Glyph: CalendarX, colors: ['primary75'] },

  // Where a trophy can be shared
  IconShareFB: { Glyph: ShareF, colors: ['grey100'] },
  IconShareIG: { Glyph: ShareCamera, colors: ['grey100'] },
  IconShareTwitter: { Glyph: ShareX, colors: ['grey100'] },

  // Settings and support
  IconSettings: { Glyph: Settings, colors: ['grey100'] },
  IconProfile: { Glyph: UserRound, colors: ['grey100'] },
  IconPermissions: { Glyph: ShieldCheck, colors: ['grey100'] },
  IconDevices: { Glyph: Watch, colors: ['grey100'] },
  IconNotifications: { Glyph: Bell, colors: ['grey100'] },
  IconLanguage: { Glyph: Languages, colors: ['grey100'] },
  IconUnits: { Glyph: Ruler, colors: ['grey100'] },
  IconWorkoutDays: { Glyph: CalendarDays, colors: ['grey100'] },
  IconFoodPreferences: { Glyph: Apple, colors: ['grey100'] },
  IconReportProblem: { Glyph: MessageCircleExclamationPoint, colors: ['grey100'] },
  IconLiveChat: { Glyph: MessagesSquare, colors: ['grey100'] },
  IconRateTarvo: { Glyph: Star, colors: ['grey100'] },
  IconHelpCenter: { Glyph: LifeBuoy, colors: ['grey100'] },
  IconChat: { Glyph: MessageCircleMore, colors: ['grey100'] },
  IconSources: { Glyph: LibraryBig, colors: ['grey100'] },

  // Figures of a run
  IconMetricTime: { Glyph: Timer, colors: ['grey50'] },
  IconMetricDistance: { Glyph: Route, colors: ['grey50', 'grey100', 'primary75'] },
  IconMetricPace: { Glyph: Gauge, colors: ['grey50', 'grey100', 'primary75'] },
  IconMetricCalories: { Glyph: Flame, colors: ['grey50'] },
  IconMetricElevation: { Glyph: Mountain, colors: ['grey50'] },
  IconMetricHeart: { Glyph: HeartPulse, colors: ['grey50'] },

  // Coach chat
  IconSend: { Glyph: Send, colors: ['grey0'] },

  // Health store
  AppleHealthIcon: { Glyph: HealthHeart, colors: ['grey100'] },
};
