#pragma once

#include "app/tables/Table.h"

GAME_ENUM(SpecialBallKind, int, BallSpeed = 1, BallType, MultScore, Item, Max)

struct HomerunSpecialBallData {
  /// The ball's name in the current language.
  Text GetName() const;

  int specialBallGroupID;
  SpecialBallKind specialBallKind;
  int specialBallUID;
  /// The name itself, or the number of its text in the string table.
  std::string specialBallName;
  /// What these values mean depends on the kind. `BallSpeed`: milliseconds to the plate. `BallType`: pitch type,
  /// movement and milliseconds. `MultScore`: the factor for the score. `Item`: the item and its count.
  int specialBallEffect1, specialBallEffect2, specialBallEffect3;
  /// When the ball may appear; 0 allows any value. The current combo and number of home runs have to be exactly these,
  /// the points and the seconds played at least these.
  int specialBallApperarCombo, specialBallApperarPoint, specialBallApperarTime, specialBallApperarHomerun;
  int specialBallApperarProbability;
};

/// Special pitches that now and then replace the plain one.
class HomerunSpecialBallTBL
    : public KeyedTable<HomerunSpecialBallTBL, HomerunSpecialBallData, &HomerunSpecialBallData::specialBallUID> {
 public:
  static constexpr int kNone = -1;

  static const HomerunSpecialBallData* GetData(int uID);
  static bool IsExistSpecialBallDataByGroupID(int specialBallGroupID);
  /// The first ball whose conditions hold and whose chance is at least `probability`, a random number from 0 to 99.
  static int GetBallType(int specialBallGroupID, int homerunCount, int combo, int point, int time, int probability);

 private:
  HomerunSpecialBallData ReadRow(const Row& row) override;
};
