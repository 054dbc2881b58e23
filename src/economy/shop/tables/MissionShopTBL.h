#pragma once

#include "economy/shop/tables/PaymentTemplateTBL.h"

struct MissionShopData : PaymentTemplateData {
  int missionType, missionTypeValue, missionClearValue;
};

/// The looks of the offers that users earn in play, by offer.
class MissionShopTBL : public ListTable<MissionShopTBL, MissionShopData> {
 public:
  static const MissionShopData* GetData(int uid) { return FindRow(&MissionShopData::imageUID, uid); }

 private:
  MissionShopData ReadRow(const Row& row) override;
};
