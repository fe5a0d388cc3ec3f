#!/bin/sh
# A step of the Xcode build. The stages on a developer's machine speak plain HTTP; only an app made for one of them may.
set -e
if grep -q '"cleartext": true' "$SRCROOT/App/capacitor.config.json"; then
  plist="$TARGET_BUILD_DIR/$INFOPLIST_PATH"
  plutil -replace NSAppTransportSecurity -json '{ "NSAllowsLocalNetworking": true }' "$plist"
  plutil -replace NSLocalNetworkUsageDescription -string 'Der Server dieser Testversion steht in deinem Netzwerk.' "$plist"
fi
