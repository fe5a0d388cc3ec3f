/// <reference lib="webworker" />
import 'pdfjs-dist/build/pdf.worker.mjs';
