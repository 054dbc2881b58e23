/*
 * Reacts to the server's answers about equipment while the team scene is open. Each handler first
 * lets the matching OnRecv function read the packet and update the stored data, and only then
 * redraws or shows a message, so the screen draws the new state. Refusal codes are mapped to texts
 * here, with kAnyOther for codes that have no text of their own.
 */
#include "app/text/TextUtility.h"
#include "cards/CardResults.h"
#include "cards/equipment/EquipBase.h"
#include "economy/items/boxes/MessageItemBoxUI.h"
#include "net/Refuse.h"
#include "team/equipment/EquipMessages.h"
#include "team/scene/TeamManageScene.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"

namespace GProtocol = Net::GProtocol;
using Manage::Utility::GetString;
using Manage::Utility::GetStringFormat;

namespace {

constexpr StringId kWear{929056}, kTakeOff{929121}, kCombine{929022}, kDelete{932141};
constexpr int kDeleted = 981019, kSeveralDeleted = 932139;

void TellDeleted(const std::vector<Ptr<EquipBase>>& pieces) {
  // The list holds the pieces that were really removed, so it can be empty after a successful
  // answer; then nothing is shown.
  if (pieces.empty()) return;
  const EquipBase& first = *pieces.front();
  std::string name = Text(first.nameID()).str();
  if (Count(pieces) == 1) {
    MessageItemBoxUI::OpenDialog(MessageItemBoxUI::TYPE::Item, first.itemID(), 1,
                                 {.msg = Format("{0} {1}", name, GetString(kDeleted))});
  } else {
    // The text names the first piece and counts the rest: three deleted pieces give the first name
    // and 2.
    MessageBoxUI::Open({.msg = GetStringFormat(kSeveralDeleted, name, Count(pieces) - 1)});
  }
}

}  // namespace

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_EQUIP_ITEM) {
  using enum GProtocol::EquipRefusal;
  constexpr StringId kNoSuchPlayer{929055}, kNoSuchPiece{929046}, kDoesNotFit{929047}, kMustBeAwakened{929048},
      kAlreadyWorn{929057}, kFailed{929122};
  Net::PlayerEquipResultInfo worn;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_EQUIP_ITEM(in, worn);
  if (!result.isOK()) {
    Net::RefuseInBox(result,
                     {{NoSuchPlayer, kNoSuchPlayer},
                      {NoSuchPiece, kNoSuchPiece},
                      {DoesNotFit, kDoesNotFit},
                      {MustBeAwakened, kMustBeAwakened},
                      {AlreadyWorn, kAlreadyWorn},
                      {Net::kAnyOther, kFailed}},
                     kWear);
  }
  // Reached after a refusal as well, so the scene is redrawn in both cases.
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_UNEQUIP_ITEM) {
  using enum GProtocol::UnequipRefusal;
  constexpr StringId kNotNow{981028}, kTooFewDiamonds{925825}, kFailed{929122};
  Net::PlayerEquipResultInfo takenOff;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_UNEQUIP_ITEM(in, takenOff);
  // NotWorn is not listed, so it gets the general text.
  if (!result.isOK())
    Net::RefuseInBox(result, {{NotNow, kNotNow}, {TooFewDiamonds, kTooFewDiamonds}, {Net::kAnyOther, kFailed}},
                     kTakeOff);
  // The money is redrawn even after a failure, because the new balances are stored before the card
  // is looked up and that lookup can still fail.
  MainTopUI::RefreshMyMoney();
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_EQUIP_ITEM_MIX) {
  constexpr StringId kFailed{929070};
  Ptr<EquipBase> made;
  Net::Result result = GProtocol::OnRecv_A_EQUIP_ITEM_MIX(in, made);
  if (!result.isOK()) return Net::RefuseInBox(result, {{Net::kAnyOther, kFailed}}, kCombine);
  MainTopUI::RefreshMyMoney();
}

SCENE_ANSWER(TeamManageScene, A_EQUIP_DELETE) {
  using enum GProtocol::EquipDeleteRefusal;
  constexpr StringId kNotDeletable{932140}, kFailed{932142};
  std::vector<Ptr<EquipBase>> deleted;
  Net::Result result = GProtocol::OnRecv_A_EQUIP_DELETE(in, deleted);
  // The redraw comes before the branches, so deleted pieces have left the screen when the message
  // appears, and a refusal redraws too.
  scene->Refresh();
  if (result.isOK()) return TellDeleted(deleted);
  // A piece that may not be deleted gives a brief notice, any other failure a box with a title.
  result == NotDeletable ? Net::Refuse(result, {{NotDeletable, kNotDeletable}})
                         : Net::RefuseInBox(result, {{Net::kAnyOther, kFailed}}, kDelete);
}

SCENE_ANSWER(TeamManageScene, A_EQUIP_EVENT_INFO) {
  GProtocol::OnRecv_A_EQUIPEVENT_INFO(in);
  scene->Refresh();
}
