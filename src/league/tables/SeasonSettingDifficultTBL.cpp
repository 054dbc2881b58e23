/*
 * Loads the season levels and sorts them from the highest to the lowest, an order that
 * `GetStringId` relies on to build its own list the other way round.
 */
#include "league/tables/SeasonSettingDifficultTBL.h"

#include "app/tables/MissingRow.h"

TABLE(SeasonSettingDifficultTBL)

const SeasonSettingDifficult* SeasonSettingDifficultTBL::GetData(int level) {
  return OrLogMissing<SeasonSettingDifficultTBL>(Find(level), "level({0})", level);
}

// Levels without a row are left out, and a level listed twice gives its name twice. For {3, 1, 3},
// level 3 first gives two names, then level 1 goes in front of them.
std::vector<int> SeasonSettingDifficultTBL::GetStringId(const std::vector<int>& setLevel) {
  std::vector<int> names;
  for (const auto& row : Rows())
    names.insert(names.begin(), std::ranges::count(setLevel, row.difficult), row.nameStringID);
  return names;
}

bool SeasonSettingDifficultTBL::Load() {
  bool isRead = ListTable::Load();
  // The sort is stable, so rows with the same level keep their order in the table.
  std::ranges::stable_sort(*lstData, std::greater{}, &SeasonSettingDifficult::difficult);
  return isRead;
}

SeasonSettingDifficult SeasonSettingDifficultTBL::ReadRow(const Row& row) {
  // The fields have to follow the order of the struct, which is why the column numbers jump.
  return {.difficult = row.Int(0),
          .nameStringID = row.Int(1),
          .descStringID = row.Int(2),
          .aiSensitive = row.Int(3),
          .playerEnchant = row.Byte(4),
          .playerRank = row.Byte(28),
          .isAwakening = row.Byte(29) != 0,
          .potentialGrade = row.Byte(30),
          .aiTeamAbilityIDs = row.Ints<5>(19),
          .gameCount = row.Int(9),
          .gameCountStringID = row.Int(10),
          .rewardRate = row.Double(11),
          .openTerms = row.Int(12),
          .openTermsStringID = row.Int(13),
          .openTermsValue = row.Int(14),
          .homerunStadiumID = row.Int(16),
          .difficultIconName = row.Text(17),
          .isHasPostSeason = row.Int(18) > 0,
          .recommendTeamPower = row.Int(27)};
}
