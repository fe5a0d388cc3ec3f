/** Whether a task, a checklist or a function area needs nothing more: it is done, or it was released. */
export const istErledigt = (status: string | null | undefined) => status === 'OK' || status === 'FREIGEGEBEN';
