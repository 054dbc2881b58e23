// Writes the players whom users have created, for the messages that begin or resume a match: a list of the players, one
// of their stats, one of their pitches and so on. Every row begins with a player's unique id.
#include "net/PacketWriter.h"
#include "standin/match/MatchTeam.h"

namespace StandIn {
namespace {

/// Writes one of these lists. For each player it calls `write(row, player)`, which calls `row` with the fields that
/// follow the id, once for each of his rows.
template <class WriteRows>
void WriteSection(PacketWriter& out, const MatchTeam& team, WriteRows write) {
  PacketWriter rows;
  int count = 0;
  for (const MatchPlayer& player : team.players) {
    if (!player.created) continue;
    auto row = [&](const auto&... fields) {
      rows.Write(player.uniqueID, fields...);
      ++count;
    };
    write(row, *player.created);
  }
  out.WriteCount<uint8_t>(count).WriteBytes(rows.body());
}

}  // namespace

void MatchTeam::WriteCreatedPlayers(PacketWriter& out, const std::array<MatchTeam, 2>& teams) {
  for (auto section :
       {&MatchTeam::WriteCreatedList, &MatchTeam::WriteCreatedBonus, &MatchTeam::WriteCreatedGrowth,
        &MatchTeam::WriteCreatedPitches, &MatchTeam::WriteCreatedMotions, &MatchTeam::WriteCreatedPositions}) {
    for (const MatchTeam& team : teams) (team.*section)(out);
  }
}

void MatchTeam::WriteCreatedList(PacketWriter& out) const {
  out.WriteCount<uint8_t>(std::ranges::count_if(players, &MatchPlayer::isCreated));
  for (const MatchPlayer& it : players) {
    if (!it.created) continue;
    const CreatedPlayer& made = *it.created;
    out.Write(it.uniqueID, it.enchant, it.skillUID, it.rank, it.playStyle, it.stamina, it.condition);
    for (int itemID : it.equipment) out.Write(itemID);
    out.Write(it.pitcherPosition, it.pitcherSlot, it.batterPosition, it.batterSlot, made.handType, made.tendency,
              made.teamNo, made.backNO, made.mainPosition, made.formSubSection, made.hand, made.name);
    made.WriteLooks(out);
  }
}

/// Always empty, because nothing but growth adds to the stats of created players.
void MatchTeam::WriteCreatedBonus(PacketWriter& out) const { out.WriteCount<uint8_t>(0); }

void MatchTeam::WriteCreatedGrowth(PacketWriter& out) const {
  WriteSection(out, *this, [](auto row, const CreatedPlayer& player) {
    for (int stat = 0; stat < kStatCount; ++stat) {
      if (player.stats[stat] > 0) row(uint8_t(stat), uint8_t(player.stats[stat]));
    }
  });
}

void MatchTeam::WriteCreatedPitches(PacketWriter& out) const {
  WriteSection(out, *this, [](auto row, const CreatedPlayer& player) {
    for (const auto& [type, grown] : player.pitches)
      row(uint8_t(type), int16_t(grown[0]), int16_t(grown[1]), int16_t(grown[2]), int16_t(grown[3]));
  });
}

void MatchTeam::WriteCreatedMotions(PacketWriter& out) const {
  WriteSection(out, *this, [](auto row, const CreatedPlayer& player) { row(player.motionUID); });
}

void MatchTeam::WriteCreatedPositions(PacketWriter& out) const {
  WriteSection(out, *this, [](auto row, const CreatedPlayer& player) {
    for (int place = 0; const auto& [position, grown] : player.positions) {
      if (position == place++) row(uint8_t(position), uint8_t(grown));
    }
  });
}

}  // namespace StandIn
