#include "social/club/occupy/OccupyTables.h"

TABLE(ClubOccupyDefineTBL)
TABLE(ClubOccupyInfoTBL)
TABLE(ClubOccupyRankRewardTBL)
TABLE(ClubOccupyBuffTBL)

ClubOccupyInfoData ClubOccupyInfoTBL::ReadRow(const Row& row) {
  constexpr int kFirstField = 11;
  ClubOccupyInfoData data{.uID = row.Int(0),
                          .teamID = row.Int(1),
                          .stadiumID = row.Int(2),
                          .stadiumNameID = row.StringId(3),
                          .stadiumShortNameID = row.StringId(4),
                          .stadiumDescID = row.StringId(5),
                          .stadiumResc = row.Text(6),
                          .occupyResc = row.Text(7),
                          .startDay = row.Int(8),
                          .startTime = row.Int(9),
                          .ingTime = row.Int(10),
                          .fieldNameID = {}};
  for (int cell = kFirstField; StringId & name : data.fieldNameID) name = row.StringId(cell++);
  return data;
}

ClubOccupyRankRewardData ClubOccupyRankRewardTBL::ReadRow(const Row& row) {
  return {.minRank = row.Int(0), .maxRank = row.Int(1), .rewards = ReadClubRewards(row, 2)};
}

ClubOccupyBuffData ClubOccupyBuffTBL::ReadRow(const Row& row) {
  return {.type = row.Enum<ClubOccupyBuffType>(0),
          .nameID = row.StringId(1),
          .buffEffValue = row.Int(2),
          .cashValue = row.Int(3),
          .goldValue = row.Int(4)};
}

UnitEnum::PlayerRecord ClubVersusActionPointData::recordType() const {
  using enum UnitEnum::PlayerRecord;
  constexpr std::array kByID{None,           B_Runs,  B_Hit1,       B_Hit2, B_Hit3, B_Homerun,
                             B_StealSuccess, B_Balls, P_PStrikeOut, P_CG,   P_SHO};
  return HasIndex(kByID, uID) ? kByID[uID] : None;
}

ClubVersusResultPointData ClubVersusResultPointTBL::ReadRow(const Row& row) {
  return {.minPoint = row.Int(0),
          .maxPoint = row.Int(1),
          .winResult = row.Int(2),
          .drawResult = row.Int(3),
          .loseResult = row.Int(4)};
}

const ClubVersusStadiumData* ClubVersusStadiumTBL::GetData(int uID) {
  const ClubVersusStadiumData* row = FindRow(&ClubVersusStadiumData::uID, uID);
  if (!row) Log::Error("Not Found Data : ClubVersusStadiumTBL (uID : {0} )", uID);
  return row;
}

ClubVersusStadiumData ClubVersusStadiumTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0), .name = row.StringId(1), .resource = row.Text(2), .point = row.Int(3)};
}
