#pragma once

#include "app/tables/Table.h"
#include "match/simulation/records/RecordPoint.h"

class BatterRecord;
class PitcherRecord;

/// The award points for a batter's season. Each row adds a band to each of five records.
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

/// The same for pitchers; each role has a file of its own.
class SeasonAwardPointPitcherTBL : public ITable {
 public:
  std::string ToString() const override;
  void Destroy() override;

 protected:
  /// `credits` are the wins, holds or saves that the role is there for.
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

/// What makes the most valuable player of a game or a series.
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
