/*
 * Draws each scene as a string of SVG elements, which `frame` in paint.ts wraps and crops. Later
 * elements cover earlier ones, so a background has to come before what stands on it. `paint`
 * passes in random numbers that depend on the public id. They are used up in the order of the
 * calls, so adding, removing or moving a call changes the images of existing ids.
 */
import {between, couple, disc, HEIGHT, hills, type Random, sky, times, WIDTH} from './shapes';

/** The scenes of the generated images. An image shows the scene whose name is part of its public id. */
export const scenes: Record<string, (random: Random) => string> = {
  // If a public id contains several of these names, the first key in this object wins:
  // "lake-people" shows the lake.
  vineyard: random => {
    const lights = times(13, index => {
      // The lamps hang along the string drawn below. Both are at 190 at the ends and at 260 in the
      // middle: 190 + 70 here, and (190 + 2 × 330 + 190) / 4 for the curve. A change to one needs
      // the same change to the other.
      const y = 190 + Math.sin((index / 12) * Math.PI) * 70;
      return disc(index * 100, y, 26, '#ffd88a', 0.25) + disc(index * 100, y, 8, '#ffe9b8');
    });
    // The rows fan out from one point at the horizon, 600 640, to x from -600 to 1800 at the
    // bottom. Those that leave the canvas are cut off.
    const rows = times(
      11,
      index => `<path d="M600 640L${index * 240 - 600} 800" stroke="#2c2030" stroke-width="10" opacity=".6"/>`,
    );
    return [
      sky('#4a3a63', '#a4627c', '#e59a6c', '#f3bb7a'),
      disc(between(random, 700, 900), 420, 190, '#ffdf9e', 0.35),
      disc(820, 440, 70, '#ffe8b5'),
      hills(random, 480, 40, '#7a4a62'),
      hills(random, 560, 30, '#54384f'),
      hills(random, 660, 14, '#382a3d'),
      rows,
      `<path d="M0 190Q600 330 1200 190" stroke="#3b2c40" stroke-width="4" fill="none"/>`,
      lights,
      couple(260, 690, 170, '#1d1626'),
    ].join('');
  },

  lake: random => {
    const ripples = times(14, index => {
      // A ripple starts at 900 at most and is up to 260 long, so it ends by 1160, within the
      // picture.
      const x = between(random, 40, 900);
      return `<path d="M${x} ${530 + index * 18}h${between(random, 80, 260)}" stroke="#fff" stroke-width="5" opacity=".35" stroke-linecap="round"/>`;
    });
    return [
      sky('#dfeaf0', '#e9efe9', '#f3e7d3'),
      `<path fill="#8fabc6" d="M0 510L250 250 420 430 640 160 860 420 1000 300 1200 500Z"/>`,
      `<path fill="#fff" opacity=".75" d="M640 160L560 258l50-14 34 30 40-34 44 18z"/>`,
      hills(random, 500, 16, '#5b7f8f'),
      `<rect y="510" width="${WIDTH}" height="${HEIGHT - 510}" fill="#a9cbd3"/>`,
      ripples,
      `<path fill="#6d5b4e" d="M640 720h560v24H640z"/>`,
      couple(820, 722, 220, '#22313c'),
    ].join('');
  },

  roses: random => {
    const leaves = times(60, () => {
      // The bounds are the first and last index of the list. A color that is added is reached only
      // if the upper bound grows too.
      const fill = ['#a9c3ab', '#86a98d', '#c4d6c3', '#6f9579'][between(random, 0, 3)];
      // The position is kept because it is used twice: the leaf turns around its own center, and
      // new random numbers would move it away.
      const [x, y] = [between(random, 0, WIDTH), between(random, 0, HEIGHT)];
      return `<ellipse cx="${x}" cy="${y}" rx="120" ry="46" fill="${fill}" opacity=".55" transform="rotate(${between(random, 0, 180)} ${x} ${y})"/>`;
    });
    // Seven overlapping petals form a ring, and smaller discs cover its middle. For a size of 100,
    // the petals have a radius of 60 and sit 45 from the center, so the rose reaches 105, slightly
    // more than its size.
    const rose = (x: number, y: number, size: number, [outer, middle, inner]: string[]) =>
      times(7, index => {
        const angle = (index / 7) * Math.PI * 2;
        return disc(
          Math.round(x + Math.cos(angle) * size * 0.45),
          Math.round(y + Math.sin(angle) * size * 0.45),
          size * 0.6,
          outer,
          0.9,
        );
      }) +
      disc(x, y, size * 0.66, middle) +
      disc(x + size * 0.1, y - size * 0.06, size * 0.4, inner) +
      disc(x + size * 0.04, y, size * 0.18, outer);
    const [pink, cream] = [
      ['#e59a97', '#d97c7c', '#c96469'],
      ['#fbe6da', '#f6d2c3', '#efb8a8'],
    ];
    return [
      sky('#dfe9dd', '#c5d6c6'),
      leaves,
      rose(430, 380, 130, cream),
      rose(700, 330, 140, pink),
      rose(850, 500, 110, cream),
      rose(570, 540, 150, pink),
      rose(350, 590, 100, cream),
      rose(740, 640, 100, cream),
    ].join('');
  },

  lanterns: random =>
    [
      sky('#1a1d3d', '#33275a', '#4b2c5e'),
      times(46, () => {
        // The color is drawn before the position, the size and the opacity, which lies between
        // 0.15 and 0.65.
        const fill = ['#ffc46b', '#ff9f80', '#8aa5ff', '#ffe3a3', '#c58bff'][between(random, 0, 4)];
        return disc(
          between(random, 0, WIDTH),
          between(random, 0, 560),
          between(random, 18, 62),
          fill,
          0.15 + random() * 0.5,
        );
      }),
      hills(random, 740, 8, '#120f26'),
      couple(600, 760, 380, '#0d0b1c'),
    ].join(''),

  // The nine waves lie between 488 and 624 (488 + 8 × 17), inside the sea, which spans 470 to 650.
  // The foam and the sand are drawn after the sea and cover its lower edge.
  beach: random =>
    [
      sky('#f6a58c', '#f9c9a3', '#fbe3c6'),
      disc(between(random, 300, 420), 430, 90, '#fff1d6'),
      `<rect y="470" width="${WIDTH}" height="180" fill="#7fb3bd"/>`,
      times(
        9,
        index =>
          `<path d="M${between(random, 0, 700)} ${488 + index * 17}h${between(random, 100, 400)}" stroke="#fff" stroke-width="5" opacity=".4" stroke-linecap="round"/>`,
      ),
      `<path fill="#fff" d="M0 640q150-30 300 0t300 0 300 0 300 0v40H0z" opacity=".8"/>`,
      `<path fill="#ecd2ab" d="M0 652q150-26 300 0t300 0 300 0 300 0v${HEIGHT}H0z"/>`,
      `<path d="M720 720V470M980 720V470" stroke="#8a6a4f" stroke-width="12"/><path d="M700 470q150-60 300 0l-8 60q-30-40-66-30-40 14-76-10-50-20-78 0-40 20-64 46z" fill="#fff" opacity=".9"/>`,
      couple(850, 726, 210, '#4a3440'),
    ].join(''),

  table: random =>
    [
      sky('#efe6da', '#e2d3c0'),
      times(7, index => disc(90 + index * 170, 150, 120, '#fff7e6', 0.5)),
      `<path fill="#f9f5ee" d="M0 470h1200v330H0z"/><path fill="#e6dccd" d="M0 470h1200v16H0z"/>`,
      times(5, index => {
        // Five places, 240 apart, have their centers from 120 to 1080, which leaves the same
        // margin on both sides. The glass is placed relative to the plate and moves with it.
        const x = 120 + index * 240;
        return `<ellipse cx="${x}" cy="640" rx="92" ry="30" fill="#d8cbb8"/><ellipse cx="${x}" cy="634" rx="80" ry="24" fill="#fff"/><path d="M${x + 96} 590v-70q-24-8-22-60h44q2 52-22 60v70z" fill="#c9dde3" opacity=".8"/>`;
      }),
      times(22, () =>
        disc(
          between(random, 420, 780),
          between(random, 360, 500),
          between(random, 26, 50),
          ['#7e9f83', '#a9c3ab', '#f1cfc1', '#e8a798'][between(random, 0, 3)],
        ),
      ),
    ].join(''),

  // This scene and the icon aren't among the general ones in paint.ts, so they appear only for ids
  // that contain their names.
  people: random => {
    const skin = ['#f2c9a8', '#d9a27c', '#a8704c', '#7b4b32'][between(random, 0, 3)];
    const hair = ['#3a2a24', '#6d4530', '#b0723f', '#1f1b24'][between(random, 0, 3)];
    // One random number picks the pair, so a shirt always comes with the background chosen for it.
    const [ground, shirt] = [
      ['#dfe6f5', '#5e6fae'],
      ['#f3e3d7', '#b9654f'],
      ['#dcebe2', '#2f6f62'],
      ['#efe3f2', '#7a4f8c'],
    ][between(random, 0, 3)];
    // The hair is drawn in two parts: this one before the neck and face, which cover its middle,
    // and the fringe after the face. Both use the same color.
    const isLong = random() > 0.5;
    return [
      `<rect width="${WIDTH}" height="${HEIGHT}" fill="${ground}"/>`,
      isLong ? `<path fill="${hair}" d="M430 330q0-190 170-190t170 190v250H430z"/>` : disc(600, 300, 165, hair),
      `<path fill="${skin}" d="M545 400h110v130H545z"/><path fill="${shirt}" d="M300 800q0-270 240-290 60 50 120 0 240 20 240 290z"/>`,
      `<ellipse cx="600" cy="340" rx="122" ry="145" fill="${skin}"/>`,
      `<path fill="${hair}" d="M474 330q10-150 130-150t124 150q-40-80-120-92-70 70-134 92z"/>`,
      `<path d="M560 410q40 34 80 0" stroke="#fff" stroke-width="12" fill="none" stroke-linecap="round"/>`,
      disc(552, 345, 9, '#2b2230') + disc(648, 345, 9, '#2b2230'),
    ].join('');
  },

  icon: random => {
    // The leaf's vein is drawn in the ground color too, so it looks cut out of the leaf.
    const [ground, leaf] = [
      ['#2f6f62', '#d9efe6'],
      ['#1f4e79', '#dbe9f7'],
      ['#7a4f8c', '#f0e2f5'],
    ][between(random, 0, 2)];
    return `<rect width="${WIDTH}" height="${HEIGHT}" fill="${ground}"/><path fill="${leaf}" d="M440 620Q400 300 780 170 840 520 500 560L450 680l-30-8z"/><path d="M470 600Q560 400 720 250" stroke="${ground}" stroke-width="14" fill="none"/>`;
  },
};
