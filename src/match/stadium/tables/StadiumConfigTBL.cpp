#include "match/stadium/tables/StadiumConfigTBL.h"

TABLE(StadiumConfigTBL)

const StadiumInningBlendingData* StadiumConfigData::GetBlendingInningData(int innNo) const {
  if (dicBlending.empty()) return nullptr;
  const StadiumInningBlendingData* data = dicBlending.Find(std::min(endInningNo, innNo));
  if (!data) Log::Warning("[StadiumInningBlendingData] dicBlending is not exists ! : {0}", innNo);
  return data;
}

bool StadiumConfigTBL::Load() {
  return ReadRows([this](const Row& row) {
    if (configData) return;
    StadiumConfigData data{row.Int(0), row.Int(1), row.Int(2), row.Float(3), row.Int(4), row.Int(5)};
    for (int inning = 1, cell = 6; inning <= data.endInningNo; ++inning, cell += 2) {
      data.dicBlending.Add(inning, {inning, row.Float(cell), row.Float(cell + 1)});
    }
    configData = std::move(data);
  });
}
