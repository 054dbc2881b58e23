/*
 * Turns one game's statistics into play points for the user's created players and writes the
 * result to a packet. `Earn` adds the points to the players at once and notes each gain and each
 * new total, so a second call for the same game would pay them again. `Write` works from these
 * notes alone.
 */
#include "standin/myplayer/PlayPoints.h"

#include "crafting/myplayer/tables/MyPlayerPlaypointTBL.h"
#include "league/UnitEnum.h"
#include "net/PacketWriter.h"
#include "standin/User.h"
#include "standin/myplayer/MyPlayers.h"

namespace StandIn {

using enum UnitEnum::PlayerRecord;

/// The kinds of statistics that bring points, by their numbers in the table.
static constexpr std::pair<int, UnitEnum::PlayerRecord> kRecords[] = {
    {1, B_Hit1},         {2, B_Hit2},   {3, B_Hit3},         {4, B_Homerun}, {5, B_RBI},    {6, B_Runs},   {7, B_Balls},
    {8, B_StealSuccess}, {100, P_Outs}, {101, P_PStrikeOut}, {102, P_Win},   {103, P_Hold}, {104, P_Save}, {105, P_QS}};

PlayPoints PlayPoints::Earn(User& user, Mode mode, int level, const Lines& lines) {
  PlayPoints game;
  for (auto& [id, player] : user.Of<MyPlayers>().players) {
    // A created player without a line in this game is left out of `totals` as well; one who played
    // but earned nothing still appears there.
    if (!lines.batting.contains(id) && !lines.pitching.contains(id)) continue;
    for (const MyPlayerPlaypointData* row : MyPlayerPlaypointTBL::GetRecord(mode, level)) {
      const auto* record = FindIf(kRecords, [&](const auto& each) { return each.first == row->recordType; });
      int count = record ? lines.CountOf(ToInt(record->second), id) : 0;
      if (count < 1) continue;
      // The limit applies to one table row in one game: at 50 points each and a limit of 120,
      // three hits bring 120 rather than 150.
      int points = std::min(count * row->playPoint, row->maxPlayPoint);
      game.earned.push_back({id, points, uint8_t(row->recordType), count});
      player.playPoints += points;
    }
    game.totals[id] = player.playPoints;
  }
  return game;
}

void PlayPoints::Write(PacketWriter& out) const {
  int64_t sum = 0;
  for (const Earned& entry : earned) sum += entry.points;
  out.Write(sum, Counted<uint8_t>(earned, [](PacketWriter& row, const Earned& it) {
              row.Write(it.uniqueID, int64_t{it.points}, it.record, it.count);
            }));
  out.Write(
      Counted<uint8_t>(totals, [](PacketWriter& row, const auto& total) { row.Write(total.first, total.second); }));
}

}  // namespace StandIn
