package com.ostwind.lumraapp.prod;

import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {}
