#include "match/presentation/tables/IngameDirectionConstTBL.h"

TABLE(IngameDirectionConstTBL)
