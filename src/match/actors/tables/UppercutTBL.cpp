/*
 * Only registers the table; its behaviour comes entirely from LineTable.
 */
#include "match/actors/tables/UppercutTBL.h"

TABLE(UppercutTBL)
