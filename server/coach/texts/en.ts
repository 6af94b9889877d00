/**
 * What the chat's coach says, and the words that it knows. The words are in small letters without accents, because
 * `toPlainWords` changes each question in that way first.
 */
export const en = {
  greeting:
    'Hi! I’m Tarvo’s chat bot.\nI know a few answers about pace, pain, shoes, food, drinking and rest.',
  firstRunOffer: 'I can also schedule your first run. Just write something like “tomorrow at 18:00”.',
  hasScheduled: 'Done! Your first run is scheduled.',
  hasRunAlready: 'You’ve done your first run. The next ones are in your plan.',
  isPast: 'That time has passed already. When would you like to run?',
  noAnswer:
    'If somebody is in danger, or you feel really unwell, call the emergency number.\nI’m a simple bot, and only know a little about pace, pain, shoes, food, drinking and rest.',
  ifUnwell: 'If you feel really unwell, call the emergency number.',
  tooLong: 'That’s more than I can read. Could you ask me in a few sentences?',

  /** The next days, beginning with today. */
  nextDays: ['today', 'tomorrow'],
  weekdays: ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'],
  /** Stands before or after a weekday: "next Monday". */
  next: 'next',
  /** Stands between the day and the hour: "tomorrow at 18:00". */
  at: 'at',
  /** Somebody who writes one of these words beside a moment doesn't want to run then: "I can't on Friday at 18:00". */
  not: "(?<!why )not|cannot|(?:can|don|won)'?t(?! wait)|impossible",

  /** Whoever writes one of these words may be in danger, and reads `noAnswer` instead of advice. */
  danger:
    /\b(chest|heart|arm\b|throat|breathe|faint|dizzy|(pass|black)ed out|collaps|(heat)?stroke|allergic|suicid|(want|going) to hurt myself|kill|dead\b|die\b|dying|live\b|(?<!a )living\b(?!.room)|life\b|bridge|pills|tablets|insulin)|n.?t breath/,
  /** The first line whose words occur in the question has the advice, so illness stands above all. `ifUnwell` follows. */
  answers: [
    [
      /(?<!hay |the running )fever|\bflu\b(?! (shot|jab))|influenza|covid|(have|got|caught|with) a (\w+ )?(cold|temperature)\b(?! (drink|shower|water))|\bsick\b(?! of)|(m|feel(ing)?|been) ill\b|pregnan|diabet|anorexi|bulimi/,
      'With a fever, the flu or a cold, rest until you’ve felt well again for a few days.\nIf you’re pregnant or have a chronic illness, ask your doctor how much running is good for you.',
    ],
    [
      /pain|hurt|injur|\bsore|ache\b|\bknees?\b|\bshins?\b/,
      'Dull soreness on both sides is normal and fades within a few days.\nPain in one spot is not: stop running, rest for a few days and see a doctor if it doesn’t get better.',
    ],
    [
      /breath|stitch|\bpace|\bslow|\bfast/,
      'Run so slowly that you could chat all the way. If you run out of breath or get a stitch, walk until it’s gone.',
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
      /lazy|motivat|don.?t (want to run|feel like)/,
      'If you feel well, put on your shoes and go for ten minutes. If you still don’t feel like it then, walk home. That counts, too.',
    ],
  ] as [words: RegExp, advice: string][],
  courtesies: [
    [/^thank/, 'You’re welcome. Enjoy your run!'],
    [/^(hi|hello|hey)\W*$/, 'Hello! What would you like to know?'],
  ] as [words: RegExp, reply: string][],
};
