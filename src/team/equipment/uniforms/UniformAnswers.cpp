/*
 * Takes the server's answers to the uniform requests, tells the user how each ended and refreshes
 * the scene, so that the page shows the state after the answer.
 */
#include "cards/equipment/UniformUtility.h"
#include "economy/items/ItemDeletion.h"
#include "net/Refuse.h"
#include "team/equipment/uniforms/UniformMessages.h"
#include "team/scene/TeamManageScene.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;

static void Tell(Net::Result result, StringId done, StringId failed) {
  constexpr StringId kUniform{929001};
  // The given failure text is the fallback for results without a text of their own.
  if (!result.isOK()) return Net::RefuseInBox(result, {{Net::kAnyOther, failed}}, kUniform);
  MessageUI::ActiveBriefly(done);
}

SCENE_ANSWER(TeamManageScene, A_EQUIP_UNIFORM) {
  constexpr StringId kWorn{925266}, kFailed{929041};
  Tell(GProtocol::OnRecv_A_EQUIP_UNIFORM(in), kWorn, kFailed);
  // This runs after a refusal too, not just after success.
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_UNEQUIP_UNIFORM) {
  constexpr StringId kTakenOff{925265}, kFailed{929061};
  Tell(GProtocol::OnRecv_A_UNEQUIP_UNIFORM(in), kTakenOff, kFailed);
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_ITEM_DELETE) {
  auto refresh = [&] {
    // The rosters are brought up to date first, as the refresh redraws what they wear.
    Manage::Utility::RefreshUniformToRosterAll();
    scene->Refresh();
  };
  TakeItemDeletion(in, refresh, /*isOnlyName*/ true);
}
