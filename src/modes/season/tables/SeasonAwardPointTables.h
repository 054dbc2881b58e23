#pragma once

#include "app/tables/Table.h"
#include "match/records/RecordPoint.h"

class BatterRecord;
class PitcherRecord;

/// Rates a batter's season for the awards, by five statistics. Each row has a range for every one of them, and the
/// points that it gives.
class SeasonAwardPointFielderTBL : public CustomTable<SeasonAwardPointFielderTBL> {
 public:
  static int GetPoint(const BatterRecord& rec);

  std::string ToString() const override;
  void Destroy() override;

 private:
  bool Load() override;

  FloatRecordPointList lstAVGPoint;
  Int32RecordPointList lstHitPoint, lstHRPoint, lstRBIPoint, lstSBPoint;
};

/// Rates a pitcher's season in the same way; starters, relievers and closers have a file each.
class SeasonAwardPointPitcherTBL : public ITable {
 public:
  std::string ToString() const override;
  void Destroy() override;

 protected:
  /// `credits` are a starter's wins, a reliever's holds or a closer's saves.
  int PointsOf(const PitcherRecord& rec, int credits) const;

 private:
  bool Load() override;

  FloatRecordPointList lstERAPoint, lstWHIPPoint;
  Int32RecordPointList lstWinPoint, lstOutPoint, lstSOPoint;
};

struct SeasonAwardPointStarterTBL : SeasonAwardPointPitcherTBL, Singleton<SeasonAwardPointStarterTBL> {
  static int GetPoint(const PitcherRecord& rec);
};
struct SeasonAwardPointRelieferTBL : SeasonAwardPointPitcherTBL, Singleton<SeasonAwardPointRelieferTBL> {
  static int GetPoint(const PitcherRecord& rec);
};
struct SeasonAwardPointCloserTBL : SeasonAwardPointPitcherTBL, Singleton<SeasonAwardPointCloserTBL> {
  static int GetPoint(const PitcherRecord& rec);
};

GAME_ENUM(GameMvpPointType, int, None, Win, Save, Hold, Out, SO, Hit, _2B, _3B, HR, RBI, SB, Max)

/// Points for each kind of play; whoever has the most is the most valuable player of a game or a series.
class SeasonGameMvpPointTBL : public CustomTable<SeasonGameMvpPointTBL> {
 public:
  static int GetGamePlayPoint(const BatterRecord& rec);
  static int GetGamePlayPoint(const PitcherRecord& rec);

  std::string ToString() const override { return Format("{0}({1})", name(), points.size()); }
  void Destroy() override { points = {}; }

 private:
  bool Load() override;
  static int Worth(int count, GameMvpPointType type) { return std::max(count, 0) * At(Inst().points, type); }

  std::array<int, ToInt(GameMvpPointType::Max)> points{};
};
