#include "team/recruit/lobby/PlayerRecruitLobbyItemUI.h"

#include "economy/market/AuctionManager.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/scouting/ScoutManager.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

COMPONENT(PlayerRecruitLobbyItemUI)

void PlayerRecruitLobbyItemUI::Describe(Fields& f) {
  FIELDS(label_Title, label_DescTitle, label_Desc, label_ScoutDesc, go_EventGroup);
}

void PlayerRecruitLobbyItemUI::Apply(Place shown) {
  constexpr int kFirstTitle = 901024;
  place = shown;
  UIUtil::SetLabel(label_Title, StringId{kFirstTitle + ToInt(place) - ToInt(Place::Auction)});
  ResetDescInfo(0);
  if (place == Place::Auction) SetAuction();
  if (place == Place::Scout) SetEvnetInfo(Net::EVENT_INFO::isScoutEvent);
  if (place == Place::PlayerPiece) SetEvnetInfo(Net::EVENT_INFO::pieceAddRate > 0);
}

void PlayerRecruitLobbyItemUI::SetAuction() {
  constexpr StringId kOnSale{901027}, kSold{901028};
  const Auction::LobbyInfo& market = AuctionManager::Inst().lobbyInfo;
  SetDescInfo(0, kOnSale, Format("{0}/{1}", market.btSell, market.btSellMax));
  SetDescInfo(1, kSold, std::to_string(market.usSold));
  SetEvnetInfo(market.isEvent());
}

void PlayerRecruitLobbyItemUI::SetScout() {
  constexpr int kBestScout = 901030;
  int line = 0;
  for (int kind = ScoutManager::kKinds; kind > 0; --kind) {
    const Scouter* scouter = ScoutManager::Inst().GetScouterByKind(kind);
    if (scouter && scouter->secondsLeft() > 0)
      SetDescInfo(line++, StringId{kBestScout + ScoutManager::kKinds - kind}, scouter->timeText());
  }
  ResetDescInfo(line);
  UIUtil::SetActive(label_ScoutDesc, line == 0);
}

void PlayerRecruitLobbyItemUI::SetDescInfo(int line, StringId title, const std::string& desc) {
  UIUtil::SetActive(UIUtil::SetLabel(label_DescTitle[line], title), true);
  UIUtil::SetActive(UIUtil::SetLabel(label_Desc[line], desc), true);
}

void PlayerRecruitLobbyItemUI::ResetDescInfo(int firstLine) {
  for (int line = firstLine; line < Count(label_Desc); ++line) {
    UIUtil::SetActive(label_DescTitle[line], false);
    UIUtil::SetActive(label_Desc[line], false);
  }
  UIUtil::SetActive(label_ScoutDesc, false);
}

void PlayerRecruitLobbyItemUI::SetEvnetInfo(bool isActive) { UIUtil::SetActive(go_EventGroup, isActive); }

void PlayerRecruitLobbyItemUI::OnUpdate() {
  // Cards are sold and scouts come home while the user looks at the lobby.
  if (place == Place::Auction) SetAuction();
  if (place == Place::Scout) SetScout();
}
