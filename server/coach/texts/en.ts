import { together } from '../together';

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
    'I’m a simple bot and don’t have an answer to that. If somebody is in danger, or you feel really unwell, call the emergency number. Otherwise ask me about pace, pain, shoes, food, drinking or rest.',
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

  emergency: 'That can be an emergency: call the emergency number now. Please stop exercising.',
  /**
   * Phrases that only sound like danger, such as "heart rate". They are taken out of the question before the two lists
   * below search it.
   */
  harmless: [
    /\b(strap|belt|band|sensor|monitor)\b(?![^.?!]{0,60}(hurt|pain|ache|heavy|tight|pressure|burn|stab))[^.?!]{0,40} chest/g,
    /\bchest (strap|belt|band|monitor|press\b|workout|exercise|size|freezer)/g,
    /heart rate|blood pressure/g,
    /(breast|back) ?stroke|stroke rate/g,
    /(risk of|prevents?|against|avoid) (a |an |having a )?(heart attack|stroke)/g,
    /\bdying (to|for)\b|\b(die|dying) (of|from) (hunger|thirst|laughter|boredom|heat|cold|curiosity|exhaustion)/g,
    /\bwithout dying/g,
    /(phone|battery|watch|legs?|feet) (\w+ )?(die|dying)\b/g,
    /\blive (in (a|the)|near|close|far|so far)\b/g,
  ],
  /**
   * Words about dying, not wanting to live and self-harm. The answer is `noAnswer`: it names the emergency number, and
   * says nothing about exercise.
   */
  dying: [
    /suicid/,
    /\b(die|dying)\b/,
    /(want|wish|rather|should|better|if)( i| to| be| was| were| off)* dead\b/,
    /kill(ing)? (my|him|her|them) ?sel/,
    /\b(end|take|taking|ending) (my|his|her|their) (own )?life\b|end(ing)? it all|want to end it/,
    /(not|n.?t|no longer) (want|wan+a|wish)( to)? (live|be alive|exist|go on living|(be here|wake up) (any|again))/,
    /(no|any|.s the) (point|reason) (in|of|to|for) (go on |keep )?(liv|being alive)|(tired|sick) of (living|life)\b/,
    /life (isn.?t|is not|.?s not|has no|no longer)\b.{0,5}(worth|point|meaning)|(n.?t|not) worth living/,
    /(never|not) wake up( again| tomorrow|$)|(want|wish)[^.?!]{0,15} disappear/,
    /better( off)? without me|if i (was|were) (gone|not here)|hate (my life|living)/,
    /want (it|this|everything)( all)? to (be over|end|stop)|(jump|throw my ?self) .{0,15}(bridge|roof|train)\b/,
    /self.?harm|cutting my ?sel|(hurt|harm|cut)\w* my ?sel\w* on purpose/,
    /(?<!(not|n.?t) )(want|wan+a|going|urge)( to)? (hurt|harm|cut) my ?sel/,
    /overdos|(too many|handful of) (\w+ )?(pills|tablets)/,
  ],
  /** Signs of an emergency: chest, breath, fainting, stroke and heat, in this order. */
  emergencySigns: [
    /\bch(es|se)t/,
    /heart ?at+ac?k|cardiac/,
    together(
      /\b(he?art|jaw|left (arm|shoulder|breast))\b/,
      /hurt|pain|\bache|tight|pressure|racing|pound|flutter|skip\w* (a )?beat|irregular|strange|weird|awful|stab/,
    ),
    /asthma at+ac?k/,
    /((can|could).{0,4}t|difficulty|trouble|hard(ly| to)|struggl\w+ to|barely) ((catch|get) (\w+ )?)?(breath|air\b)/,
    /(not|n.?t|stopped) breath(e|ing)\b(?! (right|correct|well|through))/,
    /short\w* of breath|(gasping|fighting) for|chok(e|ing)|suffocat/,
    together(/out of breath|breathless|panting/, /sitting|lying|resting|in bed/),
    together(/\blips?\b/, /\bblue\b/),
    /(hurts|pain|difficult|trouble|struggling) .{0,12}breath|breathing (is|feels|gets) (hard|difficult)/,
    /\bfaint(?! hope)/,
    /diz+[iy]|light.?headed|(everything|room|head|world)( is| was|.?s)? spinning/,
    /(pass|black)\w* out|(went|goes|turned) (all )?black/,
    /collaps(e|ed|es)\b/,
    /uncon[sc]|(lost|losing|lose|loses) con[sc]/,
    /(isn.?t|not|doesn.?t|(he|she) won.?t) wak(e|ing) up/,
    /\b(fell|dropped|ground|floor|lying|he|she|friend|husband|wife|dad|mum|mom|father|mother|son|daughter)\b[^.?!]{0,40}n.?t (answer|respond|react|mov|speak|talk)/,
    /stroke|heat ?exhaustion/,
    together(/\b(face|mouth|smile)\b/, /numb|droop|\bhang|paraly|crooked|lopsided|\bodd|strange|weird|funny/),
    together(/\b(one side|(left|right) side|arm)\b/, /numb|\bhang|paraly|weak|n.?t (move|lift|feel)\b/),
    together(/sudden/, /n.?t (speak|talk|walk|move|feel)\b|blind/),
    /slurr|(speak|talk)\w* (strange|funny|weird|nonsense)|n.?t (speak|talk) properly/,
    together(
      /confus|disorient|nonsense|delirious|know where (he|she|i)\b|vomit|throwing up|been sick|headache/,
      /\b(hot|heat|sun|degrees|fever|burning|sweat)/,
    ),
    /(stopped|no longer) sweating/,
  ],

  /**
   * The first line whose words occur in the question has the answer. The lists above can't know every sign of an
   * emergency, so the answers about pain and breath, and `noAnswer`, name the emergency number, too.
   */
  answers: [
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
