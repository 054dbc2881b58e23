// A challenge match, from its start to its reward. The client plays it; the stand-in only counts the runs of each
// half-inning.

#include "modes/challenge/messages/ChallengeMessages.h"
#include "modes/challenge/tables/ChallengeTeamTables.h"
#include "standin/Answer.h"
#include "standin/buffs/Benefits.h"
#include "standin/challenge/Challenges.h"
#include "standin/deeds/Deeds.h"
#include "standin/modes/Week.h"
#include "standin/roster/RosterRules.h"

using namespace StandIn;
using Challenge::PlayChoice;

namespace {

constexpr int kGoldPerRun = 50, kLosersShare = 4;

std::optional<Net::GProtocol::ChallengeStartRefusal> RefusalToStart(const ChallengeStanding& standing, const User& user,
                                                                    bool isSimulated, int rosterNo) {
  using enum Net::GProtocol::ChallengeStartRefusal;
  if (standing.hasWon()) return WonAlready;
  if (standing.isFull()) return AllTaken;
  if (rosterNo < 1 || rosterNo > user.rosterCount || !IsLegalRoster(user, rosterNo)) return BadRoster;
  if (standing.offer.ways == (isSimulated ? PlayChoice::ActionOnly : PlayChoice::SimulationOnly)) return NotThatWay;
  return {};
}

void WriteTeams(PacketWriter& out, const std::array<MatchTeam, 2>& teams) {
  for (auto section :
       {&MatchTeam::WriteUniform, &MatchTeam::WriteBadges, &MatchTeam::WriteStaff, &MatchTeam::WritePlayers,
        &MatchTeam::WriteStats, &MatchTeam::WriteStaffStats, &MatchTeam::WriteCreatedList,
        &MatchTeam::WriteCreatedPitches, &MatchTeam::WriteCreatedGrowth, &MatchTeam::WriteCreatedMotions,
        &MatchTeam::WriteCreatedPositions, &MatchTeam::WriteBadgeBonus}) {
    for (const MatchTeam& team : teams) (team.*section)(out);
  }
}

int GoldForAWin(int playType) {
  const auto* row = ChallengeGameRewardMoneyTBL::FindRow(
      [&](const auto& it) { return it.term == ChallengeOffer::kTerm && it.playType == playType; });
  return row ? row->rewardItem_Value : 0;
}

GameInProgress& GameOf(Session& session) { return session.user().Of<Challenges>().game; }

}  // namespace

ANSWER(PROTOCOL_TYPE::R_CHALLENGE_MATCHSTART) {
  bool isEvent = in.ReadBoolean();
  int teamUID = in.ReadInt32(), gameIndex = in.ReadInt32();
  uint8_t rankType, actionType, rank, rosterNo;
  bool isSimulated;
  in.Into(rankType, actionType, isSimulated, rank, rosterNo);
  auto offer = ChallengeOffer::Find(WeekNo(), isEvent, teamUID, gameIndex);
  if (!offer) return session.Reply(Net::GProtocol::ChallengeStartRefusal::IsOver);
  User& user = session.user();
  if (auto refusal = RefusalToStart({session.peers(), user, *offer}, user, isSimulated, rosterNo))
    return session.Reply(*refusal);

  // A match that is still open is given up.
  Challenges& record = user.Of<Challenges>();
  ++record.Edit(*offer).plays;
  record.gameOf = {offer->week, offer->teamUID};
  record.game = GameInProgress::Begin({.playType = isSimulated}, MatchTeam::OfUser(user, rosterNo, true, 0),
                                      offer->Team(), GameInProgress::kAway);
  record.game.OpenHalf(offer->startInning, GameInProgress::kAway);

  const User& owner = offer->Owner(session.peers());
  const MatchTeam& computer = record.game.teams[GameInProgress::kHome];
  session.Reply(kOK, teamUID, /*is a team id*/ isEvent, owner.userKey, Zeros(3), isEvent ? "" : owner.teamName,
                owner.nation, computer.starter, computer.Power(true), computer.Power(false), isSimulated, rosterNo,
                record.game.now.half, record.game.now.inning,
                [&](PacketWriter& out) { WriteTeams(out, record.game.teams); });
}

ANSWER(PROTOCOL_TYPE::N_CHALLENGE_MATCH_TURNEND) {
  GameInProgress& game = GameOf(session);
  if (game.isOn()) game.now.sides[game.now.half].runs[game.now.inning] = in.ReadInt16();
}

ANSWER(PROTOCOL_TYPE::R_CHALLENGE_MATCH_INNINGEND) {
  uint8_t half, inning;
  in.Into(half, inning);
  GameInProgress& game = GameOf(session);
  // After a lost connection the client may say it again.
  if (game.isOn() && half != game.now.half) game.OpenHalf(game.now.inning + game.now.half, 1 - game.now.half);
  session.Reply(game.isOn() ? kOK : kRefused, half, inning);
}

ANSWER(PROTOCOL_TYPE::R_CHALLENGE_MATCH_PLAYERCHANGE) { GameOf(session).AnswerPlayerChange(session, in); }

ANSWER(PROTOCOL_TYPE::R_CHALLENGE_MATCHEND) {
  User& user = session.user();
  Challenges& record = user.Of<Challenges>();
  // After a lost connection the client may ask again.
  auto reply = [&] { session.Reply(kOK, Zeros(5), record.earned->first, record.earned->second, user.gold); };
  if (!record.game.isOn()) return record.earned ? reply() : session.Reply(kRefused);
  GameInProgress game = std::exchange(record.game, {});
  bool isWon = game.user().score() > game.opponent().score();
  record.attempts[record.gameOf].wins += isWon;
  Did(user, {.mode = Deed::ChallengeGame, .isWon = isWon});
  auto raised = [&](int gold) { return Raised(gold, session.peers(), user, Benefit::ChallengeGold); };
  int forResult = raised(GoldForAWin(game.settings.playType) / (isWon ? 1 : kLosersShare));
  int forRuns = raised(game.user().score() * kGoldPerRun);
  user.gold += forResult + forRuns;
  record.earned = {forResult, forRuns};
  reply();
}
