/*
 * Shows one row of the uniform list. Apply or ApplyDefault sets itemData, and the id, the time and
 * the wearers are all derived from it, with null standing for the club's uniform. SetSelected has
 * to follow them, because it compares the chosen id with that of the current item. Each update
 * runs SetTime again, so a row counts down and notices the end by itself.
 */
#include "team/equipment/uniforms/TeamUniformListItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/equipment/UniformUtility.h"
#include "cards/rosters/RosterManager.h"
#include "engine/scene/FieldList.h"
#include "team/equipment/uniforms/UniformLook.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"

COMPONENT(TeamUniformListItemUI)

void TeamUniformListItemUI::RosterInfoUI::Describe(Fields& f) { FIELDS(label_Roster, sprite_Bg); }

void TeamUniformListItemUI::RosterInfoUI::Apply(bool isShown, bool isSelect) const {
  UIUtil::SetActive(sprite_Bg, isShown);
  // Background and label use the same two colours the other way round, so that the letter stays
  // readable when the row is highlighted.
  UIUtil::SetColor(sprite_Bg, isSelect ? CustomColor::Color_07 : CustomColor::Color_20);
  UIUtil::SetColor(label_Roster, isSelect ? CustomColor::Color_20 : CustomColor::Color_07);
}

void TeamUniformListItemUI::Describe(Fields& f) {
  FIELDS(sprite_Bg, label_Time, label_Buff, label_Name, texture_Uniform, uiRosterA, uiRosterB);
  METHOD(OnClickItem);
}

/// The rosters that wear this uniform; null stands for the uniform of the user's club.
static Bit32Flag WearersOf(const Ptr<ItemData>& uniform) {
  if (uniform) return uniform->xEquipSlot();
  Bit32Flag rosters;
  // A roster without a uniform item wears the club's, so the failed lookups give the wearers. If A
  // has an item and B has none, only B's bit is set.
  for (const auto& roster : RosterManager::Inst().rosters) {
    if (!ItemManager::Inst().GetUniformItemByRosterNo(roster->rosterNo)) rosters.Active(roster->rosterNo);
  }
  return rosters;
}

static void Show(const UniformLook& look, const Ref<Picture>& icon, const Ref<Label>& buff, const Ref<Label>& name) {
  UIUtil::SetTexture(icon, look.icon);
  UIUtil::SetLabel(buff, look.buff);
  UIUtil::SetLabel(name, look.name);
}

void TeamUniformListItemUI::Apply(const Ptr<ItemData>& data) {
  itemData = data;
  // The item is dereferenced here, so data must not be null; the club's row goes through
  // ApplyDefault.
  Show(UniformLook::Of(*data), texture_Uniform, label_Buff, label_Name);
  SetTime();
}

void TeamUniformListItemUI::ApplyDefault() {
  constexpr StringId kClubUniform{929120};
  itemData = nullptr;
  Show(UniformLook::OfClub(kClubUniform), texture_Uniform, label_Buff, label_Name);
  SetTime();
}

void TeamUniformListItemUI::SetSelected(int curItemID) {
  // The club's row has the id 0 and "nothing chosen" is -1, so without a choice no row is
  // highlighted, not even the club's.
  bool isSelect = curItemID == uniqueID();
  UIUtil::SetColor(sprite_Bg, isSelect ? CustomColor::Color_20 : CustomColor::Color_07);
  UIUtil::SetColor(label_Time, isSelect ? CustomColor::Color_07 : CustomColor::Color_104);
  // The wearers are worked out anew on each call and not stored, so refilling the rows is enough
  // to show a changed roster.
  Bit32Flag wearers = WearersOf(itemData);
  uiRosterA.Apply(wearers.IsActive(Roster::defRosterNo), isSelect);
  uiRosterB.Apply(wearers.IsActive(Roster::maxRosterNo), isSelect);
}

int TeamUniformListItemUI::uniqueID() const { return itemData ? itemData->nUniqueID : 0; }

void TeamUniformListItemUI::SetTime() {
  constexpr StringId kNoLimit{929003};
  constexpr int kDaysToCome = 929114;
  if (!itemData) {
    UIUtil::SetLabel(label_Time, kNoLimit);
  } else if (Manage::App::Uniform::GetEquipItemState(*itemData) == ItemData::EquipItemState::Unused) {
    // The time of an unused uniform isn't running yet, so the stack count is shown as its days: a
    // count of 7 puts 7 into the text.
    UIUtil::SetLabel(label_Time, Manage::Utility::GetStringFormat(kDaysToCome, itemData->nStackCount));
  } else {
    bool isEnd = false;
    UIUtil::SetLabel(label_Time, ItemManager::Inst().GetRemainString(itemData->nUniqueID, isEnd));
    // The handler may refresh the list and give this row another item, so this call stays the last
    // step.
    if (isEnd) onExpireItem(uniqueID());
  }
}

void TeamUniformListItemUI::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClickSelect(uniqueID());
}
