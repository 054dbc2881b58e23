#pragma once

#include "economy/shop/tables/PaymentTemplateTBL.h"

struct MissionShopData : PaymentTemplateData {
  int missionType, missionTypeValue, missionClearValue;
};

/// The pictures and texts of the offers that users unlock by achieving something in play.
class MissionShopTBL : public ListTable<MissionShopTBL, MissionShopData> {
 public:
  static const MissionShopData* GetData(int uid) { return FindRow(&MissionShopData::imageUID, uid); }

 private:
  MissionShopData ReadRow(const Row& row) override;
};
