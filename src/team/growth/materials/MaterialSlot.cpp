#include "team/growth/materials/MaterialSlot.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "team/growth/widgets/GrowthCardItem.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MaterialSlot)

void MaterialSlot::Describe(Fields& f) {
  FIELDS(cardItem, go_ItemGroup, texture_Item, label_ItemCount, ani);
  METHOD(OnClickItem);
}

void MaterialSlot::ApplyCard(const Ptr<PlayerBase>& player, bool isEqualPlayer) {
  cardItem->SetActive(true);
  cardItem->ApplyPlayer(player);
  cardItem->Set_AdditionalRate(isEqualPlayer);
  cardItem->SetOnClickUID(onClickCard);
}

void MaterialSlot::ApplyItem(const ItemUnit& item) {
  constexpr StringId kTimes{970098};
  itemID_ = item.itemID;
  go_ItemGroup->SetActive(true);
  UIUtil::SetTexture(texture_Item, Manage::Utility::GetItemIcon(item.itemID));
  UIUtil::SetLabel(label_ItemCount, Manage::Utility::GetStringFormat(kTimes, item.itemCount));
}

void MaterialSlot::ClearSlot() {
  cardItem->SetActive(false);
  go_ItemGroup->SetActive(false);
}

void MaterialSlot::AnimationPlay() {
  if (cardItem->object().activeSelf() || go_ItemGroup->activeSelf()) ani->Play();
}

void MaterialSlot::AnimationEnd() { ani->Rewind(); }

void MaterialSlot::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickItem(itemID_);
}
