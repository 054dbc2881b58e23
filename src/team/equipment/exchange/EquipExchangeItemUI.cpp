/*
 * Draws one slot and moves its preview over several frames. Apply takes the slot's kind and number
 * and drops any old preview. RefreshAddPoint sets a new target, and OnLateUpdate moves currPoint
 * towards it until isChange turns false. The slot's data is looked up again by kind and number
 * each time, because the manager's list can be rebuilt in between.
 */
#include "team/equipment/exchange/EquipExchangeItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/equipment/EquipManager.h"
#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ProgressBar.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipExchangeItemUI)

void EquipExchangeItemUI::Describe(Fields& f) {
  FIELDS(itemUIs, go_SelectBG, label_ProgressInfo, pb_ExchangePoint, slider_AddPoint, button_Exchange);
  f("OnClickSelect", this, [this] { onSelect(kind_, index_); });
  f("OnClickExchange", this, [this] { onExchange(kind_, index_); });
}

static float RateOf(float points, const EquipExchangeData& data) {
  return data.needPoint() > 0 ? points / data.needPoint() : 0;
}

void EquipExchangeItemUI::Apply(const EquipExchangeData& data) {
  kind_ = data.exchangeKind();
  index_ = data.exchangeIndex();
  // ShowPoints reads addPoint and currPoint, so both are reset first. Otherwise a row that is
  // filled again for another slot would show the old slot's preview.
  addPoint = 0;
  isChange = false;
  currPoint = targetPoint = data.userPoint;
  ShowPoints(data);
  pb_ExchangePoint->SetQuietly(RateOf(data.userPoint, data));
  itemUIs->SetToolTip(&ItemToolTip::Inst());
  itemUIs->Apply(ItemUnit{data.rewardItemID(), data.rewardItemCount()}, /*enableOption*/ false);
  UIUtil::SetButtonEnable(button_Exchange, data.IsEnableExchange());
}

void EquipExchangeItemUI::RefreshAddPoint(int points) {
  constexpr float kSteps = 5;
  const EquipExchangeData* slot = data();
  if (!slot) return;
  addPoint = points;
  targetPoint = slot->userPoint + addPoint;
  // The step starts from where the preview stands now, even in the middle of a move. From 100 to
  // 150 it is 10, so the frames show 110, 120, 130, 140 and 150.
  sliderVelocity = (targetPoint - currPoint) / kSteps;
  isChange = true;
}

void EquipExchangeItemUI::SetSelect(bool active) { UIUtil::SetActive(go_SelectBG, active); }

void EquipExchangeItemUI::OnLateUpdate() {
  EquipExchangeData* slot = data();
  if (!slot) return;
  if (slot->isExchange) pb_ExchangePoint->SetQuietly(slot->GetProgressRate());
  if (isChange) MovePreview(*slot);
}

EquipExchangeData* EquipExchangeItemUI::data() const { return EquipManager::Inst().GetExchangeData(kind_, index_); }

void EquipExchangeItemUI::MovePreview(const EquipExchangeData& data) {
  // When one step or less is left, the preview lands on the target itself, so rounding can't make
  // it miss.
  isChange = std::abs(targetPoint - currPoint) > std::abs(sliderVelocity);
  currPoint = isChange ? currPoint + sliderVelocity : targetPoint;
  ShowPoints(data);
}

void EquipExchangeItemUI::ShowPoints(const EquipExchangeData& data) {
  constexpr int kPoints = 929309, kWithPreview = 929310, kFull = 929327;
  // This uses the full addPoint, so the text changes at once while the number and the bar are
  // still moving.
  bool isFull = data.userPoint + addPoint >= data.needPoint();
  int text = isFull ? kFull : addPoint > 0 ? kWithPreview : kPoints;
  UIUtil::SetLabel(label_ProgressInfo, Manage::Utility::GetStringFormat(text, int(currPoint), data.needPoint()));
  slider_AddPoint->SetQuietly(RateOf(currPoint, data));
}
