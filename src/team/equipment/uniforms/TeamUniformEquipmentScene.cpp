/*
 * Connects the uniform page with the item data and the server. The UI reports wishes by unique id;
 * to equip, unequip or delete, the item is looked up, the user is asked, and the request goes out
 * only after consent, with no local change before the answer. An expired uniform is handled
 * locally, without question or request. Closing the shop refreshes the page, as something may have
 * been bought there.
 */
#include "team/equipment/uniforms/TeamUniformEquipmentScene.h"

#include "app/helpers/Debug.h"
#include "app/text/TextUtility.h"
#include "cards/equipment/UniformUtility.h"
#include "economy/items/ItemMessages.h"
#include "team/equipment/uniforms/TeamUniformEquipmentSceneUI.h"
#include "team/equipment/uniforms/UniformLook.h"
#include "team/equipment/uniforms/UniformMessages.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

namespace GProtocol = Net::GProtocol;
using Manage::Utility::GetString;
using Manage::Utility::GetStringFormat;

namespace {

constexpr std::string_view kUniformEquipmentRefresh = "UniformEquipment";
constexpr int kAskToWear = 929016, kAskToChange = 929017, kAskToDelete = 929019, kClubUniform = 929054;

void Ask(std::string question, std::function<void()> onOk) {
  constexpr StringId kUniform{929001};
  MessageBoxUI::Ask({.notiType = NotiType::Question, .title = kUniform, .msg = std::move(question)}, std::move(onOk));
}

}  // namespace

void TeamUniformEquipmentScene::Enter() {
  TeamManageSubScene::Enter();
  uniformSceneUI = sceneUI() ? sceneUI()->ActiveTeamUniformEquipmentSceneUI() : nullptr;
  if (uniformSceneUI) {
    // The callbacks are set before Apply because Apply fills the list, and a row that finds its
    // uniform's time over reports it while it is being filled.
    uniformSceneUI->onEquipUniform = {this, &TeamUniformEquipmentScene::OnEquipUniform};
    uniformSceneUI->onUnEquipUniform = {this, &TeamUniformEquipmentScene::UnEquipUniform};
    uniformSceneUI->onDeleteUniform = {this, &TeamUniformEquipmentScene::OnDeleteUniform};
    uniformSceneUI->onExpireUniform = {this, &TeamUniformEquipmentScene::OnExpireUniform};
    uniformSceneUI->Apply();
  }
  RefreshUI::Register(kUniformEquipmentRefresh, RefreshType::Shop_Close, {this, &TeamUniformEquipmentScene::Refresh});
}

void TeamUniformEquipmentScene::Exit() {
  // Once this is null, Refresh does nothing, so a late call can't reach a UI that has been put
  // away.
  uniformSceneUI = nullptr;
  if (sceneUI()) sceneUI()->InactiveTeamUniformEquipmentSceneUI();
  RefreshUI::Remove(kUniformEquipmentRefresh);
}

void TeamUniformEquipmentScene::Refresh() {
  if (uniformSceneUI) uniformSceneUI->Refresh();
}

void TeamUniformEquipmentScene::OnEquipUniform(Bit32Flag rosters, int invenID, bool change) {
  Ptr<ItemData> uniform = ItemManager::Inst().GetItemByUniqueID(invenID);
  if (!uniform) return;
  Ask(GetStringFormat(change ? kAskToChange : kAskToWear, UniformLook::Of(*uniform).name),
      [=] { GProtocol::OnSend_R_EQUIP_UNIFORM(rosters, invenID); });
}

void TeamUniformEquipmentScene::UnEquipUniform(int rosterNo, int invenID) {
  Ptr<ItemData> uniform = ItemManager::Inst().GetItemByUniqueID(invenID);
  if (!uniform) return;
  // A mismatch is only logged: the question is still asked and the request still sent.
  if (!uniform->xEquipSlot().IsActive(rosterNo))
    Debug::LogErrorFormat("roster {0} does not wear the uniform {1}", rosterNo, invenID);
  // Taking a uniform off means going back to the club's, so the user gets the question for putting
  // one on, with the club's uniform as the name.
  Ask(GetStringFormat(kAskToWear, GetString(kClubUniform)),
      [=] { GProtocol::OnSend_R_UNEQUIP_UNIFORM(rosterNo, invenID); });
}

void TeamUniformEquipmentScene::OnDeleteUniform(int invenID) {
  constexpr int kWhole = 1;  // A count of 1 deletes the uniform, however many days it has left.
  Ptr<ItemData> uniform = ItemManager::Inst().GetItemByUniqueID(invenID);
  if (!uniform) return;
  // An item without a table entry can still be deleted; the question then has an empty name.
  const ItemTBLData* item = ItemTBL::Find(uniform->nItemID);
  Ask(GetStringFormat(kAskToDelete, item ? item->GetItemName() : ""),
      [=] { GProtocol::OnSend_R_ITEM_DELETE(invenID, kWhole); });
}

void TeamUniformEquipmentScene::OnExpireUniform(int invenID) {
  ItemManager::Inst().ChangeItemCount(invenID, 0);
  // This comes before Refresh because the panels and the list ask which uniform each roster wears
  // when they redraw.
  Manage::Utility::RefreshUniformToRosterAll();
  Refresh();
}
