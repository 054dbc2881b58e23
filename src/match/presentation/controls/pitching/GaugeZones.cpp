/*
 * Works out the zones of the gauge for a pitcher and grades a needle against them. The widths are
 * shares of the whole gauge, stacked back from its end: fail, power, then best. `Judge` and `Rate`
 * both measure from the edges that `Fill` gives.
 */
#include "match/presentation/controls/pitching/GaugeZones.h"

#include "league/GameGlobal.h"
#include "match/actors/Player.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/physics/tables/StatCurves.h"

namespace Match {

GaugeZones GaugeZones::Of(const Player& pitcher, bool isTense) {
  using enum GameRuleData;
  auto share = [](GameRuleData perCent) { return GameRuleTBL::GetData(perCent) / 100; };
  float limit = GameGlobal::maxStatusLimit(), control = pitcher.playerStatus->GetPitchControlAVG();
  GaugeZones zones{.fail = 1 - pitcher.StaminaRate()};
  if (isTense) {
    float spirit = pitcher.playerStatus->GetStatus(PlayerStatusType::P_Spirit);
    zones.fail += share(Mental_Tension_Const) * (1 - spirit / limit - MentalStatRateTBL::GetData(spirit));
  }
  // The order matters: best gets a part of what fail leaves free, and power a part of what both
  // leave.
  zones.best =
      BestGageConstCorrectionTBL::GetData(control) + control / limit * (1 - zones.fail) * share(Best_Gauge_Const);
  zones.power = PowerGageConstCorrectionTBL::GetData(control) +
                control / limit * (1 - zones.fail - zones.best) * share(Power_Gauge_Const);
  return zones;
}

float GaugeZones::Fill(PitchRelease grade) const {
  return AtOrEmpty(std::array{fail, 0.f, fail + power, fail + power + best}, grade);
}

PitchRelease GaugeZones::Judge(float needle) const {
  using enum PitchRelease;
  if (needle <= 0 || needle >= 1) return Fail;
  // Goes from the end backwards, as each fill includes the zones behind it. With fail 0.2, power
  // 0.1 and best 0.1, a needle at 0.75 misses fail (0.8) but reaches power (0.7).
  for (PitchRelease grade : {Fail, Power, Best}) {
    if (needle >= 1 - Fill(grade)) return grade;
  }
  return Normal;
}

float GaugeZones::Rate(float needle) const {
  PitchRelease grade = Judge(needle);
  float width = AtOrEmpty(std::array{fail, 0.f, power, best}, grade);
  // In that example the rate is (0.3 + 0.75 - 1) / 0.1, or 0.5.
  return width > 0 ? Clamp01((Fill(grade) + needle - 1) / width) : 0;
}

}  // namespace Match
