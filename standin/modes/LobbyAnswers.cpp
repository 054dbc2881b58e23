// What the lobby of the game modes asks.

#include "standin/Answer.h"
#include "standin/modes/Standings.h"
#include "standin/modes/Week.h"
#include "standin/versus/VersusLobby.h"

ANSWER(PROTOCOL_TYPE::R_GAMEMODE_LOBBY_INFO) {
  constexpr bool kNoEvent = false;
  const auto& mine = session.user().Of<StandIn::Standings>();
  const auto& season = mine.season;
  DateTime now = DateTime::UtcNow();
  int week = StandIn::WeekNo(), secondsLeft = StandIn::SecondsLeftInWeek();
  auto action = StandingOf(session.peers(), session.userKey, Versus::eModeType::Action);
  auto simulation = StandingOf(session.peers(), session.userKey, Versus::eModeType::Simulation);

  session.Reply([&](PacketWriter& out) {
    out.Write(season.series, season.level, season.round, season.wins, season.losses, season.draws, kNoEvent,
              std::max(0.0, (season.opensAt - now).totalSeconds()));
    out.Write(week, secondsLeft, action.rank, simulation.rank, action.points, simulation.points,
              /*matches under way*/ false, false, kNoEvent, kNoEvent);
    out.Write(secondsLeft, mine.activePoints, /*turns to take*/ uint8_t{0}, kNoEvent);
    out.Write(week, mine.challengesLeft, mine.challengeRewards);
  });
}
