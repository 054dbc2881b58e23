#include "team/growth/rankup/RankUpMaterialCardItem.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "cards/utility/ItemUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "team/growth/enchant/EnchantRates.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RankUpMaterialCardItem)

void RankUpMaterialCardItem::Describe(Fields& f) {
  FIELDS(card, staffCard, go_ItemGroup, go_AdditionalRate, texture_Item, label_ItemCount, label_AdditionalValue);
  METHOD(OnClickItem);
}

void RankUpMaterialCardItem::ApplyPlayer(const Ptr<PlayerBase>& player, int rate, bool isChosen) {
  card->Apply(player);
  card->SetLockActive(player->isLock, player->IsAwakening());
  ShowCard(*card, rate, isChosen);
}

void RankUpMaterialCardItem::ApplyStaff(const Ptr<StaffBase>& staff, int rate, bool isChosen) {
  staffCard->Apply(staff);
  staffCard->SetLockActive(staff->isLock);
  ShowCard(*staffCard, rate, isChosen);
}

void RankUpMaterialCardItem::ApplyItem(const ItemUnit& item, int rate) {
  constexpr StringId kTimes{970098};
  itemID_ = item.itemID;
  UIUtil::SetTexture(texture_Item, Manage::Utility::GetItemIcon(item.itemID));
  UIUtil::SetLabel(label_ItemCount, Manage::Utility::GetStringFormat(kTimes, item.itemCount));
  Show(*go_ItemGroup, rate);
}

void RankUpMaterialCardItem::ShowCard(TouchCard& face, int rate, bool isChosen) {
  face.SetSelected(isChosen, isChosen ? Card::SelectType::Src : Card::SelectType::None);
  face.onClickUID = onClick;
  Show(face.object(), rate);
}

void RankUpMaterialCardItem::Show(const Object& face, int rate) {
  for (Object* each : {&card->object(), &staffCard->object(), go_ItemGroup.get()}) each->SetActive(each == &face);
  go_AdditionalRate->SetActive(rate > 0);
  UIUtil::SetLabel(label_AdditionalValue, Format("+{0:0.0}%", EnchantRates::Percent(EnchantRates::Term(rate))));
}

void RankUpMaterialCardItem::OnClickItem() { onClick(itemID_); }
