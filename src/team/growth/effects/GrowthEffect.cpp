/*
 * Plays a result clip and keeps the screen from closing until `closeGuard` seconds have passed
 * since the last `Begin`.
 */
#include "team/growth/effects/GrowthEffect.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "team/growth/effects/GrowthSummaryUI.h"

void GrowthEffect::Describe(Fields& f) { FIELDS(summary, staging, closeGuard); }

bool GrowthEffect::IsClosable() const { return Time::real - startTime >= closeGuard; }

void GrowthEffect::Begin(std::string_view clip) {
  startTime = Time::real;
  if (staging) staging->Play(clip);
}

void GrowthEffect::Leave(const Callback<>& then) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // A tap that comes too early is heard but has no further effect.
  if (!IsClosable()) return;
  SetActive(false);
  then();
}
