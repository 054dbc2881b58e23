#include "team/recruit/PlayerRecruitAuctionSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/recruit/buying/AuctionFavoriteUI.h"
#include "team/recruit/buying/AuctionRecruitUI.h"
#include "team/recruit/selling/AuctionRegistUI.h"
#include "ui/bars/MainTopUI.h"

TEMPLATE("PlayerRecruit/PlayerRecruitAuctionSceneUI", PlayerRecruitAuctionSceneUI)

void PlayerRecruitAuctionSceneUI::Describe(Fields& f) {
  FIELDS(toggle_Page, uiRecruit, uiRegist, uiFavorite);
  f("OnClick_Main", this, [this] { OnClickPage(AuctionState::Main); });
  f("OnClick_Regist", this, [this] { OnClickPage(AuctionState::Regist); });
  f("OnClick_Favorite", this, [this] { OnClickPage(AuctionState::Favorite); });
}

void PlayerRecruitAuctionSceneUI::Init() {
  uiRecruit->Init();
  uiRegist->Init();
  uiFavorite->Init();
}

void PlayerRecruitAuctionSceneUI::ShowPage(AuctionState stat) {
  At(toggle_Page, stat)->SetQuietly(true);
  uiRecruit->SetActive(stat == AuctionState::Main);
  uiRegist->SetActive(stat == AuctionState::Regist);
  uiFavorite->SetActive(stat == AuctionState::Favorite);
  MainTopUI::SetGuideButton(stat == AuctionState::Main);
}

void PlayerRecruitAuctionSceneUI::OnClickPage(AuctionState stat) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClickPageChange(stat);
}
