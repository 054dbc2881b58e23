/*
 * Turns a table row into a PlayerData and answers lookups by player id. ReadRow first takes the
 * single cells and stat blocks, then the pitches, and last derives the status from the stats it
 * has read.
 */
#include "cards/tables/PlayerTBL.h"

#include "cards/StatUnit.h"

TABLE(PlayerTBL)

PlayerData PlayerTBL::ReadRow(const Row& row) {
  // Designated initialisers must follow the member order of PlayerData, so the cell numbers jump,
  // as from 100 back to 93 and 92.
  PlayerData data{.playerID = row.Int(0),
                  .playerNO = row.Int(1),
                  .kind = row.Int(2),
                  .subKind = row.Int(3),
                  .year = row.Int(4),
                  .teamNo = row.Int(5),
                  .teamID = row.Int(6),
                  .nameData = PlayerName(row.Int(7)),
                  .fullNameData = PlayerName(row.Int(8)),
                  .firstNameData = PlayerName(row.Int(9)),
                  .lastNameData = PlayerName(row.Int(10)),
                  .backNO = row.Int(11),
                  .mainPosition = row.Enum<PlayerPosition>(12),
                  .hand = row.Enum<PlayerHand>(13),
                  .handPitch = row.Enum<PlayerPitcherHand>(14),
                  .human = row.Int(15),
                  .batterStat = row.Ints<7>(18),
                  .pitcherStat = row.Ints<3>(65),
                  .hitParamID = row.Int(68),
                  .age = row.Int(69),
                  .foreigner = row.Int(70),
                  .blood = row.Text(71),
                  .school = row.Text(72),
                  .baseRecord = row.Floats<19>(73),
                  .partsID = row.Int(94),
                  .positionID = row.Int(95),
                  .statSpecialID = row.Int(96),
                  .reportBatterID = row.Int(97),
                  .reportPitcherID = row.Int(98),
                  .cheerSong = row.Text(99),
                  .playerPhoto = row.Text(100),
                  .monthly = row.Text(93),
                  .liveOverall = row.Int(92),
                  .isRetired = row.Byte(102),
                  .hideOff = row.Byte(103)};
  // Each pitch takes five cells, its first number and then four values: slot 0 uses cells 25 to
  // 29, slot 1 cells 30 to 34.
  for (int slot = 0; slot < kPitchSlotCount; ++slot) {
    data.pitchStat[slot] = {row.Int(25 + 5 * slot), row.Ints<4>(26 + 5 * slot)};
  }
  // Both marks stand for no value, so later code needs to test only for an empty string.
  if (data.monthly == "0" || data.monthly == "-") data.monthly.clear();
  // Must come after the loop, because GetStatus reads `pitchStat`.
  data.playerStatus = GetStatus(data);
  return data;
}

void PlayerTBL::Add(PlayerData&& data) {
  if (data.isRetired != 0 || data.hideOff != 0) KeyedTable::Add(std::move(data));
}

// Gives 0 for an unknown id.
int PlayerTBL::GetPlayerNO(int playerID) {
  const PlayerData* data = GetData(playerID);
  return data ? data->playerNO : 0;
}

// Adds the row's batter, pitcher and pitch stats to a StatUnit built from the same player;
// `isPitcher` selects which total is read.
int PlayerTBL::GetStatus(const PlayerData& data) {
  StatUnit base = StatUnit::Build(data);
  base.Add(data.batterStat, data.pitcherStat, data.pitchStat);
  return base.Get(data.isPitcher());
}
