/*
 * Renews the daily counters, picks the player of a piece box and keeps the piece event. The
 * counters belong to one user, but the event is common to all and has a single entry, so `Run`
 * replaces an event that is still going on.
 */
#include "standin/pieces/Pieces.h"

#include "standin/Peers.h"
#include "standin/buffs/Benefits.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/modes/Week.h"
#include "standin/packs/Draws.h"
#include "standin/pieces/DailyExchange.h"
#include "standin/pieces/PieceEvent.h"

USER_KEEPS(Pieces)
KEPT_IN_COMMON(PieceEvent)

namespace StandIn {

void Pieces::Renew() {
  // Stores today's number and compares the one it replaces, so further calls on the same day
  // change nothing.
  if (std::exchange(dayNo, DayNo()) != DayNo()) usedToday = expansionsToday = 0;
}

int Pieces::OpenBox(Peers& peers) {
  std::vector<int> players = PlayersIn(runningEvent);
  auto begun = std::ranges::find_if(players, [&](int playerID) {
    int held = ofPlayer[playerID];
    // With 13 pieces needed, a user who holds 5 to 12 gets more of that player.
    return held >= kInBox && held < DailyPlayer::Of(playerID).pieces;
  });
  std::vector<DailyPlayer> today = DailyPlayer::Today();
  int playerID = begun != players.end() ? *begun : today[peers.Roll(Count(today))].card.playerID;
  ofPlayer[playerID] += kInBox;
  return playerID;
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
