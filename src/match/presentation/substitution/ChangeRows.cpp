/*
 * Draws the rows from which the user picks players, in two kinds: those in play and those in
 * reserve. The base class handles visibility, the change button and the two callbacks, then calls
 * the virtual `Show` for the rest. The rows keep no picks of their own: they read them from the
 * `CacheData` passed in, so they need a new `Apply` after each pick.
 */
#include "match/presentation/substitution/ChangeRows.h"

#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ProgressBar.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

namespace MatchPlayerChange {

TEMPLATE("GamePlay/Item/ChangeMainPlayer", MatchChangePlayerMainPlayer)
TEMPLATE("GamePlay/Item/ChangeSubPlayer", MatchChangePlayerSubPlayer)

void ChangeRow::Describe(Fields& f) {
  FIELDS(sprite_Warning, button_Change);
  // Reads `player` when the tap comes, so the row reports the slot of its latest `Apply`.
  f("OnSelect", this, [this] { onSelect(*player); });
  f("OnChange", this, [this] { onChange(); });
}

void ChangeRow::Apply(const Slot* slot, const CacheData& picks) {
  // Must be set before `Show`, because `SetPosWarning` reads this member and not the slot passed
  // to `Show`.
  player = slot;
  SetActive(slot && slot->player);
  if (!isActive()) return;
  // Only the incoming player's row offers the change, and only while the outgoing one may leave.
  UIUtil::SetActive(button_Change, slot == picks.inPlayerData && !picks.isImpossibleChange());
  Show(*slot, picks);
}

void ChangeRow::SetPosWarning(PlayerPosition position) {
  // A stat below 1 counts as unable to play the position. `DH` needs no fielding, so it gives no
  // warning, and callers can pass it to switch the warning off.
  UIUtil::SetActive(sprite_Warning,
                    position != PlayerPosition::DH && player->player->playerBase->GetPositionStat(position) < 1);
}

void MatchChangePlayerMainPlayer::Describe(Fields& f) {
  ChangeRow::Describe(f);
  FIELDS(label_Position, label_YearName, label_RealOverall, sprite_SelectBG);
}

void MatchChangePlayerMainPlayer::Show(const Slot& slot, const CacheData& picks) {
  const Match::Player& holder = *slot.player;
  UIUtil::SetLabel(label_Position, GetPositionNameENG(CacheData::PositionOf(slot)));
  UIUtil::SetLabel(label_YearName, Card::Utility::GetPlayerYearAndName(*holder.playerBase));
  UIUtil::SetLabel(label_RealOverall, std::to_string(holder.realOverall()));
  // A pitcher is passed as `DH`, so his row has no warning.
  SetPosWarning(holder.isLineupPitcher() ? PlayerPosition::DH : CacheData::PositionOf(slot));
  UIUtil::SetActive(sprite_SelectBG, &slot == picks.outPlayerData || &slot == picks.inPlayerData);
  // If a slot were both picks, the outgoing colour would win; otherwise a selected row has the
  // incoming one.
  UIUtil::SetColor(sprite_SelectBG, &slot == picks.outPlayerData ? CustomColor::Color_21 : CustomColor::Color_13);
}

void MatchChangePlayerSubPlayer::Describe(Fields& f) {
  ChangeRow::Describe(f);
  FIELDS(smallCard, progress_Stamina, label_Position, sprite_DiableBG);
}

void MatchChangePlayerSubPlayer::Show(const Slot& slot, const CacheData& picks) {
  const Match::Player& reserve = *slot.player;
  Match::TeamDisplay::ShowCard(smallCard, reserve);
  smallCard->SetSelected(&slot == picks.inPlayerData, Card::SelectType::Src);
  UIUtil::SetProgressBar(progress_Stamina, reserve.StaminaRate(), reserve.isLineupPitcher());
  // Picks the function that names a bullpen place, as an all-star match has its own names for
  // them.
  auto bullpenName =
      Match::Instance::gameMgr->isAllStar() ? GetAllStarPositionPitcherName : GetLineupPositionPitcherName;
  // A bullpen slot is named by its `pitcher_idx`, any other reserve by his main position.
  UIUtil::SetLabel(label_Position, slot.lineupData.IsPitcherPosition()
                                       ? bullpenName(slot.lineupData.pitcher_idx)
                                       : GetPositionNameENG(reserve.playerBase->mainPosition()));
  UIUtil::SetActive(sprite_DiableBG, picks.isImpossibleChange());
  // Judges the reserve by the position he would take over, not by his own. This needs an outgoing
  // pick, which `ResetPlayer` provides.
  SetPosWarning(CacheData::PositionOf(*picks.outPlayerData));
}

}  // namespace MatchPlayerChange
