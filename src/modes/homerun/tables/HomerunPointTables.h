#pragma once

#include "app/tables/Table.h"

// What a batted ball scores, by how far it flies or which target it hits, and the next score to aim for. A range of
// distances or scores includes both its ends; where two ranges meet, the earlier row counts.

struct HomerunDistancePointData {
  float distMin, distMax;
  int point;
};

class HomerunDistancePointTBL : public ListTable<HomerunDistancePointTBL, HomerunDistancePointData> {
 public:
  /// 0 outside all ranges.
  static int GetPoint(float distance);

 private:
  HomerunDistancePointData ReadRow(const Row& row) override { return {row.Float(0), row.Float(1), row.Int(2)}; }
};

struct HomerunGoalPointData {
  int minPoint, maxPoint, goalPoint;
};

/// The next score to aim for, by the current one.
class HomerunGoalPointTBL : public ListTable<HomerunGoalPointTBL, HomerunGoalPointData> {
 public:
  /// 0 outside all ranges.
  static int GetGoalPoint(int point);

 private:
  HomerunGoalPointData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.Int(2)}; }
};

struct HomerunCrashPointData {
  int objectID, objectCrashPoint;
};

/// The points for hitting a target in the stands, keyed by the target's id.
class HomerunCrashPointTBL
    : public KeyedTable<HomerunCrashPointTBL, HomerunCrashPointData, &HomerunCrashPointData::objectID> {
 public:
  static const HomerunCrashPointData* GetData(int uID);

 private:
  HomerunCrashPointData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1)}; }
};
