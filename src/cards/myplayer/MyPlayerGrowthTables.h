#pragma once

#include "app/tables/Table.h"

// The costs of training user-created players. Position 1 stands for pitchers, 2 for fielders; cost type 0 is gold, any
// other type diamonds.

struct MyPlayerPlayUPAbilityData {
  int position = 0;
  /// The number of the step: how far the stat has grown after it.
  int count = 0;
  int needPoint = 0;
};

/// How many play points, which the player earns in matches, each step of growth costs.
class MyPlayerPlayUPAbilityTBL : public ListTable<MyPlayerPlayUPAbilityTBL, MyPlayerPlayUPAbilityData> {
 public:
  /// 0 if there is no such step.
  static int GetData(int position, int step);
  /// The price of all steps up to `highestStep`.
  static int64_t GetTotalValue(int position, int highestStep);

  void Destroy() override;

 private:
  MyPlayerPlayUPAbilityData ReadRow(const Row& row) override;
  void Add(MyPlayerPlayUPAbilityData&& data) override;

  std::map<int, int> dicPitcherData, dicBatterData;
};

struct MyPlayerPlayAbilityResetData {
  int type = 0, cost = 0;
};

/// The price of taking all growth back.
class MyPlayerPlayAbilityResetTBL : public ListTable<MyPlayerPlayAbilityResetTBL, MyPlayerPlayAbilityResetData> {
 public:
  static const MyPlayerPlayAbilityResetData* GetData() { return Rows().empty() ? nullptr : &Rows().front(); }

 private:
  MyPlayerPlayAbilityResetData ReadRow(const Row& row) override;
};

struct MyplayerAddItemData {
  int itemID = 0;
  /// 1 for a lesson that teaches a pitcher a pitch, 2 for one that teaches a fielder a position.
  int pitcher = 0;
  int styleType = 0;
  /// The pitching type or the position that the lesson teaches.
  int useType = 0;
  /// The pitch that a right-handed and a left-handed pitcher learn.
  int pitchStringRight = 0, pitchStringLeft = 0;
};

/// The lessons: items that teach a pitch or a position.
class MyplayerAddItemTBL : public ListTable<MyplayerAddItemTBL, MyplayerAddItemData> {
 public:
  static const MyplayerAddItemData* GetItemData(int itemID);
  /// The item that teaches that position; -1 if there is none.
  static int GetItemIdForBatter(int position);
  static bool IsEqualToItemStyle(int itemID, int style);

  std::string ToString() const override { return Format("MyplayerAddItemTBL : {0}", Count(Rows())); }

 private:
  MyplayerAddItemData ReadRow(const Row& row) override;
};

struct MyPlayerCreativeData {
  int slotNum = 0, costType = 0, costValue = 0;
};

/// The price of each slot for user-created players.
class MyPlayerCreativeTBL : public ListTable<MyPlayerCreativeTBL, MyPlayerCreativeData> {
 public:
  static const MyPlayerCreativeData* GetData(int slotNum) { return FindRow(&MyPlayerCreativeData::slotNum, slotNum); }

 private:
  MyPlayerCreativeData ReadRow(const Row& row) override;
};

struct MyPlayerMissonData {
  int missionID = 0, target = 0, step = 0, bigType = 0, middleType = 0, lastType = 0, goal = 0, rewardItem = 0,
      itemValue = 0, growthType = 0, typeID = 0;
};

/// Missions for user-created players. The game has none, so nothing reads this table.
class MyPlayerMissonTBL : public ListTable<MyPlayerMissonTBL, MyPlayerMissonData> {
  MyPlayerMissonData ReadRow(const Row& row) override;
};
