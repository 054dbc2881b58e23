#pragma once

#include "app/tables/Table.h"

struct AdvertisingData {
  NESTED_ENUM(Type, int, None, Manufacture, Main, MailBox, DailyMission, Max)

  Type type;
  /// The item that a view earns; for `Manufacture` the minutes that it saves.
  int value;
};

/// What each placement offers for a view.
class AdvertisingTBL : public KeyedTable<AdvertisingTBL, AdvertisingData, &AdvertisingData::type> {
 public:
  /// 0 for a type without a row.
  static int GetDataValue(AdvertisingData::Type type);

 private:
  AdvertisingData ReadRow(const Row& row) override;
};
