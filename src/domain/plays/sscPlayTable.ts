import { playTable } from "./tables";

/** The SSC table for screens that always need it: importing this file builds it. */
export const SscPlayTable = playTable("SSC");
