import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { BereichFolgtPage } from 'app/shared/bereich-folgt/bereich-folgt.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: BereichFolgtPage, data: { titel: 'Mitteilungen' } }])],
})
export class MitteilungenPageModule {}
