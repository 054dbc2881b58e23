/*
 * Reacts to the server's answers about the equipment exchange while the team scene is open. The
 * handlers let the message functions apply the answer, then redraw and report the outcome;
 * RefuseExchange picks the form in which a refusal is shown.
 */
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "net/Refuse.h"
#include "team/equipment/exchange/EquipExchangeMessages.h"
#include "team/equipment/exchange/EquipExchangeUI.h"
#include "team/scene/TeamManageScene.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/RefreshUI.h"

namespace GProtocol = Net::GProtocol;

/// Shows a toast if the refusal is one of `known`, otherwise a box with the text `failed`.
static void RefuseExchange(Net::Result result, std::initializer_list<Net::Refusal> known, StringId failed) {
  // Looks for the server's code in `known` first, because an unlisted code needs the box and its
  // general text.
  if (FindIf(known, [&](const Net::Refusal& refusal) { return refusal.code == result.server(); }))
    return Net::Refuse(result, known);
  Net::RefuseInBox(result, {{Net::kAnyOther, failed}}, EquipExchangeUI::kTitle);
}

SCENE_ANSWER(TeamManageScene, A_EQUIP_EXCHANGE_INFO) {
  // A failed answer is dropped without a message, and what is on screen stays.
  if (GProtocol::OnRecv_A_EQUIP_EXCHANGE_INFO(in).isOK()) RefreshUI::Action(RefreshType::Equip_ExchangeInfo);
}

SCENE_ANSWER(TeamManageScene, A_EQUIP_EXCHANGE_UPDATE) {
  using enum GProtocol::EquipExchangeRefusal;
  constexpr StringId kDone{929328}, kNotPossible{929317}, kFailed{929315};
  Net::Result result = GProtocol::OnRecv_A_EQUIP_EXCHANGE_UPDATE(in);
  if (!result.isOK())
    return RefuseExchange(result, {{NotPossible, kNotPossible}, {NotPossible2, kNotPossible}}, kFailed);
  MessageUI::Active(kDone);
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_EQUIP_EXCHANGE_REWARD) {
  using enum GProtocol::EquipRewardRefusal;
  constexpr StringId kReceived{929314}, kNoSuchSlot{929311}, kTooFewPoints{929312}, kFailed{929313};
  ItemUnitEx reward;
  Net::Result result = GProtocol::OnRecv_A_EQUIP_EXCHANGE_REWARD(in, reward);
  if (!result.isOK())
    return RefuseExchange(result, {{NoSuchSlot, kNoSuchSlot}, {TooFewPoints, kTooFewPoints}}, kFailed);
  // The scene is redrawn before the dialog opens. `reward` is used only on this path, after the
  // answer has proved OK.
  scene->Refresh();
  MessageItemBoxExUI::OpenDialog(reward.itemID, reward.itemCount, {.msg = kReceived});
}
