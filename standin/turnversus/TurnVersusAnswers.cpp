// In turn versus, two users play a match without being there together: each bats for a half inning in turn. Here are
// the lobby of that mode, and the reports of a turn.
#include "league/MatchTypes.h"
#include "modes/turnversus/messages/TurnVersusMessages.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "modes/turnversus/tables/TurnVersusDefineTBL.h"
#include "modes/turnversus/tables/TurnVersusInningResultItemTBL.h"
#include "modes/turnversus/tables/TurnVersusPointResultItemTBL.h"
#include "net/ReadArray.h"
#include "standin/Answer.h"
#include "standin/buffs/Benefits.h"
#include "standin/deeds/Deeds.h"
#include "standin/mail/Paid.h"
#include "standin/menu/Marks.h"
#include "standin/modes/Week.h"
#include "standin/roster/RosterRules.h"
#include "standin/trophies/Trophies.h"
#include "standin/turnversus/TurnVersusRecord.h"
#include "ui/notice/NoticeMarkManager.h"
#include "user/trophies/TrophyTBL.h"

using namespace StandIn;
using enum TurnVersusDefineTBL::Type;

namespace {

/// The first values of `PlayCounts` count the kinds of hits, of which the last is the home run.
constexpr int kKindsOfHits = 4;

TurnVersusRecord& RecordOf(Session& session) { return session.user().Of<TurnVersusRecord>(); }

/// The match in which the user is playing a turn, or null.
TurnMatch* RunningTurn(Session& session) {
  return EditTurnMatch(session.peers(), session.userKey, RecordOf(session).playing);
}

void WriteCounts(PacketWriter& out, const PlayCounts& counts) {
  for (int count : counts) out.Write(count);
}

auto Week(const TurnVersusRecord::Week& week) {
  return [week](PacketWriter& out) {
    WriteCounts(out.Write(WeekOfSeason(week.number), week.points), week.plays);
    out.Write(week.turns);
  };
}

auto ListedMatches(const Session& session, bool isOver) {
  return [&session, isOver](PacketWriter& out) {
    auto matches = TurnMatchesOf(session.peers(), session.userKey, isOver);
    out.WriteCount<uint8_t>(matches.size());
    for (const TurnMatch* match : matches) {
      const User& other = session.peers().users.all().at(match->users[1 - match->SideOf(session.userKey)]);
      const GameInProgress::Progress& now = match->game.now;
      out.Write(match->id, other.teamName, other.teamNo, other.nation);
      if (!isOver) out.Write(now.inning, now.half);
      out.Write(match->users[0], match->users[1], int16_t(now.sides[0].score()), int16_t(now.sides[1].score()));
      if (!isOver)
        out.Write(int16_t(match->latestRuns), match->secondsLeftOfTurn(), uint8_t(now.half ^ match->isPushed));
    }
  };
}

void PayClosedWeek(Session& session) {
  TurnVersusRecord::Week week = std::exchange(RecordOf(session).unpaidWeek, {});
  const TurnVersusActivePointGrade* grade = TurnVersusActivePointGradeTBL::GetDataByPoint(week.points);
  if (week.number == 0 || !grade) return;
  bool hasEarnedIt = week.turns >= TurnVersusDefineTBL::GetData(Min_Play_Turn);
  User& user = session.user();
  int gold = hasEarnedIt ? grade->RewardGold : 0;
  user.gold += gold;
  std::vector<ItemUnit> items;
  for (ItemUnit item : grade->RewardItem) {
    if (hasEarnedIt && item.isValid()) user.Give(item.itemID, items.emplace_back(item).itemCount);
  }
  session.Send(PROTOCOL_TYPE::E_TURNVERSUS_REWARD, Week(week), gold, user.gold, Units(items));
}

/// What the current half inning earns its user.
struct TurnPay {
  static constexpr int kPointsToATrainingPoint = 10;

  TurnPay(const Peers& peers, User& user, const TurnMatch& match)
      : plays(match.PlaysOf(match.game.now.half, match.game.now.inning)) {
    int ofMatch = PointsFor(match.PlaysOf(match.game.now.half));
    for (const auto& tier : TurnVersusPointResultItemTBL::Rows()) {
      if (tier.accumPoint > ofMatch - PointsFor(plays) && tier.accumPoint <= ofMatch)
        items.push_back({tier.itemUID, tier.count});
    }
    // The completed turn earns points for the week, but they don't count for the items of the match.
    plays.back() = 1;
    points = PointsFor(plays);
    const auto* grade = TurnVersusActivePointGradeTBL::GetDataByPoint(user.Of<TurnVersusRecord>().ThisWeek().points);
    int turn = match.game.now.inning - TurnVersusDefineTBL::GetData(Start_Match_Inning) + 1;
    if (const auto* row = grade ? TurnVersusInningResultItemTBL::Find(grade->Grade, turn) : nullptr)
      gold = Raised(row->RewardGold, peers, user, Benefit::TurnVersusGold);
    const TrophyTBLData* trophy = TrophyTBL::GetDataByType(TrophyDefineType::eGCOM_TRUNBATTLE_INNING_POINT_RESULT);
    if (trophy && points >= trophy->condition) trophies.push_back(trophy->UID);
  }

  int trainingPoints() const { return points / kPointsToATrainingPoint; }

  void GiveTo(User& user) const {
    TurnVersusRecord::Week& week = user.Of<TurnVersusRecord>().ThisWeek();
    ++week.turns;
    week.points += points;
    for (int kind = 0; int count : plays) week.plays[kind++] += count;
    user.gold += gold;
    user.trainingPoints += trainingPoints();
    for (ItemUnit item : items) user.Give(item.itemID, item.itemCount);
    for (int id : trophies) user.Of<Trophies>().Win(id);
  }

  PlayCounts plays;
  int points = 0, gold = 0;
  std::vector<ItemUnit> items;
  std::vector<int> trophies;
};

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TURNVERSUS_USER_INFO) {
  RecordOf(session).playing = 0;
  session.Reply(Week(RecordOf(session).ThisWeek()), SecondsLeftInWeek(), ListedMatches(session, false),
                ListedMatches(session, true));
  SendMarks(session, {{ToInt(NoticeType::TurnVersus), 0}});
  PayClosedWeek(session);
}

ANSWER(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_INFO) {
  const TurnMatch* match = EditTurnMatch(session.peers(), session.userKey, in.ReadUInt32());
  if (!match) return session.Reply(kRefused);
  session.Reply(kOK, [&](PacketWriter& out) { match->WriteDetails(out, session.peers()); });
}

ANSWER(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_PUSH) {
  TurnMatch* match = EditTurnMatch(session.peers(), session.userKey, in.ReadUInt32());
  bool isDue = match && !match->isOver && !match->isPushed && match->userAtBat() != session.userKey &&
               match->secondsLeftOfTurn() <= TurnVersusDefineTBL::GetData(Push_Activation_Time);
  session.Reply(isDue ? kOK : kRefused);
  if (!isDue) return;
  match->isPushed = true;
  TellOfTurn(session.peers(), match->userAtBat());
}

ANSWER(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_PLAY) {
  using enum Net::GProtocol::TurnPlayRefusal;
  Peers& peers = session.peers();
  User& user = session.user();
  bool isNew = in.ReadBoolean();
  int rosterNo = in.ReadByte();
  uint32_t id = in.ReadUInt32();
  if (isNew && Count(TurnMatchesOf(peers, user.userKey, false)) >= TurnVersusDefineTBL::GetData(Max_MyTurn))
    return session.Reply(TooManyMatches);
  if (isNew && (rosterNo < 1 || rosterNo > user.rosterCount || !IsLegalRoster(user, rosterNo)))
    return session.Reply(BadRoster);
  const TurnMatch* match = isNew ? &StartTurnMatch(peers, user, rosterNo) : EditTurnMatch(peers, user.userKey, id);
  if (!match || match->isOver) return session.Reply(IsOver);
  if (match->userAtBat() != user.userKey) return session.Reply(OpponentsTurn);
  RecordOf(session).playing = match->id;
  session.Reply(kOK, isNew, [&](PacketWriter& out) { match->WriteTurn(out, peers); });
}

ANSWER(PROTOCOL_TYPE::N_TURNVERSUS_MATCH_TURN_END) {
  if (TurnMatch* match = RunningTurn(session)) match->ReadPlay(in);
}

ANSWER(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_PLAYER_CHANGE) {
  TurnMatch* match = RunningTurn(session);
  match ? match->game.AnswerPlayerChange(session, in) : session.Reply(kRefused);
}

ANSWER(PROTOCOL_TYPE::N_TURNVERSUS_MATCH_HOLD_CONDITION) {
  int side = in.ReadInRange(0, 1);
  if (TurnMatch* match = RunningTurn(session)) match->game.now.sides[side].holdCondition = in.ReadByte();
}

ANSWER(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_SAVE) { session.Reply(RunningTurn(session) ? kOK : kRefused); }

ANSWER(PROTOCOL_TYPE::R_TURNVERSUS_MATCH_INNING_END) {
  constexpr int kNoEvent = 0;
  constexpr uint8_t kNoSkills = 0;
  TurnMatch* match = RunningTurn(session);
  uint32_t id = in.ReadUInt32();
  // The client says whether it takes the match for over, but the stand-in decides that itself.
  in.ReadBoolean();
  auto [winner, loser, saver] = Net::ReadArray<int, 3>(in);
  bool endsMatch = match && match->IsDecided();
  if (!match || match->id != id || (!endsMatch && match->game.now.outs < Match::kOutsPerHalf))
    return session.Reply(kRefused);

  User& user = session.user();
  TurnPay pay(session.peers(), user, *match);
  pay.GiveTo(user);
  Did(user, Deed::TurnVersusTurn);
  Did(user, Deed::Hit, std::accumulate(pay.plays.begin(), pay.plays.begin() + kKindsOfHits, 0));
  Did(user, Deed::Homerun, At(pay.plays, kKindsOfHits - 1));
  RecordOf(session).playing = 0;
  HandOver(session.peers(), *match);
  if (endsMatch && winner != 0 && loser != 0) match->game.now.pitchersOfRecord = {winner, loser, saver};
  auto plays = [&](PacketWriter& out) { WriteCounts(out, pay.plays); };
  session.Reply(kOK, endsMatch, pay.points, plays, pay.trainingPoints(), pay.gold, Units(pay.items), user.gold,
                kNoEvent, Counted<uint8_t>(pay.trophies), kNoSkills);
}
