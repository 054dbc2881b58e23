#pragma once

#include "app/tables/Table.h"

GAME_ENUM(SpecialBallKind, int, BallSpeed = 1, BallType, MultScore, Item, Max)

struct HomerunSpecialBallData {
  /// In the language of now.
  Text GetName() const;

  int specialBallGroupID;
  SpecialBallKind specialBallKind;
  int specialBallUID;
  /// A number names a text of the string table.
  std::string specialBallName;
  /// By kind: the milliseconds to the plate; pitch type, movement and milliseconds; the factor; item and count.
  int specialBallEffect1, specialBallEffect2, specialBallEffect3;
  /// 0 for any. Combo and home runs must be met exactly, points and seconds at least.
  int specialBallApperarCombo, specialBallApperarPoint, specialBallApperarTime, specialBallApperarHomerun;
  int specialBallApperarProbability;
};

/// The pitches that now and then come in place of the plain one.
class HomerunSpecialBallTBL
    : public KeyedTable<HomerunSpecialBallTBL, HomerunSpecialBallData, &HomerunSpecialBallData::specialBallUID> {
 public:
  static constexpr int kNone = -1;

  static const HomerunSpecialBallData* GetData(int uID);
  static bool IsExistSpecialBallDataByGroupID(int specialBallGroupID);
  /// The first ball whose conditions hold and whose chance reaches `probability`, a roll from 0 to 99.
  static int GetBallType(int specialBallGroupID, int homerunCount, int combo, int point, int time, int probability);

 private:
  HomerunSpecialBallData ReadRow(const Row& row) override;
};
