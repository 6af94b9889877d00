/** What the coach says, and the words it knows: small letters without accents. */
export const en = {
  greeting:
    'Hi! I’m Tarvo’s chat bot.\nI know a few answers about pace, pain, shoes, food, drinking and rest.',
  firstRunOffer: 'I can also schedule your first run. Just write something like “tomorrow at 18:00”.',
  hasScheduled: 'Done! Your first run is scheduled.',
  hasRunAlready: 'You’ve done your first run. The next ones are in your plan.',
  isPast: 'That time has passed already. When would you like to run?',
  noAnswer:
    'I’m a simple bot and don’t have an answer to that. Ask me about pace, pain, shoes, food, drinking or rest. If you feel really unwell, call the emergency number.',
  tooLong: 'That’s more than I can read. Could you ask me in a few sentences?',

  /** From today on. */
  nextDays: ['today', 'tomorrow'],
  weekdays: ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'],
  /** Between the day and the hour. */
  at: 'at',
  /** Who says so of a moment doesn't want to run then. */
  not: "(?<!why )not|cannot|(?:can|don|won)'?t(?! wait)|impossible",

  /**
   * The first line whose words occur in the question answers it. `^(?=.*heart).*hurt` finds the two in any order.
   * No pattern knows every sign of an emergency: the answers about pain and breath, and `noAnswer`, end with the
   * emergency number for those that it misses.
   */
  answers: [
    [
      /^(?=.*(chest|heart|jaw|left arm)(?! (strap|rate))).*(hurt|pain|tight|pressure|attack|racing)|asthma attack|faint|dizz|collaps|(pass|black)\w* out|consciousness|((can|could).{0,4}t|difficulty|trouble|hard(ly| to)) ((catch|get) (\w+ )?)?(breath|air\b)|short\w* of breath|hurts .{0,12}breathe/,
      'Please stop exercising. Chest pain, fainting or breathlessness that doesn’t ease when you rest is an emergency: call the emergency number now.',
    ],
    [
      /pain|hurt|injur|\bsore|ache\b|\bknees?\b|\bshins?\b/,
      'Dull soreness on both sides is normal and fades within a few days.\nA sharp pain in one spot is not: stop running, rest for a few days and see a doctor if it doesn’t get better.\nPain in your chest is an emergency: call the emergency number.',
    ],
    [
      /breath|stitch|\bpace|\bslow|\bfast/,
      'Run so slowly that you could chat all the way. If you run out of breath or get a stitch, walk until it’s gone. If it doesn’t ease when you rest, call the emergency number.',
    ],
    [
      /\bshoes?\b/,
      'Choose the pair that feels comfortable from the first step, with a thumb’s width in front of your toes.',
    ],
    [
      /\bdrink|\bwater|thirst/,
      'Drink when you’re thirsty. On runs of less than an hour you usually need nothing on the way.',
    ],
    [
      /\beat|\bfood|breakfast|hungry/,
      'Two or three hours before a run a normal meal is fine. If you’re hungry just before it, a banana will do.',
    ],
    [
      /warm.?up|stretch|cool.?down/,
      'Start with five minutes of walking. Stretch after the run, gently and without bouncing.',
    ],
    [
      /\btired|\brest\b|sleep|every day/,
      'Your body gets stronger while it rests. Take a day off between runs, and another one when your legs stay heavy.',
    ],
    [
      /lazy|motivat|don.?t (want|feel like)/,
      'Put on your shoes and go for ten minutes. If you still don’t feel like it then, walk home. That counts, too.',
    ],
    [/^thank/, 'You’re welcome. Enjoy your run!'],
    [/^(hi|hello|hey)\W*$/, 'Hello! What would you like to know?'],
  ] as [words: RegExp, answer: string][],
};
