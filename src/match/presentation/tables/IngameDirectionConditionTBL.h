#pragma once

#include "app/tables/Table.h"
#include "match/core/MatchTypes.h"
#include "match/physics/CameraTypes.h"

/// The player whom a row means; any other number stands for nobody. `Attacker` and `Defender` are chosen by the caller.
GAME_ENUM(DirectionTarget, int, Pitcher = 11, Catcher, Batter, Attacker, Defender, Ball = 99)
/// What must be true of the batted ball: how far away it first lands, or its angle to the right of centre field.
GAME_ENUM(DirectionCondition, int, Always, DistanceAtLeast, DistanceAtMost, AngleAtLeast, AngleAtMost)

/// A camera shot, a player's motion, or both, in a short scene between two pitches.
struct IngameDirectionConditionData {
  IngameDirectionType type{};
  /// The number of the row's group. The rows of one group play together. One group is chosen at random; a group below 0
  /// plays along with it.
  int directionLink = 0;
  /// `Max` for none.
  CameraType camType = CameraType::Max;
  DirectionTarget camTarget{};
  float directionTime = 0;
  DirectionTarget motionPlayer{};
  /// The name of one of that player's situations, and the range from which its variant is chosen at random.
  std::string motion;
  int motionMin = 0, motionMax = 0;
  /// Above 0, a row of `AISituationTBL` that must hold.
  int situationID = 0;
  std::array<DirectionCondition, 3> condition{};
  std::array<int, 3> conditionValue{};
  IngameDirectionType nextDirection = IngameDirectionType::Max;
  /// In a group's first row, how likely the group is: its share of 100, or of the sum if that is more.
  int probability = 0;
};

/// The variants of every scene between pitches.
class IngameDirectionConditionTBL : public CustomTable<IngameDirectionConditionTBL> {
 public:
  using Groups = Map<int, std::vector<IngameDirectionConditionData>>;

  /// Null for a type without rows.
  static const Groups* GetData(IngameDirectionType type) { return Inst().dicData.Find(type); }

  std::string ToString() const override { return Format("{0}({1})", name(), dicData.size()); }
  void Destroy() override { dicData.Clear(); }

 private:
  bool Load() override;

  Map<IngameDirectionType, Groups> dicData;
};
