/*
 * Draws the front, back and small forms of a staff card. `Apply` gives the card to the base class,
 * then `SetCardUI` fills the common widgets, calls `DrawSide` for what differs between the forms,
 * and sets the lock. The name style, selection and background effect come after that. `Adjust`
 * repeats only the `SetCardUI` part.
 */
#include "cards/staff/widgets/StaffCardFaces.h"

#include "app/helpers/Debug.h"
#include "app/text/TextUtility.h"
#include "cards/resources/CardUtility.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffCardUtility.h"
#include "cards/staff/StaffDefineKindTBL.h"
#include "cards/staff/StaffUtility.h"
#include "cards/staff/widgets/StaffBaseUI.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/CardEffects.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerCard/FrontCard_Staff", StaffFrontCardUI)
TEMPLATE("PlayerCard/BackCard_Staff", StaffBackCardUI)
TEMPLATE("PlayerCard/SmallCard_Staff", StaffSmallCardUI)

void StaffCardFace::Apply(const Ptr<StaffBase>& staff) {
  // Comes before the null check, so the base class is told of a null card too. The steps below
  // read `staffBase` and not the argument.
  StaffCardUI::Apply(staff);
  if (!staff) return Debug::LogFormat("[Staff{0}CardUI] StaffBase is Null", NameOf(side));
  SetCardUI();
  // `SetNameOption` chooses only between the front and back styles, so a small card is left out.
  if (!isSmall()) SetNameOption();
  SetSelected(false, Card::SelectType::Dest);
  if (side != CardSide::Back) SetEffectCardBG();
}

// When the base class returns false, nothing is redrawn. Otherwise the contents and the lock are,
// but the name style, selection and effect stay as `Apply` left them.
bool StaffCardFace::Adjust(const Ptr<StaffBase>& staff) {
  if (!StaffCardUI::Adjust(staff)) return false;
  SetCardUI();
  return true;
}

void StaffCardFace::SetLockActive(bool isActive) {
  Card::Utility::SetCardIcon(sprite_Lock, Card::Utility::GetLockIconName(isActive, isSmall()), true);
}

Ref<Unit::StaffBaseUI> StaffCardFace::unit_StaffBase() const { return object().GetInChildren<Unit::StaffBaseUI>(); }

void StaffCardFace::SetCardUI() {
  if (auto unit = unit_StaffBase()) unit->Apply(staffBase);
  DrawSide();
  SetLockActive(staffBase->isLock);
}

void StaffCardFace::DrawSide() {
  Card::Utility::SetCardBG(sprite_CardBG, StaffCard::Utility::GetFrontBGName(staffBase, isSmall()), true);
}

void StaffCardFace::SetNameOption() {
  const StaffDefineKindData* kind = StaffDefineKindTBL::GetKindData(staffBase->staffPosition());
  Ref<Unit::StaffBaseUI> unit = unit_StaffBase();
  if (kind && unit) unit->SetNameOption(side == CardSide::Front ? kind->frontLabel : kind->backLabel);
}

void StaffCardFace::SetEffectCardBG() {
  // The effect is attached to the background's object, so a layout without that sprite gets none.
  if (!sprite_CardBG) return;
  if (auto effect = UIUtil::GetFromTemplate(sprite_CardBG->object(), StaffCard::Utility::GetEffectCardBG(isSmall()))) {
    effect->Apply(ToInt(staffBase->staffPosition()));
  }
}

// Gathers a line for each stat above zero, then fits the lines to the rows that the layout has.
void StaffBackCardUI::StaffStatUI::SetStat(std::span<const int> values) const {
  using namespace Manage::Utility;
  std::vector<std::pair<std::string, std::string>> lines;
  for (int i = 0; i < Count(values); ++i) {
    // The two contact values are always equal, and share one line.
    auto stat = PlayerAddStat(i);
    if (values[i] < 1 || stat == PlayerAddStat::B_RContact) continue;
    lines.emplace_back(GetAddStatName(GetAddStatType(stat)), Format("+{0}", values[i]));
  }
  // Makes the lines match the rows both ways. With 4 rows and 2 stats, two empty lines are added,
  // which blank the labels left from an earlier card; with 6 stats the last two are dropped.
  lines.resize(uiStats.size());
  for (size_t row = 0; row < lines.size(); ++row) {
    UIUtil::SetLabel(uiStats[row].label_StatName, lines[row].first);
    UIUtil::SetLabel(uiStats[row].label_StatValue, lines[row].second);
  }
}

void StaffBackCardUI::Describe(Fields& f) {
  StaffCardFace::Describe(f);
  FIELDS(label_StyleTitle, uiTeamEffect, uiStaffStat);
}

void StaffBackCardUI::SetStaffTeamEffect(const Ptr<StaffBase>& staff) {
  constexpr StringId kTeamEffect{941001};
  UIUtil::SetLabel(uiTeamEffect.label_Title, kTeamEffect);
  // The text is empty for a card without an effect, so the label goes blank here, while
  // `StaffCompareUI` shows a dash.
  UIUtil::SetLabel(uiTeamEffect.label_Desc, Staff::StaffUtility::GetTeamEffDesc(staff));
}

void StaffBackCardUI::SetStaffStat(const Ptr<StaffBase>& staff) {
  constexpr StringId kStatBonus{941002};
  UIUtil::SetLabel(uiStaffStat.label_Title, kStatBonus);
  uiStaffStat.SetStat(staff->addStatus);
}

// Does not call `StaffCardFace::DrawSide`, which would put the front background on the same
// sprite.
void StaffBackCardUI::DrawSide() {
  constexpr StringId kPlayStyle{941101};
  UIUtil::SetLabel(label_StyleTitle, kPlayStyle);
  SetStaffTeamEffect(staffBase);
  SetStaffStat(staffBase);
  Card::Utility::SetCardBackBG(sprite_CardBG, StaffCard::Utility::GetBackBGName(staffBase), true);
}

void StaffSmallCardUI::Describe(Fields& f) {
  StaffCardFace::Describe(f);
  FIELDS(sprite_BottomBG, sprite_BlindBG);
}

void StaffSmallCardUI::SetBlindActive(bool isActive) { UIUtil::SetActive(sprite_BlindBG, isActive); }

void StaffSmallCardUI::DrawSide() {
  // The shared version draws the main background, in its small form because `isSmall()` is passed
  // on; only the bottom part is added here.
  StaffCardFace::DrawSide();
  Card::Utility::SetCardIcon(sprite_BottomBG, StaffCard::Utility::GetSmallCardBottomBGName(staffBase));
}
