#include "standin/pieces/Pieces.h"

#include "standin/Users.h"
#include "standin/buffs/Benefits.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/modes/Week.h"
#include "standin/pieces/PieceEvent.h"

USER_KEEPS(Pieces)
KEPT_IN_COMMON(PieceEvent)

namespace StandIn {

void Pieces::Renew() {
  if (std::exchange(dayNo, DayNo()) != DayNo()) usedToday = expansionsToday = 0;
}

const PieceEvent& PieceEvent::Now(Users& users) {
  static const PieceEvent kNone;
  const PieceEvent* event = users.CommonsOf<PieceEvent>().Find(kNumber);
  return event ? *event : kNone;
}

void PieceEvent::Run(Users& users, TimeSpan time, int bonus) {
  users.CommonsOf<PieceEvent>().Edit(kNumber) = {DateTime::UtcNow() + time,
                                                 std::clamp(bonus, 0, MostOf(Benefit::Growth))};
}

}  // namespace StandIn
