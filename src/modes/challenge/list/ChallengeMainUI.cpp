#include "modes/challenge/list/ChallengeMainUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/list/ChallengeChoiceRewardPopupUI.h"
#include "modes/challenge/list/ChallengeListItemUI.h"
#include "modes/challenge/list/ChallengeWeeklyChoicePopupUI.h"
#include "ui/lists/ScrollViewUI.h"

TEMPLATE("Challenge/ChallengeMainUI", ChallengeMainUI)

/// True for a challenge of last season without a reward to claim. The server should not list such a challenge any more.
static bool IsOutdated(const Challenge::ListInfo& entry) {
  return entry.isUser && entry.challengeSeason == ChallengeManager::Inst().challengeSeason - 1 &&
         !entry.isPossibleReward();
}

void ChallengeMainUI::Describe(Fields& f) {
  FIELD(uiScrollView);
  METHOD(OnClickRewardInfo);
  METHOD(OnClickWeeklyTeams);
}

void ChallengeMainUI::Init() { uiScrollView->MakeGameObjectPool(4, 1); }

void ChallengeMainUI::SetList() {
  uiScrollView->RemoveAll();
  for (const Ptr<Challenge::ListInfo>& entry : ChallengeManager::Inst().GetListInfos()) {
    if (IsOutdated(*entry)) {
      Log::Error("[Challenge] PrevListInfo is Error");
      Log::Error("[Challenge] ChallengeSeason({0}), isWin({1}), isComplete({2}). isReward({3})", entry->challengeSeason,
                 entry->isWin(), entry->isComplete(), entry->isReward);
      continue;
    }
    uiScrollView->AddItem<ChallengeListItemUI>()->Apply(entry, onClickPlay);
  }
  uiScrollView->Reposition();
  uiScrollView->ResetPosition();
}

void ChallengeMainUI::OnClickRewardInfo() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  ChallengeChoiceRewardPopupUI::Open();
}

void ChallengeMainUI::OnClickWeeklyTeams() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  ChallengeWeeklyChoicePopupUI::Open();
}
