/*
 * Shows newly won trophies in a pooled, scrolling list. Opening takes the pending rewards out of
 * TrophyRoomManager, raises the box above the other panels and fills the list. Tapping the trophy
 * room button hides the box and follows a link.
 */
#include "social/trophies/TrophyRewardResultBoxUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/ui/Panel.h"
#include "engine/ui/ScrollView.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "user/trophies/TrophyRoomManager.h"

TEMPLATE("Mission/TrophyInfoItemUI", TrophyInfoItemUI)
TEMPLATE("BoxUI/TrophyRewardResultBoxUI", TrophyRewardResultBoxUI)

void TrophyRewardResultBoxUI::OpenTrophyResultBox() {
  // Taking the list leaves it empty in the manager, so a second call returns without opening a
  // box.
  auto won = std::exchange(TrophyRoomManager::Inst().lstTrophyReward, {});
  if (won.empty()) return;
  auto box = MainUI::ActiveUI<TrophyRewardResultBoxUI>(UI::TrophyRewardResultBoxUI, "BoxUI/TrophyRewardResultBoxUI");
  box->ComeToFront();
  box->pool->Remove(box->sv->content());
  for (const auto& trophy : won) box->pool->AddChild(box->sv->content())->Get<TrophyInfoItemUI>()->Apply(trophy->UID);
  // This must follow the filling, as whether the list needs to scroll depends on its content.
  box->sv->contentPivot = box->sv->shouldMove() ? Pivot::Left : Pivot::Center;
  box->sv->ResetPosition();
}

void TrophyRewardResultBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELD(sv);
  METHOD(OnClickTrophyRoom);
}

void TrophyRewardResultBoxUI::Init() {
  pool = GameObjectPool::MakeComponent(object(), LoadTemplate("Mission/TrophyInfoItemUI"), 20, 10);
}

void TrophyRewardResultBoxUI::ComeToFront() {
  Ref<Panel> own = object().Get<Panel>();
  int deepest = 0;
  for (const Ref<Panel>& panel : MainUI::goRoot->GetAllInChildren<Panel>()) {
    // Counting the box's own depth would push it up by 10 more at each opening.
    if (panel != own && panel->object().activeInHierarchy()) deepest = std::max(deepest, panel->depth());
  }
  // Other active panels at 5 and 30 put the box at 40; with none it gets 10.
  own->SetDepth(deepest + 10);
}

void TrophyRewardResultBoxUI::OnClickTrophyRoom() {
  constexpr int kMissionLink = 300, kTrophyRoomLink = 4;
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
  AppMove::Action(kMissionLink, kTrophyRoomLink);
}
