/// <reference lib="webworker" />
import 'pdfjs-dist/legacy/build/pdf.worker.mjs';
import { supplyMissingFunctions } from './missing-functions';

// A worker has global objects of its own, which the page's call does not reach.
supplyMissingFunctions();
