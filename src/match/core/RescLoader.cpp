/*
 * Runs the load steps in order, either all in one call or one in each frame. Both ways go through
 * `LoadNext`, and both read `rescCount()` again before each step, so steps added meanwhile are run
 * too.
 */
#include "match/core/RescLoader.h"

#include "match/core/Instance.h"

namespace Match {

constexpr std::string_view kRoutineName = "LoadMatch";

void RescLoader::ADD(RescType type, std::function<bool()> load) {
  if (Instance::rescLoader) Instance::rescLoader->AddResc({type, std::move(load)});
}

bool RescLoader::Loading() {
  isDone = false;
  loadCount = 0;
  while (loadCount < rescCount()) LoadNext();
  isDone = true;
  return !hasFailed;
}

void RescLoader::LoadNext() {
  // Taken as a copy, because a growing `rescList` may move its elements while the step runs.
  GameResc step = rescList[loadCount++];  // The step may add others.
  bool isLoaded = false;
  Guarded("loading the match", [&] { isLoaded = step.Load(); });
  if (!isLoaded) Log::Error("[LOAD] step {0} ({1}) failed!", loadCount, step.type);
  hasFailed |= !isLoaded;
}

// Returns before any step has run; the outcome shows later in `isDone` and `hasFailed`.
bool RescAsyncLoader::Loading() {
  gcLoad->Start(LoadStepByStep(), kRoutineName);
  return true;
}

void RescAsyncLoader::Break() {
  if (gcLoad) gcLoad->Stop(kRoutineName);
  RescLoader::Break();
}

Routine RescAsyncLoader::LoadStepByStep() {
  isDone = false;
  loadCount = 0;
  co_await NextFrame{};
  while (loadCount < rescCount()) {
    LoadNext();
    co_await NextFrame{};
  }
  co_await NextFrame{};
  isDone = true;
}

}  // namespace Match
