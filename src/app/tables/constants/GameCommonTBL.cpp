#include "app/tables/constants/GameCommonTBL.h"

#include "app/helpers/Debug.h"

TABLE(GameCommonTBL)

bool GameCommonTBL::Load() {
  return ReadRows([this, isFirst = true](const Row& row) mutable {
    if (!std::exchange(isFirst, false)) return;
    for (int i = 0; i < row.size(); ++i) {
      if (!AddData(i, row.Int(i))) Debug::LogErrorFormat("[TBL] {0} : data({1}) add failed!", ToString(), i);
    }
  });
}

bool GameCommonTBL::AddData(int index, int value) {
  if (!HasIndex(data, index)) return false;
  data[index] = value;
  return true;
}
