#include "modes/challenge/list/ChallengeListItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/ChallengeTexts.h"
#include "modes/challenge/list/ChallengeMatchPlaySelectPopupUI.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Challenge/Item/ChallengeListItemUI", ChallengeListItemUI)

static const char* BackgroundOf(const Challenge::ListInfo& entry) {
  if (!entry.isUser) return "challenge_event_bg";
  return entry.actionType == Challenge::ActionType::Action ? "challenge_actionplay_bg" : "challenge_simulation_bg";
}

void ChallengeListItemUI::Describe(Fields& f) {
  ChallengeEntryUI::Describe(f);
  FIELDS(label_PlayType, sprite_BG, sprite_Block, sprite_Complete, sprite_Win, sprite_Close, sprite_Reward_A,
         sprite_Reward_B, sprite_RewardBlock, go_RedBean, eff_Complete, eff_Win, eff_Reward);
  METHOD(OnClick);
  METHOD(OnClickPreviewRoster);
}

void ChallengeListItemUI::Apply(Ptr<Challenge::ListInfo> entry, OnPlay onPlay) {
  ChallengeEntryUI::Apply(std::move(entry), std::move(onPlay));
  ShowKind();
  ShowState();
}

void ChallengeListItemUI::ShowKind() {
  const Challenge::ListInfo& it = *listInfo;
  UIUtil::SetLabel(label_PlayType, it.isUser ? WayOfPlaying(it.actionType) : Challenge::kEvent);
  UIUtil::SetSprite(sprite_BG, BackgroundOf(it));
  UIUtil::SetActive(sprite_Reward_A, it.isUser);
  UIUtil::SetActive(sprite_Reward_B, !it.isUser);
}

void ChallengeListItemUI::ShowState() {
  const Challenge::ListInfo& it = *listInfo;
  bool awaitsOthers = it.isWin() && !it.isComplete();
  UIUtil::SetActive(sprite_Block, !it.isPossiblePlay());
  UIUtil::SetActive(sprite_Complete, it.isComplete());
  UIUtil::SetActive(sprite_Win, awaitsOthers);
  UIUtil::SetActive(sprite_Close, it.isClose() && !it.isWin());
  // An event that the user has completed counts as closed, too, but its reward can still be claimed.
  UIUtil::SetActive(sprite_RewardBlock, it.isClose() && !it.isPossibleReward());
  eff_Complete->SetActive(it.isUser && it.isComplete());
  eff_Win->SetActive(awaitsOthers);
  eff_Reward->SetActive(it.isReward);
  go_RedBean->SetActive(it.isPossibleReward());
}

void ChallengeListItemUI::OnClick() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  ChallengeMatchPlaySelectPopupUI::Open(listInfo, onClickPlay);
}

void ChallengeListItemUI::OnClickPreviewRoster() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  ChallengeManager::Inst().selListInfo = listInfo;
  Net::GProtocol::OnSend_R_CHALLENGE_LINEUP(*listInfo);
}
