#pragma once

#include "app/tables/Table.h"

/// A card that can be crafted. In its counts and text ids, -1 stands for none.
struct LegendPlayerTBLData {
  NESTED_ENUM(Position, int, None = -1, BATTER, PITCHER)

  int cardType = 0, legendUID = 0, playerID = 0;
  Position position = Position::None;
  int hallOfFameYear = 0;
  float hallOfFameYearRate = 0;
  int mvpCount = 0, AshburyCount = 0, goldGloveCount = 0, pomCount = 0, allStarCount = 0;
  StringId retiredNumber, desc;
  int releaseNo = 0;
  StringId specialDesc{-1};
};

/// The cards that can be crafted, with the honours of their players. They are of two types: legend cards and top cards.
class LegendPlayerListTBL : public ListTable<LegendPlayerListTBL, LegendPlayerTBLData> {
 public:
  /// A legend card and a top card may share an id.
  static const LegendPlayerTBLData* GetData(int cardType, int legendUID);
  static std::vector<const LegendPlayerTBLData*> GetDataListByReleaseNo(int cardType, int releaseNo);
  /// The card whose recipe needs this player.
  static const LegendPlayerTBLData* GetDataByPlayerMaterial(int playerMaterialID);
  /// Whether the player can be crafted as a top card.
  static bool IsPrimeLegend(int playerID);

 private:
  LegendPlayerTBLData ReadRow(const Row& row) override;
};
