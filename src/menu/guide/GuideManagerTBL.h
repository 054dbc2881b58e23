#pragma once

#include "app/tables/Table.h"

struct GuideManagerData {
  /// The team number.
  int UID = 0;
  std::string guideIMG;
  int guideName = 0;
};

/// Who shows the users of each club around.
class GuideManagerTBL : public KeyedTable<GuideManagerTBL, GuideManagerData, &GuideManagerData::UID> {
 public:
  /// Null, with a log line, for a team without a guide.
  static const GuideManagerData* GetData(int teamNo);

 private:
  GuideManagerData ReadRow(const Row& row) override;
};
