#include "standin/growth/TrainingSeries.h"

#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(TrainingSeries)

namespace StandIn {

bool TrainingSeries::GoesOnWith(const TrainingSeries& asked, int done) const {
  bool isSame = cardID == asked.cardID && phase == asked.phase && goal == asked.goal && runs == asked.runs;
  return isSame && done == Count(grades) && done > 0 && done < runs && grades.back() < goal;
}

}  // namespace StandIn
