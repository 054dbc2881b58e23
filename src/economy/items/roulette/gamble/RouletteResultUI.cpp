#include "economy/items/roulette/gamble/RouletteResultUI.h"

#include "app/sound/AppSound.h"
#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RouletteResultViewUI)
COMPONENT(RouletteResultListUI)

void RouletteResultViewUI::Describe(Fields& f) {
  FIELDS(itemUI, glow, rays);
  METHOD(OnClose);
}

void RouletteResultViewUI::ApplyResult(Roulette::eType type, const ItemUnit& item, bool isFirstPrize) {
  const Color kGold = Color::Bytes(255, 197, 61), kDiamond = Color::Bytes(108, 196, 255);
  AppSound::PlayUISound(isFirstPrize ? UIEffectSound::Celebrate : UIEffectSound::Get_Random);
  SetActive(true);
  UIUtil::SetColor(glow, type == Roulette::eType::CASH ? kDiamond : kGold);
  UIUtil::SetActive(rays, isFirstPrize);
  itemUI->Apply(item, true);
}

void RouletteResultViewUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  onClose();
}

void RouletteResultListUI::Describe(Fields& f) { FIELDS(slot_ResultItems); }

void RouletteResultListUI::ClearResult() {
  for (const auto& slot : slot_ResultItems) UIUtil::SetActive(slot, false);
}

void RouletteResultListUI::ApplyResult(int index, const ItemUnit& item) {
  Ref<Unit::ItemUnitUI> slot = AtOrEmpty(slot_ResultItems, index);
  if (!slot) return;
  slot->SetActive(true);
  slot->SetToolTip(&ItemToolTip::Inst());
  slot->Apply(item, false);
}
