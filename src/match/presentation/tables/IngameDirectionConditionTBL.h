#pragma once

#include "app/tables/Table.h"
#include "league/MatchTypes.h"
#include "match/camera/CameraTypes.h"

/// Whom the camera shows in a row of the table below, or who plays the row's motion. `Attacker` and `Defender` stand
/// for the player whom the match names when it plays the scene. Any other number means nobody.
GAME_ENUM(DirectionTarget, int, Pitcher = 11, Catcher, Batter, Attacker, Defender, Ball = 99)
/// What must be true of the batted ball: how far away it first lands, or its angle to the right of centre field.
GAME_ENUM(DirectionCondition, int, Always, DistanceAtLeast, DistanceAtMost, AngleAtLeast, AngleAtMost)

/// A camera shot, a player's motion, or both, in a short scene between two pitches. For each moment, such as a walk,
/// there are several scenes.
struct IngameDirectionConditionData {
  IngameDirectionType type{};
  /// The number of the scene that the row belongs to. For each moment one scene is chosen at random. A scene whose
  /// number is below 0 is not among these, but plays along with the chosen one.
  int directionLink = 0;
  /// `Max` for none.
  CameraType camType = CameraType::Max;
  DirectionTarget camTarget{};
  float directionTime = 0;
  DirectionTarget motionPlayer{};
  /// The name of a motion, from the enumeration for `motionPlayer`, such as `E_PITCHER_SITUATION`; and the range from
  /// which its variant is chosen at random.
  std::string motion;
  int motionMin = 0, motionMax = 0;
  /// Above 0: the scene fits only the situation that this row of `AISituationTBL` describes.
  int situationID = 0;
  std::array<DirectionCondition, 3> condition{};
  std::array<int, 3> conditionValue{};
  IngameDirectionType nextDirection = IngameDirectionType::Max;
  /// In a scene's first row: how likely the scene is, in percent. If the scenes to choose from add up to more than 100,
  /// it is the scene's share of their sum.
  int probability = 0;
};

/// The scenes between pitches, by the moment that they are made for.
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
