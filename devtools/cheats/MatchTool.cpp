/*
 * Builds the tool when its object is created: the cheats come first, then an inspector with a page
 * for each of them and one for the runners, and at the end the match scene is loaded.
 */
#include "app/frame/AppScene.h"
#include "devtools/cheats/CheatManager.h"
#include "devtools/cheats/DevRunner.h"
#include "devtools/frame/Inspector.h"
#include "devtools/frame/Tool.h"
#include "match/presentation/FPSDisplay.h"

namespace {

/// Starts a match between two clubs (the test match) with the cheats on top.
class MatchTool : public Component {
  void OnCreate() override {
    Ref<CheatManager> cheats = object().Add<CheatManager>();
    Ref<Inspector> inspector = Inspector::Open(object());
    // Set before the first `Add`, which already shows page 0 and calls this. Page numbers equal
    // cheat indices, so the "running" page, added after them, lies past the end and gives `none`.
    inspector->onShow = [cheats](int page) {
      cheats->type = HasIndex(cheats->cheat, page) ? cheatType(page) : cheatType::none;
    };
    for (int page = 0; page < Count(cheats->cheat); ++page)
      inspector->Add(NameOf(cheatType(page)), cheats->cheat[page]);
    inspector->Add("running", object().Add<DevRunner>());
    inspector->Show(ToInt(cheatType::utility));
    Object::Create("FPSDisplay")->Add<FPSDisplay>();
    AppScene::ForceLoad(SceneType::GamePlayScene);
  }
};

}  // namespace

TOOL("match", MatchTool, "the test match with cheats: count, score, runners, scenes, pitchers")
