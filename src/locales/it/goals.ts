export const goals = {
  focus: 'Obiettivo',
  weightLost: 'Hai perso {{amount}}',
  distanceRan: 'Corsa da {{amount}} completata',
  weightLeft: 'Ancora {{amount}}',
  distanceLeft: 'Ancora {{amount}}',
  nOfMMilestonesDone: 'Tappe completate: {{n}} su {{m}}',
  leftUntil: 'Ancora {{amount}} entro {{date}}',
  statusAhead:
    "Sei in anticipo sulla tabella di marcia! Potresti raggiungere l'obiettivo prima del previsto.",
  statusOnTrack:
    'Sei sulla strada giusta: se continui così, raggiungerai il tuo obiettivo in men che non si dica!',
  statusBehind: 'Ci stai arrivando. Ricorda: ogni piccolo passo ti avvicina al tuo obiettivo.',
  statusRegressed:
    'Il peso può aumentare perché metti su muscoli o trattieni liquidi. Allenarti con costanza ti aiuta a tenerlo sotto controllo.',
};
