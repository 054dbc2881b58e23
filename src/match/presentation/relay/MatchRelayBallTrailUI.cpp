#include "match/presentation/relay/MatchRelayBallTrailUI.h"

#include <random>

#include "engine/ui/ClipPlayer.h"
#include "match/core/GameManager.h"
#include "match/presentation/audio/GameSound.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchRelayBallTrailUI)

void MatchResultBallTrail::Apply() {
  if (shown || ballTrail.empty()) return;
  // The choice has random numbers of its own, so that it does not change those of the match.
  static std::minstd_rand whim;
  shown = ballTrail[whim() % ballTrail.size()];
  shown->SetActive(true);
  UIUtil::SetActive(hitEffect, true);
}

void MatchResultBallTrail::Reset() {
  UIUtil::SetActive(std::exchange(shown, nullptr), false);
  UIUtil::SetActive(hitEffect, false);
}

bool MatchResultBallTrail::IsPlaying() const {
  Ref<ClipPlayer> flight = shown ? shown->GetInChildren<ClipPlayer>() : nullptr;
  return flight && flight->IsPlaying();
}

void MatchRelayBallTrailUI::OnPlay(SimulationResult result) {
  using enum SimulationResult;
  using enum EffectSoundType;
  struct Flight {
    MatchResultBallTrail* set;
    EffectSoundType sound;
  };
  const Flight flyOut{&hit_Outfield, Hit1};
  const SimulationRange<Flight> flights[] = {
      {_BALLS, _BALLS_1POINT, {nullptr, DefenseCatch}},
      {_STRIKE_OUT, _STRIKE_OUT, {nullptr, CatcherCatch}},
      {_HIT, _HIT_2POINT, {&hit_Infield, Hit2}},
      {_HIT_2BASE, _HIT_3BASE_3POINT, {&hit_Outfield, Hit3}},
      {_OUTFIELD_F_OUT, _OUTFIELD_F_OUT_23BASE_2_3HOME_1POINT, flyOut},
      {_INFIELD_B_OUT, _INFIELD_B_2OUT_13BASE_2_2HOME_1POINT, {&out_Infield, Hit1}},
      {_STEAL_12BASE, _STEAL_3HBASE_FAIL, {nullptr, DefenderSliding}},
      {_HOMERUN_1RUNNER, _HOMERUN_4RUNNER, {&hit_HomeRun, Hit3}}};
  std::optional<Flight> flight = Classify(result, flights);
  if (!flight) return;
  gameMgr().gameSound.PlaySound(flight->sound);
  shown = flight->set;
  if (shown) shown->Apply();
}

void MatchRelayBallTrailUI::OnDisable() {
  if (shown) std::exchange(shown, nullptr)->Reset();
}
