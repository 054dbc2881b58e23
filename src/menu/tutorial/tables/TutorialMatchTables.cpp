#include "menu/tutorial/tables/TutorialMatchTables.h"

TABLE(TutorialInGameTBL)
TABLE(TutorialGameConfigTBL)
TABLE(TutorialInGamePlayerStatTBL)

TutorialInGameData TutorialInGameTBL::ReadRow(const Row& row) {
  auto side = [&](int n) {
    return TutorialInGameData::Side{row.Int(n), row.Int(10 + n), row.Enum<ConditionState>(14 + n)};
  };
  return {side(0), side(1), row.Int(4)};
}

TutorialGameConfingData TutorialGameConfigTBL::ReadRow(const Row& row) {
  return {{row.Float(3), row.Float(4)}, row.Float(6), row.Float(7), row.Float(8), row.Float(9)};
}

TutorialInGamePlayerStatData TutorialInGamePlayerStatTBL::ReadRow(const Row& row) {
  using enum PlayerAddStat;
  TutorialInGamePlayerStatData data{row.Int(0), row.Enum<PlayerPosition>(1)};
  int cell = 2;
  for (PlayerAddStat stat : {B_LContact, B_RContact, B_Power, B_Eye, B_Speed, B_Defense, B_Throw, P_Control, P_Movement,
                             P_Power, P_Speed, P_Stamina, P_Spirits, P_Recovery}) {
    At(data.stats, stat) = row.Int(cell++);
  }
  return data;
}
