#include "team/recruit/pieces/PlayerPieceSceneUIEx.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/recruit/pieces/daily/DailyPieceMessages.h"
#include "team/recruit/pieces/daily/PlayerPieceExchangeBoxUI.h"
#include "team/recruit/pieces/dismantle/PlayerPieceListUI.h"
#include "team/recruit/pieces/dismantle/PlayerPieceTradeUI.h"
#include "team/recruit/pieces/trade/ItemTradeGroupUI.h"

TEMPLATE("PlayerRecruit/PlayerPieceSceneUIEx", PlayerPieceSceneUIEx)

void PlayerPieceSceneUIEx::Describe(Fields& f) {
  FIELDS(toggle_Type, playerPieceListUI, playerPieceTradeUI, itemTradeGroupUI, uiPieceExchangeBox);
  METHOD(OnClickPieceTab);
  METHOD(OnClickTradeTab);
  METHOD(OnClickDaily);
}

void PlayerPieceSceneUIEx::Init() {
  playerPieceTradeUI->Init();
  itemTradeGroupUI->Init();
  uiPieceExchangeBox->Init();
  playerPieceListUI->onClickSelect = {this, &PlayerPieceSceneUIEx::ShowYield};
  playerPieceTradeUI->onClickRelease = {this, &PlayerPieceSceneUIEx::ShowCards};
}

bool PlayerPieceSceneUIEx::Shuts() { return uiPieceExchangeBox->Shuts(); }

void PlayerPieceSceneUIEx::SetTabType(TabType value) {
  type = value;
  toggle_Type[ToInt(type)]->SetQuietly(true);
  itemTradeGroupUI->SetActive(type == TabType::Trade);
  if (type == TabType::Piece) return ShowCards();
  playerPieceListUI->SetActive(false);
  playerPieceTradeUI->SetActive(false);
  itemTradeGroupUI->Apply();
}

void PlayerPieceSceneUIEx::Refresh() { type == TabType::Trade ? itemTradeGroupUI->Refresh() : ShowCards(); }

void PlayerPieceSceneUIEx::RefreshTrade() {
  if (type == TabType::Trade) itemTradeGroupUI->Refresh();
}

void PlayerPieceSceneUIEx::ShowCards() {
  playerPieceTradeUI->SetActive(false);
  playerPieceListUI->SetActive(true);
  playerPieceListUI->Apply();
}

void PlayerPieceSceneUIEx::ShowYield(int uniqueID) {
  playerPieceListUI->SetActive(false);
  playerPieceTradeUI->SetActive(true);
  playerPieceTradeUI->Apply(uniqueID);
}

void PlayerPieceSceneUIEx::OnClickTab(TabType value) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  if (value != type) SetTabType(value);
}

void PlayerPieceSceneUIEx::OnClickDaily() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Net::GProtocol::OnSend_R_PIECE_INFO();
}
