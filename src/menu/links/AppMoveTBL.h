#pragma once

#include "app/tables/Table.h"

struct AppMoveData {
  int uid = 0, linkType = 0, linkSubType = 0, sceneType = 0, sceneSubType = 0;
  uint8_t moveType = 0;
};

/// Links as a data file; the start-up does not load it, because `AppMove` has its own.
class AppMoveTBL : public ListTable<AppMoveTBL, AppMoveData> {
 public:
  static const AppMoveData* TryGetData(int uid) { return FindRow(&AppMoveData::uid, uid); }
  static const std::vector<AppMoveData>& GetList() { return Rows(); }

 private:
  AppMoveData ReadRow(const Row& row) override {
    return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4), row.Byte(5)};
  }
};
