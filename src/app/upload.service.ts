import { Injectable } from '@angular/core';
import { UploadService } from '@lumra-app/clients/api';

/** Sends photos into a folder of the server; from then on the answer's `upload_id` is the picture's id. */
@Injectable({ providedIn: 'root' })
export class MyUploadService extends UploadService {}
