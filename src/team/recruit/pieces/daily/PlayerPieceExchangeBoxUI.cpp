#include "team/recruit/pieces/daily/PlayerPieceExchangeBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/WrapContent.h"
#include "team/recruit/pieces/PlayerPieceManager.h"
#include "team/recruit/pieces/daily/DailyPieceMessages.h"
#include "team/recruit/pieces/daily/PlayerPieceListItem.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerPieceExchangeBoxUI)

using Manage::Utility::GetStringFormat;

static PlayerPieceData& Today() { return PlayerPieceManager::Inst().playerPieceData; }

void PlayerPieceExchangeBoxUI::Describe(Fields& f) {
  FIELDS(label_TodayPiece, label_ExpireTime, players);
  METHOD(OnClickExpandPiece);
  METHOD(OnClickBack);
}

void PlayerPieceExchangeBoxUI::Init() { players->onFill = {this, &PlayerPieceExchangeBoxUI::FillPlayer}; }

void PlayerPieceExchangeBoxUI::Apply() {
  Today().SortPiecePlayerInfoList();
  UIUtil::SetLabel(label_TodayPiece, Format("{0}/{1}", Today().todayPiece, Today().todayLimit()));
  players->SetCount(Count(Today().pPlayerList));
}

void PlayerPieceExchangeBoxUI::FillPlayer(Object& row, int /*place*/, int index) {
  auto item = row.Get<PlayerPieceListItem>();
  item->onClickExchange = onClickExchange;
  item->onPlayerDetail = onPlayerDetail;
  item->Apply(At(Today().pPlayerList, index));
}

void PlayerPieceExchangeBoxUI::OnUpdate() {
  constexpr int kDays = 931032, kHours = 931033;
  if (Today().expireTime.isExpire()) {
    // The exchange offers other players by now. The answer opens the box again.
    SetActive(false);
    return void(Net::GProtocol::OnSend_R_PIECE_INFO());
  }
  TimeSpan left = Today().expireTime.remainTime();
  UIUtil::SetLabel(label_ExpireTime, left.days() > 0
                                         ? GetStringFormat(kDays, left.days(), left.hours(), left.minutes())
                                         : GetStringFormat(kHours, left.hours(), left.minutes(), left.seconds()));
}

void PlayerPieceExchangeBoxUI::OnClickExpandPiece() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickExpandPiece();
}
