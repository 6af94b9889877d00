import type { en } from './en';

export const fr: typeof en = {
  1: {
    title: 'Vos premières semaines de course',
    excerpt: 'Courez un peu, marchez un peu, et recommencez après-demain.',
    content: `<p>Le cœur et les poumons progressent en quelques semaines. Les tendons et les os ont besoin de mois : le meilleur plan pour débuter semble donc presque trop facile.</p>
<ul>
<li><strong>Alternez course et marche.</strong> Courez une minute, marchez-en deux, et recommencez.</li>
<li><strong>Reposez-vous entre les courses.</strong> Deux ou trois par semaine suffisent, avec au moins un jour de repos entre elles.</li>
<li><strong>Ne changez qu’une chose à la fois.</strong> Courez d’abord plus longtemps, plus tard plus vite, mais jamais les deux la même semaine.</li>
</ul>
<p>Si une semaine a été dure, refaites-la. Vous ne perdez rien.</p>`,
  },
  2: {
    title: 'Assez lent, c’est comment ?',
    excerpt: 'Si vous pouvez parler, vous êtes au bon rythme.',
    content: `<p>La plupart des gens courent trop vite leurs courses faciles. Il existe un test simple : <strong>parlez</strong>. Si vous faites des phrases entières, le rythme est bon. Si vous ne sortez que quelques mots, ralentissez ou marchez.</p>
<p>Courir lentement entraîne le cœur, l’énergie des muscles et la patience. Et vous gardez des forces pour les quelques entraînements qui doivent être durs.</p>`,
  },
  3: {
    title: 'Trouver des chaussures à son pied',
    excerpt: 'Le confort en dit plus que l’étiquette.',
    content: `<p>Aucune chaussure ne protège tout le monde des blessures. Choisissez la paire qui vous paraît confortable dès le premier pas.</p>
<ul>
<li>Laissez environ la largeur d’un pouce devant l’orteil le plus long.</li>
<li>Essayez-les l’après-midi, quand les pieds sont un peu plus grands, avec les chaussettes dans lesquelles vous courez.</li>
<li>Le talon doit être bien tenu, sans frotter.</li>
</ul>
<p>Beaucoup de paires tiennent de 500 à 800 km. Changez-en quand la semelle est usée ou que l’amorti paraît écrasé.</p>`,
  },
  4: {
    title: 'Que manger avant de courir',
    excerpt: 'Quelque chose de simple, et assez tôt.',
    content: `<p>Pour une course facile d’une heure au plus, rien de spécial. Si vous avez mangé normalement dans la journée, vous avez assez d’énergie.</p>
<ul>
<li><strong>Deux à trois heures avant :</strong> un repas normal avec des glucides, comme des pâtes, du riz ou du pain.</li>
<li><strong>Jusqu’à une heure avant :</strong> une petite collation, comme une banane, si vous avez faim.</li>
</ul>
<p>Les plats riches en graisses ou en fibres sont plus longs à digérer et peuvent peser en route. Si vous avez du diabète, demandez à votre médecin comment adapter repas et médicaments à vos courses.</p>`,
  },
  5: {
    title: 'Combien faut-il boire ?',
    excerpt: 'La soif est un bon guide.',
    content: `<p>Buvez quand vous avez soif. Pour moins d’une heure de course, la plupart des gens n’ont besoin de rien en route, sauf s’il fait chaud.</p>
<p>Pour une course plus longue, buvez régulièrement de petites gorgées. <strong>Ne vous forcez pas à boire plus que vous n’en avez envie.</strong> Trop d’eau en peu de temps dilue le sel du sang, ce qui peut être dangereux.</p>
<p>Une urine jaune clair dans la journée montre que vous buvez assez.</p>`,
  },
  6: {
    title: 'Quand s’arrêter tout de suite',
    excerpt: 'Les quelques signes à ne jamais ignorer.',
    content: `<p>Arrêtez-vous et <strong>appelez les urgences</strong> si vous remarquez l’un de ces signes pendant ou après une course :</p>
<ul>
<li>une douleur ou une pression dans la poitrine, même si elle s’étend à un bras, à la mâchoire ou au dos</li>
<li>un évanouissement, ou l’impression d’en être proche</li>
<li>un essoufflement qui ne passe pas au repos</li>
<li>une confusion, ou un corps brûlant par temps chaud</li>
</ul>
<p>Parlez-en à un médecin avant de commencer si vous avez une maladie du cœur, des poumons ou du métabolisme, si vous êtes enceinte ou si vous n’avez pas fait de sport depuis des années.</p>`,
  },
  7: {
    title: 'Courbatures ou blessure ?',
    excerpt: 'Les unes passent seules. L’autre a besoin de vous.',
    content: `<p><strong>Les courbatures</strong> sont une raideur et une douleur sourde, le plus souvent des deux côtés. Elles commencent environ un jour après l’entraînement et passent en quelques jours. Bouger en douceur fait du bien.</p>
<p><strong>Une blessure</strong> fait mal à un endroit, souvent vivement. Elle s’aggrave en courant, ou vous boitez ou voyez un gonflement. Arrêtez de courir et laissez-lui quelques jours. Consultez un médecin si cela ne va pas mieux après une ou deux semaines, et tout de suite si vous ne pouvez pas vous appuyer sur la jambe.</p>`,
  },
  8: {
    title: 'S’habiller pour courir en hiver',
    excerpt: 'Si vous avez un peu froid en sortant, c’est bon.',
    content: `<p>Courir réchauffe : habillez-vous comme s’il faisait environ 10 °C de plus.</p>
<ul>
<li>Portez des couches fines qui évacuent la sueur. Le coton mouillé donne froid.</li>
<li>Couvrez d’abord les mains et les oreilles.</li>
<li>Dans le noir, portez une tenue claire avec des bandes réfléchissantes et courez là où c’est éclairé.</li>
</ul>
<p>Si le sol est gelé, courez à l’intérieur ou attendez un autre jour. Changez-vous dès votre retour. L’air froid peut déclencher une crise d’asthme : emportez votre inhalateur si vous en avez un.</p>`,
  },
};
