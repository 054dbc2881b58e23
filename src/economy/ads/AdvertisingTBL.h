#pragma once

#include "app/tables/Table.h"

struct AdvertisingData {
  NESTED_ENUM(Type, int, None, Manufacture, Main, MailBox, DailyMission, Max)

  Type type;
  /// The id of the item that the user gets for watching the advert. For `Manufacture` it is a number of minutes
  /// instead, by which the advert shortens the crafting of a card.
  int value;
};

/// The reward that each placement gives for watching an advert.
class AdvertisingTBL : public KeyedTable<AdvertisingTBL, AdvertisingData, &AdvertisingData::type> {
 public:
  /// 0 for a type without a row.
  static int GetDataValue(AdvertisingData::Type type);

 private:
  AdvertisingData ReadRow(const Row& row) override;
};
