#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerPitchStat.h"

// What the stats of a user-created player are made of. A player type is 1 for pitchers, 2 for fielders.

struct MyPlayerBasisStatData {
  int playerType = 0, mainPosition = 0;
  /// As `MyPlayerBase::playerForm`.
  int pitchingForm = 0;
  std::array<int, 7> batterStat{};
  /// The pitching type of each first pitch, 0 for none.
  std::array<int, kPitchSlotCount> pitchStatType{};
  PitchSlots pitchStat;
  std::array<int, 3> pitcherStat{};
  PositionValues position{};
};

/// The stats with which he begins.
class MyPlayerBasisStatTBL : public ListTable<MyPlayerBasisStatTBL, MyPlayerBasisStatData> {
 public:
  static const MyPlayerBasisStatData* GetMyPlayerBasisStatData(int type, int mainPosition, int form);

 private:
  MyPlayerBasisStatData ReadRow(const Row& row) override;
};

/// The slot, from 1 to 8, that each pitching type takes.
class MyPlayerAddPitchTypeTBL : public CustomTable<MyPlayerAddPitchTypeTBL> {
 public:
  /// 0 for an unknown type.
  static int GetPitchingDirection(int type);

  std::string ToString() const override { return Format("{0}({1})", name(), slots.size()); }
  void Destroy() override { slots.clear(); }

 private:
  bool Load() override;

  std::map<int, int> slots;
};

struct MyPlayerAddPositionData {
  int position = 0, skill = 0, addSkill = 0, maxSkill = 0;
};

/// How fit he is for a position that he has just learnt, and what each further lesson adds.
class MyPlayerAddPositionTBL
    : public KeyedTable<MyPlayerAddPositionTBL, MyPlayerAddPositionData, &MyPlayerAddPositionData::position> {
 public:
  /// None for a position that cannot be learnt, which is logged.
  static std::optional<int> GetBaseSkill(int key);
  static int GetBaseAddSkill(int key);

 private:
  static const MyPlayerAddPositionData* FindOrLog(int key);
  MyPlayerAddPositionData ReadRow(const Row& row) override;
};

struct MyPlayerTendencyUpStatData {
  int type = 0, tendencyType = 0;
  /// -1 for no bonus.
  StatValues addStat{};
};

/// What each tendency adds to the stats.
class MyPlayerTendencyUpStatTBL : public ListTable<MyPlayerTendencyUpStatTBL, MyPlayerTendencyUpStatData> {
 public:
  static const MyPlayerTendencyUpStatData* GetAddStat(int position, int tendencyType);

 private:
  MyPlayerTendencyUpStatData ReadRow(const Row& row) override;
};
