#pragma once

#include "app/tables/Table.h"

struct SeasonBattingGuideData {
  int seasonLevel = 0;
  bool autoBattingGuide = false, manualBattingGuide = false;
};

/// For each of the season's levels of difficulty: whether a ring shows the user when to swing, with automatic and with
/// manual aim. The ring shrinks while the pitch flies.
class SeasonBattingGuideTBL : public ListTable<SeasonBattingGuideTBL, SeasonBattingGuideData> {
 public:
  static const SeasonBattingGuideData* GetData(int level) {
    return FindRow(&SeasonBattingGuideData::seasonLevel, level);
  }
  /// Null outside a season's match.
  static const SeasonBattingGuideData* OfRunningMatch();

 private:
  SeasonBattingGuideData ReadRow(const Row& row) override;
};

struct SeasonPitchingGuideData {
  int seasonLevel = 0;
  bool isDisplay = false;
  int displayCount = 0;
};

/// For each of the season's levels of difficulty: whether the game explains a failed pitch, and how often.
class SeasonPitchingGuideTBL : public ListTable<SeasonPitchingGuideTBL, SeasonPitchingGuideData> {
 public:
  static const SeasonPitchingGuideData* GetData(int level) {
    return FindRow(&SeasonPitchingGuideData::seasonLevel, level);
  }
  /// Null outside a season's match.
  static const SeasonPitchingGuideData* OfRunningMatch();

 private:
  SeasonPitchingGuideData ReadRow(const Row& row) override;
};
