/*
 * Shows who won one award and what the user gets from it. ApplyResult looks up the award once,
 * works out whether the winner's team is the user's, and passes that answer to the reward and the
 * trophy steps, so that both agree. The winner's card and figures depend only on the record, and
 * are hidden if it gives no player.
 */
#include "modes/season/awards/screens/SeasonResultMVPAwardPageUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/awards/AwardUtility.h"
#include "modes/season/rewards/AwardPrizes.h"
#include "team/recipes/MaterialTrophyItemUI.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyTBL.h"

TEMPLATE("Season/Awards/MVPAwardPage", SeasonResultMVPAwardPageUI)

using namespace Manage::Utility;
using Season::PlayerAwardType;
using Season::Utility::GetStringPlayerAwardTitle;

namespace {

using enum UnitEnum::PlayerRecord;
// Both lists have eight entries: the choice between them in SetPlayerRecordInfo needs two arrays
// of the same type, and they fill the same cells.
constexpr std::array kPitching{P_ERA, P_Win, P_Lose, P_Save, P_Hold, P_Inning, P_WHIP, P_PStrikeOut};
constexpr std::array kBatting{B_AVG, B_HIT, B_Homerun, B_RBI, B_StealSuccess, B_OBP, B_SLG, B_OPS};

// The two MVP awards share one text and differ in the name that is put into it; the other awards
// put in their own title.
std::string WonByOthers(PlayerAwardType type) {
  constexpr StringId kPennantRace{911038}, kFinal{911042}, kMvpOfOthers{911116}, kAwardOfOthers{911147};
  if (type == PlayerAwardType::Season_MVP) return GetStringFormat(kMvpOfOthers, GetString(kPennantRace));
  if (type == PlayerAwardType::Series_MVP) return GetStringFormat(kMvpOfOthers, GetString(kFinal));
  return GetStringFormat(kAwardOfOthers, GetStringPlayerAwardTitle(type));
}

}  // namespace

void SeasonResultMVPAwardPageUI::Describe(Fields& f) {
  SeasonResultPageUI::Describe(f);
  FIELDS(go_Winner, go_MVPRewardInfoGroup, go_MVPAwardFailedGroup, go_MVPTrophyInfoGroup, card, uiPlayerBase,
         uiPlayerRec, label_AwardSuccessDesc, label_RewardPoint, Label_MVPFailedDesc, label_TrophyEmpty, uxRewardItem,
         uiTrophyItem);
}

void SeasonResultMVPAwardPageUI::ApplyResult(PlayerAwardType type) {
  const SeasonManager& season = SeasonManager::Inst();
  const Season::PlayerAwardInfo* award = season.leaders.playerAwardMgr.GetPlayerAwardInfo(type);
  // An award that nobody holds counts as not won by the user, so the page then shows the group for
  // a missed award.
  bool isUsers = award && award->teamID() == season.userTeamID();
  SetTitlebarInfo(GetStringPlayerAwardTitle(type));
  SetPlayerRecordInfo(award ? award->record : nullptr);
  ApplyRewardInfo(type, isUsers);
  SetTrophyRewardInfo(type, isUsers);
}

void SeasonResultMVPAwardPageUI::SetPlayerRecordInfo(const Ptr<IRecord>& record) {
  // The record may be null here. It is read only after the check for a winner, so GetPlayerBase
  // has to give null for a null record.
  Ptr<PlayerBase> winner = Season::Utility::GetPlayerBase(record.get());
  go_Winner->SetActive(static_cast<bool>(winner));
  if (!winner) return;
  // The record type decides which figures the cells show; they get their types in list order,
  // before the record is applied.
  for (int cell = 0; auto type : record->recordType() == RecordType::Pitcher ? kPitching : kBatting)
    uiPlayerRec->SetType(cell++, type);
  uiPlayerRec->Apply(record);
  card->Apply(winner);
  uiPlayerBase->Apply(winner);
  // The club for which the winner played this season, which need not be the one on his card.
  uiPlayerBase->SetTeamNameFromTeamID(record->teamID, UnitEnum::Language::Korean, UnitEnum::Length::Full);
  uiPlayerBase->SetTeamEmblemFromTeamID(record->teamID, {});
}

void SeasonResultMVPAwardPageUI::ApplyRewardInfo(PlayerAwardType type, bool isAwardSuccess) {
  constexpr StringId kAwardIsYours{911113};
  go_MVPRewardInfoGroup->SetActive(isAwardSuccess);
  go_MVPAwardFailedGroup->SetActive(!isAwardSuccess);
  Season::AwardPrize prize = Season::AwardPrize::Of(type);
  // The texts of both groups are set whichever one is visible, so no label keeps the text of an
  // award shown before.
  UIUtil::SetLabel(Label_MVPFailedDesc, WonByOthers(type));
  UIUtil::SetLabel(label_AwardSuccessDesc, GetStringFormat(kAwardIsYours, GetStringPlayerAwardTitle(type)));
  UIUtil::SetLabel(label_RewardPoint, GetMoneyText(prize.gold));
  uxRewardItem->Apply(std::array{prize.item});
}

void SeasonResultMVPAwardPageUI::SetTrophyRewardInfo(PlayerAwardType type, bool isAwardSuccess) {
  const TrophyTBLData* trophy = Season::TrophyFor(type);
  // The group depends on whether the award has a trophy at all. Which of the trophy item and the
  // empty label is switched on depends on the user's win.
  go_MVPTrophyInfoGroup->SetActive(trophy != nullptr);
  UIUtil::SetActive(label_TrophyEmpty, !isAwardSuccess);
  uiTrophyItem->SetActive(isAwardSuccess);
  if (trophy && isAwardSuccess) uiTrophyItem->Apply(trophy->UID, 1);
}
