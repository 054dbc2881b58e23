#include "social/club/create/ClubDefineTBL.h"

TABLE(ClubDefineTBL)

float ClubDefineTBL::GetData(ClubDefine type) {
  if (HasIndex(Inst().data, ToInt(type))) return Inst().data[ToInt(type)];
  Log::Error("[TBL] {0} : data({1}) find failed!", Inst().ToString(), ToInt(type));
  return 0;
}

bool ClubDefineTBL::Load() {
  return ReadRows([this, isFirst = true](const Row& row) mutable {
    if (!std::exchange(isFirst, false)) return;
    for (int i = 0; i < row.size(); ++i) {
      float value = row.Float(i);
      HasIndex(data, i) ? void(data[i] = value) : Log::Error("[TBL] {0} : data({1}) add failed!", ToString(), i);
    }
  });
}
