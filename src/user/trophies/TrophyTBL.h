#pragma once

#include "app/tables/Table.h"

GAME_ENUM(TrophyDefineType, int, eGCOM_NONE, eGCOM_SEASON_TRELLAN_SERIES_RESULT = 101, eGCOM_SEASON_MVP_RESULT,
          eGCOM_SEASON_BEST_PITCHER_RESULT, eGCOM_SEASON_BEST_BETTER_RESULT, eGCOM_SEASON_BEST_CLOSER_RESULT,
          eGCOM_SEASON_PRO_TRELLAN_SERIES_RESULT, eGCOM_SEASON_PRO_MVP_RESULT, eGCOM_SEASON_PRO_BEST_PITCHER_RESULT,
          eGCOM_SEASON_PRO_BEST_BETTER_RESULT, eGCOM_SEASON_PRO_BEST_CLOSER_RESULT,
          eGCOM_SEASON_WORLDCLASS_TRELLAN_SERIES_RESULT, eGCOM_SEASON_WORLDCLASS_MVP_RESULT,
          eGCOM_SEASON_WORLDCLASS_BEST_PITCHER_RESULT, eGCOM_SEASON_WORLDCLASS_BEST_BETTER_RESULT,
          eGCOM_SEASON_WORLDCLASS_BEST_CLOSER_RESULT, eGCOM_SEASON_SPECIAL_TRELLAN_SERIES_RESULT,
          eGCOM_SEASON_SPECIAL_MVP_RESULT, eGCOM_SEASON_SPECIAL_BEST_PITCHER_RESULT,
          eGCOM_SEASON_SPECIAL_BEST_BETTER_RESULT, eGCOM_SEASON_SPECIAL_BEST_CLOSER_RESULT,
          eGCOM_LIVEBATTLE_ACTION_WIN_RESULT = 201, eGCOM_LIVEBATTLE_ACTION_HOMRUN_RESULT,
          eGCOM_LIVEBATTLE_ACTION_STRIKING_RESULT, eGCOM_LIVEBATTLE_SIMUL_WIN_RESULT,
          eGCOM_LIVEBATTLE_SIMUL_HOMRUN_RESULT, eGCOM_LIVEBATTLE_SIMUL_STRIKING_RESULT,
          eGCOM_TRUNBATTLE_INNING_POINT_RESULT = 301)

struct TrophyTBLData {
  int UID, group;
  /// Trophies of one kind differ only in their difficulty.
  int kind, difficulty;
  /// The text of the description has a place for `condition`.
  StringId name, desc;
  TrophyDefineType type;
  int condition;
  std::string iconName;
  /// The link (`AppMove`) to the screen where the trophy can be won.
  int linkType_Scene, linkType_SubScene;
};

/// The trophies, and what each is awarded for.
class TrophyTBL : public ListTable<TrophyTBL, TrophyTBLData> {
 public:
  /// In the order of the trophy room.
  static const std::vector<TrophyTBLData>& GetDataList() { return Rows(); }
  static const TrophyTBLData* GetData(int uid) { return FindRow(&TrophyTBLData::UID, uid); }
  static const TrophyTBLData* GetDataByType(TrophyDefineType type) { return FindRow(&TrophyTBLData::type, type); }

 private:
  TrophyTBLData ReadRow(const Row& row) override;
};
