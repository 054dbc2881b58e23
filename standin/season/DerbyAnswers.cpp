// The home run derby: the client picks the entrants and decides every at-bat, the server keeps count and pays.
#include "modes/season/tables/SeasonHomerunTables.h"
#include "modes/season/tables/SeasonScheduleTBL.h"
#include "standin/Answer.h"
#include "standin/mail/Paid.h"
#include "standin/season/Earnings.h"

using namespace StandIn;

namespace {

constexpr int kEntrants = 8, kRounds = 3;

RunningSeason& SeasonOf(Session& session) { return session.user().Of<Seasons>().current; }
Derby& DerbyOf(Session& session) { return SeasonOf(session).derby; }

/// Lists the batters. With `isGearFirst`, a batter's gear comes before the bytes that say whether he is user-created,
/// awakened and so on; otherwise it comes after them.
void WriteEntrants(PacketWriter& out, const Derby& derby, bool isGearFirst) {
  out.WriteCount<uint8_t>(derby.entrants.size());
  for (const Derby::Entrant& entrant : derby.entrants) {
    const MatchPlayer& it = entrant.player;
    auto gear = [&](PacketWriter& writer) {
      for (int itemID : it.equipment) writer.Write(itemID);
      writer.Write(it.rank);
    };
    out.Write(entrant.number, entrant.teamID, it.uniqueID != 0 ? it.uniqueID : it.playerID,
              it.isCreated() ? 0 : it.playerID, it.enchant, it.skillUID);
    if (isGearFirst) gear(out);
    out.Write(it.isCreated(), it.isAwakened, it.potentialGrade, it.isStatTransfer);
    if (!isGearFirst) gear(out);
  }
  std::vector<std::tuple<int, uint8_t, uint8_t>> training;
  for (const Derby::Entrant& entrant : derby.entrants) {
    for (int stat = ToInt(PlayerAddStat::B_LContact); stat < kStatCount; ++stat) {
      if (uint8_t value = entrant.player.addedStats[stat]) training.emplace_back(entrant.number, stat, value);
    }
  }
  out.WriteCount<uint8_t>(training.size());
  for (auto [number, stat, value] : training) out.Write(number, stat, value);
}

/// Writes the user-created player who takes part, or zeros if there is none.
void WriteCreatedPlayer(PacketWriter& out, const Derby& derby) {
  const auto* entrant = FindIf(derby.entrants, [](const auto& each) { return each.player.isCreated(); });
  int number = entrant ? entrant->number : 0;
  CreatedPlayer made = entrant ? *entrant->player.created : CreatedPlayer();
  std::vector<std::pair<uint8_t, uint8_t>> growth;
  for (int stat = 0; stat < kStatCount; ++stat) {
    if (made.stats[stat] > 0) growth.emplace_back(stat, made.stats[stat]);
  }
  out.Write(
      Counted<uint8_t>(growth, [&](PacketWriter& row, auto grown) { row.Write(number, grown.first, grown.second); }),
      number, made.backNO, made.tendency, made.handType, made.formSubSection, made.motionUID, made.teamNo,
      made.mainPosition, made.hand, made.name);
  made.WriteLooks(out);
}

void WritePairing(PacketWriter& out, const Derby::Pairing& it) {
  out.Write(it.round, it.home.number, it.away.number, it.home.homeruns, it.away.homeruns);
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_SEASON_HRDERBY_INFO) {
  constexpr uint8_t kNoDerby = 1;
  const Derby& derby = DerbyOf(session);
  if (!derby.isOn()) return session.Reply(kNoDerby);
  session.Reply(kOK, derby.status, derby.roundsWon, derby.homeruns, derby.isRematch, [&](PacketWriter& out) {
    WriteEntrants(out, derby, true);
    out.Write(Counted<uint8_t>(derby.decided, WritePairing));
    WriteCreatedPlayer(out, derby);
  });
}

ANSWER(PROTOCOL_TYPE::R_SEASON_HRDERBY_START) {
  const User& user = session.user();
  RunningSeason& season = SeasonOf(session);
  int uniqueID = in.ReadInt32();
  Derby derby{.userNumber = in.ReadByte()};
  in.ReadBoolean();
  std::optional<MatchPlayer> batter = MatchPlayer::Of(user, uniqueID);
  if (!season.IsDue(&SeasonScheduleData::hrDerby, season.derbiesHeld) || season.derby.isOn() || !batter)
    return session.Reply(kRefused);
  derby.entrants = in.ReadList([&] {
    Derby::Entrant entrant{in.ReadByte(), in.ReadInt32(), MatchPlayer::OfComputer(in.ReadInt32(), season.level)};
    in.ReadBytes(/*enchant and rank, which the level decides*/ 2);
    return entrant;
  });
  // Only the training is sent, because the client knows the card's other gains.
  if (auto card = user.cards.find(uniqueID); card != user.cards.end())
    std::ranges::copy(card->second.TrainedStats(), batter->addedStats.begin());
  derby.entrants.push_back({derby.userNumber, season.teamID, *batter});
  if (Count(derby.entrants) != kEntrants) return session.Reply(kRefused);
  season.derby = derby;
  session.Reply(kOK, [&](PacketWriter& out) {
    WriteEntrants(out, derby, false);
    WriteCreatedPlayer(out, derby);
  });
}

ANSWER(PROTOCOL_TYPE::R_SEASON_HRDERBY_MATCHSTART) {
  using enum SeasonHomerunDefine;
  Derby& derby = DerbyOf(session);
  Derby::Pairing it{uint8_t(derby.roundsWon + 1)};
  in.Into(it.home.number, it.away.number, it.home.simulated, it.away.simulated);
  if (!derby.isOn() || derby.status != Derby::kWaiting ||
      (it.home.number == derby.userNumber) == (it.away.number == derby.userNumber))
    return session.Reply(kRefused);
  derby.status = Derby::kPlaying;
  derby.now = it;
  derby.seconds = SeasonHomerunDefineTBL::GetData(derby.isRematch ? PlayTime_Rematch : PlayTime);
  derby.concentration = SeasonHomerunDefineTBL::GetData(Focus_Max);
  derby.longest = 0;
  session.Reply(kOK, it.round, it.home.number, it.away.number, it.home.simulated, it.away.simulated, derby.seconds,
                derby.concentration);
}

ANSWER(PROTOCOL_TYPE::R_SEASON_HRDERBY_LOAD) {
  const Derby& derby = DerbyOf(session);
  if (!derby.isPlaying()) return session.Reply(kRefused);
  session.Reply(
      kOK, [&](PacketWriter& out) { WritePairing(out, derby.now); }, derby.now.home.simulated, derby.now.away.simulated,
      derby.longest, 0, derby.seconds, derby.concentration);
}

ANSWER(PROTOCOL_TYPE::N_SEASON_HRDERBY_THROW) {
  if (Derby& derby = DerbyOf(session); derby.isPlaying()) in.Into(derby.seconds, derby.concentration);
}

ANSWER(PROTOCOL_TYPE::N_SEASON_HRDERBY_HITRESULT) {
  Derby& derby = DerbyOf(session);
  if (!derby.isPlaying()) return;
  Derby::Side& side = in.ReadBoolean() ? derby.now.home : derby.now.away;
  in.Into(derby.seconds, derby.concentration);
  int distance = in.ReadInt32();
  side.homeruns += in.ReadByte();
  if (side.number == derby.userNumber) derby.longest = std::max(derby.longest, distance);
}

ANSWER(PROTOCOL_TYPE::R_SEASON_HRDERBY_MATCHEND) {
  Derby& derby = DerbyOf(session);
  // After a draw the client sends four zero bytes instead of the list, and they read as an empty one.
  auto others = in.ReadList([&] {
    Derby::Pairing it{derby.now.round};
    in.Into(it.home.number, it.away.number, it.home.homeruns, it.away.homeruns);
    return it;
  });
  if (!derby.isPlaying()) return session.Reply(kRefused);
  bool isHome = derby.now.home.number == derby.userNumber;
  int own = (isHome ? derby.now.home : derby.now.away).homeruns;
  int lead = own - (isHome ? derby.now.away : derby.now.home).homeruns;
  if (!std::exchange(derby.isRematch, lead == 0)) derby.homeruns += own;
  if (lead != 0) {
    derby.decided.push_back(derby.now);
    std::ranges::copy(others, std::back_inserter(derby.decided));
  }
  derby.roundsWon += lead > 0;
  derby.status = lead < 0 || derby.roundsWon == kRounds ? Derby::kEnding : Derby::kWaiting;
  session.Reply(kOK, derby.roundsWon, derby.status, derby.isRematch, derby.homeruns);
}

ANSWER(PROTOCOL_TYPE::R_SEASON_HRDERBY_END) {
  RunningSeason& season = SeasonOf(session);
  if (!season.derby.isOn()) return session.Reply(kRefused);
  Derby derby = std::exchange(season.derby, {});
  std::vector<ItemUnit> items = SeasonHomerunNumberRewardTBL::GetRewards(season.level, derby.homeruns);
  items.push_back(SeasonHomerunResultRewardTBL::GetRoundReward(season.level, derby.roundsWon));
  Grant(session.user(), items);
  ++season.derbiesHeld;
  session.Reply(kOK, derby.homeruns, session.user().gold, season.derbiesHeld, Units(items));
}
