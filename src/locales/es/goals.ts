export const goals = {
  focus: 'Enfoque',
  weightLost: '{{amount}} perdidos',
  distanceRan: 'Carrera de {{amount}} finalizada',
  weightLeft: '{{amount}} restantes',
  distanceLeft: '{{amount}} restantes',
  nOfMMilestonesDone: '{{n}} de {{m}} objetivos alcanzados',
  leftUntil: '{{amount}} restantes hasta {{date}}',
  statusAhead: '¡Estás llevando la delantera! Es probable que consigas tu objetivo antes de lo previsto.',
  statusOnTrack: 'Estás en el camino correcto, si sigues así, ¡alcanzarás tu objetivo en poco tiempo!',
  statusBehind: 'Lo estás logrando. Recuerda que cada pequeño paso te acerca más a tu objetivo.',
  statusRegressed:
    'Tu peso puede aumentar debido al aumento de masa muscular o a la retención de líquidos. Un entrenamiento constante puede ayudar a controlarlo.',
};
