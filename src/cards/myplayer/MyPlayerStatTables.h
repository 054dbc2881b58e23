#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerPitchStat.h"

// The tables from which the stats of a user-created player are calculated. Type 1 stands for pitchers, 2 for fielders.

struct MyPlayerBasisStatData {
  int playerType = 0, mainPosition = 0;
  /// The same number as `MyPlayerBase::playerForm`.
  int pitchingForm = 0;
  std::array<int, 7> batterStat{};
  /// The types of the pitches that a new player can throw; 0 for none.
  std::array<int, kPitchSlotCount> pitchStatType{};
  PitchSlots pitchStat;
  std::array<int, 3> pitcherStat{};
  PositionValues position{};
};

/// The stats and pitches of a new player.
class MyPlayerBasisStatTBL : public ListTable<MyPlayerBasisStatTBL, MyPlayerBasisStatData> {
 public:
  static const MyPlayerBasisStatData* GetMyPlayerBasisStatData(int type, int mainPosition, int form);

 private:
  MyPlayerBasisStatData ReadRow(const Row& row) override;
};

/// Similar pitches share one of a pitcher's eight slots. This is the slot of each pitching type, such as the slider.
class MyPlayerAddPitchTypeTBL : public CustomTable<MyPlayerAddPitchTypeTBL> {
 public:
  /// Despite its name, returns the slot, from 1 to 8; 0 for an unknown type.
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

/// How good a player is at a position that he has just learnt, and how much each further lesson adds.
class MyPlayerAddPositionTBL
    : public KeyedTable<MyPlayerAddPositionTBL, MyPlayerAddPositionData, &MyPlayerAddPositionData::position> {
 public:
  /// Empty for a position that can't be learnt, which is logged.
  static std::optional<int> GetBaseSkill(int key);
  static int GetBaseAddSkill(int key);

 private:
  static const MyPlayerAddPositionData* FindOrLog(int key);
  MyPlayerAddPositionData ReadRow(const Row& row) override;
};

struct MyPlayerTendencyUpStatData {
  int type = 0, tendencyType = 0;
  /// -1 for stats without a bonus.
  StatValues addStat{};
};

/// A created player has one strength (`tendencyType`). This is how much each strength adds to the stats.
class MyPlayerTendencyUpStatTBL : public ListTable<MyPlayerTendencyUpStatTBL, MyPlayerTendencyUpStatData> {
 public:
  static const MyPlayerTendencyUpStatData* GetAddStat(int position, int tendencyType);

 private:
  MyPlayerTendencyUpStatData ReadRow(const Row& row) override;
};
