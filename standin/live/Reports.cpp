#include "standin/live/Reports.h"

#include "app/helpers/Lists.h"
#include "standin/Answer.h"
#include "standin/Peers.h"
#include "standin/club/War.h"
#include "standin/live/Room.h"
#include "standin/mail/Paid.h"
#include "standin/myplayer/PlayPoints.h"
#include "standin/versus/VersusLobby.h"

namespace StandIn {
namespace {

using namespace Match;
using Match::FieldType;
using Outcome = Versus::MatchPoint::Result;

constexpr uint8_t kNone = 0;

// User-created players are listed apart from the others.
std::vector<MatchPlayer> CreatedOf(const MatchTeam& team) { return Those(team.players, &MatchPlayer::isCreated); }
std::vector<MatchPlayer> OthersOf(const MatchTeam& team) {
  return Those(team.players, std::not_fn(&MatchPlayer::isCreated));
}

void WriteTeam(PacketWriter& out, Peers& peers, const Room& room, FieldType side) {
  const Entrant& entrant = room.fixture.of(side);
  const User& user = peers.users.all().at(entrant.userKey);
  const MatchTeam& team = room.book.of(side).team;
  out.Write(user.userKey, user.teamName, team.teamID);
  team.WriteBadges(out);
  team.WriteStaff(out);
  out.Write(team.Power(true), team.Power(false));
  team.WriteUniform(out);
  out.Write(user.nation, team.starter);

  VersusStanding standing = StandingOf(peers, user.userKey, room.fixture.rules.rankedMode());
  bool isComing = room.phase() == Room::Phase::Joining;
  out.Write(standing.rank, standing.points, standing.streak,
            uint8_t(isComing ? MatchPlayerStatus::Init : room.statusOf(side)));
}

void WritePlaces(PacketWriter& out, const MatchPlayer& player) {
  out.Write(player.pitcherPosition, player.pitcherSlot, player.batterPosition, player.batterSlot);
}

void WritePlayer(PacketWriter& out, const MatchPlayer& player) {
  out.Write(player.uniqueID, player.playerID, player.enchant, player.skillUID, player.rank, player.playStyle,
            player.isAwakened, player.potentialGrade, player.isStatTransfer, player.stamina, player.condition);
  WritePlaces(out, player);
  out.WriteBytes(player.addedStats);
  for (int itemID : player.equipment) out.Write(itemID);
}

void WriteCreatedPlayer(PacketWriter& out, const MatchPlayer& player) {
  const CreatedPlayer& made = *player.created;
  out.Write(player.uniqueID, player.enchant, player.skillUID, player.rank, player.playStyle, player.stamina,
            player.condition);
  for (int itemID : player.equipment) out.Write(itemID);
  WritePlaces(out, player);
  out.WriteBytes(player.addedStats);
  out.Write(made.handType, made.tendency, made.teamNo, made.backNO, made.mainPosition, made.formSubSection,
            made.motionUID, made.hand, made.name);
  made.WriteGrowth(out);
  made.WritePositions(out);
  made.WriteLooks(out);
  made.WritePitches(out);
}

void WriteWeekRecords(PacketWriter& out, const MatchTeam& team, const CardCounters& counters) {
  std::vector<MatchPlayer> players = team.players;
  std::erase_if(players, [&](const MatchPlayer& player) { return !counters.contains(player.uniqueID); });
  out.WriteCount<uint8_t>(players.size());
  for (const MatchPlayer& player : players) {
    out.Write(player.playerID);
    for (int value : counters.at(player.uniqueID)) out.Write(int16_t(value));
    out.Write(player.isCreated(), player.isAwakened);
  }
}

void WriteResultPlayer(PacketWriter& out, const MatchPlayer& player) {
  out.Write(player.playerID, player.enchant, player.rank, player.isAwakened, player.potentialGrade,
            player.isStatTransfer);
  WritePlaces(out, player);
}

void WriteCreatedResultPlayer(PacketWriter& out, const MatchPlayer& player) {
  out.Write(player.uniqueID, player.created->name);
  WritePlaces(out, player);
}

void WritePitchersOfRecord(PacketWriter& out, const Scorebook& book) {
  FieldType winners = book.away.runs() > book.home.runs() ? FieldType::Away : FieldType::Home;
  std::vector<const MatchPlayer*> pitchers;
  for (int i = 0; FieldType side : {winners, Other(winners), winners})
    pitchers.push_back(book.of(side).team.Find(book.pitchersOfRecord[i++].id));
  for (MatchId pitcher : book.pitchersOfRecord) out.Write(pitcher.id);
  for (const MatchPlayer* pitcher : pitchers) out.Write(pitcher && pitcher->isAwakened);
  for (MatchId pitcher : book.pitchersOfRecord) out.Write(pitcher.isMyPlayer);
  for (const MatchPlayer* pitcher : pitchers) out.Write(pitcher && pitcher->created ? pitcher->created->name : "");
}

void WriteGame(PacketWriter& out, const Scorebook& book) {
  WriteInningScores(out, book.away.innings(), book.home.innings());
  for (FieldType side : kSides) out.Write(Counted<uint8_t>(OthersOf(book.of(side).team), WriteResultPlayer));
  for (FieldType side : kSides) WriteNumberedChanges(out, book.of(side).changes);
  out.Write(Msg::Written(book.Records()));
  WritePitchersOfRecord(out, book);
  WriteSituations(out, book.playByPlay.lstInfo, SituationForm::Numbered);
}

/// Gives the user-created players the points with which they grow (play points). A friendly match earns none.
PlayPoints EarnPlayPoints(Peers& peers, const Room& room, FieldType side, int classID) {
  int userKey = room.fixture.of(side).userKey;
  if (room.fixture.rules.isFriendly || userKey < Users::kFirstKey) return {};
  const TeamBook& own = room.book.of(side);
  return PlayPoints::Earn(peers.users.Edit(userKey), PlayPoints::kVersus, classID,
                          {own.ByCard(own.batting), own.ByCard(own.pitching)});
}

}  // namespace

std::vector<uint8_t> JoinAnswer(Peers& peers, const Room& room, FieldType side, MatchStatus status) {
  const MatchRules& rules = room.fixture.rules;
  auto teamOf = [&](FieldType of) -> const MatchTeam& { return room.book.of(of).team; };
  PacketWriter out;
  out.Write(kOK, uint8_t(side), uint8_t(status), rules.versusType, uint8_t(rules.rule), rules.isFriendly,
            rules.stadiumID);
  for (FieldType each : kSides) WriteTeam(out, peers, room, each);
  for (FieldType each : kSides) out.Write(Counted<uint8_t>(OthersOf(teamOf(each)), WritePlayer));
  out.Write(/*changes*/ kNone, kNone);
  for (FieldType each : kSides) {
    const User& user = peers.users.all().at(room.fixture.of(each).userKey);
    const VersusWeek& week = At(user.Of<VersusRecord>().weeks, rules.rankedMode());
    WriteWeekRecords(out, teamOf(each), week.batters);
    WriteWeekRecords(out, teamOf(each), week.pitchers);
  }
  for (FieldType each : kSides) teamOf(each).WriteStaffStats(out);
  out.Write(CountsInWar(peers.users, room.fixture.of(side).userKey, rules));
  for (FieldType each : kSides) out.Write(Counted<uint8_t>(CreatedOf(teamOf(each)), WriteCreatedPlayer));
  for (FieldType each : kSides) teamOf(each).WriteBadgeBonus(out);
  return out.body();
}

std::vector<uint8_t> BookResult(Peers& peers, const Room& room, FieldType side, bool isPresent, DateTime startedAt) {
  constexpr int kPlainGoldRate = 100;
  const MatchRules& rules = room.fixture.rules;
  const Scorebook& book = room.book;
  const TeamBook& own = book.of(side);
  int lead = own.runs() - book.of(Other(side)).runs();
  Outcome outcome = !isPresent || !book.isOver() || lead < 0 ? Outcome::Lose : lead > 0 ? Outcome::Win : Outcome::Draw;
  BookedMatch booked = BookMatch(peers, room.fixture.of(side).userKey,
                                 {.mode = rules.mode(),
                                  .result = outcome,
                                  .opponentKey = room.fixture.of(Other(side)).userKey,
                                  .isHome = side == FieldType::Home,
                                  .homeScore = book.home.runs(),
                                  .awayScore = book.away.runs(),
                                  .batters = own.ByCard(own.batting),
                                  .pitchers = own.ByCard(own.pitching),
                                  .isPresent = isPresent});

  int64_t warPoints =
      isPresent ? EarnInWar(peers.users, room.fixture.of(side).userKey, rules, booked.classID, outcome) : 0;

  PacketWriter out;
  out.Write(/*did not count*/ false, rules.versusType, rules.isFriendly, uint8_t(outcome), kNone, kNone,
            uint8_t(book.half), uint8_t(book.inning));
  out.Write(booked.standing.rank, booked.standing.points, booked.standing.streak);
  out.Write(booked.gold, booked.streakGold, /*bonus*/ 0, booked.pick.itemID, int(booked.pick.itemCount), kPlainGoldRate,
            0, booked.premiumPercent, booked.premiumGold, booked.trainingPoints);
  WriteGame(out, book);
  out.Write(startedAt.ToOADate(), DateTime::Now().ToOADate(), uint8_t(rules.innings));
  out.Write(Units(booked.decoys), warPoints, Units(booked.missionRewards));
  out.Write(booked.mission, booked.missionScore, kNone, booked.areMissionsDone,
            Counted<uint8_t>(booked.missionTargets));
  for (FieldType each : kSides) out.Write(Counted<uint8_t>(CreatedOf(book.of(each).team), WriteCreatedResultPlayer));
  (isPresent ? EarnPlayPoints(peers, room, side, booked.classID) : PlayPoints()).Write(out);
  out.Write(uint8_t(booked.classID), /*their buffs*/ kNone, /*event*/ kNone);
  return out.body();
}

}  // namespace StandIn
