#include "match/presentation/relay/MatchRelayEffectManagerUI.h"

#include "match/core/Instance.h"
#include "match/modules/RelayPlayModule.h"
#include "match/simulation/RelayMatchSimulator.h"

COMPONENT(MatchRelayEffectManagerUI)

void MatchRelayEffectManagerUI::Add(RelayEffectType type, RelayEffect& effect) {
  RelayEffect*& slot = At(dicEffectUI, type);
  if (slot) return Log::Error("Type : {0}, UI : {1} is Already Add !!", type, object().name);
  slot = &effect;
}

void MatchRelayEffectManagerUI::OnEnter(StateType state) {
  PlayScreen::OnEnter(state);
  isValid |= state == StateType::PitchAndSteal;
  script = isActive() && isValid ? SituationPriorityTBL::GetData(Match::Instance::relaySimulator->simulationResult())
                                 : nullptr;
  lstEffect.clear();
  playingIndex = 0;
  stepTime = 0;
}

void MatchRelayEffectManagerUI::OnUpdate(StateType) {
  stepTime += Time::delta;
  for (RelayEffect* effect : lstEffect) {
    if (!effect->isComplete()) effect->OnPlaying();
  }
  bool goesOn = std::ranges::all_of(lstEffect, &RelayEffect::isComplete) ? StartNextStep() : stepTime <= kLongestStep;
  if (goesOn) return;
  script = nullptr;
  Match::RelayPlayModule::OnEffectCompleteTurnEnd();
}

bool MatchRelayEffectManagerUI::StartNextStep() {
  lstEffect.clear();
  stepTime = 0;
  ++playingIndex;
  for (int type = 0; script && type < Count(dicEffectUI); ++type) {
    if (dicEffectUI[type] && script->sequence[type] == playingIndex) lstEffect.push_back(dicEffectUI[type]);
  }
  for (RelayEffect* effect : lstEffect) effect->OnPlay(script->result);
  return !lstEffect.empty();
}

void MatchRelayEffectManagerUI::OnExit(StateType) { isValid = false; }
