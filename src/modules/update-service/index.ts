import { Injectable } from '@angular/core';
@Injectable({ providedIn: 'root' })
export class UpdateService { async checkUpdate(_s: boolean) {} async runUpdate() {} }
