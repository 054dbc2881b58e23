#include "match/running/tables/OverrunPathTBL.h"

#include "app/tables/TableManager.h"

TABLE(OverrunPathTBL)

OverrunPathData OverrunPathTBL::ReadRow(const Row& row) {
  return {row.Int(0),
          row.Int(1),
          row.Float(2),
          row.Float(3),
          row.Float(4),
          row.Float(5),
          {row.Float(6), row.Float(7), row.Float(8)}};
}

const OverrunPathData* OverrunPathTBL::GetData(int nStartBase, int nTargetBase) {
  auto* data = FindRow([&](auto& path) { return path.nStartBase == nStartBase && path.nTargetBase == nTargetBase; });
  if (!data)
    TableManager::LogError("{0} : Overrun path({1}>{2}) is not exists!", Inst().ToString(), nStartBase, nTargetBase);
  return data;
}
