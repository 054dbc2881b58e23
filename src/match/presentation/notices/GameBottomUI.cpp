#include "match/presentation/notices/GameBottomUI.h"

#include "app/text/TextUtility.h"
#include "engine/ui/Tween.h"
#include "match/core/GameManager.h"
#include "social/ticker/BroadCastManager.h"
#include "social/ticker/MissionNoticeManager.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameBottomUI)

void GameBottomUI::Describe(Fields& f) {
  FIELDS(label_BroadCast, tween_BroadCast, label_Mission, object_MissionGroup, tween_Mission);
  METHOD(OnFinishBroadCast);
  METHOD(OnFinishMissionNotice);
}

bool GameBottomUI::IsShownIn(StateType state) const {
  using enum StateType;
  if (state > GameExit) return false;
  bool isBreak = state <= DefenseLineupInfo || state >= GameEnd || IsBetween(state, ChangeInning, ChangeInningEnd);
  return isBreak || gameMgr().isAIGame();
}

void GameBottomUI::OnUpdate() {
  if (!isPlayBroadCast) SetBroadCast(BroadCastManager::Inst().GetBroadCast());
  if (!isPlayMissionNotice) SetNotice(MissionNoticeManager::Inst().Get());
}

void GameBottomUI::SetBroadCast(const std::string& text) {
  UIUtil::SetLabel(label_BroadCast, text);
  tween_BroadCast->Restart();
  isPlayBroadCast = true;
}

void GameBottomUI::SetNotice(const std::string& text) {
  constexpr StringId kCompleted{936034};
  if (text.empty()) return;
  UIUtil::SetLabel(label_Mission, Manage::Utility::GetStringFormat(kCompleted, text));
  object_MissionGroup->SetActive(true);
  tween_Mission->Restart();
  isPlayMissionNotice = true;
}

void GameBottomUI::OnFinishBroadCast() {
  UIUtil::SetLabel(label_BroadCast, "");
  isPlayBroadCast = false;
}

void GameBottomUI::OnFinishMissionNotice() {
  object_MissionGroup->SetActive(false);
  isPlayMissionNotice = false;
}
