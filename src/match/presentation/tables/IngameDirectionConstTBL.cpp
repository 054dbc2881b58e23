#include "match/presentation/tables/IngameDirectionConstTBL.h"

TABLE(IngameDirectionConstTBL)

int IngameDirectionConstTBL::GetData(eIngameDirectionConst type) {
  if (!HasIndex(Inst().data, type)) Log::Warning("[TBL] {0} : type({1}) find failed!", Inst().ToString(), type);
  return AtOrEmpty(Inst().data, type);
}

bool IngameDirectionConstTBL::Load() {
  bool isFirst = true;
  return ReadRows([&](const Row& row) {
    for (int cell = 0; isFirst && cell < row.size(); ++cell) {
      if (HasIndex(data, cell)) {
        data[cell] = row.Int(cell);
      } else {
        Log::Warning("[TBL] {0} : data({1}) add failed!", ToString(), static_cast<eIngameDirectionConst>(cell));
      }
    }
    isFirst = false;
  });
}
