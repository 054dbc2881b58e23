#pragma once

#include "app/tables/Table.h"

GAME_ENUM(ForcedType, int, Hit, Out, Max)

struct BeginnerCareData {
  ForcedType type = ForcedType::Max;
  /// The ball's direction in degrees: above the ground, and to the right of centre field.
  float degreeY = 0, degreeX = 0;
  float hitForce = 0;
};

/// Sure hits and sure outs, which now and then replace a batted ball in a new user's first games.
class BeginnerCareTBL : public ListTable<BeginnerCareTBL, BeginnerCareData> {
 public:
  /// Picks a random row of this kind. If there is none, logs that and returns a plain ball up the middle.
  static const BeginnerCareData* GetRandomData(ForcedType type);

  std::string ToString() const override;

 private:
  BeginnerCareData ReadRow(const Row& row) override;
  /// Drops a row of an unknown kind.
  void Add(BeginnerCareData&& data) override;
};
