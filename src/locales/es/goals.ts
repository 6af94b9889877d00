export const goals = {
  focus: 'Enfoque',
  weightLost: '{{amount}} menos',
  distanceRan: 'Carrera de {{amount}} finalizada',
  weightLeft: '{{amount}} por perder',
  distanceLeft: '{{amount}} por recorrer',
  nOfMMilestonesDone: '{{n}} de {{m}} objetivos alcanzados',
  leftUntil: 'Aún {{amount}} hasta {{date}}',
  statusAhead: '¡Estás llevando la delantera! Es probable que consigas tu objetivo antes de lo previsto.',
  statusOnTrack: 'Estás en el camino correcto, si sigues así, ¡alcanzarás tu objetivo en poco tiempo!',
  statusBehind: 'Lo estás logrando. Recuerda que cada pequeño paso te acerca más a tu objetivo.',
  statusRegressed:
    'Tu peso puede aumentar debido al aumento de masa muscular o a la retención de líquidos. Un entrenamiento constante puede ayudar a controlarlo.',
};
