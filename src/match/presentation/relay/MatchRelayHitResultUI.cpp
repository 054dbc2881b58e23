#include "match/presentation/relay/MatchRelayHitResultUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/audio/GameSound.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchRelayHitResultUI)

void MatchResultEffect::Apply(int index) const {
  if (!HasIndex(resultObjects, index)) return Log::Error("{0} Error", root ? root->name : "root is Null");
  for (int each = 0; each < Count(resultObjects); ++each) resultObjects[each]->SetActive(each == index);
  UIUtil::SetActive(root, true);
}

void MatchRelayHitResultUI::OnPlay(SimulationResult result) {
  using enum SimulationResult;
  using enum EffectSoundType;
  struct Call {
    const MatchResultEffect* set;
    int banner;
    EffectSoundType sound;
  };
  const Call batterOut{&result_Out, 1, CallOut}, runnerOut{&result_Out, 2, CallOut};
  bool isStolen = (ToInt(result) - ToInt(_STEAL_12BASE)) % 2 == 0;
  const SimulationRange<Call> calls[] = {
      {_BALLS, _BALLS_1POINT, {&result_Balls, 0, CallBaseOnBalls}},
      {_STRIKE_OUT, _STRIKE_OUT, {&result_Out, 0, CallStrikeOut}},
      {_HIT, _HIT_2POINT, {&result_Hit, 0, CrowdCheerHit_Home}},
      {_HIT_2BASE, _HIT_2BASE_3POINT, {&result_Hit, 1, CrowdCheerHit_Home}},
      {_HIT_3BASE, _HIT_3BASE_3POINT, {&result_Hit, 2, CrowdCheerHit_Home}},
      {_OUTFIELD_F_OUT, _OUTFIELD_F_OUT, batterOut},
      {_OUTFIELD_F_OUT_2BASE_2_3BASE, _OUTFIELD_F_OUT_2BASE_2_3BASE, batterOut},
      {_OUTFIELD_F_OUT_3BASE_2_HOME_1POINT, _INFIELD_B_OUT, batterOut},
      {_INFIELD_B_OUT_3BASE_2_HOME_1POINT, _INFIELD_B_OUT_3BASE_2_HOME_1POINT, batterOut},
      {_OUTFIELD_F_OUT, _INFIELD_B_2OUT_13BASE_2_2HOME_1POINT, runnerOut},
      {_STEAL_12BASE, _STEAL_3HBASE_FAIL, {&result_Steal, isStolen, isStolen ? CallSafe : CallOut}},
      {_HOMERUN_1RUNNER,
       _HOMERUN_4RUNNER,
       {&result_Homerun, ToInt(result) - ToInt(_HOMERUN_1RUNNER), CrowdCheerHomerun_Home}}};
  std::optional<Call> call = Classify(result, calls);
  if (!call) return;
  shown = call->set;
  shown->Apply(call->banner);
  gameMgr().gameSound.PlaySound(call->sound);
  if (shown == &result_Homerun && gameMgr().attackTeam == gameMgr().homeTeam) gameMgr().PlayHomerunEffect();
}

void MatchRelayHitResultUI::OnDisable() {
  if (shown) UIUtil::SetActive(std::exchange(shown, nullptr)->root, false);
}
