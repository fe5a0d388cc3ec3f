// Generated from api/einlasskontrolle.yaml by "npm run generate".

export interface CoronaCertValidationRequest {
  qr_code: string;
  test_erlaubt: boolean;
  demo_modus: boolean;
  demo_index: number;
  protokoll_aktiv: boolean;
  immer_stichprobe: boolean;
}
