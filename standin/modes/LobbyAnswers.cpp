// What the lobby of the game modes asks.

#include "standin/Answer.h"
#include "standin/modes/Standings.h"

ANSWER(PROTOCOL_TYPE::R_GAMEMODE_LOBBY_INFO) {
  constexpr int kWeek = 7 * 86400;
  constexpr bool kNoEvent = false;
  const auto& mine = session.user().Of<StandIn::Standings>();
  const auto& season = mine.season;
  DateTime now = DateTime::UtcNow();
  double weeks = (now - DateTime(2024, 1, 1, 0, 0, 0)).totalSeconds() / kWeek;
  int week = TruncToInt(weeks) + 1, secondsLeft = TruncToInt((week - weeks) * kWeek);

  session.Reply([&](PacketWriter& out) {
    out.Write(season.series, season.level, season.round, season.wins, season.losses, season.draws, kNoEvent,
              std::max(0.0, (season.opensAt - now).totalSeconds()));
    out.Write(week, secondsLeft, mine.action.ranking, mine.simulation.ranking, mine.action.points,
              mine.simulation.points, /*matches under way*/ false, false, kNoEvent, kNoEvent);
    out.Write(secondsLeft, mine.activePoints, /*turns to take*/ uint8_t{0}, kNoEvent);
    out.Write(week, mine.challengesLeft, mine.challengeRewards);
  });
}
