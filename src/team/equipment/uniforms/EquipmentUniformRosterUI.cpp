/*
 * Shows what one roster wears and passes on taps that select it. Apply sets the roster number,
 * Refresh looks up the worn item, and RefreshRoster sets the selection; the last two both redraw
 * through SetUniform. After that OnUpdate keeps the remaining time current for as long as there is
 * an item.
 */
#include "team/equipment/uniforms/EquipmentUniformRosterUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/rosters/RosterManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Panel.h"
#include "team/equipment/uniforms/UniformLook.h"
#include "team/scene/TeamManageUtility.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"

COMPONENT(EquipmentUniformRosterUI)

void EquipmentUniformRosterUI::Describe(Fields& f) {
  FIELDS(panel, label_Roster, label_Time, label_Buff, label_Uniform, label_Lock, texture_Uniform, go_HideBG, goNone,
         goUnlock);
  METHOD(OnClickRoster);
}

void EquipmentUniformRosterUI::Apply(int rosterNo, bool isSelect) {
  constexpr int kRoster = 929002;
  rosterNo_ = rosterNo;
  UIUtil::SetLabel(label_Roster,
                   Manage::Utility::GetStringFormat(kRoster, rosterNo == Roster::defRosterNo ? "A" : "B"));
  Refresh();
  RefreshRoster(isSelect);
}

void EquipmentUniformRosterUI::Refresh() {
  // A locked roster gets no item, so wornUID is 0 for it just as for a roster in the club's
  // uniform. Only isLock tells the two apart.
  itemData = isLock() ? nullptr : ItemManager::Inst().GetUniformItemByRosterNo(rosterNo_);
  SetUniform();
}

void EquipmentUniformRosterUI::RefreshRoster(bool isSelect) {
  constexpr int kInFront = 3, kBehind = 2;
  isSelect_ = isSelect;
  panel->SetDepth(isSelect ? kInFront : kBehind);
  UIUtil::SetActive(go_HideBG, !isSelect);
  UIUtil::SetActive(goUnlock, isSelect);
  SetUniform();
}

bool EquipmentUniformRosterUI::isLock() const { return !RosterManager::Inst().IsValidRoster(rosterNo_); }

int EquipmentUniformRosterUI::wornUID() const { return itemData ? itemData->nUniqueID : 0; }

void EquipmentUniformRosterUI::SetUniform() {
  constexpr StringId kClubUniform{929054}, kNoLimit{929003}, kNoRosterB{929069};
  UIUtil::SetActive(goNone, isLock());
  UIUtil::SetLabel(label_Lock, kNoRosterB);
  for (const Ref<Component>& part :
       std::initializer_list<Ref<Component>>{label_Time, label_Buff, label_Uniform, texture_Uniform})
    UIUtil::SetActive(part, !isLock());
  if (isLock()) return;
  // No item on an unlocked roster means the club's uniform, which has no time limit. If there is
  // an item, the no-limit text set below lasts only until OnUpdate writes the remaining time.
  UniformLook look = itemData ? UniformLook::Of(*itemData) : UniformLook::OfClub(kClubUniform);
  UIUtil::SetLabel(label_Time, kNoLimit);
  UIUtil::SetTexture(texture_Uniform, look.icon);
  UIUtil::SetLabel(label_Buff, look.buff);
  UIUtil::SetLabel(label_Uniform, isSelect_ ? look.name : "");
}

void EquipmentUniformRosterUI::OnUpdate() {
  if (!itemData || isLock()) return;
  bool isEnd = false;
  UIUtil::SetLabel(label_Time, ItemManager::Inst().GetRemainString(itemData->nUniqueID, isEnd));
  // The handler can lead back into Refresh, which replaces itemData, so nothing after this call
  // may count on the old item.
  if (isEnd) onEndItem(wornUID());
}

void EquipmentUniformRosterUI::OnClickRoster() {
  // A tap does nothing on a selected roster that the user owns. On an unselected one it only
  // selects, even if the roster is locked; on one that is selected and locked it opens the offer.
  if (isSelect_ && !isLock()) return;
  AppSound::PlayUISound(isSelect_ ? UIEffectSound::Ok : UIEffectSound::MenuSelect);
  if (!isSelect_) return onClickRoster(rosterNo_);
  TeamManage::Utility::Open_Offer_RosterB({this, &TeamManage::Utility::OnMsgRosterAdd});
}
