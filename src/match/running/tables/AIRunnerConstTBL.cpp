#include "match/running/tables/AIRunnerConstTBL.h"

TABLE(AIRunnerConstTBL)

bool AIRunnerConstTBL::Load() {
  bool isRead = false;
  return ReadRows([&](const Row& row) {
           if (!std::exchange(isRead, true)) data = row.Floats<ToInt(AIRunnerConstType::Max)>(0);
         }) &&
         isRead;
}
