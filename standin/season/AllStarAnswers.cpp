// The all-star game: it is reported and resumed like any other, but counts in no standing and tires nobody.
#include "modes/season/tables/SeasonAllStarBonusRewardTBL.h"
#include "modes/season/tables/SeasonAllStarDefineTBL.h"
#include "modes/season/tables/SeasonScheduleTBL.h"
#include "standin/Answer.h"
#include "standin/season/Earnings.h"
#include "standin/season/QuickPlay.h"

using namespace StandIn;
using SeasonAllStarDefine::aTeamID;
using SeasonAllStarDefine::bTeamID;

namespace {

bool IsDue(const RunningSeason& season) {
  return season.IsDue(&SeasonScheduleData::allStar, season.allStarGamesHeld) && !season.game.isOn();
}

/// Reads the away and the home side; nothing if a card is not the user's, or a roster is not full.
std::optional<std::array<MatchTeam, 2>> ReadSides(PacketRead& in, const User& user) {
  constexpr int kRoster = 25;
  std::array teams{MatchTeam{aTeamID()}, MatchTeam{bTeamID()}};
  for (int left = in.ReadCount(); left > 0; --left) {
    int uniqueID, playerID, teamID, club;
    uint8_t position, slot;
    in.Into(uniqueID, playerID, position, slot, teamID, club);
    std::optional player = uniqueID != 0 ? MatchPlayer::Of(user, uniqueID)
                                         : MatchPlayer::OfComputer(playerID, user.Of<Seasons>().current.level);
    if (!player) return {};
    teams[teamID == bTeamID()].players.emplace_back(*player).Place(PlayerPosition(position), slot);
  }
  if (Count(teams[0].players) != kRoster || Count(teams[1].players) != kRoster) return {};
  return teams;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_SEASON_ALLSTAR_START) {
  User& user = session.user();
  RunningSeason& season = user.Of<Seasons>().current;
  if (!IsDue(season)) return session.Reply(kRefused);
  GameInProgress::Settings settings = ReadSettings(in);
  int ticket = in.ReadInt32(), userSide = in.ReadInt32() == bTeamID();
  auto teams = ReadSides(in, user);
  if (!teams) return session.Reply(kRefused);
  if (!PayForQuickPlay(user, settings, ticket, in.ReadBoolean()))
    return session.Reply(Net::GProtocol::MatchStartRefusal::NoTicket);
  settings.allStarTeamID = (*teams)[userSide].teamID;
  season.game = GameInProgress::Begin(settings, teams->front(), teams->back(), userSide);
  session.Reply(kOK, settings.usedTicket ? ticket : 0, bTeamID(), aTeamID(), settings.allStarTeamID,
                [&](PacketWriter& out) {
                  for (const MatchTeam& team : *teams) team.WritePlayers(out);
                  for (const MatchTeam& team : *teams) team.WriteStats(out);
                  MatchTeam::WriteCreatedPlayers(out, *teams);
                  WriteQuickAdLimit(out, user);
                });
}

ANSWER(PROTOCOL_TYPE::R_SEASON_ALLSTAR_END) {
  User& user = session.user();
  RunningSeason& season = user.Of<Seasons>().current;
  int homeID, awayID, mvp;
  uint16_t homeScore, awayScore;
  in.Into(homeID, awayID, homeScore, awayScore, mvp);
  if (!season.game.isAllStar() || homeID != bTeamID() || awayID != aTeamID()) return session.Reply(kRefused);
  int lead = season.game.userSide == GameInProgress::kHome ? homeScore - awayScore : awayScore - homeScore;
  Earnings earnings = Earnings::Pay(session.peers(), user, lead, season.game.userTeam().Find(mvp));
  // The bonus is gold; the answer sends it in the field for a mission's gold.
  std::vector bonus{SeasonAllStarBonusRewardTBL::GetData(season.level)};
  earnings.forMission = bonus.front().itemCount;
  Grant(user, bonus);
  season.game = {};
  session.Reply(kOK, ++season.allStarGamesHeld, earnings.result, [&](PacketWriter& out) {
    earnings.WritePoints(out, true);
    out.Write(user.gold, season.actionPoints);
    WriteForms(out, user);
    earnings.WriteItems(out);
    earnings.WriteTimes(out);
    earnings.WriteDecoys(out);
    Earnings::WriteEvents(out);
  });
}

ANSWER(PROTOCOL_TYPE::N_SEASON_ALLSTAR_SKIP) {
  RunningSeason& season = session.user().Of<Seasons>().current;
  season.allStarGamesHeld += IsDue(season);
}
