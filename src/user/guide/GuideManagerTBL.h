#pragma once

#include "app/tables/Table.h"

struct GuideManagerData {
  /// The team number.
  int UID = 0;
  std::string guideIMG;
  int guideName = 0;
};

/// The character who guides the users of each baseball team through the game.
class GuideManagerTBL : public KeyedTable<GuideManagerTBL, GuideManagerData, &GuideManagerData::UID> {
 public:
  /// Null, with a log line, for a team without a guide.
  static const GuideManagerData* GetData(int teamNo);

 private:
  GuideManagerData ReadRow(const Row& row) override;
};
