/*
 * Defines the tables for interface texts and player names, which share `StringTable`.
 */
#include "app/tables/strings/StringTBL.h"

TABLE(StringTBL)
TABLE(StringPlayerTBL)
