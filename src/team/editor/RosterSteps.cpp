/*
 * Fills the panels that the roster editor shows between the field and the inventory, one for each
 * stage of picking and exchanging cards. `Describe` ties the buttons to callbacks that the owner
 * supplies, and `Apply` redraws a panel from the current `SetInfo`. Panels with picked cards also
 * store the cards' unique ids in `Apply`; their buttons read these ids at the time of the click,
 * so one binding serves every later pick. Nothing here changes the lineup: the panels report
 * clicks and show what an exchange would do.
 */
#include "team/editor/RosterSteps.h"

#include "app/sound/WithSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/LineupNames.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/widgets/StaffInfoBoxUI.h"
#include "cards/widgets/PlayerInfoBoxUI.h"
#include "cards/widgets/TeamManagePlayerStatCompareUI.h"
#include "economy/carddetail/PlayerDetailStateUI.h"
#include "engine/ui/Button.h"
#include "engine/ui/ProgressBar.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"
#include "team/editor/ExchangeRules.h"
#include "team/roster/RosterUtility.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

COMPONENT(TeamManagePositionGradeItem)
COMPONENT(RosterWaitStepUI)
COMPONENT(RosterSelectStepUI)
COMPONENT(RosterChangeStepUI)
COMPONENT(RosterChangeStaffStepUI)

using namespace Manage::Utility;
using TeamManage::SetInfo;

namespace {

// The bounds are exclusive: 111 gets the first colour, 110 and 91 the second, 90 and 66 the third,
// and 65 the last.
UIColor ColorOfOverall(int overall) {
  if (overall > 110) return CustomColor::Color_15;
  if (overall > 90) return CustomColor::Color_16;
  return overall > 65 ? CustomColor::Color_20 : CustomColor::Color_03;
}

}  // namespace

// `uID` is captured by reference and must be a field that lives as long as the panel, never a
// temporary. The callbacks are captured by address, so the owner may assign them after this call.
void RosterStepUI::DescribeCard(Fields& f, const char* cancel, const char* detail, const int& uID) {
  for (auto [name, action] : {std::pair{cancel, &onSelectCancel}, {detail, &onDetail}}) {
    f(name, this, [action = action, &uID] {
      AppSound::PlayUISound(UIEffectSound::Ok);
      // An id of 0 means that no card is shown; the click then makes its sound and does nothing
      // else.
      if (uID > 0) (*action)(uID);
    });
  }
}

void TeamManagePositionGradeItem::Describe(Fields& f) { FIELDS(uiSlider, sprite_Bar, label_Value, label_Name); }

// The slot must hold a player; `RosterWaitStepUI::Apply` removes empty slots beforehand.
void TeamManagePositionGradeItem::Apply(const LineupSlot& slot) {
  int overall = slot.playerBase->overall();
  // The cast keeps the division from being done in integers, which would leave the bar at 0 for
  // every overall below the maximum.
  uiSlider->Set(static_cast<float>(overall) / GameCommonTBL::GetData(GameCommonData::DefaultStatMax));
  UIUtil::SetColor(sprite_Bar, ColorOfOverall(overall));
  UIUtil::SetLabel(label_Value, std::to_string(overall));
  std::string name = TeamManage::Utility::GetLineupItemName(slot);
  // Starting pitchers are numbered from 1, so the one at index 0 has "1" before the position name.
  UIUtil::SetLabel(label_Name, slot.position == PlayerPosition::SP ? Format("{0}{1}", slot.index + 1, name) : name);
}

void RosterWaitStepUI::Describe(Fields& f) {
  FIELDS(label_TeamEquip, label_PowerDesc, label_PowerValue, label_LineuPriceDesc, label_LineupPrice,
         texture_TeamEmblem, uiGraph, itemPrefab);
  f("OnClickTeamEquip", this, AppSound::With(UIEffectSound::MenuSelect, onTeamEquipEvent));
  f("OnClickTeamPower", this, AppSound::With(UIEffectSound::MenuSelect, onTeamPowerEvent));
  f("OnClickTeamPrice", this, AppSound::With(UIEffectSound::MenuSelect, onTeamPriceEvent));
}

void RosterWaitStepUI::Apply(const SetInfo& setInfo) {
  constexpr StringId kPitchers{925201}, kBatters{925202}, kClubUniform{929054};
  Lineup lineup = setInfo.lineup();
  // Empty slots go first, because the price sum and the graph read `playerBase` without a check.
  std::erase_if(lineup, [](const LineupSlot& slot) { return !slot.playerBase; });
  bool arePitchers = setInfo.lineupKind() == LineupKind::Pitcher;
  const std::string& side = GetString(arePitchers ? kPitchers : kBatters);
  SetPower(lineup, arePitchers ? PowerRankingType::Pitcher : PowerRankingType::Batter, side);
  SetLineupPrice(lineup, side);

  // A roster without a uniform item shows the club's default text instead.
  auto* uniform = ItemTBL::Find(ItemManager::Inst().GetUnifomItemIDByRosterNo(setInfo.rosterNo));
  UIUtil::SetLabel(label_TeamEquip, uniform ? uniform->itemName : kClubUniform);
  if (auto* club = GetTeamListData(UserBase::Inst().TeamID())) {
    UIUtil::SetTexture(texture_TeamEmblem, GetTeamEmblemTexture(club->teamLogo_Temp02));
  }
  SetGraph(lineup);
}

void RosterWaitStepUI::SetPower(const Lineup& lineup, PowerRankingType kind, const std::string& side) {
  constexpr StringId kPower{818000};
  int power = GetLineupPower(lineup);
  UIUtil::SetLabel(label_PowerDesc, GetStringFormat(kPower, side));
  UIUtil::SetLabel(label_PowerValue, Format("{0} ({1:n0})", GetString_PowerGrade(kind, power), power));
}

void RosterWaitStepUI::SetLineupPrice(const Lineup& lineup, const std::string& side) {
  constexpr StringId kValueOf{925238};
  // Summed in 64 bits, so that a lineup of expensive players doesn't overflow an `int`.
  int64_t price = 0;
  for (const LineupSlot& slot : lineup) price += slot.playerBase->price;
  UIUtil::SetLabel(label_LineuPriceDesc, GetStringFormat(kValueOf, side));
  UIUtil::SetLabel(label_LineupPrice, GetMoneyText(price));
}

// Bars are reused and never destroyed. If 9 bars exist and the lineup has 5 players, none is
// created, the first 5 are filled and the other 4 are hidden.
void RosterWaitStepUI::SetGraph(const Lineup& lineup) {
  while (uiGraph->childCount() < Count(lineup)) Instantiate(itemPrefab, uiGraph);
  for (int index = 0; index < uiGraph->childCount(); ++index) {
    Ref<Object> bar = uiGraph->Child(index);
    bar->SetActive(HasIndex(lineup, index));
    if (bar->activeSelf()) bar->Get<TeamManagePositionGradeItem>()->Apply(lineup[index]);
  }
}

void RosterSelectStepUI::Describe(Fields& f) {
  FIELDS(uiPlayerInfoBox, uiPlayerStatCompareUI, uiPlayerDetailStat);
  DescribeCard(f, "OnClickSelectCancel", "OnClickDetailInfo", currUID);
}

void RosterSelectStepUI::Apply(const SetInfo& setInfo) {
  // One card is picked in this step, and it may be on either side: a player picked from the
  // inventory first is the source, with no destination yet.
  const SetInfo::CardInfo& pick = setInfo.isDestCard() ? setInfo.destInfo : setInfo.srcInfo;
  currUID = pick.uID();
  uiPlayerInfoBox->Apply(pick.player);
  uiPlayerDetailStat->Apply(pick.player, true, setInfo.rosterNo, true);
  uiPlayerStatCompareUI->Apply(pick.player, nullptr, setInfo.isPitcherType());
}

void RosterChangeStepUI::Describe(Fields& f) {
  FIELDS(uiDestInfoBox, uiSrcInfoBox, uiPlayerStatCompare, label_PowerAfter, label_PowerGain, label_PowerLoss,
         go_OutOfPosition, button_PositionChange);
  DescribeCard(f, "OnClickDestCancel", "OnClickDestDetail", currDestUID);
  DescribeCard(f, "OnClickSrcCancel", "OnClickSrcDetail", currSrcUID);
  f("OnClickPlayerChange", this, AppSound::With(UIEffectSound::Ok, onChange));
  f("OnClickPositionChange", this, AppSound::With(UIEffectSound::Ok, onPositionChangeEvent));
}

void RosterChangeStepUI::Apply(const SetInfo& setInfo) {
  currDestUID = setInfo.destInfo.uID();
  currSrcUID = setInfo.srcInfo.uID();
  uiDestInfoBox->Apply(setInfo.destPlayer());
  uiSrcInfoBox->Apply(setInfo.srcPlayer());
  uiPlayerStatCompare->Apply(setInfo.destPlayer(), setInfo.srcPlayer(), setInfo.isPitcherType());
  SetPowerChange(setInfo);
  go_OutOfPosition->SetActive(TeamManage::ExchangeRules::IsPanaltyPosition(setInfo));
  // Offered when the second pick is a batter who has a place on the field. The rule below then
  // decides whether the visible button can be pressed.
  UIUtil::SetActive(button_PositionChange,
                    !setInfo.isPitcherType() && setInfo.isSrcInLineup() && !setInfo.srcSlot().isBench());
  button_PositionChange->SetEnabled(TeamManage::ExchangeRules::IsSatisfyByBatterPosition(setInfo));
}

void RosterChangeStepUI::SetPowerChange(const SetInfo& setInfo) {
  using namespace TeamManage::ExchangeRules;
  // The limit matters only if the source comes from outside the lineup, since two players of the
  // lineup merely trade places. A refused exchange is shown as no change in power.
  bool isRefused = !setInfo.isSrcInLineup() && IsLimitOver(setInfo);
  int now = GetTeamPower(*setInfo.roster(), setInfo.isDH());
  // Only the visible lineup changes, so its difference is added to the whole team's power. With a
  // team at 5,000 and a lineup going from 3,000 to 2,940, the gain is -60 and the panel shows
  // 4,940.
  int gain = isRefused ? 0 : GetLineupPower(LineupAfterExchange(setInfo)) - GetLineupPower(setInfo.lineup());
  UIUtil::SetLabel(label_PowerAfter, Format("{0:n0}", now + gain));
  // The plus sign is written out, while a loss brings its own minus. At 0 both labels are hidden.
  UIUtil::SetActive(UIUtil::SetLabel(label_PowerGain, Format("+{0:n0}", gain)), gain > 0);
  UIUtil::SetActive(UIUtil::SetLabel(label_PowerLoss, Format("{0:n0}", gain)), gain < 0);
}

void RosterChangeStaffStepUI::Describe(Fields& f) {
  FIELDS(staffBoxUI_Dest, staffBoxUI_Src, statUI_Dest, statUI_Src, label_Empty, button_StaffChange);
  DescribeCard(f, "OnClickDestCancel", "OnClickDestDetail", currDestUID);
  DescribeCard(f, "OnClickSrcCancel", "OnClickSrcDetail", currSrcUID);
  f("OnClickStaffChange", this, AppSound::With(UIEffectSound::Ok, onChange));
}

void RosterChangeStaffStepUI::Apply(const SetInfo& setInfo) {
  // Serves both sides. Without a staff member it hides the box and returns 0, which turns off that
  // side's cancel and detail buttons.
  auto show = [&](const Ptr<StaffBase>& staff, StaffInfoBoxUI& box, TeamManagePlayerStatCompareUI& stats) {
    box.SetActive(bool(staff));
    box.Apply(staff, setInfo);
    stats.Apply(staff);
    return staff ? staff->uniqueID : 0;
  };
  currDestUID = show(setInfo.destStaff, *staffBoxUI_Dest, *statUI_Dest);
  currSrcUID = show(setInfo.srcStaff, *staffBoxUI_Src, *statUI_Src);
  UIUtil::SetActive(label_Empty, !setInfo.srcStaff && !setInfo.isEmptyLineup);
  // An exchange needs a destination and either a source or `isEmptyLineup`, in which case there is
  // nobody to trade with.
  button_StaffChange->SetEnabled(setInfo.destStaff && (setInfo.srcStaff || setInfo.isEmptyLineup));
}
