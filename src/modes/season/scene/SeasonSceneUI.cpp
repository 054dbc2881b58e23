/*
 * Opens the screens of the season's stages, each in a slot of its own. The `Active...` methods
 * differ only in slot, layout path and the name used in the log; `Show` does the work for them and
 * reports a failure. The caller gets the empty `Ref` all the same and has to test it before use.
 */
#include "modes/season/scene/SeasonSceneUI.h"

#include "engine/layout/Template.h"
#include "modes/season/aftergame/SeasonMatchResultSceneUI.h"
#include "modes/season/allstar/SeasonAllStarGameSceneUI.h"
#include "modes/season/create/SeasonCreateSceneUI.h"
#include "modes/season/derby/screens/SeasonHRDerbyResultSceneUI.h"
#include "modes/season/ending/SeasonResultSceneUI.h"
#include "modes/season/home/SeasonMainSceneUI.h"

TEMPLATE("Season/SeasonSceneUI", SeasonSceneUI)

template <class T>
Ref<T> SeasonSceneUI::Show(Slot slot, const char* path, std::string_view logName) {
  Ref<T> screen = Active<T>(slot, path);
  // A failure is only logged here, so the calling sub-scene decides how to go on without its
  // screen.
  if (!screen) Log::Error("[SEASON] {0} active is failed!", logName);
  return screen;
}

Ref<SeasonCreateSceneUI> SeasonSceneUI::ActiveSeasonCreateUI() {
  return Show<SeasonCreateSceneUI>(kCreate, "Season/SeasonCreateSceneUI", "createUI");
}

Ref<SeasonResultSceneUI> SeasonSceneUI::ActiveSeasonResultUI() {
  return Show<SeasonResultSceneUI>(kResult, "Season/SeasonResultSceneUI", "resultUI");
}

Ref<SeasonMainSceneUI> SeasonSceneUI::ActiveSeasonMainUI() {
  return Show<SeasonMainSceneUI>(kMain, "Season/SeasonMainSceneUI", "mainUI");
}

Ref<SeasonMatchResultSceneUI> SeasonSceneUI::ActiveMatchResultUI() {
  return Show<SeasonMatchResultSceneUI>(kMatchResult, "Season/SeasonMatchResultSceneUI", "matchResultUI");
}

Ref<SeasonHRDerbyResultSceneUI> SeasonSceneUI::ActiveHRDerbyResultUI() {
  // The type, the slot and the path have to belong together, since the path is plain text that the
  // compiler can't check against the type.
  return Show<SeasonHRDerbyResultSceneUI>(kHRDerbyResult, "Season/SeasonHRDerbyResultSceneUI",
                                          "SeasonHRDerbyResultSceneUI");
}

Ref<SeasonAllStarGameSceneUI> SeasonSceneUI::ActiveAllStarGameUI() {
  return Show<SeasonAllStarGameSceneUI>(kAllStarGame, "Season/SeasonAllStarGameSceneUI", "SeasonAllStarGameSceneUI");
}
