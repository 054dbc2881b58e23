/*
 * Moves the needle over the dial and keeps the grade of the release. The zones are computed on
 * entering `PitchAndSteal`, before a sweep can be judged by them. `StartSweep` then runs a value
 * from 0 to 1, and `OnSweep` judges each value it receives. Either a caller stops the needle or
 * the fail zone does, and the outcome stays in the public fields until `Reset`.
 */
#include "match/presentation/controls/pitching/MatchPitchGaugeUI.h"

#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/presentation/controls/MatchStrikeZoneUI.h"
#include "ui/controls/TweenValue.h"

using Match::PitchRelease;

COMPONENT(MatchPitchGaugeUI)

void MatchPitchGaugeUI::Describe(Fields& f) { FIELDS(sprite_Gauge, object_Result, sprite_Thumb, object_Tension); }

void MatchPitchGaugeUI::Init() {
  tweenValue = object().GetOrAdd<Unit::TweenValue>();
  tweenValue->onPlaying = tweenValue->onFinish = {this, &MatchPitchGaugeUI::OnSweep};
  Reset();
}

void MatchPitchGaugeUI::OnEnter(StateType state) {
  // `MatchPitcherUI` shows the gauge once a pitch is chosen, and the gauge stays through the delivery.
  if (state != StateType::ThrowWait && state != StateType::ThrowStart) SetActive(false);
  if (state == StateType::PitchAndSteal) Refresh();
}

void MatchPitchGaugeUI::Refresh() {
  bool isTense = Match::Utility::IsTense();
  zones = Match::GaugeZones::Of(*gameMgr().defenseTeam->pitcher(), isTense);
  // The fills overlap: each reaches from the start of its zone to the end of the gauge.
  for (int grade = 0; grade < Count(sprite_Gauge); ++grade)
    sprite_Gauge[grade]->fillAmount = zones.Fill(PitchRelease(grade));
  object_Tension->SetActive(isTense);
  MatchStrikeZoneUI::CenterOnZone(object());
}

void MatchPitchGaugeUI::Reset() {
  tweenValue->Stop();
  pitchRelease = PitchRelease::Fail;
  curValue = 0;
  pitchValue = 1;
  // `Max` is no grade, so no result matches it and all are hidden.
  ShowResult(PitchRelease::Max);
  sprite_Thumb->SetLocalAngles(Vec3(0));
  sprite_Thumb->SetActive(false);
}

void MatchPitchGaugeUI::StartSweep() {
  sprite_Thumb->SetActive(true);
  // A needle that is already moving is not sent back to the start.
  if (!tweenValue->isPlaying)
    tweenValue->Play(0, 1, GlobalConstTBL::GetValue(GlobalConstType::PitchingGage_Charging_Time));
}

void MatchPitchGaugeUI::OnSweep(float value) {
  curValue = value;
  sprite_Thumb->SetLocalAngles({0, 0, -360 * value});
  pitchRelease = zones.Judge(value);
  // `Judge` also calls 0 a fail, but there the sweep has only begun, so it must go on.
  if (pitchRelease != PitchRelease::Fail || value <= 0) return;
  // Stopping comes first because it sets `pitchValue`, which the listener of `onFinish` reads.
  StopSweep();
  onFinish();
}

void MatchPitchGaugeUI::StopSweep() {
  tweenValue->Stop();
  pitchRelease = zones.Judge(curValue);
  pitchValue = zones.Rate(curValue);
  ShowResult(pitchRelease);
}

void MatchPitchGaugeUI::ShowResult(PitchRelease grade) {
  for (int i = 0; i < Count(object_Result); ++i) object_Result[i]->SetActive(i == ToInt(grade));
}
