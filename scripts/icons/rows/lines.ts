/*
 * Turns path strings into a table of icon records, with strokes as the main means. Paths come from
 * Tabler by name, from the shared symbols, or from coordinates written in place. An entry that is
 * one string in one width goes through `lined`; one that mixes widths, paints or filled dots lists
 * its shapes for `gridded` or `exact`, with the lower shapes first. `ArrowUp` and `Report` then
 * alter the finished record: their own `box` comes after the spread, so it replaces the one
 * `exact` returned, with `undefined` in the first case and the string `'1 1 18 18'` in the second.
 */
import { exact, fill, gridded, lined, PLAIN_ENDS, SQUARE_ENDS, stroke } from '../compose';
import { circle, rect } from '../figures';
import { move } from '../geometry';
import * as S from '../symbols';
import { outline } from '../tabler';

/**
 * Holds a colour and nothing else, because entries such as `Age` and `Door` pass it as their whole
 * options and so leave size and box to the helper. A size added here would reach them too. `Bed`
 * and `SquareMeters` spread it behind `box: 32`, which works in either order while the two share
 * no key. `as const` keeps the name a literal type; without it the field would be typed `string`.
 */
const PAPER = { color: 'PAPER_1' } as const;
/**
 * Size and box are equal, so with `exact` one unit of a path is one unit of the shown icon. `Help`
 * relies on this: its outer ring has radius 9.375 and a line of 1, so it reaches 9.375 + 0.5 =
 * 9.875 from the centre at (10, 10) and just stays inside. Entries that want a colour or width as
 * well, such as `Tag` and `Forbidden`, spread this first and add their keys.
 */
const AT_20 = { size: 20, box: 20 };
/**
 * The same pairing at 24, for `CameraOutlined`, `CreditCard`, `Directory` and `Euro`. `CreditCard`
 * adds `color: undefined` behind the spread, as `Export` does with `AT_20`. That is not the same
 * as leaving the key out: a key that is present with `undefined` still overrides an earlier value
 * when objects are spread, so it should not be dropped as if it were noise.
 */
const AT_24 = { size: 24, box: 24 };
/**
 * `side` completes a Tabler name, so `'down'` asks for `chevron-down`. It is typed as a plain
 * string, which means the compiler accepts a misspelt direction. Box, line and zoom are fixed here
 * so that the chevrons keep the same proportions while their sizes differ: 18 for `ArrowBottom`
 * and `ArrowRight`, 20 for `ArrowLeft`. `ArrowUp` and `ArrowNavLeft` have their own paths and do
 * not follow a change made here.
 */
const chevron = (side: string, size: number) =>
  lined(outline(`chevron-${side}`), { size, box: 24, line: 2, zoom: 1.17 });
/**
 * The lids, running from (2, 12) to (22, 12) and from y = 5.4 down to 18.6, so the centre is (12,
 * 12). `EyeOutline` adds a whole iris of radius 3.3 around that point. `EyeClosedOutline` adds
 * just two quarters of it, upper right and lower left, because its slash from (4, 4) to (20, 20)
 * runs through the other two. A new centre or radius has to be carried into both entries.
 */
const EYE = 'M2 12c2.4-4.4 5.7-6.6 10-6.6s7.6 2.2 10 6.6c-2.4 4.4-5.7 6.6-10 6.6S4.4 16.4 2 12z';
/**
 * Shared by `Bell` and `BellOutline`, which differ in size, 24 against 48, and in
 * `backgroundColor`. That colour fills the body of the bell in both, since their stroke names it
 * as its fill, and in `Bell` it paints the clapper as well. `BellCrossedOutline` does not spread
 * this object: it repeats the zoom of 0.95 and gives no box, so a change here has to be copied
 * there by hand.
 */
const BELL_24 = { box: 24, zoom: 0.95 };

/** Everyday icons drawn in lines. */
export const LINES = {
  About: lined(outline('building'), AT_20),
  Age: lined(outline('cake'), PAPER),
  Alarm: lined(outline('alarm'), { box: 24, line: 1.6, zoom: 1.1 }),
  Archive: lined(outline('folder-open'), { box: [16, 15] }),
  Arrow: exact([stroke('M5 105C21 84 25 45 12 3M3.5 17 12 3l12 11', 2.5)], {
    size: 20,
    box: [26, 107],
    color: 'WHITE',
  }),
  ArrowBottom: chevron('down', 18),
  ArrowLeft: chevron('left', 20),
  ArrowNavLeft: exact([stroke('M15 8H1.5M7.5 2l-6 6 6 6', 2)]),
  ArrowRight: chevron('right', 18),
  ArrowUp: { ...exact([stroke('M2 11l6-6 6 6', 1)], { size: 24 }), box: undefined },
  Bed: exact(
    [
      stroke(
        'M2 26v-8a3 3 0 0 1 3-3h22a3 3 0 0 1 3 3v8M2 23h28M5 15V8a2 2 0 0 1 2-2h18a2 2 0 0 1 2 2v7M9 15v-3a1.5 1.5 0 0 1 1.5-1.5h11A1.5 1.5 0 0 1 23 12v3M16 11v4',
        2,
        'color',
        SQUARE_ENDS,
      ),
    ],
    { box: 32, ...PAPER },
  ),
  Bell: gridded([stroke(S.BELL, 1.5, 'color', { fill: 'backgroundColor' }), fill(S.CLAPPER, 'backgroundColor')], {
    ...BELL_24,
    size: 24,
    backgroundColor: 'BLACK',
  }),
  BellCrossedOutline: gridded([stroke(`${S.BELL}M3.5 3l17 18`, 1.3), fill(S.CLAPPER)], { size: 48, zoom: 0.95 }),
  BellOutline: gridded([stroke(S.BELL, 1.5, 'color', { fill: 'backgroundColor' }), fill(S.CLAPPER)], {
    ...BELL_24,
    size: 48,
    backgroundColor: 'WHITE',
  }),
  Business: lined(outline('briefcase')),
  Calendar: lined(`${rect(3, 4.5, 18, 16.5, 2)}M8 2.5v4M16 2.5v4M3 10h18M3 15.5h18M9 10v11M15 10v11`),
  CameraOutlined: gridded([stroke(outline('camera'), 1.5, 'color', SQUARE_ENDS), fill(circle(17.7, 10.2, 0.9))], AT_24),
  Check: lined(outline('check'), { color: 'WHITE', line: 2, zoom: 1.1 }),
  CheckInactive: exact([stroke(rect(0.75, 0.75, 16.5, 16.5, 1.5), 1.5)], { size: 18, box: 18, color: 'GREY_2' }),
  Children: lined(
    `${circle(12, 4.6, 2.6)}M9 9.5h6a1.5 1.5 0 0 1 1.5 1.5v5h-2l-.5 6h-4l-.5-6h-2v-5A1.5 1.5 0 0 1 9 9.5z`,
    PAPER,
  ),
  ClockOutline: lined(S.CLOCK, { size: 20, line: 1.1 }),
  ClothSize: lined(move(`${rect(0, 0, 22, 8.5, 1.2)}M4.4 0v3M8.8 0v4.2M13.2 0v3M17.6 0v4.2`, { angle: -45 }), PAPER),
  CreditCard: lined(`${rect(2.5, 5, 19, 14, 1.5)}M2.5 9.5h19M15.5 15.5h3M11.5 15.5H13`, {
    ...AT_24,
    line: 1.5,
    color: undefined,
  }),
  Cross: exact([stroke('M2 2l12 12M14 2 2 14', 2)], { size: 8 }),
  Directory: lined(outline('address-book'), { ...AT_24, line: 1.5 }),
  Document: lined(S.SHEET + S.SHEET_CONTENT),
  Door: lined('M2.5 20.5H5V4.5A1.5 1.5 0 0 1 6.5 3H19v17.5h2.5M19 3l-8.5 2.5v17l8.5-2M5 20.5h5.5M13.3 12.5v1.5', PAPER),
  Download: lined(S.DOWNLOAD, { color: 'BRAND', line: 1.5 }),
  EditOutline: lined(outline('pencil'), { size: 50, box: 20, zoom: 1.15 }),
  EmailOutline: lined(outline('mail'), { zoom: 1.05 }),
  Energy: lined(
    [7, 10.5, 14, 17.5].map((length, index) => `M3 ${2 + index * 5.5}h${length}l1.7 1.6-1.7 1.6H3z`).join(''),
  ),
  Euro: gridded(
    [stroke(`${rect(3, 3, 18, 18, 4.5)}M15.5 8.7a4.1 4.6 0 1 0 0 6.6M7.3 10.8h5.2M7.3 13.3h4.4`, 1.5)],
    AT_24,
  ),
  Exclusivity: lined(S.HANDSHAKE),
  Export: lined(S.SHARE_TRAY, { ...AT_20, line: 1.3, zoom: 0.95, color: undefined }),
  EyeClosedOutline: lined(`${EYE}M12 8.7a3.3 3.3 0 0 1 3.3 3.3M12 15.3A3.3 3.3 0 0 1 8.7 12M4 4l16 16`),
  EyeOutline: lined(EYE + circle(12, 12, 3.3)),
  FaceId: lined(outline('user-scan'), { box: 24, zoom: 1.15 }),
  Filter: lined(`${circle(8, 7, 2.7)}${circle(16, 17, 2.7)}M2.5 7h2.8M10.7 7h10.8M2.5 17h10.8M18.7 17h2.8`),
  Fingerprint: lined(outline('fingerprint'), { box: 24, line: 1.4, zoom: 1.1 }),
  FlagOutline: lined(outline('flag'), { line: 1.1, zoom: 1.05 }),
  Furnished: lined(
    `${rect(3, 12.5, 18, 6.5, 1)}M5.5 19v2.5M18.5 19v2.5M10.5 15.7h3M12 8v4.5M9.7 2.5h4.6L16 8H8z`,
    PAPER,
  ),
  HeartOutline: gridded([stroke(S.HEART, 1.5, 'color', { fill: 'backgroundColor', fillOpacity: 0.4 })], {
    size: 20,
    box: 24,
    color: 'WHITE',
    backgroundColor: 'transparent',
  }),
  Help: exact(
    [
      stroke(
        `${circle(10, 10, 9.375)}${circle(10, 10, 4.375)}M3.37 3.37 6.9 6.9M16.63 3.37 13.1 6.9M3.37 16.63 6.9 13.1M16.63 16.63 13.1 13.1`,
        1,
      ),
    ],
    AT_20,
  ),
  HouseOutline: lined(S.HOUSE, PAPER),
  Image: gridded(
    [
      stroke(
        `${rect(2, 8, 16, 13, 1.8)}M2 18.5l4.5-4 3.5 3 3-2.5 5 4M6 5.2l.2-1.1a1.6 1.6 0 0 1 1.9-1.3l13 2.4a1.6 1.6 0 0 1 1.3 1.9l-1.6 8.7`,
        1.1,
      ),
      fill(circle(13.5, 11.5, 1.4)),
    ],
    { size: 18, box: [16, 15] },
  ),
  InformationOutline: gridded([stroke(`${circle(12, 12, 9.5)}M12 11.3V17`, 1.2), fill(circle(12, 7.7, 1.2))]),
  InformationSecondary: exact(
    [stroke(`${circle(8, 8, 7.25)}M8 7.5v4.3`, 1), stroke(circle(8, 4.8, 0.7), 0.6, 'color', { fill: 'BLACK' })],
    { color: 'BRAND' },
  ),
  Kilometers: lined('M2.3 18a10 10 0 1 1 19.4 0zM10.5 18l5.5-7M12 5.6v2.2M4.9 8.5l1.6 1.6M2 15h2.2M19.8 15H22', PAPER),
  Less: exact([stroke('M2 8h12', 2)]),
  LinkBorder: exact([stroke('M1.5 1H41', 2, 'color', { strokeDasharray: [4, 4] })], {
    size: 42,
    box: [42, 2],
    color: 'BRAND',
  }),
  LocationPinOutline: lined(S.PIN + circle(12, 10.3, 3), { size: 20, line: 1.1 }),
  Logout: lined(outline('logout'), AT_20),
  Medal: gridded(
    [
      stroke(`${circle(12, 15.5, 6.5)}M8.3 10.1 4 2.5h4.5L12 9l3.5-6.5H20l-4.3 7.6`, 1.5),
      fill(move(S.STAR, { scale: 0.36, x: 7.68, y: 11.25 })),
    ],
    { box: [24, 25] },
  ),
  Megaphone: gridded([stroke(S.MEGAPHONE_HANDLE + S.MEGAPHONE, 1, 'color', { fill: 'colorFilled' })], { zoom: 1.05 }),
  MembersOutline: gridded(
    [
      stroke(`${circle(9, 7.5, 3.8)}M2.5 20.5a6.5 5.8 0 0 1 13 0zM16 4.2a3.6 3.6 0 0 1 0 6.6`, 2, 'color', SQUARE_ENDS),
      stroke('M17.5 15c2.5.8 4 2.9 4 5.5H19', 2),
    ],
    { size: 24, box: 32, color: 'GREY_3' },
  ),
  MessageOutline: lined(S.BUBBLE, { size: 24, color: 'GREY_3' }),
  Night: lined(outline('moon'), { line: 1.1 }),
  Paper: lined(
    'M20 18.5V4.5A1.5 1.5 0 0 0 18.5 3h-11A1.5 1.5 0 0 0 6 4.5v12.5M17.5 21H5a2.5 2.5 0 0 1-2.5-2.5V17H15v1.5a2.5 2.5 0 0 0 5 0M9.5 7h7M9.5 10.2h7M9.5 13.4h4',
  ),
  PaperClip: lined(outline('paperclip'), { line: 1.2, zoom: 1.1 }),
  Password: lined(
    [4.3, 12, 19.7].map((x) => `M${x} 6.5v5.6M${x - 2.4} 7.9l4.8 2.8M${x - 2.4} 10.7l4.8-2.8`).join('') +
      'M1.9 17.5h20.2',
  ),
  PhoneSecondary: lined(outline('phone-call'), { color: 'GREY_3' }),
  Plus: exact([stroke('M2 8h12M8 2v12', 2)]),
  Price: gridded([stroke(`${S.TAG}M10.3 14.3l4-4M13 17l4-4`, 1), fill(circle(7.5, 7.5, 1.5))]),
  Profile: lined(outline('users'), { size: 18, box: 24, line: 1.5 }),
  Forbidden: exact([stroke(`${circle(10, 10, 7.5)}M4.7 4.7l10.6 10.6`, 1.25)], { ...AT_20, color: 'ERROR' }),
  ProProfilePicture: exact(
    [
      stroke(
        'M-20 150C20 215 75 232 100 190c18-31-18-52-29-24-13 35 55 62 104 24 24-19 41-50 50-84-22-9-46-25-41-47 4-17 28-19 36 1 9-21 36-20 39 0 3 19-18 36-34 46',
        2,
      ),
    ],
    { size: 272, box: [272, 239] },
  ),
  Report: {
    ...exact(
      [
        stroke(
          'M3.5 2.5h13A1.5 1.5 0 0 1 18 4v9a1.5 1.5 0 0 1-1.5 1.5H9L5.5 17.5v-3h-2A1.5 1.5 0 0 1 2 13V4a1.5 1.5 0 0 1 1.5-1.5zM10 5.3v3.7',
          1,
        ),
        fill(circle(10, 11.4, 0.75)),
      ],
      { size: 50 },
    ),
    box: '1 1 18 18',
  },
  ReportSecondary: gridded([stroke('M3 21l1.2-4.5a9 9 0 1 1 3.3 3.3zM12 7.3v5.4', 1), fill(circle(12, 16, 1))]),
  RotatePicture: lined(outline('reload'), { box: 24, line: 1.5 }),
  Search: lined(outline('search'), { color: 'GREY_3', line: 1.7 }),
  Seat: lined(
    `${move(rect(-1.8, -2.4, 3.6, 4.8, 1.6), { angle: -12, x: 5.6, y: 3.9 })}M4.4 10.3a2.1 2.1 0 0 1 4.1-.9L10 15h7.5a2.3 2.3 0 0 1 0 4.6H8.3a2.5 2.5 0 0 1-2.4-2zM6.1 6.3l.3 1.4M10 19.6v2.6M16 19.6v2.6M7.5 22.2h11`,
    PAPER,
  ),
  SettingsOutline: lined(S.COG, { size: 20 }),
  ShareIOS: lined(S.SHARE_TRAY, AT_20),
  SpeakerOutline: lined(outline('speakerphone'), PAPER),
  SquareMeters: exact(
    [
      stroke(
        'M11 2h19v19H11zM11 12 21 2M11 21 30 2M20 21l10-10M4.5 2.5v18M1.5 5.5l3-3 3 3M1.5 17.5l3 3 3-3M11.5 27.5h18M14.5 24.5l-3 3 3 3M26.5 24.5l3 3-3 3',
        2,
        'color',
        PLAIN_ENDS,
      ),
    ],
    { box: 32, ...PAPER },
  ),
  StarOutline: lined(S.STAR, { size: 20, line: 1.1 }),
  Swap: exact(
    [
      stroke(
        'M4 5h5.5l2-3.1a2 2 0 0 1 1.7-.9h8.6a2 2 0 0 1 1.7.9l2 3.1H31a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3z',
        2,
      ),
      stroke(
        'M13.5 9.9a5.8 5.8 0 0 1 9.8 4.6M21 12.5l2.3 2.3 2.3-2.3M21.5 18.3a5.8 5.8 0 0 1-9.8-4.6M14 15.7l-2.3-2.3-2.3 2.3',
        1.7,
      ),
    ],
    { size: 35, box: [35, 26] },
  ),
  Tablet: exact([stroke(rect(2.75, 0.75, 10.5, 14.5, 1.25), 1.5), fill(rect(3, 12.5, 10, 2.5))]),
  Tag: lined(S.TAG + circle(7.8, 7.8, 1.4), { ...AT_20, line: 1.5 }),
  Teepee: lined('M2 21.5h20M3.5 21.5 14 2.5M20.5 21.5 10 2.5M8.5 21.5l3.5-7 3.5 7'),
  Text: exact([stroke('M.8 8.5 4 1l3.2 7.5M1.8 6.2h4.4M10 1.5h5.3M10 5h5.3M10 8.5h5.3M.7 12h14.6', 1)], {
    box: [16, 13],
  }),
  Ticket: lined(S.TICKET + rect(7.5, 9.3, 9, 5.4, 0.5), PAPER),
  Trash: lined(
    'M3.5 6h17M9 6V3.8a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1V6M5.2 6l.7 13.6a1.8 1.8 0 0 0 1.8 1.7h8.6a1.8 1.8 0 0 0 1.8-1.7L18.8 6M9 10v7.5M12 10v7.5M15 10v7.5',
    { size: 48, color: 'ERROR_DARK' },
  ),
  Trip: lined(S.PALM, { line: 0.8 }),
  WarningTriangleOutline: lined(outline('alert-triangle'), { size: 18 }),
  WavingHandOutlined: lined(move(S.WAVING_HAND + S.WAVES, { angle: -15 })),
};
