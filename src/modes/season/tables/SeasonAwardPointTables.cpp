#include "modes/season/tables/SeasonAwardPointTables.h"

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"

TABLE(SeasonAwardPointFielderTBL)
TABLE(SeasonAwardPointStarterTBL)
TABLE(SeasonAwardPointRelieferTBL)
TABLE(SeasonAwardPointCloserTBL)
TABLE(SeasonGameMvpPointTBL)

using Batting = BatterRecord::Type;
using Pitching = PitcherRecord::Type;

static FloatRecordPoint RateBand(const Row& row, int cell) {
  return {row.Float(cell), row.Float(cell + 1), row.Int(cell + 2)};
}

static Int32RecordPoint CountBand(const Row& row, int cell) {
  return {row.Int(cell), row.Int(cell + 1), row.Int(cell + 2)};
}

int SeasonAwardPointFielderTBL::GetPoint(const BatterRecord& rec) {
  const auto& table = Inst();
  return table.lstAVGPoint.GetPoint(rec.AVG()) + table.lstHitPoint.GetPoint(rec.HIT()) +
         table.lstHRPoint.GetPoint(rec.GetRecord(Batting::Homerun)) +
         table.lstRBIPoint.GetPoint(rec.GetRecord(Batting::RBI)) +
         table.lstSBPoint.GetPoint(rec.GetRecord(Batting::StealSuccess));
}

std::string SeasonAwardPointFielderTBL::ToString() const { return Format("{0}({1})", name(), lstAVGPoint.Count()); }

void SeasonAwardPointFielderTBL::Destroy() {
  lstAVGPoint = {};
  lstHitPoint = lstHRPoint = lstRBIPoint = lstSBPoint = {};
}

bool SeasonAwardPointFielderTBL::Load() {
  return ReadRows([this](const Row& row) {
    lstAVGPoint.Add(RateBand(row, 0));
    lstHitPoint.Add(CountBand(row, 3));
    lstHRPoint.Add(CountBand(row, 6));
    lstRBIPoint.Add(CountBand(row, 9));
    lstSBPoint.Add(CountBand(row, 12));
  });
}

int SeasonAwardPointPitcherTBL::PointsOf(const PitcherRecord& rec, int credits) const {
  return lstERAPoint.GetPoint(rec.ERA()) + lstWinPoint.GetPoint(credits) +
         lstOutPoint.GetPoint(rec.GetRecord(Pitching::Outs)) +
         lstSOPoint.GetPoint(rec.GetRecord(Pitching::PStrikeOut)) + lstWHIPPoint.GetPoint(rec.WHIP());
}

std::string SeasonAwardPointPitcherTBL::ToString() const { return Format("{0}({1})", name(), lstERAPoint.Count()); }

void SeasonAwardPointPitcherTBL::Destroy() {
  lstERAPoint = lstWHIPPoint = {};
  lstWinPoint = lstOutPoint = lstSOPoint = {};
}

bool SeasonAwardPointPitcherTBL::Load() {
  return ReadRows([this](const Row& row) {
    lstERAPoint.Add(RateBand(row, 0));
    lstWinPoint.Add(CountBand(row, 3));
    lstOutPoint.Add(CountBand(row, 6));
    lstSOPoint.Add(CountBand(row, 9));
    lstWHIPPoint.Add(RateBand(row, 12));
  });
}

int SeasonAwardPointStarterTBL::GetPoint(const PitcherRecord& rec) {
  return Inst().PointsOf(rec, rec.GetRecord(Pitching::Win));
}

int SeasonAwardPointRelieferTBL::GetPoint(const PitcherRecord& rec) {
  return Inst().PointsOf(rec, rec.GetRecord(Pitching::Hold));
}

int SeasonAwardPointCloserTBL::GetPoint(const PitcherRecord& rec) {
  return Inst().PointsOf(rec, rec.GetRecord(Pitching::Save));
}

int SeasonGameMvpPointTBL::GetGamePlayPoint(const BatterRecord& rec) {
  using enum GameMvpPointType;
  return Worth(rec.HIT(), Hit) + Worth(rec.GetRecord(Batting::Hit2), _2B) + Worth(rec.GetRecord(Batting::Hit3), _3B) +
         Worth(rec.GetRecord(Batting::Homerun), HR) + Worth(rec.GetRecord(Batting::RBI), RBI) +
         Worth(rec.GetRecord(Batting::StealSuccess), SB);
}

int SeasonGameMvpPointTBL::GetGamePlayPoint(const PitcherRecord& rec) {
  using enum GameMvpPointType;
  return Worth(rec.GetRecord(Pitching::Win), Win) + Worth(rec.GetRecord(Pitching::Save), Save) +
         Worth(rec.GetRecord(Pitching::Hold), Hold) + Worth(rec.GetRecord(Pitching::Outs), Out) +
         Worth(rec.GetRecord(Pitching::PStrikeOut), SO);
}

bool SeasonGameMvpPointTBL::Load() {
  return ReadRows([this](const Row& row) {
    if (auto type = row.Enum<GameMvpPointType>(0); HasIndex(points, type)) At(points, type) = row.Int(1);
  });
}
