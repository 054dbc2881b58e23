#include "match/core/tables/GlobalConstTBL.h"

#include "app/helpers/Debug.h"

TABLE(GlobalConstTBL)

bool GlobalConstTBL::Load() {
  level = GlobalConstLevel::Normal;
  return ReadRows([this, key = 0](const Row& row) mutable {
    for (int lv = 0; lv < Count(data); ++lv) {
      if (AddData(GlobalConstType{key}, GlobalConstLevel{lv}, row.Float(lv))) continue;
      Debug::LogErrorFormat("[TBL] {0} : data({1}) add failed!", ToString(), key);
    }
    ++key;
  });
}

bool GlobalConstTBL::AddData(GlobalConstType type, GlobalConstLevel lv, float value) {
  auto& values = At(data, lv);
  if (!HasIndex(values, type)) return false;
  At(values, type) = value;
  return true;
}
