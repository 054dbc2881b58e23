/*
 * Handles the answers to the requests that the training scene sends. Each handler lets its OnRecv
 * function read the message first; on a refusal it stops there, so neither a success message nor a
 * redraw follows. On success it redraws the growth scene, in some cases after a message that tells
 * the user what has changed.
 */
#include "app/text/TextUtility.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/MyPlayerMessages.h"
#include "crafting/myplayer/growth/MyPlayerGrowUpScene.h"
#include "crafting/scene/LegendScene.h"
#include "net/Refuse.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;
using GroupUI = MyPlayerGrowUpSceneUI::GroupUI;
using Manage::Utility::GetStringFormat;

namespace {

constexpr StringId kCannotLearnMore{940637}, kTooFewPoints{940648}, kTooPoorToLearn{940650}, kIsReset{940651},
    kHasPoints{940652};
constexpr int kHasLearnt = 940655, kWears = 940676;

// Does nothing unless the growth scene is the one shown, as an answer may come after the user has
// left it. The default group brings up the growth tab.
void Refresh(const Ref<LegendScene>& scene, GroupUI group = GroupUI::Grow) {
  if (auto growth = scene->Shown<MyPlayerGrowUpScene>()) growth->Refresh(group);
}

}  // namespace

SCENE_ANSWER(LegendScene, A_MYPLAYERCARD_GROWTHSTAT) {
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYERCARD_GROWTHSTAT(in); !result.isOK())
    return Net::Refuse(result, {{GProtocol::MyPlayerGrowthRefusal::TooFewPoints, kTooFewPoints}});
  Refresh(scene);
}

SCENE_ANSWER(LegendScene, A_MYPLAYERCARD_GROWTHPITCHING) {
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYERCARD_GROWTHPITCHING(in); !result.isOK())
    return Net::Refuse(result, {{GProtocol::MyPlayerGrowthRefusal::TooFewPoints, kTooFewPoints}});
  Refresh(scene);
}

SCENE_ANSWER(LegendScene, A_MYPLAYERCARD_PLAYPOINT_ITEMUSE) {
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYERCARD_PLAYPOINT_ITEMUSE(in); !result.isOK())
    return Net::Refuse(result);
  MessageUI::Active(kHasPoints);
  Refresh(scene);
}

SCENE_ANSWER(LegendScene, A_MYPLAYERCARD_POSITION_ADD) {
  using enum GProtocol::PositionRefusal;
  // Two separate refusal codes lead to the same text.
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYERCARD_POSITION_ADD(in); !result.isOK())
    return Net::Refuse(result, {{CannotLearnMore, kCannotLearnMore}, {CannotLearnMore2, kCannotLearnMore}});
  Refresh(scene);
}

SCENE_ANSWER(LegendScene, A_MYPLAYERCARD_PITCHINGTYPE_ADD) {
  // Filled in by the receiver; the message below needs it to name the pitch.
  int pitchingType = 0;
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYERCARD_PITCHINGTYPE_ADD(in, pitchingType); !result.isOK())
    return Net::Refuse(result);
  if (const auto& player = MyPlayerManager::Inst().myplayer)
    MessageUI::Active(GetStringFormat(kHasLearnt, player->GetPitchString(pitchingType)));
  Refresh(scene);
}

SCENE_ANSWER(LegendScene, A_MYPLAYERCARD_GROWTHABILITY_RESET) {
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYERCARD_GROWABILITY_RESET(in); !result.isOK())
    return Net::Refuse(result, {{GProtocol::GrowthResetRefusal::CannotAfford, kTooPoorToLearn}});
  // A reset is paid for, so the money in the top bar has to be redrawn as well.
  MainTopUI::RefreshMyMoney();
  MessageUI::Active(kIsReset);
  Refresh(scene);
}

SCENE_ANSWER(LegendScene, A_MYPLAYER_FORM_SWAP) {
  std::string name;
  StringId form;
  if (Net::Result result = GProtocol::OnRecv_A_MYPLAYER_FORM_SWAP(in, name, form); !result.isOK())
    return Net::Refuse(result);
  MessageUI::Active(GetStringFormat(kWears, AsTyped(name), Text(form).str()));
  // Without the explicit group, the default would move the user from the form tab to the growth
  // tab.
  Refresh(scene, GroupUI::Form);
}
