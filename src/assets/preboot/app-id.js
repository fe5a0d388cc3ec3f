/* The app id that this build is made for; angular.json names it for each stage. */
var nativeAppId = NATIVE_APP_ID;
