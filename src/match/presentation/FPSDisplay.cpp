/*
 * Counts frames and real time, and about once a second turns them into a rate for the label. The
 * label exists only in a debug build; without it, updates do nothing.
 */
#include "match/presentation/FPSDisplay.h"

#include "app/helpers/Debug.h"
#include "engine/ui/Label.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "ui/screens/UIResc.h"

void FPSDisplay::OnStart() {
  timeA = Time::real;
  object().staysAcrossScenes = true;
  if (Debug::isDebugBuild)
    label = Instantiate(UIResc("GamePlay/FPSDisplay").GetObject(), object())->GetInChildren<Label>();
}

void FPSDisplay::OnUpdate() {
  if (!label) return;
  deltaTime += Time::realDelta;
  ++fps;
  if (Time::real - timeA > 1) {
    // `lastFPS` must be set first, as the next line divides by it. It is at least 1, because this
    // frame has been counted. 60 frames in 1.02 seconds give 17.0 ms.
    lastFPS = std::exchange(fps, 0);
    lastTime = std::exchange(deltaTime, 0) / lastFPS * 1000;
    timeA = Time::real;
  }
  label->SetText(Lines());
}

std::string FPSDisplay::Lines() const {
  std::string rate = Format("{0:0.0} ms ({1} fps)", lastTime, lastFPS);
  if (!isMatch) return rate;
  // Without a game manager this shows false.
  bool isWithDH = Match::Instance::gameMgr && Match::Instance::gameMgr->isWithDH();
  return Format("{0}\nping ({1:0.00} sec)\nHome overall ({2})\nAway overall ({3})\nisWithDH ({4})", rate,
                latencyGap / 1000.f, overallHome, overallAway, isWithDH);
}
