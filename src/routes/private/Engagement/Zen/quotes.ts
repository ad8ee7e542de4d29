export interface QuoteRecord {
  QUOTE: string;
  AUTHOR: string;
}

const by = (AUTHOR: string, ...texts: string[]) => texts.map(QUOTE => ({QUOTE, AUTHOR}));

/** For the end of a minute of calm. */
export const quotes: readonly QuoteRecord[] = [
  ...by(
    'Seneca',
    'It is not because things are difficult that we do not dare; it is because we do not dare that they are difficult.',
    'While we are postponing, life speeds by.',
  ),
  ...by('Epictetus', 'First say to yourself what you would be; and then do what you have to do.'),
  ...by('Lao Tzu', 'A journey of a thousand miles begins with a single step.'),
  ...by('Aristotle', 'The things we have to learn before we can do them, we learn by doing them.'),
  ...by('Virgil', 'They can because they think they can.'),
  ...by('Ovid', 'Dripping water hollows out stone.'),
  ...by('Horace', 'Begin, be bold, and venture to be wise.'),
  ...by('Julian of Norwich', 'All shall be well, and all shall be well, and all manner of thing shall be well.'),
  ...by(
    'William Shakespeare',
    'Our doubts are traitors, and make us lose the good we oft might win, by fearing to attempt.',
    "Things won are done; joy's soul lies in the doing.",
  ),
  ...by('Michel de Montaigne', 'The greatest thing in the world is to know how to belong to oneself.'),
  ...by('Baruch Spinoza', 'All things excellent are as difficult as they are rare.'),
  ...by('Anne Bradstreet', 'If we had no winter, the spring would not be so pleasant.'),
  ...by('Samuel Johnson', 'Great works are performed, not by strength, but perseverance.'),
  ...by(
    'Benjamin Franklin',
    'Little strokes fell great oaks.',
    'Well done is better than well said.',
    'He that can have patience can have what he will.',
  ),
  ...by(
    'William Blake',
    'What is now proved was once only imagined.',
    'No bird soars too high, if he soars with his own wings.',
    'Great things are done when men and mountains meet.',
  ),
  ...by('William Wordsworth', 'Come forth into the light of things, let Nature be your teacher.'),
  ...by('Percy Bysshe Shelley', 'If Winter comes, can Spring be far behind?'),
  ...by(
    'John Keats',
    'A thing of beauty is a joy for ever: its loveliness increases; it will never pass into nothingness.',
  ),
  ...by('Ralph Waldo Emerson', 'Nothing great was ever achieved without enthusiasm.'),
  ...by(
    'Henry David Thoreau',
    'Our life is frittered away by detail. Simplify, simplify.',
    'If one advances confidently in the direction of his dreams, and endeavors to live the life which he has imagined, he will meet with a success unexpected in common hours.',
  ),
  ...by('Charlotte Brontë', 'I am no bird; and no net ensnares me: I am a free human being with an independent will.'),
  ...by('George Eliot', 'What do we live for, if it is not to make life less difficult to each other?'),
  ...by('Louisa May Alcott', "I'm not afraid of storms, for I'm learning how to sail my ship."),
  ...by('Frederick Douglass', 'If there is no struggle, there is no progress.'),
  ...by('Alfred Tennyson', 'To strive, to seek, to find, and not to yield.'),
  ...by('Robert Browning', "Ah, but a man's reach should exceed his grasp, or what's a heaven for?"),
  ...by(
    'Henry Wadsworth Longfellow',
    'Let us, then, be up and doing, with a heart for any fate.',
    'The heights by great men reached and kept were not attained by sudden flight, but they, while their companions slept, were toiling upward in the night.',
  ),
  ...by('Walt Whitman', 'I exist as I am, that is enough.'),
  ...by(
    'Emily Dickinson',
    'Forever is composed of nows.',
    '“Hope” is the thing with feathers that perches in the soul.',
  ),
  ...by(
    'Charles Dickens',
    'Have a heart that never hardens, and a temper that never tires, and a touch that never hurts.',
  ),
  ...by(
    'Robert Louis Stevenson',
    'To travel hopefully is a better thing than to arrive, and the true success is to labour.',
  ),
  ...by('Oscar Wilde', 'We are all in the gutter, but some of us are looking at the stars.'),
  ...by(
    'Booker T. Washington',
    'Success is to be measured not so much by the position that one has reached in life as by the obstacles which he has overcome while trying to succeed.',
  ),
  ...by('Khalil Gibran', 'Work is love made visible.'),
];
