#pragma once

#include "app/tables/Table.h"

struct AppMoveData {
  int uid = 0, linkType = 0, linkSubType = 0, sceneType = 0, sceneSubType = 0;
  uint8_t moveType = 0;
};

/// A table of the links that banners and missions have, and of the scenes to which they lead. The game does not use it:
/// its links stand in `AppMove.cpp`.
class AppMoveTBL : public ListTable<AppMoveTBL, AppMoveData> {
 public:
  static const AppMoveData* TryGetData(int uid) { return FindRow(&AppMoveData::uid, uid); }
  static const std::vector<AppMoveData>& GetList() { return Rows(); }

 private:
  AppMoveData ReadRow(const Row& row) override {
    return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4), row.Byte(5)};
  }
};
