#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// Draws a figure beside its true place when it is in the way of others, because the game may send figures through each
/// other. It steps aside in time for figures of a higher rank.
class Elbowroom : public Listed<Elbowroom> {
 public:
  /// Moves every figure that has this component out of the others' way.
  static void MoveApart(OnePicture& picture);

  /// Where it is drawn, on the ground.
  Vec3 place() const;

  /// The part of the figure that shows where it really is, such as its hips. It is only needed if the figure's clips
  /// carry it away from its object.
  Ref<Object> body;
  /// Where it would rather stand, counted from its true place.
  Vec3 liking{0};
  /// In metres a second: how fast it moves to where it would rather stand.
  float pace = 1;
  /// It makes way for figures of a higher rank. Those of the same rank only keep out of each other.
  int rank = 0;
  /// In metres: how much room it leaves a figure of a higher rank when the two pass each other.
  float berth = 1.1f;
  /// Where its way ends, if that is known.
  std::optional<Vec3> goal;

 private:
  void OnEnable() override;
  Vec3 truePlace() const;
  void Follow();
  /// Where it will really be after that time.
  Vec3 PlaceIn(float seconds) const;
  /// The moment when two figures are nearest to each other: in how many seconds it comes, and the way from the other
  /// figure to this one then.
  struct Meeting {
    float time;
    Vec3 apart;
  };
  Meeting MeetingWith(const Elbowroom& other) const;
  /// The direction in which the two go past each other; shorter than 1 when they hardly move.
  Vec3 WayPast(const Elbowroom& other) const;
  /// The direction to the side on which the two pass each other.
  Vec3 SideToPass(const Elbowroom& other, Vec3 apart) const;
  void StepAside();
  void KeepOutOf(Elbowroom& other);

  /// How far from its true place it is drawn.
  Vec3 aside() const { return stepped_ + pushed_; }

  Vec3 place_{0};
  /// How far it has stepped aside by itself, how far it wants to step aside, and how far others push it.
  Vec3 stepped_{0}, wanted_{0}, pushed_{0};
  /// In metres a second: how it is stepping aside.
  Vec3 stride_{0};
  /// In metres a second: `velocity_` is how its body moves, and `walk_` leaves out mere swaying. It walks for at most
  /// `stopsIn_` seconds more.
  Vec3 velocity_{0}, walk_{0};
  float stopsIn_ = 0;
  bool isSeen_ = false;
};
