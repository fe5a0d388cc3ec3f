/* App ids and web origins that belong to a brand, with the brand's folder in the theme store. */
var originMappingList = {
  'https://app.ostwind.example': 'owd',
  'https://lumra.ostwind.example': 'owd',
  'de.quorvit.owd.dev': 'owd',
  'com.ostwind.lumraapp.test': 'owd',
  'com.ostwind.lumraapp.prod': 'owd',
  'com.seeblick.lumraapp.dev': 'skb',
  'com.seeblick.lumraapp.test': 'skb',
  'com.seeblick.lumraapp.prod': 'skb',
  'com.quorvit.lumraapp': 'vrekdev',
};
