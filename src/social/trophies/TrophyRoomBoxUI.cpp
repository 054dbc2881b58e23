/*
 * Shows one trophy's details above the users who rank for it. Open fills both parts from the
 * ranking answer, and the rows come from a pool that Init creates. A tap on a row requests that
 * user's lineup, while the other button leads to where the trophy can be won. Both close the box.
 */
#include "social/trophies/TrophyRoomBoxUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/ui/ScrollView.h"
#include "social/trophies/TrophyRoomBoxRankItem.h"
#include "team/roster/UserLineupMessages.h"
#include "ui/boxes/MessageUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyTBL.h"

TEMPLATE("Mission/TrophyRoomBoxUI", TrophyRoomBoxUI)

void TrophyRoomBoxUI::Open(int uid, Ranking lstRankData) {
  constexpr StringId kNoRankingYet{961059};
  if (uid == 0) return MessageUI::Active(kNoRankingYet);
  Ref<TrophyRoomBoxUI> box = MainUI::ActiveUI<TrophyRoomBoxUI>(UI::TrophyRoomBoxUI, "Mission/TrophyRoomBoxUI");
  box->trophyDetailUI.Apply(uid);
  box->trophyRankUI.Apply(std::move(lstRankData), {box.get(), &TrophyRoomBoxUI::OnClickLineUpView});
}

void TrophyRoomBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(trophyDetailUI, trophyRankUI);
  METHOD(OnClickGetTrophy);
}

void TrophyRoomBoxUI::Init() {
  // The pool is made here because the ranking part is a plain struct without a scene object of its
  // own.
  trophyRankUI.pool = GameObjectPool::MakeComponent(object(), LoadTemplate("Mission/TrophyRoomBoxRankItemUI"), 20, 10);
}

void TrophyRoomBoxUI::OnClickGetTrophy() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  const TrophyTBLData* trophy = TrophyTBL::GetData(trophyDetailUI.trophyUID);
  // Without a table row there is no link to follow, so the box stays open.
  if (!trophy) return;
  OnClose();
  AppMove::Action(trophy->linkType_Scene, trophy->linkType_SubScene);
}

void TrophyRoomBoxUI::OnClickLineUpView(const Trophy::TrophyRoomRankData& row) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // The row is a reference into the tapped item, so its key and division are read before the box
  // closes.
  Net::GProtocol::OnSend_R_USER_LINEUP(row.userKey, row.division);
  OnClose();
}

void TrophyRoomBoxUI::TrophyRoomBoxDetailUI::Describe(Fields& f) {
  face.Describe(f);
  FIELDS(label_Desc, label_MyRank, label_Total);
}

void TrophyRoomBoxUI::TrophyRoomBoxDetailUI::Apply(int uid) {
  trophyUID = uid;
  face.Apply(uid);
  Trophy::TrophyRoomData held = TrophyRoomManager::Inst().Held(uid);
  const TrophyTBLData* trophy = held.tblData();
  // The condition from the table is filled into the description; a trophy without a table row gets
  // an empty text.
  UIUtil::SetLabel(label_Desc, trophy ? Manage::Utility::GetStringFormat(trophy->desc, trophy->condition) : "");
  UIUtil::SetLabel(label_MyRank, std::to_string(held.rank));
  UIUtil::SetLabel(label_Total, std::to_string(held.totalCount));
}

void TrophyRoomBoxUI::TrophyRoomBoxRankUI::Apply(
    Ranking rows, const Callback<const Trophy::TrophyRoomRankData&>& onClickLineUpView) const {
  // Equal ranks keep the order in which the server sent them: ranks 2, 1, 2 become 1, 2, 2 with
  // the first 2 still ahead.
  std::ranges::stable_sort(rows, {}, &Trophy::TrophyRoomRankData::rank);
  // Rows of an earlier opening go back to the pool first, or they would stay above the new ones.
  pool->Remove(sv->content());
  for (const Trophy::TrophyRoomRankData& row : rows) {
    // An entry with team number 0 gets no row at all, unlike an unknown team, whose row shows
    // dashes.
    if (row.teamID == 0) continue;
    Ref<TrophyRoomBoxRankItem> item = pool->AddChild(sv->content())->Get<TrophyRoomBoxRankItem>();
    item->onClickLineUpView = onClickLineUpView;
    item->Apply(row);
  }
  sv->ResetPosition();
}
