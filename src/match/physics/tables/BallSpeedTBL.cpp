/*
 * Reads the speed bonuses of each pitch and finds the one for a stat; an unknown pitch gets 0.
 */
#include "match/physics/tables/BallSpeedTBL.h"

#include "match/physics/tables/StatLevels.h"

TABLE(BallSpeedTBL)

float BallSpeedTBL::GetAddBallSpeed(int ballUID, int stat_Speed) {
  const BallSpeedData* pitch = FindRow(&BallSpeedData::ballUID, ballUID);
  return pitch ? At(pitch->addBallSpeed, StatLevels::NearestIndexOf(stat_Speed)) : 0;
}

BallSpeedData BallSpeedTBL::ReadRow(const Row& row) {
  BallSpeedData pitch{row.Int(0), row.Text(1)};
  // The bonus for the lowest stat is in cell 2.
  for (int i = 0, levels = StatLevels::Length(); i < levels; ++i) pitch.addBallSpeed.push_back(row.Float(2 + i));
  return pitch;
}
