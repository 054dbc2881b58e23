/*
 * Shows a logo and its sound when the step begins, and reports the next step once the clip has
 * stopped.
 */
#include "shell/login/logo/LogoStep.h"

#include "engine/services/AudioSource.h"
#include "engine/ui/ClipPlayer.h"

COMPONENT(LogoAnimationUI)

void LogoStep::Setting(LogoSceneSeq next, dgOnNextStep onNext) {
  nextStep = next;
  onNextStep = std::move(onNext);
}

void LogoAnimationUI::Init() { ani = object().Get<ClipPlayer>(); }

void LogoAnimationUI::Enter() {
  SetActive(true);
  if (Ref<AudioSource> sound = object().GetInChildren<AudioSource>()) sound->Play();
}

void LogoAnimationUI::Execute() {
  // A logo without a clip player ends on its first update; otherwise the sequence would hang
  // there.
  if (!ani || !ani->IsPlaying()) OnNextStep();
}
