// Tells the lobby of the game modes how the user stands in each mode.

#include "standin/Answer.h"
#include "standin/challenge/Challenges.h"
#include "standin/live/Matches.h"
#include "standin/modes/Week.h"
#include "standin/season/League.h"
#include "standin/turnversus/TurnVersusRecord.h"
#include "standin/versus/VersusLobby.h"

namespace {

constexpr bool kNoEvent = false;

void WriteSeason(PacketWriter& out, const StandIn::Seasons& seasons) {
  const StandIn::RunningSeason& season = seasons.current;
  StandIn::Tally tally = UsersTally(season);
  out.Write(uint8_t(season.stage), season.level, season.round, tally.wins, tally.losses, tally.draws, kNoEvent,
            std::max(0.0, (seasons.opensAt - DateTime::UtcNow()).totalSeconds()));
}

void WriteTurnVersus(PacketWriter& out, StandIn::Session& session) {
  auto turnsToTake = std::ranges::count(TurnMatchesOf(session.peers(), session.userKey, false), session.userKey,
                                        &StandIn::TurnMatch::userAtBat);
  out.Write(StandIn::SecondsLeftInWeek(), session.user().Of<StandIn::TurnVersusRecord>().ThisWeek().points,
            uint8_t(turnsToTake), kNoEvent);
}

void WriteChallenges(PacketWriter& out, StandIn::Session& session) {
  auto listed = ChallengesOf(session.peers(), session.user());
  out.Write(StandIn::WeekNo(), int(std::ranges::count_if(listed, &StandIn::ChallengeStanding::isPlayable)),
            int(std::ranges::count_if(listed, &StandIn::ChallengeStanding::isClaimable)));
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_GAMEMODE_LOBBY_INFO) {
  int week = StandIn::WeekNo(), secondsLeft = StandIn::SecondsLeftInWeek();
  auto action = StandingOf(session.peers(), session.userKey, Versus::eModeType::Action);
  auto simulation = StandingOf(session.peers(), session.userKey, Versus::eModeType::Simulation);

  auto isPlaying = [&](Versus::eModeType mode) { return session.peers().matches().IsPlaying(session.userKey, mode); };
  session.Reply([&](PacketWriter& out) {
    WriteSeason(out, session.user().Of<StandIn::Seasons>());
    out.Write(week, secondsLeft, action.rank, simulation.rank, action.points, simulation.points,
              isPlaying(Versus::eModeType::Action), isPlaying(Versus::eModeType::Simulation), kNoEvent, kNoEvent);
    WriteTurnVersus(out, session);
    WriteChallenges(out, session);
  });
}
