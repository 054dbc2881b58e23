#pragma once

#include "app/tables/Table.h"

struct TutorialPitchingGuideData {
  NESTED_ENUM(TutorialType, int, Best, Normal, OverPitch, Fail, Max)

  /// Counts from 1.
  int page = 0;
  TutorialType tutorialType{};
  int stringID = 0;
};

/// The pages of the guide to pitching.
class TutorialPitchingGuideTBL : public ListTable<TutorialPitchingGuideTBL, TutorialPitchingGuideData> {
 public:
  static const TutorialPitchingGuideData* GetData(int page) { return FindRow(&TutorialPitchingGuideData::page, page); }
  static int GetMaxCount() { return Count(Rows()); }

 private:
  TutorialPitchingGuideData ReadRow(const Row& row) override;
};
