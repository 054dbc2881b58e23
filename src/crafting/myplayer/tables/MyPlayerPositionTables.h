#pragma once

#include "app/tables/Table.h"

// What the user can choose for a player whom they create. A `position` or `playerPosition` is 1 for pitchers, 2 for
// fielders.

struct MyPlayerPositionData {
  /// What the user can choose with this row: 1 the player's place in the team, 2 the hands with which he throws and
  /// bats.
  int positionType = 0;
  /// For places in the team, 1 for pitchers and 2 for fielders; for hands always 1.
  int subSection = 0;
  int option = 0;
  StringId stringNum;
};

/// The places in the team, and the hands, that the player can have.
class MyPlayerPositionDataTBL : public ListTable<MyPlayerPositionDataTBL, MyPlayerPositionData> {
 public:
  static constexpr int kPlaces = 1, kHands = 2;

  static std::vector<StringId> GetStringID(int positionType, int subSection);
  static int GetDataCount(int positionType, int subSection) { return Count(GetStringID(positionType, subSection)); }
  /// `index` counts the choices with that `positionType` and `subSection`.
  static const MyPlayerPositionData* GetDataIndex(int positionType, int subSection, int index);
  static StringId GetChoiceStringID(int positionType, int subSection, int option);

 private:
  MyPlayerPositionData ReadRow(const Row& row) override;
};

struct MyPlayerPositionTendencyData {
  int playerPosition = 0, tendencyType = 0;
  /// 0 for gold, any other value for diamonds.
  int costType = 0;
  int costValue = 0;
  StringId stringNum, subStringNum;
};

/// The strengths, with their prices. A created player has one, which raises some of his stats.
class MyPlayerPositionTendencyDataTBL
    : public ListTable<MyPlayerPositionTendencyDataTBL, MyPlayerPositionTendencyData> {
 public:
  static std::vector<const MyPlayerPositionTendencyData*> GetList(int position);
  static const MyPlayerPositionTendencyData* Get(int position, int tendencyType);
  /// The first strength that costs nothing.
  static const MyPlayerPositionTendencyData* GetDefaultType(int position);

 private:
  MyPlayerPositionTendencyData ReadRow(const Row& row) override;
};
