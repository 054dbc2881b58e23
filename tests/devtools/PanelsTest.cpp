#include "app/frame/AppScene.h"
#include "cards/PlayerBase.h"
#include "devtools/cards/PlayerCardTool.h"
#include "devtools/panels/NetTest.h"
#include "engine/ui/Label.h"
#include "team/synergy/PlayerSynergyUI.h"
#include "tests/devtools/ToolTest.h"
#include "tests/support/Road.h"

using CardsTool = WithTools<GameTest>;
using PanelsTool = WithTools<Road>;

TEST_F(CardsTool, ShowsAnyCardAtAnyStage) {
  Open("cards");
  driver.Tap("list/1002");
  EXPECT_EQ(driver.TextOf("id"), "1002");

  driver.Type("uiInput", "1001");
  driver.Tap("Btn_Search");
  for (int i = 0; i < 14; ++i) driver.Tap("Btn_Up");
  Ref<PlayerCardTool> tool = driver.Get<PlayerCardTool>("[Tool]");
  EXPECT_TRUE(tool->player->IsAwakening());
  EXPECT_NE(driver.TextOf("label_Price"), "-");
  SavePictures("CardsTool");
  for (int i = 0; i < 5; ++i) driver.Tap("Btn_Down");
  EXPECT_EQ(std::pair(+tool->player->playerEnchant, +tool->player->rank), std::pair(9, 0));

  driver.Type("uiInput", "ten");
  driver.Tap("Btn_Search");
  EXPECT_EQ(driver.TextOf("label_State"), "Error - This item number is not correct");
}

TEST_F(CardsTool, ShowsTheCardThatTheInspectorDescribes) {
  Open("awakened");
  driver.Type("cardID/value", "1001");
  driver.Tap("playStyle/next");
  driver.Tap("isAwakening");
  driver.Tap("Btn_Show");
  EXPECT_EQ(driver.TextOf("frontCard/names.label_Name"), "H. Pelley");
  SavePictures("AwakenedTool");
}

TEST_F(PanelsTool, FollowsALink) {
  Open("panels");
  driver.Tap("Btn_Fold");
  SignIn();
  driver.Tap("Btn_Fold");
  driver.Tap("구단관리 로비");
  UntilScene(SceneType::TeamManageScene);
  UntilAnswered();
  SavePictures("Links");
}

TEST_F(PanelsTool, TheRandomButtonChangesTheGraph) {
  Open("panels");
  EXPECT_FALSE(driver.IsShown("GraphTest/graph"));
  driver.Tap("tabs/line");
  ASSERT_TRUE(driver.IsShown("GraphTest/graph"));
  auto values = [&] {
    std::vector<std::string> texts;
    for (const Ref<Label>& mark : driver.Find("GraphTest/graph")->GetAllInChildren<Label>())
      texts.push_back(mark->text());
    return texts;
  };
  std::vector<std::string> before = values();
  driver.Tap("Random 1");
  SavePictures("Graphs");
  EXPECT_EQ(values().size(), before.size());
  EXPECT_NE(values(), before);
}

TEST_F(PanelsTool, OpensTheSynergiesAndConnectsToTheServer) {
  Open("panels");
  driver.Tap("Btn_Fold");
  SignIn();
  driver.Tap("Btn_Fold");
  driver.Tap("tabs/hidden");
  driver.Tap("Synergy");
  EXPECT_TRUE(driver.Get<PlayerSynergyUI>("PlayerSynergy"));

  driver.Tap("tabs/network");
  driver.Tap("Connect");
  Until([&] { return driver.Get<NetTest>("[Tool]")->bConnected; }, "the connection");
}
