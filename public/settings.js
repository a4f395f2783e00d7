// What a firm's administrator can change without building the application again.
// Addresses start with https://, or with http:// for a server on this very machine.
// An empty address switches the feature off that needs it.
window.velmoraSettings = {
  // The firm's server. A path without a host means the server that this page came from.
  serverBaseUrl: '/pb/',

  // The web applications of the customer firms, by company code: { CODE: 'https://…/#/' }
  companyWebUrls: {},

  // The host of the web page that shows the ship map, such as 'https://maps.example.com'.
  // Without one the application draws its own map, with the addresses below.
  webMapUrl: '',

  // The role id of the deputy manager, who passes regulatory items on.
  deputyManagerRoleId: '',

  // The application's own map: its tile hosts, the ship-data service with its key, the tracks and the weather.
  // The map needs at least shipDataUrl, shipDataKey, and baseTilesUrl or chartTilesUrl.
  // In baseTilesUrl, {s} stands for the number of a host: 'https://tiles{s}.example.com'.
  map: {
    baseTilesUrl: '',
    chartTilesUrl: '',
    errorTileUrl: '',
    shipDataUrl: '',
    shipDataKey: '',
    trackUrl: '',
    weatherUrl: '',
  },
}
