/**
 * Supplies the pool of quotes from which the Zen controller draws one per visit. The helper by
 * turns an author and one or more texts into records, and the spreads join these small arrays into
 * one flat list. The controller picks by a random index into that list, so each record has the
 * same chance, and an author with three texts comes up three times as often as an author with one.
 * The list has to keep at least one entry, because an index into an empty array yields undefined
 * and Quote reads fields from the record it is given.
 */
export interface QuoteRecord {
  /**
   * A literal type with a single permitted value. A second genre needs a wider union here and a
   * way to pass it through by, which writes this value into each record it builds.
   */
  GENRE: 'motivational';
  /**
   * The bare text, without surrounding quotation marks, since Quote renders it exactly as it
   * stands and sets it apart with italics. Quotation marks inside the string are therefore part of
   * the quote and appear on screen, as in the Emily Dickinson line that begins with "Hope".
   */
  QUOTE: string;
  /**
   * The name without a leading hyphen, because Quote adds one: 'Homer' is displayed as "-Homer". A
   * hyphen stored here would show up twice. The name is repeated in each record of the same
   * author, so a record can be displayed without looking anything up.
   */
  AUTHOR: string;
}

/**
 * Builds one record per text, in the order given, all with the same author. For example,
 * by('Seneca', a, b) returns two records, and a call with no texts returns an empty array, which
 * adds nothing when spread. The author must come first: all parameters are strings, so the type
 * checker cannot notice a forgotten author, and the first text would then silently become the
 * author of the rest. The parameter names are upper case so that the object shorthand produces the
 * field names of QuoteRecord. The declared return type keeps 'motivational' a literal instead of
 * widening it to string, which the interface would reject.
 */
const by = (AUTHOR: string, ...texts: string[]): QuoteRecord[] =>
  texts.map(QUOTE => ({GENRE: 'motivational', QUOTE, AUTHOR}));

/** The quotes that are shown after the breathing exercise. */
export const quotes: readonly QuoteRecord[] = [
  ...by('Homer', 'Endure, my heart; a worse thing even than this didst thou once endure.'),
  ...by('Hesiod', 'If you add only a little to a little and do this often, soon that little will become great.'),
  ...by('Lao Tzu', 'A journey of a thousand miles begins with a single step.'),
  ...by('Confucius', 'When you have faults, do not fear to abandon them.'),
  ...by('Heraclitus', 'If you do not expect the unexpected, you will not find it.'),
  ...by('Socrates', 'The unexamined life is not worth living.'),
  ...by('Plato', 'The beginning is the most important part of any work.'),
  ...by('Aristotle', 'The things we have to learn before we can do them, we learn by doing them.'),
  ...by('Publilius Syrus', 'No one knows what he can do till he tries.'),
  ...by('Virgil', 'They can because they think they can.'),
  ...by('Horace', 'Begin, be bold, and venture to be wise.'),
  ...by(
    'Hillel',
    'If I am not for myself, who will be for me? If I am only for myself, what am I? And if not now, when?',
  ),
  ...by('Ovid', 'Dripping water hollows out stone.'),
  ...by(
    'Seneca',
    'It is not because things are difficult that we do not dare; it is because we do not dare that they are difficult.',
    'While we are postponing, life speeds by.',
  ),
  ...by(
    'Plutarch',
    'The mind does not require filling like a bottle, but rather, like wood, it only requires kindling.',
  ),
  ...by(
    'Epictetus',
    'First say to yourself what you would be; and then do what you have to do.',
    'Men are disturbed not by the things which happen, but by the opinions about the things.',
  ),
  ...by(
    'Marcus Aurelius',
    'Very little indeed is necessary for living a happy life.',
    'If a thing is difficult to be accomplished by thyself, do not think that it is impossible for man.',
  ),
  ...by('Boethius', 'Nothing is wretched, but thinking makes it so.'),
  ...by('Dante Alighieri', 'If thou thy star do follow, thou canst not fail thee of a glorious port.'),
  ...by('Geoffrey Chaucer', 'The life so short, the craft so long to learn.'),
  ...by('Julian of Norwich', 'All shall be well, and all shall be well, and all manner of thing shall be well.'),
  ...by(
    'Thomas à Kempis',
    'First keep thyself in peace, and then shalt thou be able to be a peacemaker towards others.',
  ),
  ...by(
    'Leonardo da Vinci',
    'Iron rusts from disuse; stagnant water loses its purity and in cold weather becomes frozen; even so does inaction sap the vigor of the mind.',
  ),
  ...by('Teresa of Ávila', 'Let nothing disturb thee, nothing affright thee; all things are passing.'),
  ...by('Michel de Montaigne', 'The greatest thing in the world is to know how to belong to oneself.'),
  ...by('Miguel de Cervantes', 'Diligence is the mother of good fortune.'),
  ...by('Francis Bacon', 'A wise man will make more opportunities than he finds.'),
  ...by(
    'William Shakespeare',
    'Our doubts are traitors, and make us lose the good we oft might win, by fearing to attempt.',
    "Things won are done; joy's soul lies in the doing.",
  ),
  ...by(
    'John Donne',
    'No man is an island, entire of itself; every man is a piece of the continent, a part of the main.',
  ),
  ...by('Robert Herrick', "Attempt the end, and never stand to doubt; nothing's so hard, but search will find it out."),
  ...by(
    'John Milton',
    'The mind is its own place, and in itself can make a Heaven of Hell, a Hell of Heaven.',
    'They also serve who only stand and wait.',
  ),
  ...by('Anne Bradstreet', 'If we had no winter, the spring would not be so pleasant.'),
  ...by('Jean de La Fontaine', 'Patience and time do more than strength or passion.'),
  ...by('Blaise Pascal', 'The heart has its reasons, which reason does not know.'),
  ...by('Baruch Spinoza', 'All things excellent are as difficult as they are rare.'),
  ...by('Isaac Newton', 'If I have seen further, it is by standing on the shoulders of giants.'),
  ...by('Jonathan Swift', 'May you live all the days of your life.'),
  ...by('Alexander Pope', 'Hope springs eternal in the human breast.', 'To err is human, to forgive, divine.'),
  ...by('Voltaire', 'We must cultivate our garden.'),
  ...by(
    'Benjamin Franklin',
    'Little strokes fell great oaks.',
    'Well done is better than well said.',
    'He that can have patience can have what he will.',
  ),
  ...by('Samuel Johnson', 'Great works are performed, not by strength, but perseverance.'),
  ...by('Immanuel Kant', 'Have the courage to use your own understanding.'),
  ...by('Oliver Goldsmith', 'Our greatest glory is, not in never falling, but in rising every time we fall.'),
  ...by('Edmund Burke', 'Our patience will achieve more than our force.'),
  ...by('Johann Wolfgang von Goethe', 'He only earns his freedom and existence, who daily conquers them anew.'),
  ...by(
    'William Blake',
    'What is now proved was once only imagined.',
    'No bird soars too high, if he soars with his own wings.',
    'Great things are done when men and mountains meet.',
  ),
  ...by(
    'Mary Wollstonecraft',
    'Strengthen the female mind by enlarging it, and there will be an end to blind obedience.',
  ),
  ...by('William Wordsworth', 'Come forth into the light of things, let Nature be your teacher.'),
  ...by('Jane Austen', 'Think only of the past as its remembrance gives you pleasure.'),
  ...by('Washington Irving', 'Little minds are tamed and subdued by misfortune, but great minds rise above it.'),
  ...by('Percy Bysshe Shelley', 'If Winter comes, can Spring be far behind?'),
  ...by(
    'John Keats',
    'A thing of beauty is a joy for ever: its loveliness increases; it will never pass into nothingness.',
  ),
  ...by('Mary Shelley', 'Nothing contributes so much to tranquillize the mind as a steady purpose.'),
  ...by('Alexandre Dumas', 'All human wisdom is summed up in these two words: Wait and hope.'),
  ...by('Victor Hugo', 'Have courage for the great sorrows of life and patience for the small ones.'),
  ...by(
    'Ralph Waldo Emerson',
    'Nothing great was ever achieved without enthusiasm.',
    'The only way to have a friend is to be one.',
    'Nothing can bring you peace but yourself.',
  ),
  ...by(
    'Henry Wadsworth Longfellow',
    'Let us, then, be up and doing, with a heart for any fate.',
    'The heights by great men reached and kept were not attained by sudden flight, but they, while their companions slept, were toiling upward in the night.',
  ),
  ...by(
    'Edgar Allan Poe',
    'They who dream by day are cognizant of many things which escape those who dream only by night.',
  ),
  ...by(
    'Abraham Lincoln',
    'Let us have faith that right makes might, and in that faith, let us, to the end, dare to do our duty as we understand it.',
  ),
  ...by('Charles Darwin', 'A man who dares to waste one hour of time has not discovered the value of life.'),
  ...by('Alfred Tennyson', 'To strive, to seek, to find, and not to yield.'),
  ...by(
    'Harriet Beecher Stowe',
    'The longest way must have its close - the gloomiest night will wear on to a morning.',
  ),
  ...by(
    'William Makepeace Thackeray',
    'The world is a looking-glass, and gives back to every man the reflection of his own face.',
  ),
  ...by('Charles Dickens', 'No one is useless in this world who lightens the burden of it for any one else.'),
  ...by('Robert Browning', "Ah, but a man's reach should exceed his grasp, or what's a heaven for?"),
  ...by(
    'Elizabeth Cady Stanton',
    'Nothing strengthens the judgment and quickens the conscience like individual responsibility.',
  ),
  ...by('Charlotte Brontë', 'I am no bird; and no net ensnares me: I am a free human being with an independent will.'),
  ...by(
    'Henry David Thoreau',
    'Our life is frittered away by detail. Simplify, simplify.',
    'If one advances confidently in the direction of his dreams, and endeavors to live the life which he has imagined, he will meet with a success unexpected in common hours.',
  ),
  ...by('Frederick Douglass', 'If there is no struggle, there is no progress.'),
  ...by('George Eliot', 'What do we live for, if it is not to make life less difficult to each other?'),
  ...by('Herman Melville', 'It is not down in any map; true places never are.'),
  ...by('Walt Whitman', 'I exist as I am, that is enough.', 'I am large, I contain multitudes.'),
  ...by('Susan B. Anthony', 'Failure is impossible.'),
  ...by('Louis Pasteur', 'In the fields of observation, chance favors only the prepared mind.'),
  ...by('Leo Tolstoy', 'There is nothing stronger than those two: patience and time, they will do it all.'),
  ...by(
    'Emily Dickinson',
    'Forever is composed of nows.',
    '"Hope" is the thing with feathers that perches in the soul.',
  ),
  ...by('Lewis Carroll', 'Begin at the beginning, and go on till you come to the end: then stop.'),
  ...by('Louisa May Alcott', "I'm not afraid of storms, for I'm learning how to sail my ship."),
  ...by('William Morris', 'Have nothing in your houses that you do not know to be useful, or believe to be beautiful.'),
  ...by('Mark Twain', 'Courage is resistance to fear, mastery of fear - not absence of fear.'),
  ...by(
    'John Muir',
    "Climb the mountains and get their good tidings. Nature's peace will flow into you as sunshine flows into trees.",
  ),
  ...by(
    'William James',
    'Be not afraid of life. Believe that life is worth living, and your belief will help create the fact.',
  ),
  ...by('Henry James', "Live all you can; it's a mistake not to."),
  ...by('Friedrich Nietzsche', 'One must still have chaos in one, to give birth to a dancing star.'),
  ...by('William Ernest Henley', 'I am the master of my fate: I am the captain of my soul.'),
  ...by('Sarah Orne Jewett', "'Tain't worth while to wear a day all out before it comes."),
  ...by('Frances Hodgson Burnett', 'Where you tend a rose, my lad, a thistle cannot grow.'),
  ...by(
    'Robert Louis Stevenson',
    'To travel hopefully is a better thing than to arrive, and the true success is to labour.',
  ),
  ...by(
    'Kate Chopin',
    'The bird that would soar above the level plain of tradition and prejudice must have strong wings.',
  ),
  ...by('Oscar Wilde', 'We are all in the gutter, but some of us are looking at the stars.'),
  ...by(
    'Booker T. Washington',
    'Success is to be measured not so much by the position that one has reached in life as by the obstacles which he has overcome while trying to succeed.',
  ),
  ...by('L. Frank Baum', 'The true courage is in facing danger when you are afraid.'),
  ...by(
    'Theodore Roosevelt',
    'Far better it is to dare mighty things, to win glorious triumphs, even though checkered by failure, than to take rank with those poor spirits who neither enjoy much nor suffer much, because they live in the gray twilight that knows not victory nor defeat.',
  ),
  ...by('Jerome K. Jerome', 'Let your boat of life be light, packed with only what you need.'),
  ...by('Okakura Kakuzo', 'The art of life lies in a constant readjustment to our surroundings.'),
];
