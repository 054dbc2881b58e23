#include "modes/results/rewards/MatchRewardViewFrameUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/ui/Button.h"
#include "modes/results/rewards/MatchResultClubWarToolTipUI.h"
#include "social/club/ClubManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchRewardViewFrameUI", MatchRewardViewFrameUI)

using namespace Manage::Utility;

namespace {

constexpr StringId kGold{911319}, kPoints{911320}, kClubWarPoints{911321};
constexpr const char* kNothing = "-";

std::string NamesOf(std::span<const ItemUnit> items) {
  std::string names;
  for (const ItemUnit& item : items) names += (names.empty() ? "" : "\n") + GetItemName(item);
  return items.empty() ? kNothing : names;
}

}  // namespace

void MatchRewardViewFrameUI::Describe(Fields& f) {
  FIELDS(label_Title, label_Value, label_EventValue, button_Information, unit_itemIcon, goEvent, goPremiumServiceGroup,
         go_MyPlayerBuffGroup, texture_Premium, uiToolTip);
  METHOD(OnClickInformation);
}

void MatchRewardViewFrameUI::ApplyItem(const Line& line, const ItemUnit& item) {
  SetDefault(line);
  SetItemValue(item.itemID < 1 ? kNothing : GetItemName(item));
}

void MatchRewardViewFrameUI::ApplyItem(const Line& line, const std::vector<ItemUnit>& items) {
  SetDefault(line);
  SetItemValue(NamesOf(items));
}

void MatchRewardViewFrameUI::ApplyGold(const Line& line, int gold) {
  SetDefault(line);
  SetItemValue(gold < 1 ? kNothing : GetStringFormat(kGold, gold));
}

void MatchRewardViewFrameUI::ApplyPoint(const Line& line, int64_t point) {
  SetDefault(line);
  SetItemValue(point < 1 ? kNothing : GetStringFormat(kPoints, point));
}

void MatchRewardViewFrameUI::ApplyClubWarPoint(const Line& line, int64_t point) {
  SetDefault(line);
  bool counts = ClubManager::Inst().clubWarInfo.isEnteredClubWar() && point >= 0;
  SetItemValue(counts ? GetStringFormat(kClubWarPoints, GetMoneyText(point)) : kNothing);
  SetActive(counts);
  if (!uiToolTip) return;
  uiToolTip->SetActive(true);
  uiToolTip->Apply();
}

void MatchRewardViewFrameUI::SetDefault(const Line& line) {
  SetTitle(line.title);
  onClickInformation = line.onClickInfo;
  UIUtil::SetActive(button_Information, line.isInfo);
  SetActiveEvent(line.eventValue);
  if (line.premiumValue) SetActivePremiumInfo(*line.premiumValue);
  if (line.isMyplayerBuff) UIUtil::SetActive(go_MyPlayerBuffGroup, *line.isMyplayerBuff);
  UIUtil::SetActive(uiToolTip, false);
}

void MatchRewardViewFrameUI::SetTitle(const Text& title) { UIUtil::SetLabel(label_Title, title); }

void MatchRewardViewFrameUI::SetItemValue(const Text& value) { UIUtil::SetLabel(label_Value, value); }

void MatchRewardViewFrameUI::SetItemValueAndCount(StringId andMore, int maxCount, std::span<const ItemUnit> items) {
  int named = std::min(Count(items), std::max(maxCount, 1)), leftOver = Count(items) - named;
  std::string names = NamesOf(items.first(named));
  SetItemValue(leftOver > 0 ? GetStringFormat(andMore, names, leftOver) : names);
}

void MatchRewardViewFrameUI::SetItemIcon(const ItemUnit& item, Unit::ItemUnitUI::ToolTip* tooltip,
                                         const UIResc& rcIcon) {
  if (!unit_itemIcon) return;
  unit_itemIcon->SetActive(item.isValid());
  unit_itemIcon->SetToolTip(tooltip);
  if (rcIcon.isValid()) unit_itemIcon->SetItemIconPrefab(rcIcon, true);
  unit_itemIcon->Apply(item, false);
}

void MatchRewardViewFrameUI::SetActiveEvent(double value) {
  UIUtil::SetActive(goEvent, value > 0);
  UIUtil::SetLabel(label_EventValue, Format("X {0}", value));
}

void MatchRewardViewFrameUI::SetActivePremiumInfo(double value) {
  UIUtil::SetTexture(texture_Premium, GetItemIcon("Premium_1"));
  UIUtil::SetActive(goPremiumServiceGroup, value > 0);
}

void MatchRewardViewFrameUI::OnClickInformation() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickInformation();
}
