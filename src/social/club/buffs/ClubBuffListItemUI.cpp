#include "social/club/buffs/ClubBuffListItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/BuffTexts.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/club/buffs/Buffs.h"
#include "social/club/buffs/ClubBuffItemUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ClubBuffTBL.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Club/ItemUI/BuffListItem", ClubBuffListItemUI)

using namespace Manage::Utility;

void ClubBuffListItemUI::Describe(Fields& f) {
  FIELDS(uiBuffIcon, label_Name, label_Level, label_Desc, label_Cost, goCost, button_Move, button_Equip, button_Buy);
  METHOD(OnMove);
  METHOD(OnEquip);
  METHOD(OnBuy);
}

void ClubBuffListItemUI::Apply(const Club::BuffUserData& buff, bool isShow) {
  constexpr StringId kNeedsLevel{970246};
  ShowBuff(*buff.data, GetStringFormat(kNeedsLevel, buff.data->needLevel));
  UIUtil::SetActive(goCost, false);
  UIUtil::SetLabel(label_Desc, Format("x{0}", buff.count));
  ShowButton(isShow ? Ref<Button>() : buff.type == Club::BuffType::Wait ? button_Equip : button_Move);
}

void ClubBuffListItemUI::Apply(const Ptr<GoodsData>& goods, bool isShow) {
  constexpr StringId kForLevel{970245};
  const ItemTBLData* item = ItemTBL::GetData(goods->itemUID);
  const ClubBuffData* buff = item ? ClubBuffTBL::GetData(item->itemEffectValue) : nullptr;
  if (!buff) return;
  ShowBuff(*buff, GetStringFormat(kForLevel, goods->clubLevel));
  UIUtil::SetActive(goCost, true);
  UIUtil::SetLabel(label_Desc, "");
  UIUtil::SetLabel(label_Cost, GetMoneyText(goods->slotData.empty() ? 0 : goods->slotData.front().salePrice));
  ShowButton(isShow ? Ref<Button>() : button_Buy);
}

void ClubBuffListItemUI::OnMove() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  AppMove::Action(scene, subScene);
}

void ClubBuffListItemUI::ShowBuff(const ClubBuffData& data, const Text& level) {
  scene = data.scene;
  subScene = data.subScene;
  uiBuffIcon->Apply(data.uID);
  UIUtil::SetLabel(label_Name, Club::Utility::GetBuffName(data));
  UIUtil::SetLabel(label_Level, level);
}

void ClubBuffListItemUI::ShowButton(const Ref<Button>& shown) {
  for (const Ref<Button>& button : {button_Move, button_Equip, button_Buy}) UIUtil::SetActive(button, button == shown);
}
