#pragma once

#include "app/tables/Table.h"

// What the design of a user-created player offers. A position is 1 for pitchers, 2 for fielders.

struct MyPlayerPositionData {
  /// 1 for the places in the team, 2 for the hands with which he throws and bats.
  int positionType = 0;
  /// The position of those places; 1 for the hands.
  int subSection = 0;
  int option = 0;
  StringId stringNum;
};

/// His places in the team, and his hands.
class MyPlayerPositionDataTBL : public ListTable<MyPlayerPositionDataTBL, MyPlayerPositionData> {
 public:
  static constexpr int kPlaces = 1, kHands = 2;

  static std::vector<StringId> GetStringID(int positionType, int subSection);
  static int GetDataCount(int positionType, int subSection) { return Count(GetStringID(positionType, subSection)); }
  /// The choice at that place of the list.
  static const MyPlayerPositionData* GetDataIndex(int positionType, int subSection, int index);
  static StringId GetChoiceStringID(int positionType, int subSection, int option);

 private:
  MyPlayerPositionData ReadRow(const Row& row) override;
};

struct MyPlayerPositionTendencyData {
  int playerPosition = 0, tendencyType = 0;
  /// 0 gold, else diamonds.
  int costType = 0;
  int costValue = 0;
  StringId stringNum, subStringNum;
};

/// What he may be best at; each choice has its price.
class MyPlayerPositionTendencyDataTBL
    : public ListTable<MyPlayerPositionTendencyDataTBL, MyPlayerPositionTendencyData> {
 public:
  static std::vector<const MyPlayerPositionTendencyData*> GetList(int position);
  static const MyPlayerPositionTendencyData* Get(int position, int tendencyType);
  /// The first that costs nothing.
  static const MyPlayerPositionTendencyData* GetDefaultType(int position);

 private:
  MyPlayerPositionTendencyData ReadRow(const Row& row) override;
};
