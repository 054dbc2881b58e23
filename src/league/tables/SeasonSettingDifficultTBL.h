#pragma once

#include "app/tables/Table.h"

struct SeasonSettingDifficult {
  int difficult = 0, nameStringID = 0, descStringID = 0;
  /// A `Match::GameLevel`.
  int aiSensitive = 0;
  // Enchant, rank, awakening and potential of the computer's cards.
  uint8_t playerEnchant = 0, playerRank = 0;
  bool isAwakening = false;
  uint8_t potentialGrade = 0;
  std::array<int, 5> aiTeamAbilityIDs{};
  int gameCount = 0, gameCountStringID = 0;
  double rewardRate = 0;
  // To open this level, the user has to win `openTermsValue` seasons at the level `openTerms`.
  int openTerms = 0, openTermsStringID = 0, openTermsValue = 0;
  int homerunStadiumID = 0;
  std::string difficultIconName;
  bool isHasPostSeason = false;
  int recommendTeamPower = 0;
};

/// The levels at which a season can be played, the highest first.
class SeasonSettingDifficultTBL : public ListTable<SeasonSettingDifficultTBL, SeasonSettingDifficult> {
 public:
  static const SeasonSettingDifficult* Find(int level) { return FindRow(&SeasonSettingDifficult::difficult, level); }
  /// Like `Find`, but logs a missing level.
  static const SeasonSettingDifficult* GetData(int level);
  /// The string ids of these levels' names, the lowest level first.
  static std::vector<int> GetStringId(const std::vector<int>& setLevel);

 private:
  bool Load() override;
  SeasonSettingDifficult ReadRow(const Row& row) override;
};
