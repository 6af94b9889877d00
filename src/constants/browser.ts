const brand = '#12b355';

/** How links open in the in-app browser. */
export const BROWSER_CONFIG = {
  controlsColor: brand,
  toolbarColor: brand,
  secondaryToolbarColor: '#ffffff',
  readerMode: false,
  animated: true,
  modal: true,
  modalTransition: 'coverVertical',
  collapsesToolbar: true,
  showsTitle: true,
  defaultShareAction: true,
  forceCloseOnRedirection: false,
  showsInRecents: false,
  animations: { startEnter: 'slide_in', startExit: 'instant', endEnter: 'instant', endExit: 'slide_out' },
} as const;
