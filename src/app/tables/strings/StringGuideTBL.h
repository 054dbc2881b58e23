#pragma once

#include "app/tables/Table.h"
#include "app/tables/strings/StringList.h"

GAME_ENUM(GuideType, int, None, Down, Up)

struct StringGuideData {
  int UID = 0, mainScene = 0, subScene = 0;
  bool isActive = false, isIMGActive = false, isHighlight = false;
  int posX = 0, posY = 0, width = 0, height = 0;
  GuideType guideType = GuideType::None;
  LanguageTexts szDesc;
};

/// The pages that explain a screen, with the place that each points at.
class StringGuideTBL : public KeyedTable<StringGuideTBL, StringGuideData, &StringGuideData::UID> {
 public:
  static bool GetActiveByScene(int mainScene);
  static bool GetActiveByScene(int mainScene, int subScene);
  /// The active pages, in file order.
  static std::vector<const StringGuideData*> GetDataListByScene(int mainScene, int subScene);

 private:
  StringGuideData ReadRow(const Row& row) override;
};
