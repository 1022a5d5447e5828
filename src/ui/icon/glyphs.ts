import { colors, mainTheme } from '#/ui/theme';

import { disc, type Glyph, line, over, scaled, tinted } from './drawing';
import { miniLogo, tavoLogo } from './productLogos';
import { services } from './services';

const inCircle = (glyph: Glyph) => over(line('circle'), scaled(0.54, glyph));

/** At the top right of a bell. */
const unreadDot: Glyph = {
  width: 256,
  height: 256,
  parts: [{ d: disc(188, 64, 36), paint: mainTheme.colors.primary_1 }],
};

const grey = mainTheme.colors.neutral_7;

/** Every glyph of the app by the name that `Icon` takes. */
export const glyphs = {
  ...services,
  MiniLogo: miniLogo,
  TavoLogo: tavoLogo,

  // arrows
  ArrayClockWise: line('arrow-clockwise'),
  ArrowDownDoc: line('file-arrow-down'),
  ArrowForward: line('arrow-right'),
  ArrowInCircle: line('arrow-circle-right'),
  ArrowRightCircleFill: line('arrow-circle-right-fill'),
  ArrowTriangleCirclePath: line('arrows-clockwise'),
  ArrowTriangleSwap: line('arrows-left-right'),
  ArrowTurnDownRight: line('arrow-elbow-down-right'),
  ArrowUpCircle: line('arrow-circle-up-fill'),
  BackArrow: line('arrow-left'),
  ChevronDown: line('caret-down'),
  ChevronLeft: line('caret-left'),
  ChevronRight: line('caret-right'),
  ChevronRightMedium: line('caret-right'),
  FilterArrowUpDown: line('arrows-down-up'),
  Swap: line('swap'),

  // checks, crosses, plus and minus
  BoxChecked: line('check-square-fill'),
  BoxUnChecked: line('square'),
  Check: line('check'),
  CheckCircle: line('check-circle-fill'),
  CheckCircleBig: line('check-circle'),
  CheckCircleGradient: line('check-circle-fill', 'gradient'),
  CheckInCircle: line('check-circle-fill'),
  CheckInCircleColorable: line('check-circle-fill'),
  CheckInSquare: line('check-square-fill'),
  CheckNeutral: tinted(mainTheme.colors.neutral_8, line('check')),
  CheckPrimary: tinted(mainTheme.colors.primary_1, line('check')),
  CircleUnfill: line('circle'),
  Close: line('x'),
  CloseGrey: tinted(grey, line('x')),
  CloseNeutral: tinted(mainTheme.colors.neutral_8, line('x')),
  CloseX: line('x-bold'),
  CrossCircle: line('x-circle'),
  DiamondCheck: line('seal-check'),
  VerifiedBadge: line('seal-check-fill'),
  BigPlus: line('plus'),
  Minus: line('minus-bold'),
  minusCircle: line('minus-circle'),
  Plus: line('plus-bold'),
  PlusCircle: line('plus-circle'),
  PlusCircleFill: line('plus-circle-fill'),
  PlusCircleNeutral: tinted(grey, line('plus-circle')),
  PlusIcon: line('plus'),
  PlusSmall: line('plus'),

  // people
  AddFriends: line('user-plus'),
  At: line('at'),
  CirclePersonFill: line('user-circle-fill'),
  FriendCircle: inCircle(line('users-bold')),
  FriendsIcon: line('users'),
  PeopleCircle: inCircle(line('users-three-bold')),
  Person: line('user'),
  PersonalInfo: line('user'),
  PersonCropCircleBadgePlus: line('user-circle-plus'),
  UserPlus: line('user-plus'),

  // folders, documents, lists
  Clipboard: line('clipboard'),
  DeleteFolder: line('folder-minus'),
  DeleteFolderFillPrimary: tinted(mainTheme.colors.primary_1, line('folder-minus-fill')),
  DocOnClipboard: line('clipboard-text'),
  DocTextImageGray: tinted(mainTheme.colors.neutral_5, line('article')),
  Folder: line('folder'),
  GridView: line('squares-four'),
  Legal: line('gavel'),
  ListBulletRectanglePortrait: line('list-bullets'),
  ListView: line('rows'),
  Manual: line('note-pencil'),
  ManualBig: line('note-pencil'),
  Menu: line('list'),
  MenuCard: line('book-open-text'),
  Notes: line('note'),
  plusFolder: line('folder-plus'),
  Text: line('text-align-left'),
  WriteName: line('text-aa'),

  // pictures
  Camera: line('camera'),
  CameraCircle: inCircle(line('camera-bold')),
  CameraViewfinder: over(line('corners-out'), scaled(0.56, line('camera-bold'))),
  ImageIcon: line('image'),
  PhotoCircle: inCircle(line('image-bold')),
  PlusPhotoCircle: line('camera-plus'),
  RectangleCamera: line('scan'),
  RectangleOnRectangle: line('images'),
  TavoSunIcon: line('sun'),
  Play: line('play-fill'),
  PlayFill: line('play-fill'),
  PauseFill: line('pause-fill'),

  // food and kitchen
  ForkKnife: line('fork-knife'),
  RecipePlaceholder: tinted(mainTheme.colors.neutral_5, line('cooking-pot')),
  ScaleMass: line('scales'),
  Servings: line('bowl-food'),
  ShoppingCart: line('shopping-cart'),
  ShoppingCartActive: line('shopping-cart-fill'),

  // hearts, stars, bells
  ActiveBell: over(line('bell'), unreadDot),
  Bell: line('bell'),
  HeartEmpty: line('heart'),
  HeartEmptyGradient: line('heart', 'gradient'),
  HeartEmptyWhite: tinted(colors.shade_1, line('heart')),
  HeartFill: line('heart-fill'),
  Notification: line('bell-ringing'),
  /** Filled like any glyph, and with a transparent fill only its outline. */
  Star: over(line('star-fill', 'fill'), line('star')),

  // everything else
  DollarSignCircle: line('currency-circle-dollar'),
  Delete: line('trash'),
  Edit: line('pencil-simple'),
  Envelope: line('envelope-simple'),
  ExclamationCircle: line('warning-circle'),
  Eye: line('eye'),
  EyeSlash: line('eye-slash'),
  Feedback: line('chat-text'),
  FlagCircle: inCircle(line('flag-bold')),
  GearShape: line('gear-six'),
  Home: line('house'),
  HomeActive: line('house-fill'),
  Link: line('link'),
  LockCircle: inCircle(line('lock-simple-bold')),
  MagicWand: line('magic-wand'),
  Message: line('chat-circle-dots'),
  MoreMiddle: line('dots-three-bold'),
  MoreMiddleGrey: tinted(grey, line('dots-three-bold')),
  networkIcon: line('globe'),
  PaperPlane: line('paper-plane-tilt'),
  questionMark: line('question'),
  Search: line('magnifying-glass'),
  SearchGrey: tinted(grey, line('magnifying-glass')),
  Share: line('share-network'),
  ShareSmall: line('share-network'),
  /** Drawn as large as its round button, so it needs the button's margin. */
  Translate: scaled(0.67, line('translate')),
  Trash: line('trash'),
} satisfies Record<string, Glyph>;
