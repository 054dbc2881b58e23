/*
 * Runs the game under an inspector whose tabs open links and hidden screens and test the network
 * and the graphs. The tool's component builds all tabs on its own object, which Tool::Open keeps
 * across scenes, and then loads the logo scene, so the panels stay while the game moves on.
 */
#include "app/frame/AppScene.h"
#include "devtools/frame/Inspector.h"
#include "devtools/frame/Tool.h"
#include "devtools/panels/AppMoveTester.h"
#include "devtools/panels/GraphTests.h"
#include "devtools/panels/NetTest.h"
#include "match/presentation/FPSDisplay.h"
#include "menu/tutorial/TutorialManager.h"
#include "team/synergy/PlayerSynergyUI.h"

namespace {

/// Opens the screens that cannot be reached in the game.
class HiddenScreens : public Component {
 public:
  void Describe(Fields& f) override {
    FIELD(about);
    for (auto [caption, kind] : {std::pair{"Match tutorial", TutorialKind::InGame},
                                 {"Roster tutorial", TutorialKind::Roaster},
                                 {"Enchant tutorial", TutorialKind::Enchant}}) {
      // The button's function outlives the loop, so it keeps its own copy of `kind`.
      f(caption, this, [kind = kind] {
        // The scene is checked when the button is pressed, as the panel stays open through scene
        // changes. Outside the main menu the press does nothing.
        if (AppScene::sceneType() == SceneType::MainMenuScene) TutorialManager::Inst().Start(kind);
      });
    }
    f("Synergy", this, [] {
      if (AppScene::sceneType() == SceneType::MainMenuScene) PlayerSynergyUI::Open(1);
    });
  }

 private:
  Remark about{"From the main menu."};
};

/// Starts the game from its logo, with the test panels on top.
class PanelsTool : public Component {
  void OnCreate() override {
    Ref<Object> graphs = Instantiate(UIResc("Tools/Graphs").GetObject(), object());
    Ref<Inspector> inspector = Inspector::Open(object());
    // Pages count from 0 in the order of the Add calls below, so "line" is 3 and "radar" is 4. A
    // tab added before them must raise this number, or the graphs appear on the wrong page.
    constexpr int kFirstGraph = 3;
    inspector->onShow = [graphs](int page) { graphs->SetActive(page >= kFirstGraph); };
    inspector->Add("links", AppMoveTester::Build(object()));
    inspector->Add("hidden", object().Add<HiddenScreens>());
    inspector->Add("network", object().Add<NetTest>());
    inspector->Add("line", graphs->GetInChildren<GraphTest>());
    inspector->Add("radar", graphs->GetInChildren<GraphTest2>());
    Object::Create("FPSDisplay")->Add<FPSDisplay>();
    AppScene::ForceLoad(SceneType::LogoScene);
  }
};

}  // namespace

TOOL("panels", PanelsTool, "the game with buttons for every link and hidden screen; network and graph tests")
